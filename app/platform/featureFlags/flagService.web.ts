import { lateScript } from '../lateScript.web';

/** Without it whole tabs are missing: a gap in the line must not cost them for as long as the page is open. */
export const loadFlagService = lateScript(() => import('@optimizely/react-sdk')).load;

/** Phones keep the last configuration by themselves. Home would move under the finger once one had come. */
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
