/*
 * Tests two profile hooks against a small store with the real app state reducer. The first case
 * follows which account each of several overlapping profile screens shows; the second follows
 * which pages are asked for as answers arrive and the owner changes. Both render in strict mode,
 * where React runs effects an extra time on mounting, so their cleanup is exercised too.
 */
import { act, renderHook } from '@testing-library/react-native';
import { StrictMode, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import type { Navigation } from 'app/services/navigation/types';
import { setAccountIdForProfile, type fetchTeskStream } from 'app/state/appState/actions';
import { appStateReducer } from 'app/state/appState/reducer';

import { useProfileAccountId } from './useProfileAccountId';
import { useTeskPages } from './useTeskPages';

function start() {
  const reducer = combineReducers({
    appState: appStateReducer as never,
    // A fixed state that keeps the hooks online, since paging asks for nothing otherwise.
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
    // Replaced by the listener that the hook registers, which lets close play the blur event by
    // hand.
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
      // The navigation has to report itself closed before the listener runs, as the hook may ask
      // it at that moment.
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
  // The closed screen keeps bernd while it slides away, but the next one, opened without a choice,
  // must not inherit him.
  expect([first.shown(), own.shown()]).toEqual(['bernd', undefined]);
  own.close();
  choose('carla');
  const last = open();
  // The older screens unmount only after carla was chosen, and their cleanup must not clear her
  // id.
  first.unmount();
  own.unmount();
  expect(last.shown()).toBe('carla');
  choose('dmytro');
  expect(last.shown()).toBe('dmytro');
  last.unmount();
  // Once the last profile is gone, no account stays behind in the store.
  expect(store.getState()).toMatchObject({ appState: { profileAccountId: undefined } });
});

it('asks for the next page once the last one has come full, and starts afresh with another person', () => {
  jest.useFakeTimers();
  const { store, within } = start();
  const dispatch = jest.spyOn(store, 'dispatch');
  const { result, rerender } = renderHook(({ owner }: { owner: string }) => useTeskPages(owner), {
    wrapper: within,
    initialProps: { owner: 'anna' },
  });
  /** Whose pages were asked for since the last look, and from where on. */
  function asked() {
    // Takes the recorded actions out of the spy, so each call of asked reports only new requests.
    const actions = dispatch.mock.calls.splice(0).map(([action]) => action);
    return actions.map((action) => {
      const { params } = (action as ReturnType<typeof fetchTeskStream>).payload;
      const { tesksLocalFilters, lastTeskIndex, onSuccess } = params!;
      return {
        page: `${tesksLocalFilters!.owner} ${lastTeskIndex}`,
        // Paging goes by totalResults, the size of the answered page; the 99 in the other field
        // must have no influence.
        answer: (totalResults: number) =>
          act(() => onSuccess!({ results: [], totalResults, totalRecordsInData: 99 })),
      };
    });
  }
  // Two calls within the pause restart one timer, so they must lead to a single step once 300 ms
  // have passed.
  const reachEnd = () => {
    result.current();
    result.current();
    act(() => jest.advanceTimersByTime(300));
    return asked();
  };

  const first = asked().at(-1)!; // the development build asks twice
  expect(first.page).toBe('anna 0');
  // Until the first page is answered its count is 0, so reaching the end asks for nothing.
  expect(reachEnd()).toEqual([]);
  // An answer of 20 is a full page, so page 2 follows, starting at (2 - 1) * 20 = 20.
  first.answer(20);
  const [second] = reachEnd();
  expect(second!.page).toBe('anna 20');

  rerender({ owner: 'bernd' });
  const [other] = asked();
  expect(other!.page).toBe('bernd 0');
  // This late answer belongs to anna; if it counted for bernd, his second page would be asked for
  // before his first has come.
  second!.answer(20);
  expect(reachEnd()).toEqual([]);
  // With 19 results the page isn't full, which marks the end of the list.
  other!.answer(19);
  expect(reachEnd()).toEqual([]);
  jest.useRealTimers();
});
