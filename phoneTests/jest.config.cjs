/** Settings of the tests that render the app as on Android and iOS. */
const { resolve } = require('node:path');

const rootDir = resolve(__dirname, '..');
process.loadEnvFile(`${rootDir}/.env`);
const {
  preset: _,
  testTimeout,
  testPathIgnorePatterns,
  workerGracefulExitTimeout,
  ...common
} = require('../jest.config.cjs');

const plugins = ['dynamicImport', 'sources'].map((name) => `${__dirname}/${name}.cjs`);

const SOURCE = '\\.[jt]sx?$';

function phone(platform) {
  const preset = require(`jest-expo/${platform}/jest-preset`);
  const {
    [SOURCE]: [compiler, options],
    ...others
  } = preset.transform;
  return {
    ...common,
    rootDir,
    preset: `jest-expo/${platform}`,
    displayName: platform,
    testMatch: ['<rootDir>/src/**/*.phoneTest.ts', '<rootDir>/phoneTests/*.phoneTest.ts'],
    testEnvironment: '<rootDir>/phoneTests/environment.cjs',
    setupFilesAfterEnv: ['<rootDir>/phoneTests/setup.tsx'],
    resolver: require.resolve('react-native-reanimated/jest/resolver.js'),
    moduleFileExtensions: [...preset.moduleFileExtensions, 'mjs'],
    transform: {
      ...others,
      '\\.(mjs|[jt]sx?)$': [compiler, { ...options, plugins }],
    },
    transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!', '(?!lucide|@shopify|@gorhom|@quidone|'),
    ),
  };
}

module.exports = {
  rootDir,
  testTimeout: 1_800_000,
  workerGracefulExitTimeout,
  maxWorkers: '100%',
  projects: ['android', 'ios'].map(phone),
};
