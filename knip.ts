import type { KnipConfig } from 'knip';

const config: KnipConfig = {
  entry: [
    // `Actions` collects all exports of these files. `Actions.test.ts` finds unused ones.
    'src/data/**/actions.ts',
    'src/**/*.phoneTest.ts',
    'phoneTests/*.{cjs,phoneTest.ts}',
    'phoneTests/setup.tsx',
    'scripts/*.ts',
    'backend/main.ts',
    'scripts/emptyApp/*',
  ],
  project: ['**/*.{ts,tsx,cjs}'],
  ignoreExportsUsedInFile: true,
  ignoreDependencies: [
    // Never imported, but run by `scripts/test.ts`.
    '@biomejs/biome',
    // Loaded by Expo's Babel preset.
    'babel-plugin-react-compiler',
    // Not in package.json, since jest and Metro install them.
    'babel-jest',
    'metro-minify-terser',
  ],
};

export default config;
