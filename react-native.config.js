const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

// Gradle and CocoaPods ask for this file by themselves, without the settings that Expo has read.
const file = join(__dirname, '.env');
const settings = {
  ...(existsSync(file) && parseEnv(readFileSync(file, 'utf8'))),
  ...process.env,
};

// Only an app that has a licence for the photo editor gets it; its native parts are large, and
// come from their maker's own server. `undefined` leaves the rest to the package.
const linkedWith = (licence) => (settings[licence] ? undefined : null);

module.exports = {
  dependencies: {
    'react-native-photoeditorsdk': {
      platforms: {
        android: linkedWith('EXPO_PUBLIC_PHOTO_EDITOR_ANDROID_LICENSE'),
        ios: linkedWith('EXPO_PUBLIC_PHOTO_EDITOR_IOS_LICENSE'),
      },
    },
  },
};
