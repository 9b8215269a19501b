import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';

import { useActions, useShallowEqualSelector } from './hooks';

interface State {
  a: number;
  b: { text: string };
  other: number;
}

const initial: State = { a: 1, b: { text: 'x' }, other: 0 };

function start() {
  const reducer = (state = initial, action: { type: string; change?: Partial<State> }) =>
    action.change ? { ...state, ...action.change } : state;
  const store = createStore(reducer, applyMiddleware(thunk as never));
  const change = (next: Partial<State>) =>
    act(() => void store.dispatch({ type: 'change', change: next }));
  const show = (screen: React.ReactElement) => render(<Provider store={store}>{screen}</Provider>);
  return { store, change, show };
}

test.each([
  ['a map of selectors', { a: (state: never) => state['a'], b: (state: never) => state['b'] }],
  ['one selector that makes a new record', ({ a, b }: State) => ({ a, b })],
])('%s: the component renders again only when a value changes', (_, selectors) => {
  const rendered = jest.fn();
  function Screen() {
    rendered(useShallowEqualSelector(selectors as never));
    return <Text>screen</Text>;
  }
  const { change, show } = start();
  show(<Screen />);
  expect(rendered).toHaveBeenLastCalledWith({ a: 1, b: initial.b });
  change({ other: 1 });
  expect(rendered).toHaveBeenCalledTimes(1);
  change({ a: 2 });
  expect(rendered).toHaveBeenCalledTimes(2);
  expect(rendered).toHaveBeenLastCalledWith({ a: 2, b: initial.b });
});

test('an action that changes nothing runs no selector', () => {
  const selector = jest.fn((state: State) => state.a);
  function Screen() {
    useShallowEqualSelector(selector as never);
    return null;
  }
  const { store, show } = start();
  show(<Screen />);
  selector.mockClear();
  act(() => void store.dispatch({ type: 'nothing' }));
  expect(selector).not.toHaveBeenCalled();
});

test('bound creators dispatch, give the result, and stay the same until a dependency changes', () => {
  const creators = {
    set: (a: number) => ({ type: 'change', change: { a } }),
    double: (a: number) => () => a * 2,
  };
  const seen: { set: (a: number) => unknown; double: (a: number) => number }[] = [];
  function Screen({ dependency }: { dependency: number }) {
    const actions = useActions(creators, [dependency]);
    seen.push(actions);
    return null;
  }
  const { store, show } = start();
  const screen = show(<Screen dependency={1} />);
  const again = (dependency: number) =>
    screen.rerender(
      <Provider store={store}>
        <Screen dependency={dependency} />
      </Provider>,
    );
  expect(seen[0]!.double(4)).toBe(8);
  seen[0]!.set(5);
  expect(store.getState()).toMatchObject({ a: 5 });
  again(1);
  expect(seen.at(-1)).toBe(seen[0]);
  again(2);
  expect(seen.at(-1)).not.toBe(seen[0]);
});
