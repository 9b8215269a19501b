import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { networkStatusChange } from 'app/state/network/actions';
import { networkReducer } from 'app/state/network/reducer';

import { range } from '../../../backend/seed/ids';
import { usePages, type PageRequest } from './usePages';

const REQUEST = 'app/FETCH';

/** A list that shows whatever has come, before a back end with so many records that answers when told. */
function open(count: number) {
  const store = createStore(combineReducers({ network: networkReducer }));
  const records = range(1, count);
  const shown = new Set<number>();
  const waiting: PageRequest[] = [];
  const { result, rerender } = renderHook(
    ({ rows }: { rows: number }) =>
      usePages({ rows, requestId: REQUEST, ask: (request) => waiting.push(request) }),
    {
      initialProps: { rows: 0 },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  const list = {
    records,
    waiting,
    shown,
    pages: () => result.current,
    /** From where the pages are wanted for which it waits. */
    asked: () => waiting.map(({ from }) => from),
    start: () => act(() => void result.current.start()),
    pull: () => act(() => result.current.refresh()),
    reachEnd: () => act(() => result.current.fetchMore()),
    /** To so many points before the end; the screen shows 600. */
    scrollTo(before: number) {
      const nativeEvent = {
        contentSize: { height: 5000 },
        contentOffset: { y: 5000 - 600 - before },
        layoutMeasurement: { height: 600 },
      };
      act(() => result.current.onScroll({ nativeEvent } as never));
    },
    setOnline: (isOnline: boolean) => act(() => void store.dispatch(networkStatusChange(isOnline))),
    /** The one that waits longest is answered, as the back end has it by now. */
    answer() {
      const { from, onSuccess } = waiting.shift()!;
      const results = records.slice(from, from + 20);
      results.forEach((record) => shown.add(record));
      rerender({ rows: shown.size });
      act(() => onSuccess({ results, totalRecordsInData: records.length }));
    },
    fail: () => act(() => waiting.shift()!.onSuccess(null, new Error('down'))),
    readToTheEnd() {
      for (let i = 0; i < 10; i++) {
        list.reachEnd();
        while (waiting.length > 0) list.answer();
      }
    },
  };
  return list;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('reads page by page, asks again for one that failed, but not at once, and stops with the last', () => {
  const list = open(45);
  list.start();
  expect(list.pages().isLoading).toBe(true);
  list.reachEnd();
  list.answer();
  expect(list.pages().isLoading).toBe(false);
  list.reachEnd();
  list.reachEnd();
  expect(list.asked()).toEqual([20]);
  list.fail();
  list.reachEnd();
  expect(list.asked()).toEqual([]);
  jest.advanceTimersByTime(1000);
  list.reachEnd();
  expect(list.asked()).toEqual([20]);
  list.answer();
  list.reachEnd();
  list.answer();
  list.reachEnd();
  expect(list.asked()).toEqual([]);
  expect(list.shown.size).toBe(45);
});

it('ends with a page that brings nothing new, as from a back end that gives the first one each time', () => {
  const list = open(20);
  list.start();
  const answerAll = () => {
    while (list.waiting.length > 0) {
      list.waiting.shift()!.onSuccess({ results: list.records });
      asked += 1;
    }
  };
  let asked = 0;
  for (let i = 0; i < 5; i++) {
    act(answerAll);
    list.reachEnd();
  }
  expect(asked).toBe(2);
});

it('asks again for a page that failed when somebody scrolls on, but not at every move', () => {
  const list = open(45);
  list.start();
  list.answer();
  list.reachEnd();
  list.fail();
  list.scrollTo(500);
  expect(list.asked()).toEqual([]);
  jest.advanceTimersByTime(1500);
  list.scrollTo(2000);
  expect(list.asked()).toEqual([]);
  list.scrollTo(400);
  list.scrollTo(300);
  expect(list.asked()).toEqual([20]);
  list.answer();
  list.scrollTo(200);
  expect(list.asked()).toEqual([]);
});

it('goes on when somebody scrolls at the end that was reached without a network', () => {
  const list = open(45);
  list.start();
  list.answer();
  list.setOnline(false);
  list.reachEnd();
  list.scrollTo(100);
  list.setOnline(true);
  expect(list.asked()).toEqual([]);
  list.scrollTo(0);
  expect(list.asked()).toEqual([20]);
});

it.each([
  ['went', (records: number[]) => records.splice(2, 3)],
  ['came', (records: number[]) => records.unshift(101, 102)],
  ['came and went', (records: number[]) => records.splice(0, 4, 101)],
])('misses none of the others when some %s between two pages', (_, change) => {
  const list = open(65);
  list.start();
  list.answer();
  change(list.records);
  list.readToTheEnd();
  const others = list.records.filter((record) => record <= 65);
  expect(others.filter((record) => !list.shown.has(record))).toEqual([]);
});

it('begins anew when it is pulled down, whatever page is under way', () => {
  const list = open(65);
  list.start();
  list.answer();
  list.reachEnd();
  list.pull();
  list.pull();
  expect(list.asked()).toEqual([20, 0]);
  list.answer(); // which says nothing about the list of now
  expect(list.pages().isLoading).toBe(true);
  list.answer();
  expect(list.pages().isLoading).toBe(false);
  list.reachEnd();
  expect(list.asked()).toEqual([20]);
});

it('goes on by itself where a page brought nothing new and the end is still near', () => {
  const list = open(65);
  range(1, 40).forEach((record) => list.shown.add(record)); // other screens had asked for them
  list.start();
  list.answer();
  list.reachEnd();
  list.answer();
  expect(list.asked()).toEqual([40]);
  list.answer();
  expect(list.asked()).toEqual([]);
});

it('asks for nothing offline, and can tell that it has nothing', () => {
  const list = open(65);
  list.setOnline(false);
  list.start();
  list.reachEnd();
  list.pull();
  expect(list.asked()).toEqual([]);
  expect(list.pages()).toMatchObject({ isLoading: false, state: 'failed' });
  list.setOnline(true);
  list.start();
  list.fail();
  expect(list.pages()).toMatchObject({ state: 'failed', hasNothing: true });
  jest.advanceTimersByTime(1000);
  list.reachEnd();
  expect(list.asked()).toEqual([0]);
});
