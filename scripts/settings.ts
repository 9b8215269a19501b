/** What each setting of the build must look like. `.env.example` tells what it is for. */
type Setting = {
  form: RegExp;
  hint: string;
  /** Every build but a "local" one must name it: the default only suits development. */
  required?: true;
};

const webAddress = { form: /^https?:\/\/[^\s/]+(\/\S*)?$/, hint: 'a web address' };
const host = { form: /^https?:\/\/[^\s/]+$/, hint: 'a web address without a path' };
const link = { form: /^[a-z][a-z0-9+.-]*:\S+$/, hint: 'a link' };
const count = { form: /^[1-9]\d{0,5}$/, hint: 'a whole number above 0' };
const hexKey = { form: /^[0-9a-f]{32}$/, hint: '32 lower-case hexadecimal digits' };
const someText = { form: /\S/, hint: 'a text that is not blank' };
const googleClient = {
  form: /^\d{12}-[a-z0-9]{32}\.apps\.googleusercontent\.com$/,
  hint: 'a client id that ends in ".apps.googleusercontent.com"',
};
const licence = { form: /^\s*\{.*\}\s*$/s, hint: 'the text of the licence file, in JSON' };
const reverseDomain = {
  form: /^[a-zA-Z]\w*(\.[a-zA-Z]\w*)+$/,
  hint: 'a reversed domain name such as "com.example.app"',
};

export const SETTINGS: Record<string, Setting> = {
  EXPO_PUBLIC_API_URL: {
    form: /^https?:\/\/[^\s/]+\/api\/v1$/,
    hint: 'the host of the API followed by "/api/v1", without a closing slash',
    required: true,
  },
  EXPO_PUBLIC_NETWORK_STATUS_CHECK_URL: {
    form: /^https?:\/\/[^\s/]+\/$/,
    hint: 'the host of the API followed by "/"',
    required: true,
  },
  EXPO_PUBLIC_MEDIA_HOST: host,
  EXPO_PUBLIC_ANDROID_STORE_LINK: { ...link, required: true },
  EXPO_PUBLIC_IOS_STORE_LINK: { ...link, required: true },
  EXPO_PUBLIC_HUBSPOT_SIGN_UP_FORM_URL: { ...webAddress, required: true },
  EXPO_PUBLIC_MENTIONS_HELP_ARTICLE_URL: { ...webAddress, required: true },
  EXPO_PUBLIC_WEBSITE_URL: { ...host, required: true },

  EXPO_PUBLIC_BUILD_TYPE: { form: /^[a-z][a-z0-9-]*$/, hint: 'a word in lower case' },
  EXPO_PUBLIC_APP_VERSION: { form: /^\d+\.\d+\.\d+$/, hint: 'three numbers such as "3.6.0"' },
  EXPO_PUBLIC_BUILD_VERSION: count,

  EXPO_PUBLIC_MAX_TESK_TITLE_LENGTH: count,
  EXPO_PUBLIC_MAX_TESK_TEXT_LENGTH: count,
  EXPO_PUBLIC_MAX_QUICK_ACTION_TEXT_LENGTH: count,
  EXPO_PUBLIC_MAX_AMOUNT_DIGITS: count,
  EXPO_PUBLIC_MAX_TIME_DIGITS: count,
  EXPO_PUBLIC_MAX_TESK_COLLABORATORS: count,

  EXPO_PUBLIC_BUGSNAG_API_KEY: hexKey,
  EXPO_PUBLIC_MIXPANEL_TOKEN: hexKey,
  EXPO_PUBLIC_OPTIMIZELY_SDK_KEY: { form: /^[\w-]{21}$/, hint: '21 letters and digits' },
  EXPO_PUBLIC_CODE_PUSH_SDK_KEY: { form: /^[\w-]{37}$/, hint: '37 letters and digits' },
  EXPO_PUBLIC_NOTIFICATION_SENDER_ID: { form: /^\d{12}$/, hint: '12 digits' },
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: googleClient,
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: googleClient,
  EXPO_PUBLIC_AZURE_APP_ID: {
    form: /^[0-9a-f]{8}-([0-9a-f]{4}-){3}[0-9a-f]{12}$/,
    hint: 'a GUID in lower case',
  },
  EXPO_PUBLIC_AUTH0_DOMAIN: { form: /^[\w-]+(\.[\w-]+)+$/, hint: 'a domain name' },
  EXPO_PUBLIC_AUTH0_CLIENT_ID: { form: /^[a-zA-Z0-9]{32}$/, hint: '32 letters and digits' },
  EXPO_PUBLIC_INTERCOM_APP_ID: someText,
  EXPO_PUBLIC_INTERCOM_ANDROID_API_KEY: {
    form: /^android_sdk-\S{40,}$/,
    hint: '"android_sdk-" and 40 characters',
  },
  EXPO_PUBLIC_INTERCOM_IOS_API_KEY: {
    form: /^ios_sdk-\S{40,}$/,
    hint: '"ios_sdk-" and 40 characters',
  },
  EXPO_PUBLIC_SURVICATE_WORKSPACE_KEY: someText,
  EXPO_PUBLIC_PHOTO_EDITOR_ANDROID_LICENSE: licence,
  EXPO_PUBLIC_PHOTO_EDITOR_IOS_LICENSE: licence,
  EXPO_PUBLIC_IDENTITY_PROVIDER_URL: host,

  TOVIMA_ANDROID_PACKAGE: { ...reverseDomain, required: true },
  TOVIMA_IOS_BUNDLE_ID: {
    form: /^[a-zA-Z0-9-]+(\.[a-zA-Z0-9-]+)+$/,
    hint: 'a bundle identifier such as "com.example.app"',
    required: true,
  },
  TOVIMA_GOOGLE_SERVICES_FILE: someText,
  TOVIMA_UPDATES_URL: webAddress,
};

/** One line for each setting that is missing or malformed; empty when the build may go on. */
export function settingFaults(env: Record<string, string | undefined>): string[] {
  const isLocal = (env.EXPO_PUBLIC_BUILD_TYPE || 'local') === 'local';
  return Object.entries(SETTINGS).flatMap(([name, { form, hint, required }]) => {
    const value = env[name];
    if (!value) return required && !isLocal ? [`${name} is missing: it must be ${hint}.`] : [];
    return form.test(value) ? [] : [`${name} is malformed: it must be ${hint}.`];
  });
}

/** Ends the build or the start with a message that names the faulty settings. */
export function checkSettings(env: Record<string, string | undefined>) {
  const faults = settingFaults(env);
  if (faults.length > 0) {
    throw new Error(
      `The settings need mending (.env.example explains them):\n${faults.join('\n')}`,
    );
  }
}
