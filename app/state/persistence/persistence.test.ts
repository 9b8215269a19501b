/*
 * Follows the state from a dispatched action into the files and back, with real reducers, a
 * persistor and `persistStorage` over files in memory. A test changes the store, waits for
 * `saved`, calls `startApp` again and compares what came back. Such a start has a new store and
 * persistor, but `persistStorage` stays loaded and still knows its key until a record is found and
 * the key is looked up again. Timers are faked while ciphers need real turns of the event loop, so
 * waiting means moving the clock, letting turns pass, or both.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { dataReducer } from 'app/data';
import { showAlert } from 'app/platform/alert';
import * as files from 'app/platform/files';
import * as secureStore from 'app/platform/secureStore';
import { createTask, setCurrentJob, setIdMapValue } from 'app/queue/actions';
import { reducer as queueReducer } from 'app/queue/reducer';
import * as appState from 'app/state/appState/actions';
import { appStateReducer } from 'app/state/appState/reducer';
import { changeLocale } from 'app/state/language/actions';
import { languageReducer } from 'app/state/language/reducer';
import { networkStatusChange } from 'app/state/network/actions';
import { networkReducer } from 'app/state/network/reducer';
import { setCurrent } from 'app/state/session/actions';
import { sessionReducer } from 'app/state/session/reducer';
import type { AppAction } from 'app/state/store';

import { disk } from '../../../tests/support/memoryFiles';

import { getPersistedReducer } from './persistedReducer';
import { createPersistor } from './persistor';
import { persistStorage } from './persistStorage';

jest.mock('app/platform/alert');

const root = `${files.documentsFolder}root`;
const recent = `${files.documentsFolder}recent`;
/**
 * Taken while the module loads, before `beforeEach` replaces the global with a fake.
 */
const turn = setImmediate; // the real one: ciphers work outside the faked time

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReset().mockImplementation();
  jest.mocked(showAlert).mockReset();
  disk.files.clear();
  listeners = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => undefined };
  });
  // A test may end in the background, where changes are written without the delay.
  AppState.currentState = 'active';
});

afterEach(() => jest.restoreAllMocks());

async function until(isSo: () => boolean) {
  // Moves no clock: a condition that depends on a timer would never come true here.
  while (!isSo()) await new Promise((resolve) => turn(resolve));
}

/** Enough for all that happens without a timer. */
async function settle() {
  for (let i = 0; i < 50; i++) await new Promise((resolve) => turn(resolve));
}

/** The app as a new process starts it. */
async function startApp(makeRoom?: () => Promise<void>) {
  const reducer = combineReducers({
    appState: appStateReducer,
    data: dataReducer,
    language: languageReducer,
    network: networkReducer,
    queue: queueReducer,
    session: sessionReducer,
  });
  const store = createStore(getPersistedReducer(reducer as never));
  const persistor = createPersistor(store, makeRoom);
  expect(persistor.isRestored()).toBe(false);
  // Each round gives 100 ms to the timers and then real turns to files and ciphers; the 1500 ms
  // that `findKey` may pause take about 15 rounds. A record in a newer form would keep this loop
  // running for ever, as `isRestored` then stays false.
  while (!persistor.isRestored()) {
    jest.advanceTimersByTime(100);
    await settle();
  }
  const token = () => store.getState().session.current;
  return { store, persistor, token };
}

const fileText = async (path: string) => new TextDecoder().decode(await files.readBytes(path));
/** What the person was told since the last look, also a moment later. */
function alerts() {
  // This second also fires a save that waits for its 200 ms.
  jest.advanceTimersByTime(1000);
  const { calls } = jest.mocked(showAlert).mock;
  // `splice` empties the list of calls, so the next look starts at zero.
  return calls.splice(0).map(([title]) => title);
}

let listeners: ((state: AppStateStatus) => void)[] = [];

/** What the system tells an app that comes to the front or leaves it. */
function pass(state: AppStateStatus) {
  AppState.currentState = state;
  for (const listener of listeners) listener(state);
}

