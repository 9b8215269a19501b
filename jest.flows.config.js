module.exports = {
  globalSetup: './tests/support/prepareFlows.ts',
  testMatch: ['<rootDir>/tests/flows/**/*.flow.ts'],
  testEnvironment: 'node',
  testTimeout: 180_000,
  transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
  moduleNameMapper: { '^app/(.*)$': '<rootDir>/app/$1' },
};
