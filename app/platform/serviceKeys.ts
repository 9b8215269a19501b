import { Platform } from 'react-native';

/** Settings of the build for services that no code outside this folder knows by key. Empty: off. */
export const serviceKeys = {
  chatAppId: process.env.EXPO_PUBLIC_INTERCOM_APP_ID ?? '',
  chatApiKey:
    Platform.select({
      ios: process.env.EXPO_PUBLIC_INTERCOM_IOS_API_KEY,
      android: process.env.EXPO_PUBLIC_INTERCOM_ANDROID_API_KEY,
    }) ?? '',
  /** Android finds its client by the app's signature, browsers use the one for the web. */
  googleIosClientId: Platform.select({ ios: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID }) ?? '',
  surveyWorkspace: process.env.EXPO_PUBLIC_SURVICATE_WORKSPACE_KEY ?? '',
  /** The text of the licence file, in JSON. */
  photoEditorLicence:
    Platform.select({
      ios: process.env.EXPO_PUBLIC_PHOTO_EDITOR_IOS_LICENSE,
      android: process.env.EXPO_PUBLIC_PHOTO_EDITOR_ANDROID_LICENSE,
    }) ?? '',
};