test('after a restart records, queue and session are back; what was open starts afresh', async () => {
  const { store, persistor } = await startApp();
  const account = { _id: 'a1', email: 'anna@example.com' };
  const actions: AppAction[] = [
    setCurrent('secret token'),
    { type: 'app/StartupHandler/REGISTER_TOKEN_SUCCESS', payload: { deviceToken: 'push' } },
    { type: 'app/data/SAVE', payload: { accounts: { a1: account } } },
    createTask({ id: 'job', entity: 'routine', op: 'update', data: { name: 'x' } }),
    setIdMapValue('made here', null),
    setCurrentJob('job'),
    appState.setActiveQuickAction('q1'),
    appState.setTesksLastFetchedPage(4),
    appState.setAccountIdForProfile('a2'),
    changeLocale('de'),
    networkStatusChange(false),
  ];
  actions.forEach((action) => store.dispatch(action));
  const before = store.getState();
  // Writes at once and clears the timer of the delay, so no time has to pass.
  await persistor.saved();
  expect(await fileText(recent)).not.toContain('secret token');

  const state = (await startApp()).store.getState();
  // `before` holds every change, so the fields named here are the ones that must not come back:
  // the page set to 4 returns, the quick action doesn't. The job stays in the queue and only its
  // mark as the current one goes.
  expect(state).toEqual({
    ...before,
    appState: { ...before.appState, activeQuickActionId: '', profileAccountId: null },
    language: { locale: 'en', isRTL: false },
    network: { status: 'online', requests: {} },
    queue: { ...before.queue, currentJobId: null },
  });
  expect(state.session).toMatchObject({ current: 'secret token', deviceToken: 'push' });
  expect(state.data.accounts.a1).toMatchObject(account);
  expect(state.queue.jobs.job!.tasks).toHaveLength(1);
});

test('a record in plain text is read, and encrypted by the next save', async () => {
  const session = { current: 'secret token', azure: { user: 'u' } };
  // Without a seal the record counts as form 0, whatever it says itself, so all steps run on it.
  await files.writeText(root, JSON.stringify({ session, _persist: { version: -1 } }));
  const { store, persistor } = await startApp();
  expect(store.getState().session).toMatchObject(session);
  store.dispatch(appState.setChallengeId('c1'));
  const before = disk.files.get(root);
  await persistor.saved();
  // `saved` ends with the write of "recent". The new "root" follows in the background: plain text
  // has set `rewritten` to Infinity, which is above any limit, so the first save already makes it
  // due.
  await until(() => disk.files.get(root) !== before);
  for (const path of [root, recent]) expect(await fileText(path)).not.toContain('secret token');
  expect((await startApp()).token()).toBe('secret token');
});

test('what was stored before an update has the lists and texts that this brought', async () => {
  const stored = { _id: 'a', name: 'Oil', cycle: { relateProblem: 'Slippery' } };
  // Sealed and without a `form`, this counts as today's form, so no step runs. The missing fields
  // have to be filled in without one.
  await persistStorage.setItem('root', [JSON.stringify({ data: { tesks: { a: stored } } })]);
  const { tesks } = (await startApp()).store.getState().data;
  const { cycle, ...idea } = stored;
  expect(tesks.a).toMatchObject({ ...idea, notes: '', categories: [] });
  expect(tesks.a!.cycle).toMatchObject({ ...cycle, relatePhotos: [] });
});

