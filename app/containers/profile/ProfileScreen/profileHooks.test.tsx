import { act, renderHook } from '@testing-library/react-native';
import { StrictMode, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import type { Navigation } from 'app/services/navigation/types';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { appStateReducer } from 'app/state/appState/reducer';

import { useProfileAccountId } from './useProfileAccountId';

function start() {
  const reducer = combineReducers({
    appState: appStateReducer as never,
    network: () => ({ status: 'online' }),
  });
  const store = createStore(reducer);
  const within = ({ children }: { children: ReactNode }) => (
    <StrictMode>
      <Provider store={store}>{children}</Provider>
    </StrictMode>
  );
  return { store, within };
}

it('shows the one profile while it slides away, and the next one opened meanwhile', () => {
  const { store, within } = start();
  const choose = (id?: string) => act(() => void store.dispatch(setAccountIdForProfile(id)));
  function open() {
    let isOpen = true;
    let hearOfBlur = () => {};
    const navigation = {
      isOpen: () => isOpen,
      addListener(_: string, listener: () => void) {
        hearOfBlur = listener;
        return { remove: () => {} };
      },
    } as unknown as Navigation<'ProfileScreen'>;
    const screen = renderHook(() => useProfileAccountId(navigation), { wrapper: within });
    const close = () => {
      isOpen = false;
      act(() => hearOfBlur());
    };
    return { shown: () => screen.result.current, unmount: screen.unmount, close };
  }

  choose('bernd');
  const first = open();
  expect(first.shown()).toBe('bernd');
  first.close();
  const own = open();
  expect([first.shown(), own.shown()]).toEqual(['bernd', undefined]);
  own.close();
  choose('carla');
  const last = open();
  first.unmount();
  own.unmount();
  expect(last.shown()).toBe('carla');
  choose('dmytro');
  expect(last.shown()).toBe('dmytro');
  last.unmount();
  expect(store.getState()).toMatchObject({ appState: { profileAccountId: undefined } });
});
