/** The service's SDK, with what it expects of a browser. */
export async function loadFlagService() {
  await import('react-native-get-random-values');
  await import('fast-text-encoding');
  return import('@optimizely/react-sdk');
}

export const configurationOptions = {};
