import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { initialState } from 'app/queue/reducer';

import { useShownRows } from './useShownRows';

const LOCAL = 'local-1';

it('leaves in its place what the back end gives an id, and takes away what is gone', () => {
  const queue = { ...initialState, idMapping: { [LOCAL]: 'a' } };
  const store = createStore(() => ({ queue }));
  const { result, rerender } = renderHook(
    ({ rows }: { rows: string[] }) =>
      useShownRows(rows, { scope: '', hasOwnOrder: false, showsAll: true }),
    {
      initialProps: { rows: ['c', LOCAL, 'e', 'f'] },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  act(() => result.current.leaveTop(true));
  rerender({ rows: ['a', 'b', 'c', 'd', 'f'] });
  expect(result.current.shown).toEqual(['c', 'a', 'f', 'b', 'd']);
  act(() => result.current.leaveTop(false));
  expect(result.current.shown).toEqual(['a', 'b', 'c', 'd', 'f']);
});
