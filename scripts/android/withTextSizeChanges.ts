import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

/**
 * Has the app take another text size as it runs. Else Android builds its window anew, and whoever comes
 * back from the phone's settings has lost the open screens and what was typed there.
 */
export const withTextSizeChanges: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    activity['android:configChanges'] += '|fontScale';
    return mod;
  });
