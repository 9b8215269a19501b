import { withAppDelegate, type ConfigPlugin } from 'expo/config-plugins';

const START = '    let delegate = ReactNativeDelegate()\n';

/** Has iOS keep no answers of the back end: they would lie there in clear after a sign-out. */
export const withoutUrlCache: ConfigPlugin = (config) =>
  withAppDelegate(config, ({ modResults, ...rest }) => {
    if (!modResults.contents.includes(START)) throw new Error('AppDelegate starts otherwise.');
    const contents = modResults.contents.replace(
      START,
      `    URLCache.shared.memoryCapacity = 0\n    URLCache.shared.diskCapacity = 0\n\n${START}`,
    );
    return { ...rest, modResults: { ...modResults, contents } };
  });
