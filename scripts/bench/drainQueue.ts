/*
 * Simulates a worker that catches up with its queue. The queue is filled through its own reducer
 * and put into a store, `mainWorker` runs on that store, and a local `fetch` answers each request
 * after `answerTime`. `virtualTime` gets the start of the worker and the test for a queue without
 * pending jobs, and what it gives is the result. Meanwhile `fetch` is replaced for the whole
 * process, so two drains must not overlap.
 */
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { dataReducer } from 'app/data';
import { createTask, setIdMapValue } from 'app/queue/actions';
import { ENTITIES, OPERATIONS } from 'app/queue/constants';
import { reducer as queueReducer } from 'app/queue/reducer';
import { hasPendingJobs } from 'app/queue/selectors';
import type { QueueState } from 'app/queue/types';
import { mainWorker } from 'app/queue/worker';
import { appStateReducer } from 'app/state/appState/reducer';
import { networkReducer } from 'app/state/network/reducer';
import { sessionReducer } from 'app/state/session/reducer';
import type { AppStore } from 'app/state/store';

import { stateOf } from '../../tests/support/signedIn';
import { virtualTime } from './virtualTime';

/**
 * Milliseconds until the worker has sent quick actions that were made and then edited without a
 * connection, if each answer of the back end takes a while and this machine no time at all.
 */
export async function drainQueue(items: number, edits: number, answerTime: number) {
  const saga = createSagaMiddleware();
  const reducer = combineReducers({
    appState: appStateReducer,
    data: dataReducer,
    network: networkReducer,
    queue: queueReducer,
    session: sessionReducer,
  });
  const state = stateOf({ organization: {} }, { queue: fullQueue(items, edits) });
  const store = createStore(
    reducer as never,
    state as never,
    applyMiddleware(saga) as never,
  ) as unknown as AppStore;

  const { fetch } = globalThis;
  let made = 0;
  globalThis.fetch = async () => {
    await new Promise((resolve) => setTimeout(resolve, answerTime));
    // The count runs on over all answers of a drain, so no two give the same id.
    return Response.json({ id: `item ${++made}`, team: { owner: 'me' } });
  };
  try {
    // Awaited here, because `finally` would otherwise put the former `fetch` back while the worker
    // is still sending.
    return await virtualTime(
      () => saga.run(mainWorker),
      () => !hasPendingJobs(store.getState()),
    );
  } finally {
    globalThis.fetch = fetch;
  }
}

function fullQueue(items: number, edits: number): QueueState {
  const entity = ENTITIES.QUICK_ACTION;
  let queue = queueReducer(undefined, { type: '' } as never);
  // Two items with three edits take 2 × (1 + 3) = 8 `createTask` actions, each item's creation
  // ahead of its edits.
  for (let item = 0; item < items; item++) {
    const id = `local ${item}`;
    const data = { id, name: id, beforePhase: { media: [] } };
    queue = queueReducer(queue, createTask({ id, entity, op: OPERATIONS.CREATE, data }));
    queue = queueReducer(queue, setIdMapValue(id, null));
    for (let edit = 0; edit < edits; edit++) {
      const change = { beforePhase: { situation: `Oil on the floor ${edit}` } };
      queue = queueReducer(queue, createTask({ id, entity, op: OPERATIONS.UPDATE, data: change }));
    }
  }
  return queue;
}
