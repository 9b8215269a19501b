import { combineReducers, legacy_createStore as createStore } from 'redux';

import { dataReducer } from 'app/data';
import * as files from 'app/platform/files';
import { createTask, setCurrentJob } from 'app/queue/actions';
import { reducer as queueReducer } from 'app/queue/reducer';
import * as appState from 'app/state/appState/actions';
import { appStateReducer } from 'app/state/appState/reducer';
import { changeLocale } from 'app/state/language/actions';
import { languageReducer } from 'app/state/language/reducer';
import { networkStatusChange } from 'app/state/network/actions';
import { networkReducer } from 'app/state/network/reducer';
import { setCurrent } from 'app/state/session/actions';
import { sessionReducer } from 'app/state/session/reducer';
import type { AppAction, RootState } from 'app/state/store';

import { getPersistedReducer } from './persistedReducer';
import { createPersistor } from './persistor';

const path = `${files.documentsFolder}root`;
const turn = setImmediate; // the real one: files and ciphers work outside the faked time
const written = jest.spyOn(files, 'moveFile');

beforeEach(async () => {
  jest.useFakeTimers();
  await files.removeFile(path);
  written.mockClear();
});

async function until(isSo: () => boolean) {
  while (!isSo()) await new Promise((resolve) => turn(resolve));
}

/** Lets the time pass in which nothing changes, and the write that is due then. */
async function saved(ms = 2000) {
  const count = written.mock.calls.length;
  await jest.advanceTimersByTimeAsync(ms);
  await until(() => written.mock.calls.length > count);
  await written.mock.results.at(-1)!.value;
}

/** The app as a new process starts it. */
async function startApp() {
  const reducer = combineReducers({
    appState: appStateReducer,
    data: dataReducer,
    language: languageReducer,
    network: networkReducer,
    queue: queueReducer,
    session: sessionReducer,
  });
  const store = createStore(getPersistedReducer(reducer as never));
  const persistor = createPersistor(store);
  expect(persistor.isRestored()).toBe(false);
  await until(persistor.isRestored);
  return { store, persistor };
}

const fileText = async () => new TextDecoder().decode(await files.readBytes(path));
const save = (record: object | string) =>
  files.writeText(path, typeof record === 'string' ? record : JSON.stringify(record));

test('after a restart records, queue and session are back; what was open starts afresh', async () => {
  const { store } = await startApp();
  const account = { _id: 'a1', email: 'anna@example.com' };
  const actions: AppAction[] = [
    setCurrent('secret token'),
    { type: 'app/StartupHandler/REGISTER_TOKEN_SUCCESS', payload: { deviceToken: 'push' } },
    { type: 'app/data/SAVE', payload: { accounts: { a1: account } } },
    createTask({ id: 'job', entity: 'routine', op: 'update', data: { name: 'x' } }),
    setCurrentJob('job'),
    appState.setActiveQuickAction('q1'),
    appState.setTesksLastFetchedPage(4),
    appState.setAccountIdForProfile('a2'),
    changeLocale('de'),
    networkStatusChange(false),
  ];
  actions.forEach((action) => store.dispatch(action));
  const before = store.getState();
  await saved();
  expect(await fileText()).not.toContain('secret token');

  const state = (await startApp()).store.getState();
  expect(state).toEqual({
    ...before,
    appState: { ...before.appState, activeQuickActionId: '' },
    language: { locale: 'en', isRTL: false },
    network: { status: 'online', requests: {} },
    queue: { ...before.queue, currentJobId: null },
  });
  expect(state.session).toMatchObject({ current: 'secret token', deviceToken: 'push' });
  expect(state.data.accounts.a1).toMatchObject(account);
  expect(state.queue.jobs.job!.tasks).toHaveLength(1);
});

