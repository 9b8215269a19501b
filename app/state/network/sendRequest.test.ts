/*
 * Runs `sendRequest` and `pingAPI` as sagas in a real store with the network reducer, while
 * `fetch` gets its answers from the tests. `start` makes a new store with a list of its actions,
 * so a test can compare what the state says, what was dispatched and what the caller gets. The spy
 * on `fetch` is shared by the tests, so an answer has to be set before a request goes out.
 */
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';

import type { AppAction, RootState } from 'app/state/store';

import { networkStatusChange } from './actions';
import { pingAPI } from './pingAPI';
import { networkReducer } from './reducer';
import { getRequestById, isOnline } from './selectors';
import { sendRequest } from './sendRequest';
import type { HttpReply } from './types';

const requestConfig = { url: 'https://host/items', method: 'GET' } as const;
const request = { requestId: 'app/FETCH', requestConfig };
const fetched = jest.spyOn(globalThis, 'fetch');

afterEach(() => jest.useRealTimers());

function start() {
  // Without an `onError`, redux-saga logs the failures that these tests cause on purpose.
  const saga = createSagaMiddleware({ onError: () => undefined });
  const actions: AppAction[] = [];
  // Stands after the saga middleware in the chain, so it also notes what sagas `put`, in the order
  // in which the reducer gets it.
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    actions.push(action as AppAction);
    return next(action);
  };
  const reducer = combineReducers({ network: networkReducer });
  const store = createStore(reducer, applyMiddleware(saga, record as never));
  const getState = () => store.getState() as unknown as RootState;
  return {
    actions,
    getState,
    dispatch: store.dispatch,
    status: () => getRequestById(getState(), request.requestId),
    run: (workflow: Saga<[]>) => saga.run(workflow),
    // The promise rejects with what the saga throws, so a test meets a failure as a caller would.
    send: <Body = unknown>() =>
      saga.run(sendRequest, request).toPromise() as Promise<HttpReply<Body>>,
  };
}

const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

test('a request tells its start, its totals and its outcome', async () => {
  const { actions, send, status } = start();
  const body = { results: [], totalResults: 57, totalRecordsInData: 120 };
  fetched.mockResolvedValueOnce(json(body));
  // Not awaited yet: the saga runs synchronously up to the request, so the status is pending by
  // the next line.
  const reply = send();
  expect(status()).toEqual({ isPending: true, error: null, data: null });
  expect((await reply).data).toEqual(body);
  // The success action carries the whole body, but the status keeps just the two totals, without
  // `results`.
  const data = { totalResults: 57, totalRecordsInData: 120 };
  expect(status()).toEqual({ isPending: false, error: null, data });
  expect(actions.filter(({ type }) => type.startsWith('app/'))).toEqual([
    { type: 'app/FETCH_START' },
    { type: 'app/FETCH_SUCCESS', payload: body },
  ]);
});

test.each([
  ['a list', '[1]', {}],
  ['a record without totals', '{"a":1}', {}],
  ['an answer that is null', 'null', null],
])('the status after %s', async (_, text, data) => {
  const { send, status } = start();
  fetched.mockResolvedValueOnce(new Response(text));
  await send();
  // `[1]` has neither total and gives an empty record; `null` skips the totals altogether and
  // stays null.
  expect(status().data).toEqual(data);
});

// The answers are functions, since a rejected promise made along with the table would count as
// unhandled before its test runs. An empty body is still a reply: its payload is '' and not the
// message.
test.each([
  [
    'the body of the reply',
    () => Promise.resolve(json({ message: 'No', logId: '7' }, 500)),
    { message: 'No', logId: '7' },
  ],
  ['an empty body too', () => Promise.resolve(new Response('', { status: 500 })), ''],
  [
    'the message without a reply',
    () => Promise.reject(new Error('down')),
    { message: "The server can't be reached." },
  ],
])('a failure carries %s and reaches the caller', async (_, answer, payload) => {
  const { actions, send, status } = start();
  fetched.mockImplementationOnce(answer);
  const error = await send().catch((thrown) => thrown);
  expect(error).toBeInstanceOf(Error);
  expect(status()).toEqual({ isPending: false, error, data: null });
  // The status is settled before this last action, so whoever reacts to the failure finds the
  // request no longer pending.
  expect(actions.at(-1)).toEqual({ type: 'app/FETCH_FAILURE', payload, error: true, meta: error });
});

test('overlapping calls of one operation each get their own reply', async () => {
  const { send } = start();
  let answerFirst: (reply: Response) => void = () => undefined;
  // The first request hangs until `answerFirst` is called, so the second, which takes the next
  // answer in the queue, overtakes it.
  fetched.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  fetched.mockResolvedValueOnce(json('second'));
  const first = send();
  expect((await send()).data).toBe('second');
  answerFirst(json('first'));
  expect((await first).data).toBe('first');
});

test('a cancelled workflow leaves no request pending, and does nothing more', () => {
  jest.useFakeTimers(); // the request itself runs on until it is out of time
  const { run, status } = start();
  fetched.mockReturnValueOnce(new Promise(() => undefined));
  const goOn = jest.fn();
  const task = run(function* () {
    goOn(yield* sendRequest(request));
  });
  expect(status().isPending).toBe(true);
  // Cancelling runs the `finally` of the request at once, so the last status is there without any
  // waiting.
  task.cancel();
  expect(status().isPending).toBe(false);
  expect(goOn).not.toHaveBeenCalled();
});

describe('the connectivity check', () => {
  test.each([
    ['an answer', 200, true],
    ['an error status', 500, false],
  ])('%s sets the status, and dispatches only when it is news', async (_, status, online) => {
    const { actions, dispatch, getState, run } = start();
    // The opposite status comes first, so the first ping has news to tell and the second has none.
    dispatch(networkStatusChange(!online));
    // Makes a new reply for each call, as the body of a `Response` can be read just once.
    fetched.mockImplementation(async () => json({}, status));
    await run(pingAPI).toPromise();
    expect(isOnline(getState())).toBe(online);
    const count = actions.length;
    await run(pingAPI).toPromise();
    expect(actions).toHaveLength(count);
  });

  test('an answer that some cache has kept is no sign of life', async () => {
    jest.useFakeTimers();
    const { getState, run } = start();
    const cache = new Set<unknown>();
    // Remembers each address that was asked for. Later these still get an answer though the
    // network is down, so a ping that repeats an address would wrongly count as online.
    fetched.mockImplementation(async (url) => {
      cache.add(url);
      return json({});
    });
    await run(pingAPI).toPromise();
    fetched.mockImplementation(async (url) => {
      if (!cache.has(url)) throw new TypeError('Failed to fetch');
      return json({});
    });
    // Fake time stands still by itself: without this step both pings would go out at the same
    // moment.
    jest.advanceTimersByTime(5000);
    await run(pingAPI).toPromise();
    expect(isOnline(getState())).toBe(false);
  });

  test('without an answer the app counts as offline', async () => {
    jest.useFakeTimers();
    const { getState, run } = start();
    fetched.mockReturnValue(new Promise(() => undefined));
    const ping = run(pingAPI).toPromise();
    // The async form also lets promises settle between timers. The ping has to give up within
    // these 20 seconds, or the next `await` would hang.
    await jest.advanceTimersByTimeAsync(20_000);
    await ping;
    expect(isOnline(getState())).toBe(false);
  });
});
