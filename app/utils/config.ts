/**
 * The settings of this build, fixed when it is made. `.env.example` explains each one and
 * `scripts/settings.ts` checks it. The names are written out in full because the bundler replaces
 * exactly that text. The defaults make a "local" build that works against the stand-in back end.
 */
export const AppConfig = Object.freeze({
  apiURL: process.env.EXPO_PUBLIC_API_URL || 'http://127.0.0.1:4100/api/v1',
  networkStatusCheckURL:
    process.env.EXPO_PUBLIC_NETWORK_STATUS_CHECK_URL || 'http://127.0.0.1:4100/',
  /** Where the back end keeps its photos, if not beside the API; no closing slash. */
  mediaHost: process.env.EXPO_PUBLIC_MEDIA_HOST || '',
  androidStoreLink:
    process.env.EXPO_PUBLIC_ANDROID_STORE_LINK || 'market://details?id=com.tovima.app',
  iosStoreLink: process.env.EXPO_PUBLIC_IOS_STORE_LINK || 'itms-apps://apps.apple.com/app/id0',
  hubspotSignUpFormURL:
    process.env.EXPO_PUBLIC_HUBSPOT_SIGN_UP_FORM_URL || 'https://tovima.example/sign-up',
  mentionsHelpArticleURL:
    process.env.EXPO_PUBLIC_MENTIONS_HELP_ARTICLE_URL || 'https://tovima.example/help/mentions',
  /** Where the terms of service and the privacy policy are published; no closing slash. */
  websiteURL: process.env.EXPO_PUBLIC_WEBSITE_URL || 'https://tovima.example',

  buildType: process.env.EXPO_PUBLIC_BUILD_TYPE || 'local',
  currentVersion: process.env.EXPO_PUBLIC_APP_VERSION || '3.6.0',
  buildVersion: process.env.EXPO_PUBLIC_BUILD_VERSION || '907',

  maxTeskTitleLength: Number(process.env.EXPO_PUBLIC_MAX_TESK_TITLE_LENGTH || 90),
  maxTeskTextPropertyLength: Number(process.env.EXPO_PUBLIC_MAX_TESK_TEXT_LENGTH || 140),
  maxQuickActionTextPropertyLength: Number(
    process.env.EXPO_PUBLIC_MAX_QUICK_ACTION_TEXT_LENGTH || 280,
  ),
  maxTeskNumberPropertyLength: Number(process.env.EXPO_PUBLIC_MAX_AMOUNT_DIGITS || 10),
  maxTeskNumberTimePropertyLength: Number(process.env.EXPO_PUBLIC_MAX_TIME_DIGITS || 4),
  maxTeskCollaborators: Number(process.env.EXPO_PUBLIC_MAX_TESK_COLLABORATORS || 5),

  // An outside service without its key is off. `platform/serviceKeys.ts` holds those that only one
  // door to a service reads.
  bugsnagApiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY || '',
  mixpanelToken: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN || '',
  optimizelySDKKey: process.env.EXPO_PUBLIC_OPTIMIZELY_SDK_KEY || '',
  codePushSDKKey:
    // Browsers load the newest app anyway, and everybody can read what they load.
    process.env.EXPO_OS === 'web' ? '' : process.env.EXPO_PUBLIC_CODE_PUSH_SDK_KEY || '',
  notificationSenderId: process.env.EXPO_PUBLIC_NOTIFICATION_SENDER_ID || '',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
  azureAppId: process.env.EXPO_PUBLIC_AZURE_APP_ID || '',
  auth0Domain: process.env.EXPO_PUBLIC_AUTH0_DOMAIN || '',
  auth0ClientId: process.env.EXPO_PUBLIC_AUTH0_CLIENT_ID || '',

  /**
   * Empty: sign-in goes to Google, Microsoft and Auth0 themselves. An address (no closing slash)
   * takes the place of "https://" and their host names, so that a test can play them.
   */
  identityProviderURL: process.env.EXPO_PUBLIC_IDENTITY_PROVIDER_URL || '',
});

const featureTogglesOf = (buildType: string) =>
  Object.freeze({
    mixpanel: ['local', 'development', 'staging', 'production'].includes(buildType),
    logToConsole: ['local', 'development', 'staging'].includes(buildType),
  });

export const FeatureToggles = featureTogglesOf(AppConfig.buildType);
