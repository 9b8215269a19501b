/*
 * Runs `usePages` in a rendered hook against a make-believe back end that the tests drive by hand.
 * `ask` puts requests in a queue; `answer` takes the oldest, cuts its page from the records as
 * they are at that moment, stores it and reports it, while `fail` reports an error. The scrolling
 * helpers turn points into the events that a list would send. As nothing is answered by itself,
 * the queue shows what the hook has asked for.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { networkStatusChange } from 'app/state/network/actions';
import { networkReducer } from 'app/state/network/reducer';
import { setStore } from 'app/state/store';

import { range } from '../../../backend/seed/ids';
import { usePages, type PageRequest } from './usePages';

const REQUEST = 'app/FETCH';

interface Options {
  stored?: number[];
  shows?: (record: number) => boolean;
  hasOwnOrder?: boolean;
}

interface Journey {
  /** Every so many steps a page comes. */
  takes: number;
  /** From which step to which there is no line. */
  out?: number[];
  hasOwnOrder?: boolean;
}

const byNumber = (a: number, b: number) => a - b;
/**
 * As text 10 comes before 2, so the order is 1, 10, 11 and so on, then 2, 20, 3. A later page thus
 * has rows that belong between those of an earlier one.
 */
const byDigits = (a: number, b: number) => (`${a}` < `${b}` ? -1 : 1);

/**
 * A list before a back end with so many records that answers when told. The device has what has come, and
 * what is given.
 */
