import type { SagaIterator } from 'redux-saga';
import type { Effect } from 'redux-saga/effects';

import { isLocal } from 'app/data/framework';
import { presentId } from 'app/queue/selectors';
import { isMissing, outcomeOf } from 'app/state/network/failures';
import type { FetchOutcome, ListAnswer, Listener } from 'app/state/network/types';
import { read } from 'app/state/read';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

/** Fetches and stores a page for the list that wants it, which hears what came of that. */
export function* fetchPage(
  { onSuccess }: Listener,
  failure: string,
  fetch: () => SagaIterator<ListAnswer>,
): SagaIterator<void> {
  try {
    const page = yield* fetch(); // also when nobody listens
    onSuccess?.(page);
  } catch (error) {
    Reporter.warn(`${failure}. Details: ${error}`);
    onSuccess?.(null, error);
  }
}

export interface SingleAction {
  payload: { id: Id };
  meta?: { onEnd?: (outcome: FetchOutcome) => void };
}

interface Refreshing {
  /** What it is, for the log. */
  name: string;
  fetch(id: Id): SagaIterator<void>;
  /** Takes one off the device that the back end has no more. */
  forget(id: Id): Effect;
}

/** Fetches and stores one record for the screen that wants it, which hears what came of that. */
export function* fetchOne(
  { payload, meta }: SingleAction,
  { name, fetch, forget }: Refreshing,
): SagaIterator<void> {
  // The screen may have opened it before the back end had it.
  const id = yield* read(presentId, payload.id);
  if (!id || isLocal(id)) {
    meta?.onEnd?.('missing');
    return;
  }
  try {
    yield* fetch(id);
    meta?.onEnd?.('found');
  } catch (error) {
    if (isMissing(error)) yield forget(id);
    Reporter.warn(`Error fetching ${name} ${id}. Details: ${error}`);
    meta?.onEnd?.(outcomeOf(error));
  }
}