describe('a record that cannot be read', () => {
  async function saveSomething() {
    const { store, persistor } = await startApp();
    store.dispatch(setCurrent('token'));
    await persistor.saved();
    return files.readBytes(recent);
  }

  /** The person goes on, the app saves that, and what it couldn't read is still there. */
  async function expectKept(bytes: Uint8Array, path = recent) {
    const app = await startApp();
    expect(app.token()).toBe('');
    expect(alerts()).toEqual(['Saved data could not be read']);
    app.store.dispatch(setCurrent('new'));
    // The save may fail, for example while the key store is broken; what counts is that the old
    // bytes survive it.
    await app.persistor.saved().catch(() => undefined);
    expect(await files.readBytes(`${path}.unread`)).toEqual(bytes);
    return app;
  }

  test.each([
    ['a cut-off record', '{"session":{"current":"to'],
    ['something else', '["a"]'],
  ])('as %s is put aside, and the person told', async (_, text) => {
    // The text is sealed properly, so opening works and parsing fails: the first is no complete
    // JSON, the second is valid JSON but no record.
    await persistStorage.setItem('root', [text]);
    await expectKept(await files.readBytes(root), root);
    // The unreadable "root" has been moved away and "recent" holds the new token, so this start
    // has no loss to tell.
    expect((await startApp()).token()).toBe('new');
    expect(alerts()).toEqual([]);
  });

  test('in slices of another form holds nothing: nobody needs to know', async () => {
    const initial = (await startApp()).store.getState();
    // This is a record, so `parsePieces` accepts it and nothing is put aside. Slices of the wrong
    // kind give way to the initial ones.
    const text = '{"session":"x","data":[1],"queue":{"jobs":3,"pendingJobIds":{}}}';
    await persistStorage.setItem('root', [text]);
    expect((await startApp()).store.getState()).toEqual(initial);
    expect(alerts()).toEqual([]);
  });

  test.each([root, recent])(
    'as the battery gave out while it was written is put aside: %s',
    async (path) => {
      await saveSomething();
      // When "root" is the empty one, a whole "recent" beside it would still bring the token back.
      disk.files.delete(recent);
      // An empty file has no first byte, so `isPlain` takes it for text and no cipher is asked.
      // For "root" it is then `JSON.parse` that fails.
      await files.writeText(path, '');
      await expectKept(new Uint8Array(), path);
    },
  );

  test('as a byte of it has changed is put aside', async () => {
    const bytes = await saveSomething();
    // Nothing is written back, so this works only as long as `readBytes` hands out the array that
    // the disk itself holds.
    bytes[40]! ^= 1;
    await expectKept(bytes);
  });

  test('as it came with the backup of another phone, without its key, goes without a word', async () => {
    await saveSomething();
    const others = [`${root}.anna`, `${root}.unread`];
    for (const path of others) await files.copyFile(recent, path);
    // Both entries have to go: with one left, `findKey` would return it. With none and no error it
    // returns null, which means that there is no key, not that reading failed.
    for (const name of ['savedStateKey', 'savedStateKeyAgain'])
      await secureStore.deleteSecret(name);
    const app = await startApp();
    app.store.dispatch(setCurrent('new'));
    // The start leaves the sealed files alone. This first save removes them, as `newKey` runs
    // through all records before it makes a key.
    await app.persistor.saved();
    expect((await startApp()).token()).toBe('new');
    expect(alerts()).toEqual([]);
    for (const path of others) expect(await files.fileExists(path)).toBe(false);
  });

  test.each([
    ['the key store', () => jest.spyOn(secureStore, 'getSecret')],
    ['the file', () => jest.spyOn(files, 'readBytes') as jest.SpyInstance],
  ])('as %s fails for a moment is there a moment later', async (_, spy) => {
    await saveSomething();
    // Two failures are one failed attempt at the key, which asks for both names, but two attempts
    // at the file. The third call reaches the real function.
    spy().mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'));
    expect((await startApp()).token()).toBe('token');
    expect(alerts()).toEqual([]);
  });

  test('as the key store has lost its key is still there, however often that happens', async () => {
    await saveSomething();
    for (let i = 0; i < 2; i++) {
      // Each start writes the spare back under the first name, so the second round again deletes
      // an entry that is there.
      await secureStore.deleteSecret('savedStateKey');
      expect((await startApp()).token()).toBe('token');
    }
    expect(alerts()).toEqual([]);
  });

  test('as the key store gives out one of its keys no more is still there', async () => {
    await saveSomething();
    // Fetched before the spy is set; afterwards the mock would call itself.
    const { getSecret } = secureStore;
    jest.spyOn(secureStore, 'getSecret').mockImplementation(async (name) => {
      if (name === 'savedStateKey') throw new Error('Could not decrypt the value');
      return getSecret(name);
    });
    expect((await startApp()).token()).toBe('token');
    // Now one entry throws and the other is gone. `findKey` has to pass the error on: null would
    // stand for a device without a key, and the next save would remove the sealed record.
    await secureStore.deleteSecret('savedStateKeyAgain');
    await expectKept(await files.readBytes(recent));
  });

  test('as the key store does not answer at all is put aside under its old key', async () => {
    const bytes = await saveSomething();
    const broken = jest.spyOn(secureStore, 'getSecret').mockRejectedValue(new Error('broken'));
    const setSecret = jest.spyOn(secureStore, 'setSecret');
    await expectKept(bytes);
    // The lookup threw, so `key` keeps its value from the first save and seals the new record as
    // well. Storing another key would leave the record that was put aside without its own.
    expect(setSecret).not.toHaveBeenCalled();
    broken.mockRestore();
  });

  test('as the phone is still locked waits until somebody unlocks it', async () => {
    await saveSomething();
    const locked = jest.spyOn(secureStore, 'getSecret').mockRejectedValue(new Error('locked'));
    pass('background');
    const starting = startApp();
    // In front, the same rejection ends with a record put aside, as in the test before. Here a
    // whole minute in the background must not lead to that.
    await jest.advanceTimersByTimeAsync(60_000);
    locked.mockRestore();
    pass('active');
    expect((await starting).token()).toBe('token');
    expect(alerts()).toEqual([]);
  });
});

