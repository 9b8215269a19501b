import { lateScript } from '../lateScript.web';

/** Loads the flag service, again and again if the line fails: without the service whole tabs are missing. */
export const loadFlagService = lateScript(() => import('@optimizely/react-sdk')).load;

/** Keeps the last configuration, as phones do by themselves: else home would change while somebody uses it. */
export const configurationOptions = {
  cache: {
    get: (key: string) => stored((storage) => storage.getItem(key) ?? undefined),
    set: (key: string, text: string) => stored((storage) => storage.setItem(key, text)),
  },
};

async function stored<Result>(act: (storage: Storage) => Result): Promise<Result | undefined> {
  try {
    return act(localStorage);
  } catch {
    return undefined; // some browsers store nothing
  }
}
