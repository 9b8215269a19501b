const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The messages are parsed when the app is built, so the app goes without the parser.
const parser = '@formatjs/icu-messageformat-parser';
const inner = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, name, platform) =>
  (inner ?? context.resolveRequest)(
    context,
    name === parser ? `${parser}/no-parser.js` : name,
    platform,
  );

// The settings are written into the code that the cache keeps: other settings need another cache.
const settings = Object.entries(process.env).filter(
  ([name, value]) => name.startsWith('EXPO_PUBLIC_') && value,
);
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
