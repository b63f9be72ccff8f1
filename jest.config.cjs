// The users' time zone. On a machine set to UTC, mixing up UTC and local dates would go unnoticed.
process.env.TZ = 'Asia/Shanghai';

const preset = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  // The first test of a file also waits for its modules to compile.
  testTimeout: 30_000,
  // On a busy machine, freeing a worker's memory takes seconds. If it takes ten, something was left open.
  workerGracefulExitTimeout: 10_000,
  // Some packages contain only ES modules.
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', '(?!lucide|'),
  ),
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/e2e/',
    '<rootDir>/scripts/test.ts',
    '<rootDir>/dist/',
  ],
};