test('a plain record of an earlier version is read, and encrypted by the next save', async () => {
  const _persist = { version: -1, rehydrated: true };
  await save({ session: { current: 'secret token', azure: { user: 'u' } }, _persist });
  const { store } = await startApp();
  expect(store.getState().session).toMatchObject({ current: 'secret token', azure: { user: 'u' } });
  store.dispatch(appState.setChallengeId('c1'));
  await saved();
  expect(await fileText()).not.toContain('secret token');
  expect((await startApp()).store.getState().session.current).toBe('secret token');
});

test.each([
  ['an empty file', ''],
  ['a cut-off record', '{"session":{"current":"to'],
  ['something else', '["a"]'],
  ['slices of another form', '{"session":"x","data":[1],"queue":{"jobs":3,"pendingJobIds":{}}}'],
])('%s starts the app from its initial state', async (_, text) => {
  const initial = (await startApp()).store.getState();
  await save(text);
  expect((await startApp()).store.getState()).toEqual(initial);
});

test('a changed byte in the encrypted record is noticed', async () => {
  const { store } = await startApp();
  store.dispatch(setCurrent('token'));
  await saved();
  const bytes = await files.readBytes(path);
  bytes[40]! ^= 1;
  await files.writeBytes(path, bytes);
  expect((await startApp()).store.getState().session.current).toBe('');
});

test('a burst of changes is written once, 2000 ms after the last', async () => {
  const { store } = await startApp();
  store.dispatch(setCurrent('first'));
  await jest.advanceTimersByTimeAsync(1500);
  store.dispatch(setCurrent('second'));
  await jest.advanceTimersByTimeAsync(1500);
  store.dispatch(setCurrent('third'));
  await jest.advanceTimersByTimeAsync(1999);
  expect(written).not.toHaveBeenCalled();
  await saved(1);
  expect(written).toHaveBeenCalledTimes(1);
  expect((await startApp()).store.getState().session.current).toBe('third');
});

test('whoever needs the present state on the device waits for it only as long as it takes', async () => {
  const { store, persistor } = await startApp();
  store.dispatch(setCurrent('now'));
  await persistor.saved();
  expect((await startApp()).store.getState().session.current).toBe('now');
  void persistor.purge();
  await expect(persistor.saved()).rejects.toThrow();
});

test('what is not saved causes no write', async () => {
  const { store } = await startApp();
  const state = store.getState();
  store.dispatch({ type: 'nobody knows this' });
  expect(store.getState()).toBe(state);
  store.dispatch(networkStatusChange(false));
  await jest.advanceTimersByTimeAsync(5000);
  expect(written).not.toHaveBeenCalled();
});

test('a purge empties state and storage, a waiting write included; persist arms saving again', async () => {
  const { store, persistor } = await startApp();
  const { _persist, ...initial } = store.getState();
  store.dispatch(setCurrent('old'));
  await saved();
  store.dispatch(networkStatusChange(false));
  store.dispatch(setCurrent('older'));

  await persistor.purge();
  expect(store.getState()).toEqual(initial);
  store.dispatch(setCurrent('unsaved'));
  await jest.advanceTimersByTimeAsync(5000);
  expect(written).toHaveBeenCalledTimes(1);
  expect(await files.fileExists(path)).toBe(false);

  persistor.persist();
  await jest.advanceTimersByTimeAsync(5000);
  expect(store.getState().session.current).toBe('unsaved');
  store.dispatch(setCurrent('new'));
  await saved();
  expect((await startApp()).store.getState().session.current).toBe('new');
});

test('changes made while the saved state is still being read stay', async () => {
  await save({ session: { current: 'saved' }, data: { accounts: { a: { _id: 'a' } } } });
  const reducer = combineReducers({ data: dataReducer, session: sessionReducer });
  const store = createStore(getPersistedReducer(reducer as never));
  const { isRestored } = createPersistor(store);
  store.dispatch(setCurrent('fresh'));
  await until(isRestored);
  const { data, session } = store.getState() as RootState;
  expect(session.current).toBe('fresh');
  expect(data.accounts).toEqual({ a: { _id: 'a' } });
});
