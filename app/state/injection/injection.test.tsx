import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { take } from 'redux-saga/effects';

import * as lifecycle from 'app/platform/lifecycle';
import { configureStore } from 'app/store';
import type { AppAction, AppStore } from 'app/state/store';

import { injectReducer } from './injectReducer';
import { injectSaga } from './injectSaga';
import { getReducerInjector } from './reducerInjector';
import { getInjectors } from './sagaInjector';

jest.useFakeTimers(); // the long-running workflows of the store wait all the time

const containers = (store: AppStore) =>
  store.getState().containers as Record<string, unknown> | undefined;

const Screen = ({ title }: { title: string }) => <Text>{title}</Text>;

test('a screen brings its reducer once; other state stays, and a purge starts it over', async () => {
  const { store, persistor } = configureStore();
  const { data } = store.getState();
  expect(store.getState()).not.toHaveProperty('containers');
  const reducer = (state = 0, action: { type: string }) =>
    action.type === 'count' ? state + 1 : state;
  const Wrapped = injectReducer({ key: 'counter', reducer })(Screen);
  const replaced = jest.spyOn(store, 'replaceReducer');
  for (const title of ['first', 'second']) {
    const screen = render(
      <Provider store={store}>
        <Wrapped title={title} />
      </Provider>,
    );
    screen.getByText(title);
    act(() => void store.dispatch({ type: 'count' }));
    screen.unmount();
  }
  expect(replaced).toHaveBeenCalledTimes(1);
  expect(containers(store)).toEqual({ counter: 2 });
  expect(store.getState().data).toBe(data);
  await persistor.purge();
  expect(containers(store)).toEqual({ counter: 0 });
});

test.each([
  ['a daemon runs on', 'DAEMON', ['first starts', 'first hears a', 'first hears b']],
  [
    'another ends with its screen and starts afresh',
    'RESTART_ON_REMOUNT',
    ['first starts', 'second starts', 'second hears b'],
  ],
] as const)('workflow of a screen: %s', (_, mode, expected) => {
  const { store } = configureStore();
  const log: string[] = [];
  function* saga({ title }: { title: string }) {
    log.push(`${title} starts`);
    for (;;) {
      const { what } = yield take('say');
      log.push(`${title} hears ${what}`);
    }
  }
  const Wrapped = injectSaga({ key: 'echo', saga, mode: injectSaga.modes[mode] })(Screen);
  const show = (title: string) =>
    render(
      <Provider store={store}>
        <Wrapped title={title} />
      </Provider>,
    );
  const say = (what: string) => act(() => void store.dispatch({ type: 'say', what } as AppAction));

  show('first').unmount();
  say('a');
  show('second');
  say('b');
  expect(log).toEqual(expected);
});

test('the app starts over when a developer has changed a workflow that runs on', () => {
  const { store } = configureStore();
  const restart = jest.spyOn(lifecycle, 'restartApp').mockResolvedValue();
  const withSaga = () =>
    injectSaga({ key: 'old', saga: function* () {}, mode: injectSaga.modes.DAEMON })(Screen);
  const open = (Wrapped: ReturnType<typeof withSaga>) =>
    render(
      <Provider store={store}>
        <Wrapped title="" />
      </Provider>,
    );
  const before = withSaga();
  open(before).unmount();
  open(before);
  expect(restart).not.toHaveBeenCalled();
  open(withSaga());
  expect(restart).toHaveBeenCalledTimes(1);
});

test('the wrapper bears the name and the static members of its screen', () => {
  function Named() {
    return null;
  }
  Named.navigationOptions = { header: null };
  const Wrapped = injectSaga({ key: 'a', saga: function* () {} })(Named);
  expect(Wrapped.displayName).toBe('Named');
  expect(Wrapped.WrappedComponent).toBe(Named);
  expect(Wrapped).toHaveProperty('navigationOptions', { header: null });
});

test('what cannot be injected is refused', () => {
  const { store } = configureStore();
  const { injectSaga: inject } = getInjectors(store);
  const saga = function* () {};
  expect(() => getReducerInjector(store)('', () => null)).toThrow('injectReducer: Expected');
  expect(() => inject('', { saga })).toThrow('Expected `key` to be a non empty string');
  expect(() => inject('a', { saga, mode: 'other' as never })).toThrow('a valid saga descriptor');
  expect(() => getInjectors({ ...store, runSaga: undefined })).toThrow('(app/utils...) injectors:');
});