describe('saving', () => {
  const { writePieces } = files;
  let written = 0;
  beforeEach(() => {
    written = 0;
    jest.spyOn(files, 'writePieces').mockImplementation(async (...args) => {
      await writePieces(...args);
      // Counted only once the file is there, so waiting for a number also waits for the disk.
      // Writes of "root" count as well.
      written += 1;
    });
  });

  test('comes 200 ms after the first change, however many follow', async () => {
    const { store } = await startApp();
    store.dispatch(setCurrent('first'));
    await jest.advanceTimersByTimeAsync(150);
    store.dispatch(setCurrent('second'));
    expect(written).toBe(0);
    // 150 + 50 ms make the 200 since the first change. The second change doesn't start the delay
    // anew, and as the state is read when writing begins, it is included.
    await jest.advanceTimersByTimeAsync(50);
    await until(() => written === 1);
    expect((await startApp()).token()).toBe('second');
  });

  test('comes at once when the app leaves the front, and while it is away', async () => {
    const { store } = await startApp();
    store.dispatch(setCurrent('left'));
    pass('background');
    await until(() => written === 1); // no time passes: phones stop the timers of an unseen app
    store.dispatch(setCurrent('away'));
    await until(() => written === 2);
    pass('active');
    expect((await startApp()).token()).toBe('away');
  });

  test('is for what starts with its old value', async () => {
    const { store } = await startApp();
    const state = store.getState();
    store.dispatch({ type: 'nobody knows this' });
    // The same object, not just an equal one: `isChanged` compares slices by identity, and
    // selectors rely on it too.
    expect(store.getState()).toBe(state);
    store.dispatch(networkStatusChange(false));
    await jest.advanceTimersByTimeAsync(5000);
    // Leaving the front calls `save` even without a change, so `writeRecent` itself has to find
    // that nothing differs.
    pass('background');
    await settle();
    expect(written).toBe(0);
  });

  test('writes little while hundreds of changes wait to be sent', async () => {
    const { store, persistor } = await startApp();
    const data = { notes: 'x'.repeat(10_000) };
    for (let i = 0; i < 300; i++) {
      store.dispatch(createTask({ id: `job ${i}`, entity: 'routine', op: 'update', data }));
    }
    await persistor.saved();
    // The 300 jobs hold 3,000,000 characters of notes. They go into "recent" first, which makes a
    // new "root" due; only when that is written can "recent" drop them.
    await until(() => disk.files.has(root));
    store.dispatch(setCurrent('later'));
    await persistor.saved();
    // Less than the notes of two jobs: the last save no longer carries the queue.
    expect(disk.files.get(recent)!.length).toBeLessThan(20_000);
    const { queue } = (await startApp()).store.getState();
    expect(Object.keys(queue.jobs)).toHaveLength(300);
  });

  test('makes room on a full device, then tells the person once, and goes on trying', async () => {
    const makeRoom = jest.fn(async () => undefined);
    const { store, persistor } = await startApp(makeRoom);
    const full = new Error('No space left on device');
    jest.mocked(files.writePieces).mockRejectedValueOnce(full);
    store.dispatch(setCurrent('first'));
    await persistor.saved();
    // The first attempt failed, room was made, and the second attempt went through, so there is
    // nothing to tell.
    expect([makeRoom.mock.calls.length, alerts()]).toEqual([1, []]);

    jest.mocked(files.writePieces).mockRejectedValue(full);
    for (const token of ['second', 'third']) {
      store.dispatch(setCurrent(token));
      await expect(persistor.saved()).rejects.toThrow(full);
    }
    // One call came from "first" and one from "second". By "third" the device is known to be full,
    // so room isn't made again and no second alert follows.
    expect(makeRoom).toHaveBeenCalledTimes(2);
    expect(alerts()).toEqual(['Changes not saved']);

    jest.mocked(files.writePieces).mockRestore();
    const before = disk.files.get(recent);
    // A failed save sets a timer of 10 s; the look at the alerts has already used one of them.
    await jest.advanceTimersByTimeAsync(10_000);
    await until(() => disk.files.get(recent) !== before);
    expect((await startApp()).token()).toBe('third');
  });

  test('ends with a purge, a waiting one included; persist arms it again', async () => {
    const { store, persistor } = await startApp();
    const { _persist, ...initial } = store.getState();
    store.dispatch(setCurrent('old'));
    await persistor.saved();
    // Its timer is still waiting when the purge comes. A save that runs later finds no `_persist`
    // and returns without writing.
    store.dispatch(setCurrent('older'));

    await persistor.purge();
    expect(store.getState()).toEqual(initial);
    // Taken after the purge, which itself writes an empty "recent" before it removes both files.
    const before = written;
    store.dispatch(setCurrent('unsaved'));
    await jest.advanceTimersByTimeAsync(5000);
    await settle();
    expect(written).toBe(before);
    await expect(persistor.saved()).rejects.toThrow();
    expect([disk.files.has(root), disk.files.has(recent)]).toEqual([false, false]);

    persistor.persist();
    // Arming loads nothing: it only sets `_persist`, and the state that the app has by now stays
    // and is saved from here on.
    expect(store.getState().session.current).toBe('unsaved');
    store.dispatch(setCurrent('new'));
    await persistor.saved();
    expect((await startApp()).token()).toBe('new');
  });
});

test('changes made while the saved state is still being read stay', async () => {
  const record = { session: { current: 'saved' }, data: { accounts: { a: { _id: 'a' } } } };
  await persistStorage.setItem('root', [JSON.stringify(record)]);
  // `startApp` would wait until all is restored, so this store is made by hand to get a change in
  // before that.
  const reducer = combineReducers({ data: dataReducer, session: sessionReducer });
  const store = createStore(getPersistedReducer(reducer as never));
  const { isRestored, saved } = createPersistor(store);
  store.dispatch(setCurrent('fresh'));
  await until(isRestored);
  const { data, session } = store.getState();
  expect(session.current).toBe('fresh');
  expect(data.accounts).toMatchObject({ a: { _id: 'a' } });
  // As the state had changed before the load ended, the persistor doesn't take the merged state
  // for saved, and this call writes it.
  await saved();
  expect((await startApp()).token()).toBe('fresh');
});
