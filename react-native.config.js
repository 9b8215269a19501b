const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

// Gradle and CocoaPods ask for this file by themselves, without the settings that Expo has read.
const files = ['.env', '.env.local'].map((name) => join(__dirname, name)).filter(existsSync);
const settings = Object.assign(
  {},
  ...files.map((file) => parseEnv(readFileSync(file, 'utf8'))),
  process.env,
);

// Only an app that has the keys of these services gets their native parts, which are large and
// come from their makers' own servers. `undefined` leaves the rest to the package.
const linkedWith = (key) => (settings[key] ? undefined : null);
const SURVEYS = linkedWith('EXPO_PUBLIC_SURVICATE_WORKSPACE_KEY');

module.exports = {
  dependencies: {
    '@survicate/react-native-survicate': { platforms: { android: SURVEYS, ios: SURVEYS } },
    'react-native-photoeditorsdk': {
      platforms: {
        android: linkedWith('EXPO_PUBLIC_PHOTO_EDITOR_ANDROID_LICENSE'),
        ios: linkedWith('EXPO_PUBLIC_PHOTO_EDITOR_IOS_LICENSE'),
      },
    },
  },
};
