import type { ExpoConfig } from 'expo/config';
import { require as load } from 'tsx/cjs/api';

// Expo compiles this file alone; what it imports needs a hand.
const { checkSettings } = load(
  './scripts/settings.ts',
  __filename,
) as typeof import('./scripts/settings');
const { systemTexts } = load(
  './scripts/systemTexts.ts',
  __filename,
) as typeof import('./scripts/systemTexts');

const { withGradleMemory } = load(
  './scripts/android/withGradleMemory.ts',
  __filename,
) as typeof import('./scripts/android/withGradleMemory');

const { withPostsOnce } = load(
  './scripts/android/withPostsOnce.ts',
  __filename,
) as typeof import('./scripts/android/withPostsOnce');

const { withoutUrlCache } = load(
  './scripts/ios/withoutUrlCache.ts',
  __filename,
) as typeof import('./scripts/ios/withoutUrlCache');

const DARK_BLUE = '#0C243F';

/** For each language the texts of iOS's own dialogs. */
const LOCALES = Object.fromEntries(
  Object.entries(systemTexts).map(([language, { camera, microphone, photos, tracking }]) => [
    language,
    {
      ios: {
        NSCameraUsageDescription: camera,
        NSMicrophoneUsageDescription: microphone,
        NSPhotoLibraryUsageDescription: photos,
        NSUserTrackingUsageDescription: tracking,
      },
    },
  ]),
);

/** The typefaces by the names that styles give them; iOS reads the same names in the files. */
const TYPEFACES = Object.entries({ Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 }).map(
  ([style, weight]) => ({
    fontFamily: `Inter-${style}`,
    path: `node_modules/@expo-google-fonts/inter/${weight}${style}/Inter_${weight}${style}.ttf`,
    weight,
  }),
);

/** `react-native.config.js` leaves out the rest of such services when the build lacks their keys. */
const PHOTO_EDITOR: [string, object] = [
  'react-native-imglysdk',
  {
    android: {
      // Older ones crash when somebody comes back to a photo after the system has ended the app.
      version: '10.10.13',
      modules: ['ui:core', 'ui:transform', 'ui:filter', 'ui:brush', 'assets:filter-basic'],
      // The plugin's own defaults are for an older Kotlin than this React Native has.
      kspVersion: '2.1.20-2.0.1',
      kotlinGradlePluginVersion: '2.1.20',
    },
  },
];

const surveys = (workspaceKey: string): [string, object] => [
  '@survicate/react-native-survicate',
  { workspaceKey },
];

/** Google sends iOS back to the app under its client id, read from behind. */
const reversed = (clientId: string) =>
  `com.googleusercontent.apps.${clientId.replace('.apps.googleusercontent.com', '')}`;

export default (): ExpoConfig => {
  const env = process.env;
  checkSettings(env);
  const version = env.EXPO_PUBLIC_APP_VERSION || '3.6.0';
  const buildVersion = env.EXPO_PUBLIC_BUILD_VERSION || '907';

  const config: ExpoConfig = {
    name: 'Tovima',
    slug: 'tovima',
    scheme: 'tovima',
    version,
    orientation: 'portrait',
    userInterfaceStyle: 'light',
    backgroundColor: DARK_BLUE,
    icon: './assets/icon.png',
    platforms: ['android', 'ios', 'web'],
    locales: LOCALES,
    android: {
      package: env.TOVIMA_ANDROID_PACKAGE || 'com.tovima.app',
      versionCode: Number(buildVersion),
      googleServicesFile: env.TOVIMA_GOOGLE_SERVICES_FILE || undefined,
      // What the app keeps is sealed with a key that stays on the phone.
      allowBackup: false,
      permissions: ['android.permission.CAMERA', 'android.permission.WRITE_EXTERNAL_STORAGE'],
      // The template and some libraries ask for them; the app has no use for any.
      blockedPermissions: [
        'android.permission.RECORD_AUDIO',
        'android.permission.SYSTEM_ALERT_WINDOW',
        'com.google.android.gms.permission.AD_ID',
      ],
      adaptiveIcon: {
        foregroundImage: './assets/adaptive-icon.png',
        monochromeImage: './assets/monochrome-icon.png',
        backgroundColor: DARK_BLUE,
      },
    },
    ios: {
      bundleIdentifier: env.TOVIMA_IOS_BUNDLE_ID || 'com.tovima.app',
      buildNumber: buildVersion,
      supportsTablet: true,
      infoPlist: {
        ITSAppUsesNonExemptEncryption: false,
        // `app/platform/systemBars.tsx` gives the clock its colour.
        UIViewControllerBasedStatusBarAppearance: true,
      },
    },
    web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
    experiments: { reactCompiler: true },
    runtimeVersion: { policy: 'appVersion' },
    updates: env.TOVIMA_UPDATES_URL
      ? {
          url: env.TOVIMA_UPDATES_URL,
          // The app itself asks for an update when it comes to the front.
          checkAutomatically: 'NEVER',
          requestHeaders: { 'expo-channel-name': env.EXPO_PUBLIC_CODE_PUSH_SDK_KEY || 'local' },
        }
      : { enabled: false },
    plugins: [
      [
        'expo-build-properties',
        {
          ios: {
            // Built with Xcode 27 an app without scenes ends at once.
            enableSceneSupport: true,
            // Compiled, Expo's libraries lack our patches, and don't find those that are built here.
            usePrecompiledModules: false,
          },
        },
      ],
      [
        'expo-font',
        {
          android: {
            fonts: TYPEFACES.map(({ fontFamily, path, weight }) => ({
              fontFamily,
              fontDefinitions: [{ path, weight }],
            })),
          },
          ios: { fonts: TYPEFACES.map(({ path }) => path) },
        },
      ],
      'expo-image',
      ['expo-localization', { supportedLocales: Object.keys(systemTexts) }],
      ['expo-secure-store', { faceIDPermission: false }],
      'expo-status-bar',
      'expo-web-browser',
      'expo-updates',
      ['expo-navigation-bar', { enforceContrast: false }],
      [
        'expo-splash-screen',
        { image: './assets/splash.png', imageWidth: 180, backgroundColor: DARK_BLUE },
      ],
      [
        'expo-camera',
        {
          cameraPermission: systemTexts.en.camera,
          microphonePermission: systemTexts.en.microphone,
          recordAudioAndroid: false,
        },
      ],
      [
        'expo-image-picker',
        {
          photosPermission: systemTexts.en.photos,
          cameraPermission: systemTexts.en.camera,
          microphonePermission: systemTexts.en.microphone,
        },
      ],
      [
        'expo-notifications',
        {
          icon: './assets/notification-icon.png',
          color: DARK_BLUE,
          // The channel of `pushNotifications.ts`, also for what Android shows by itself.
          defaultChannel: 'default',
        },
      ],
      ['expo-tracking-transparency', { userTrackingPermission: systemTexts.en.tracking }],
      '@react-native-community/datetimepicker',
      ['@intercom/intercom-react-native', { useManualInit: true }],
      [
        '@react-native-google-signin/google-signin',
        { iosUrlScheme: reversed(env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || 'off') },
      ],
      ...(env.EXPO_PUBLIC_SURVICATE_WORKSPACE_KEY
        ? [surveys(env.EXPO_PUBLIC_SURVICATE_WORKSPACE_KEY)]
        : []),
      ...(env.EXPO_PUBLIC_PHOTO_EDITOR_ANDROID_LICENSE ? [PHOTO_EDITOR] : []),
    ],
  };
  return withoutUrlCache(withPostsOnce(withGradleMemory(config)));
};
