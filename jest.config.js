// Expo's own `fetch` needs a phone; tests send their requests through Node's.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const base = {
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/tests/flows/'],
  moduleNameMapper: {
    '^app/(.*)$': '<rootDir>/app/$1',
    '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src/index.ts',
  },
  resolver: 'react-native-worklets/jest/resolver.js',
  transformIgnorePatterns: [
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};

module.exports = {
  testTimeout: 120_000, // no test waits for real time: this only ends one that hangs, also on a busy machine
  projects: [
    {
      ...base,
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/{app,tests,scripts}/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: [...base.testPathIgnorePatterns, '\\.web\\.test\\.tsx?$'],
      setupFiles: [
        'react-native-gesture-handler/jestSetup',
        './node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup.js',
        './tests/support/jest.setup.js',
      ],
    },
    {
      ...base,
      displayName: 'web',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/app/**/*.web.test.{ts,tsx}'],
      setupFiles: ['fake-indexeddb/auto'],
      testEnvironment: 'node',
    },
    {
      displayName: 'backend',
      testMatch: ['<rootDir>/backend/**/*.test.ts'],
      testEnvironment: 'node',
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      moduleNameMapper: { '^app/(.*)$': '<rootDir>/app/$1' },
    },
  ],
};
