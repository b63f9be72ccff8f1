// The users' time zone. On a machine set to UTC, mixing up UTC and local dates would go unnoticed.
process.env.TZ ??= 'Asia/Shanghai';

module.exports = {
  preset: 'jest-expo',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
};
