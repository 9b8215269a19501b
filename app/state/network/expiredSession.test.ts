import { combineReducers, legacy_createStore as createStore } from 'redux';

import { showAlert, type AlertButton } from 'app/platform/alert';
import { setCurrent } from 'app/state/session/actions';
import { sessionReducer } from 'app/state/session/reducer';
import { setStore, type AppStore } from 'app/state/store';

import { HTTP } from './http';

jest.mock('app/platform/alert');

const alerts = jest.mocked(showAlert);
const pressOK = () => (alerts.mock.lastCall![2] as AlertButton[])[0]!.onPress!();

const store = createStore(combineReducers({ session: sessionReducer })) as unknown as AppStore;
const dispatch = jest.spyOn(store, 'dispatch');
setStore(store);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(setCurrent('token'));
});

// Whatever a test left open is closed, and the pause after it is over.
afterEach(() => {
  if (alerts.mock.lastCall) pressOK();
  jest.runAllTimers();
});

async function refuse(headers?: Record<string, string>, status = 401) {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{}', { status }));
  await expect(HTTP.get('https://host/me', { headers })).rejects.toMatchObject({
    response: { status },
  });
}

test.each([
  ['the present token', 1, { Authorization: 'token' }, 401],
  ['the present token under the other spelling', 1, { authorization: 'token' }, 401],
  ['an older token', 0, { Authorization: 'older' }, 401],
  ['an empty token', 0, { Authorization: '' }, 401],
  ['no token, as at sign-in', 0, undefined, 401],
  ['the present token, but with another status', 0, { Authorization: 'token' }, 403],
])('a refusal of %s raises %i alerts', async (_, count, headers, status) => {
  await refuse(headers, status);
  expect(alerts).toHaveBeenCalledTimes(count);
});

test('the alert says what happened and can only be left by its button', async () => {
  await refuse({ Authorization: 'token' });
  expect(alerts).toHaveBeenCalledWith('Atention', 'Your session has expired, please login again.', [
    { text: 'OK', onPress: expect.any(Function) },
  ]);
});

test('nobody signed in: a late refusal of the logout request raises none', async () => {
  store.dispatch(setCurrent(''));
  await refuse({ Authorization: 'token' });
  expect(alerts).not.toHaveBeenCalled();
});

test('one alert at a time, the next only two seconds after OK', async () => {
  const present = { Authorization: 'token' };
  await refuse(present);
  await refuse(present);
  expect(alerts).toHaveBeenCalledTimes(1);
  pressOK();
  jest.advanceTimersByTime(1999);
  await refuse(present);
  expect(alerts).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  await refuse(present);
  expect(alerts).toHaveBeenCalledTimes(2);
});

test('OK logs out and asks to keep what is still queued', async () => {
  await refuse({ Authorization: 'token' });
  pressOK();
  expect(dispatch).toHaveBeenLastCalledWith({
    type: 'app/session/LOGOUT',
    meta: { keepPendingQueue: true, isUnexpected: true },
  });
});

test('OK leaves a session alone that began after the alert', async () => {
  await refuse({ Authorization: 'token' });
  store.dispatch(setCurrent('newer'));
  dispatch.mockClear();
  pressOK();
  expect(dispatch).not.toHaveBeenCalled();
});
