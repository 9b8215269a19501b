import { take } from 'redux-saga/effects';

import { setActiveRoutine } from 'app/state/appState/actions';
import { networkStatusChange } from 'app/state/network/actions';
import { setCurrent } from 'app/state/session/actions';
import { getStore, type Hubs, type RootState, type Thunk } from 'app/state/store';

import { Modules, Utils } from './hubs';
import { configureStore } from './store';

jest.useFakeTimers(); // the long-running workflows wait all the time

const { store, persistor } = configureStore();

test('code outside components reaches the same store', () => {
  expect(getStore()).toBe(store);
});

test('an action that concerns nobody leaves the very same state, so no selector runs again', () => {
  const state = store.getState();
  store.dispatch({ type: 'app/NOBODY', payload: { sessionId: 'x' } });
  expect(store.getState()).toBe(state);
});

test('a workflow sees the state with its action applied', () => {
  let seen: string | undefined;
  store.runSaga(function* () {
    yield take('app/session/SET_CURRENT');
    seen = store.getState().session.current;
  });
  store.dispatch(setCurrent('token'));
  expect(seen).toBe('token');
});

test('a thunk gets both hubs and gives its result', () => {
  const thunk: Thunk<unknown[]> = (dispatch, getState, hubs) => [getState().session.current, hubs];
  expect(store.dispatch(thunk)).toEqual(['token', { Utils, Modules }]);
});

test('a purge gives every slice its initial value', async () => {
  const initial = configureStore().store.getState();
  const actions = [setCurrent('token'), setActiveRoutine('r'), networkStatusChange(false)];
  actions.forEach((action) => store.dispatch(action));
  await persistor.purge();
  expect(store.getState()).toEqual(initial);
});

/** The type check fails when one of these compiles. */
export function misspeltNames(state: RootState, hubs: Hubs) {
  // @ts-expect-error -- a slice
  void state.sesion;
  // @ts-expect-error -- a field of a slice
  void state.appState.activeRoutine;
  // @ts-expect-error -- a field of a record
  void state.data.accounts.a1?.emial;
  // @ts-expect-error -- a utility
  void hubs.Utils.Reporters;
  // @ts-expect-error -- a member of a module
  void hubs.Modules.Session.actions.logOut;
  // @ts-expect-error -- a field of an action
  void setCurrent('token').payload.session;
}
