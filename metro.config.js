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

module.exports = config;
