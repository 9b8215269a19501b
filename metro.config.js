const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const showBuildFault = require('./scripts/showBuildFault');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.server.enhanceMiddleware = showBuildFault;

const replaced = {
  // The messages are parsed when the app is built, so the app goes without the parser.
  '@formatjs/icu-messageformat-parser': '@formatjs/icu-messageformat-parser/no-parser.js',
  // `npm run gallery` shows the components in place of the app, or the app with the editors at hand.
  ...(process.env.GALLERY && {
    'app/App': join(__dirname, 'tests/gallery/App'),
    './feed/HomeScreen/HomeScreen': join(__dirname, 'tests/gallery/EditorsTab'),
    // The checks of development reload a page that fetches a second script without their server.
    './LateSheets': join(__dirname, 'app/components/BottomSheetMenu/LateSheets.tsx'),
    './catalogs': join(__dirname, 'app/translations/catalogs.ts'),
    'app/containers': join(__dirname, 'app/containers/index.ts'),
  }),
  // `npm run bench` compares the app with a plain one.
  ...(process.env.PLAIN_APP && { 'app/App': join(__dirname, 'scripts/bench/PlainApp') }),
};
const inner = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, name, platform) =>
  (inner ?? context.resolveRequest)(context, replaced[name] ?? name, platform);

// A module runs when it is first needed, not when the app starts. Expo's live bindings would have it
// run with the first module that imports it; they only serve exports that are assigned anew later.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';
const innerOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...args) => {
  const options = await innerOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// The code that the cache keeps holds the settings, and is what our plugins made of it: others need
// another cache.
const plugins = ['messages', 'wrappedComponents'].map((name) =>
  readFileSync(join(__dirname, `scripts/babel/${name}.js`), 'utf8'),
);
const settings = Object.entries(process.env).filter(
  ([name, value]) => name.startsWith('EXPO_PUBLIC_') && value,
);
config.cacheVersion = JSON.stringify([settings.sort(), plugins]);

module.exports = config;
