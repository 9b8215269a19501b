import type { SagaIterator } from 'redux-saga';
import { call, getContext, put } from 'redux-saga/effects';

import { getPersistor } from 'app/state/persistence/persistor';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

import { noteCreation } from './actions';
import { queueSelector } from './selectors';

/** What the jobs of one round of the queue have learnt from the back end. */
interface Round {
  /** What lists held when they were first read, by their requests. */
  newest: Map<string, { items: unknown[]; isWhole: boolean }>;
  /** What somebody has deleted: items, and that to which others were to be linked. */
  gone: Set<Id>;
}

export const newRound = (): Round => ({ newest: new Map(), gone: new Set() });

/** What the worker and the handlers of one job know of each other; the worker puts it into their context. */
export interface JobRun extends Round {
  /** The time limit of the job has passed. */
  isLate: boolean;
  /** A creation has been sent whose reply is not stored yet. */
  isCreating: boolean;
}

/**
 * Runs what sends a creation and stores its reply. The time limit of a job never cuts this: a
 * creation whose reply is lost would be sent again and make the item twice.
 */
export function* undivided(creation: () => SagaIterator<void>): SagaIterator<void> {
  const run: JobRun = yield getContext('run');
  run.isCreating = true;
  const before = yield* read(queueSelector);
  yield put(noteCreation());
  // Should the app end before the answer comes, the next start must know that something was sent.
  if ((yield* read(queueSelector)) !== before) yield call(saved);
  try {
    yield call(creation);
  } finally {
    run.isCreating = false;
  }
}

/** On a full device the work goes out all the same: nowhere is it safer than on the back end. */
const saved = () =>
  getPersistor()!
    .saved()
    .catch(() => undefined);
