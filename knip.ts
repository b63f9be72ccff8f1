import type { KnipConfig } from 'knip';

const config: KnipConfig = {
  entry: [
    // `Actions` collects all their exports. Its test finds unused ones.
    'src/data/*/actions.ts',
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
    // `scripts/test.ts` runs it.
    '@biomejs/biome',
    // Expo's compiler loads it.
    'babel-plugin-react-compiler',
    // Installed with the packages that use them: jest and Metro.
    'babel-jest',
    'metro-minify-terser',
  ],
};

export default config;