function open(count: number, { stored = [], shows = () => true, ...options }: Options = {}) {
  const store = createStore(combineReducers({ network: networkReducer }));
  setStore(store as never);
  const records = range(1, count);
  const shown = new Set(stored);
  const inOrder = () => [...shown].filter(shows).sort(options.hasOwnOrder ? byDigits : byNumber);
  const waiting: PageRequest[] = [];
  const { result, rerender } = renderHook(
    ({ rows }: { rows: number[] }) =>
      usePages({ ...options, rows, requestId: REQUEST, ask: (request) => waiting.push(request) }),
    {
      initialProps: { rows: inOrder() },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  // The helpers call one another through `list`, not `this`, so that `list.answer` and `list.fail`
  // can also be passed on as plain functions.
  const list = {
    records,
    waiting,
    shown,
    pages: () => result.current,
    rows: () => result.current.rows,
    /** From where the pages are wanted for which it waits. */
    asked: () => waiting.map(({ from }) => from),
    start: () => act(() => void result.current.start()),
    pull: () => act(() => result.current.refresh()),
    reachEnd() {
      list.see(result.current.rows.length);
      act(() => result.current.fetchMore());
    },
    /** So many rows have been in sight or above it. */
    see(count: number) {
      const viewableItems = [{ index: count - 1 }];
      act(() => result.current.onViewableItemsChanged({ viewableItems }));
    },
    /** To so many points before the end; a row has 100, the screen shows 600. */
    scrollTo(before: number) {
      // With 20 rows the height is 2000: `scrollTo(500)` passes 15 rows and puts the offset at
      // 900. The hook calls the end near if less than two screens, 1200 points, lie below the
      // offset, that is if `before` is under 600.
      const height = Math.max(600, 100 * result.current.rows.length);
      list.see((height - before) / 100);
      const nativeEvent = {
        contentSize: { height },
        contentOffset: { y: height - 600 - before },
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
      act(() => {
        rerender({ rows: inOrder() });
        onSuccess({ results, totalRecordsInData: records.length });
      });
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

// The pause after a failure is measured with `Date.now`, so advancing the fake timers has to move
// the clock as well.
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
  // The third page began at 40 and brought 5. The next place would be 60, past the total of 45, so
  // nothing is asked.
  list.reachEnd();
  expect(list.asked()).toEqual([]);
  expect(list.shown.size).toBe(45);
});

it.each([{}, { totalRecordsInData: null as never }])(
  'ends with a page that brings nothing new: %j',
  (total) => {
    const list = open(20);
    list.start();
    const answerAll = () => {
      while (list.waiting.length > 0) {
        // The rows stay empty here, so the end counts as near and the hook goes on by itself.
        // Without a total the first 20 records may not be the last; the second request brings the
        // same 20, all listed by then, and that ends the list.
        list.waiting.shift()!.onSuccess({ results: list.records, ...total });
        asked += 1;
      }
    };
    let asked = 0;
    for (let i = 0; i < 5; i++) {
      act(answerAll);
      list.reachEnd();
    }
    expect(asked).toBe(2);
  },
);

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
  // The scroll before has asked and cleared `missedAt`, so further moves near the end ask for
  // nothing.
  list.scrollTo(300);
  expect(list.asked()).toEqual([20]);
  list.answer();
  list.scrollTo(200);
  expect(list.asked()).toEqual([]);
});

it('asks again by itself for a page that failed, ever more rarely', () => {
  const list = open(45);
  list.start();
  // The waits double: nothing is asked a second before 10, 20 and 40 seconds are over, then the
  // first page is wanted again.
  for (const seconds of [10, 20, 40]) {
    list.fail();
    act(() => jest.advanceTimersByTime(1000 * (seconds - 1)));
    expect(list.asked()).toEqual([]);
    act(() => jest.advanceTimersByTime(1000));
    expect(list.asked()).toEqual([0]);
  }
  list.answer();
  list.reachEnd();
  list.fail();
  act(() => jest.advanceTimersByTime(10_000));
  expect(list.asked()).toEqual([20]);
});

it('goes on by itself once the connection is back, for whoever reached the end without it', () => {
  const list = open(45);
  list.start();
  list.answer();
  list.setOnline(false);
  // Without a line the page can't be asked for and is noted as missed at time 0. The pause since
  // then is long over, so it holds nothing back once the line returns.
  list.reachEnd();
  list.scrollTo(100);
  list.setOnline(true);
  expect(list.asked()).toEqual([20]);
});

// In the first case records 3, 4 and 5 go, and the total falls from 65 to 62. The page from 20
// then begins with record 24, as 21 to 23 have moved up to places 17 to 19, so the hook asks again
// from 17. When two come, it reads the top again. In the last case four go and one comes, and the
// total shows just three.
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

it('takes nothing away from whoever reads on after a refresh that failed, once it comes by itself', () => {
  const list = open(65);
  list.start();
  list.answer();
  list.reachEnd();
  list.answer();
  list.pull();
  list.fail();
  // Of 40 rows 30 are passed now. The repeat that comes by itself is no longer a refresh, so these
  // keep their place and record 0 shows below them.
  list.scrollTo(1000);
  list.records.unshift(0);
  act(() => jest.advanceTimersByTime(10_000));
  list.answer();
  expect(list.rows()).toEqual([...range(1, 30), 0, ...range(31, 40)]);
  list.readToTheEnd();
  // Of 66 rows six are in sight, at offset 0: back at the top the rows take their stored order
  // again.
  list.scrollTo(6000);
  expect(list.rows()).toEqual(range(0, 65));
});

it('goes on by itself where a page brought nothing that shows and the end is still near', () => {
  const list = open(65, { shows: (record) => record <= 20 || record > 40 });
  list.start();
  list.answer();
  list.reachEnd();
  // Records 21 to 40 don't show, so the last row is still 20, as when the end was reported, and
  // `onEndReached` wouldn't fire again for it.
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
  expect(list.pages()).toMatchObject({ state: 'failed', isCutOff: true });
  jest.advanceTimersByTime(1000);
  list.reachEnd();
  expect(list.asked()).toEqual([0]);
});

it('shows what is new at the top to whoever refreshes a little below it', () => {
  const list = open(30);
  list.start();
  list.answer();
  // The height of 2000 less the screen and 1380 leaves an offset of 20, just below the top.
  // `refresh` treats this as the top, so record 0 isn't held below the rows passed.
  list.scrollTo(1380);
  list.pull();
  list.records.unshift(0);
  list.answer();
  expect(list.rows()).toEqual(range(0, 19));
});

describe('of what other screens have stored', () => {
  it('nothing shows that would stand below pages still to come', () => {
    const list = open(65, { stored: [3, 30, 64] });
    expect(list.rows()).toEqual([3, 30, 64]); // so that nobody waits before an empty list
    list.start();
    const shown: (readonly number[])[] = [];
    for (let i = 0; i < 4; i++) {
      list.answer();
      shown.push(list.rows());
      list.reachEnd();
    }
    // Record 30 waits for the second page and 64 for the fourth, as until then rows are missing
    // above them.
    expect(shown).toEqual([range(1, 20), range(1, 40), range(1, 60), range(1, 65)]);
  });

  it('all shows without a line, and what was passed stays when the next page comes', () => {
    const list = open(65, { stored: range(41, 65) });
    list.start();
    list.answer();
    list.reachEnd();
    list.fail();
    expect(list.pages()).toMatchObject({ isCutOff: true, rows: range(1, 20) });
    list.setOnline(false);
    expect(list.rows()).toEqual([...range(1, 20), ...range(41, 65)]);
    list.scrollTo(2000); // to row 45
    // Otherwise the pause after the failure would hold back the request that the returning
    // connection brings.
    jest.advanceTimersByTime(1000);
    list.setOnline(true);
    expect(list.rows()).toEqual([...range(1, 20), ...range(41, 65)]);
    list.answer();
    // The 25 rows passed stay. 21 to 40 follow, and 46 to 65 wait again, as they belong below the
    // last row of the pages.
    expect(list.rows()).toEqual([...range(1, 20), ...range(41, 45), ...range(21, 40)]);
  });

  it('goes on where she reads who was far ahead of the pages without a line', () => {
    const list = open(150, { stored: range(1, 150) });
    list.setOnline(false);
    list.scrollTo(6000); // to row 90
    list.setOnline(true);
    list.start();
    // After four answers the pages reach row 80, short of the 90 passed, so the hook asks on by
    // itself. With the fifth they reach 100, and the stored rows below that wait.
    for (const from of [0, 20, 40, 60]) {
      expect([list.asked(), list.rows()]).toEqual([[from], range(1, 150)]);
      list.answer();
    }
    list.answer();
    expect([list.asked(), list.rows()]).toEqual([[], range(1, 100)]);
  });

  it('all shows below a first page that could not be had', () => {
    const list = open(65, { stored: [30] });
    list.start();
    list.fail();
    expect(list.pages()).toMatchObject({ isCutOff: true, rows: [30] });
    act(() => list.pages().retry());
    list.answer();
    expect(list.rows()).toEqual(range(1, 20));
  });
});

describe('whoever reads on passes over nothing, and nothing moves before her eyes', () => {
  const IN_SIGHT = 6;

  it.each([
    ['when she begins before the first page has come', { takes: 12 }],
    ['when she comes to the end before each page', { takes: 40 }],
    ['when the line is gone for a moment, and a page was due', { takes: 5, out: [14, 40] }],
    ['when she goes on without a line', { takes: 5, out: [30, 90] }],
    ['when she looks for something', { takes: 12, hasOwnOrder: true }],
  ])('%s', (_, { takes, out = [], ...options }: Journey) => {
    const list = open(150, { stored: range(101, 150), ...options });
    const seen = new Set<number>();
    let first = 0;
    const sight = () => list.rows().slice(first, first + IN_SIGHT);
    /** As lists do, this one keeps the first row in sight where it is. */
    function during(event: () => void) {
      const before = sight();
      event();
      // At the very top rows may still move, so nothing is checked there.
      if (first === 0) return;
      first = list.rows().indexOf(before[0]!);
      expect(sight().slice(0, before.length)).toEqual(before);
    }

    sight().forEach((row) => seen.add(row));
    list.start();
    for (let step = 1; step < 600; step++) {
      if (out.includes(step)) during(() => list.setOnline(step === out[1]));
      // Without `out` both comparisons are with undefined and therefore false: the line stays.
      const isOut = step >= out[0]! && step < out[1]!;
      if (list.waiting.length > 0 && isOut) during(list.fail);
      else if (list.waiting.length > 0 && step % takes === 0) during(list.answer);
      const below = () => list.rows().length - first - IN_SIGHT;
      if (below() > 0) first += 1;
      during(() => list.scrollTo(100 * below()));
      if (below() < IN_SIGHT) during(() => list.pages().fetchMore());
      sight().forEach((row) => seen.add(row));
      act(() => jest.advanceTimersByTime(100));
    }
    expect(list.records.filter((record) => !seen.has(record))).toEqual([]);
    expect(list.rows()).toHaveLength(150);
    // Back at offset 0 the passed rows are let go, so the order of the records must return.
    list.scrollTo(100 * (150 - IN_SIGHT));
    if (!options.hasOwnOrder) expect(list.rows()).toEqual(list.records);
  });
});

it('hides no stored match that is better than those which the first page brings', () => {
  const list = open(45, { hasOwnOrder: true, stored: [30] });
  list.start();
  list.answer();
  // By digits 30 stands between 3 and 4, above the page's last row, 9, so it needn't wait for its
  // own page.
  expect(list.rows().slice(-8)).toEqual([3, 30, 4, 5, 6, 7, 8, 9]);
});

it('puts each page below the last where the rows have an order of their own', () => {
  const list = open(45, { hasOwnOrder: true });
  list.start();
  const seen: number[] = [];
  for (let i = 0; i < 3; i++) {
    list.answer();
    expect(list.rows().slice(0, seen.length)).toEqual(seen);
    seen.splice(0, seen.length, ...list.rows());
    list.reachEnd();
  }
  expect(seen.slice(0, 4)).toEqual([1, 10, 11, 12]);
  expect(seen).toHaveLength(45);
});

it('reads also what came to the top meanwhile, and goes on where it was', () => {
  const list = open(60);
  list.start();
  list.answer();
  // The total grows from 60 to 110, which the page from 20 reveals. The hook then reads the top
  // from 0, 20 and 40, until the 50 new ones are covered, and goes on from 70, where record 21 now
  // stands (20 + 50).
  list.records.unshift(...range(1, 50).map((i) => i - 50)); // so many hours later
  list.reachEnd();
  while (list.waiting.length > 0) list.answer();
  expect(list.rows().slice(0, 90)).toEqual(range(1, 90).map((i) => i - 50));
});
