/*
 * Checks that the key of the sealed records outlasts a full device and the loss of one of its two
 * entries. `startApp` loads a fresh `persistStorage`, which has forgotten its key, while the files
 * and `secrets.kept` last from run to run.
 */
import * as files from 'app/platform/files';

import { disk } from '../../../tests/support/memoryFiles';

/** As Android keeps secrets: on a full device only for this run, and it says nothing. */
const secrets = { known: new Map<string, string>(), kept: new Map<string, string>() };
const mockSecureStore = {
  getSecret: async (name: string) => secrets.known.get(name) ?? null,
  async setSecret(name: string, value: string) {
    secrets.known.set(name, value);
    if (!disk.isFull) secrets.kept = new Map(secrets.known);
  },
};

/** What the next run of the app has in its place. */
function startApp() {
  secrets.known = new Map(secrets.kept);
  let run: typeof import('./persistStorage');
  jest.isolateModules(() => {
    jest.doMock('app/platform/files', () => files);
    jest.doMock('app/platform/secureStore', () => mockSecureStore);
    run = jest.requireActual('./persistStorage');
  });
  const { persistStorage } = run!;
  const read = (name: string) => persistStorage.getItem(name, ([text]) => text, jest.fn());
  return { ...persistStorage, read };
}

beforeEach(() => {
  disk.files.clear();
  disk.isFull = false;
  secrets.kept.clear();
});

it('opens what was saved once a full device had room again', async () => {
  const { setItem } = startApp();
  disk.isFull = true;
  await expect(setItem('recent', ['lost'])).rejects.toThrow('No space left');
  disk.isFull = false;
  // The failed write has left `key` at null, so this one stores the secret too. Had the first
  // attempt stored it, the next run would have no key.
  await setItem('recent', ['kept']);
  expect(await startApp().read('recent')).toBe('kept');
});

it("opens somebody's work after the one key was lost and another person has begun", async () => {
  await startApp().setItem('root.anna', ['her work']);
  // The spare entry is left: `findKey` returns it for his record, so no second key is made that
  // would shut hers out.
  secrets.kept.delete('savedStateKey');
  await startApp().setItem('recent', ['his']);
  expect(await startApp().read('root.anna')).toBe('her work');
});
