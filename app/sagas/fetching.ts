import type { SagaIterator } from 'redux-saga';
import type { Effect } from 'redux-saga/effects';

import { isLocal, tableOf } from 'app/data/framework';
import { isNotFound, outcomeOf } from 'app/state/network/failures';
import type { FetchOutcome, ListAnswer, Listener } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { RootState } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

/** Fetches and stores a page for a list, and tells the list the outcome. */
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
  name: 'challenge' | 'finding' | 'routine' | 'team';
  fetch(id: Id): SagaIterator<void>;
  /** Takes a record off the device that the back end has no more. */
  forget(id: Id): Effect;
}

/** Fetches and stores one record for a screen, and tells the screen the outcome. */
export function* fetchOne(
  { payload: { id }, meta }: SingleAction,
  { name, fetch, forget }: Refreshing,
): SagaIterator<void> {
  if (!id || isLocal(id)) {
    meta?.onEnd?.('notFound');
    return;
  }
  const isStored = (state: RootState) => id in tableOf(`${name}s`)(state);
  const wasStored = yield* read(isStored);
  try {
    yield* fetch(id);
    // A record that was deleted here meanwhile isn't stored again.
    meta?.onEnd?.((yield* read(isStored)) ? 'found' : 'failed');
  } catch (error) {
    // Several requests may find the record gone: the person is told once.
    const isForgotten = wasStored && !(yield* read(isStored));
    if (isNotFound(error) && !isForgotten) yield forget(id);
    Reporter.warn(`Error fetching ${name} ${id}. Details: ${error}`);
    meta?.onEnd?.(outcomeOf(error));
  }
}
