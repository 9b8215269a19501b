module.exports = (api) => {
  const isForBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', isForBrowser ? { worklets: false } : {}]],
    plugins: [
      './scripts/babel/messages',
      './scripts/babel/wrappedComponents',
      // Phones run animations on a second thread and need their source for it; a browser doesn't.
      ...(isForBrowser
        ? [
            [
              'react-native-worklets/plugin',
              { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
            ],
          ]
        : []),
    ],
    env: {
      test: {
        plugins: [
          // As the build does for the app's own code (`reactCompiler` in app.config.ts).
          ['react-compiler', { sources: (file) => !file.includes('node_modules') }],
          // Jest can't load code later; there an `import()` is a `require`.
          '@babel/plugin-transform-dynamic-import',
        ],
      },
    },
  };
};
