import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { isNotFound } from 'app/state/network/failures';
import type { FetchOutcome } from 'app/state/network/types';
import { read } from 'app/state/read';
import type { AppAction, RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

interface Kind {
  byId: (state: RootState, id: Id) => unknown;
  fetchSingle: (id: Id, onEnd?: (outcome: FetchOutcome) => void) => AppAction;
}

/**
 * Whether a request failed because somebody has deleted the item, so that no other try would help. Fetching the
 * item shows whether it is gone, tells the person so and drops it. If the item is still there, something else was
 * missing, such as a person who was mentioned. Whoever presses a button is told each time; for requests that the
 * app makes by itself (`isOwn`) the person is told only once.
 */
export function* tellIfGone(
  error: unknown,
  kind: Kind,
  id: Id,
  { isOwn = false } = {},
): SagaIterator<boolean> {
  if (!isNotFound(error)) return false;
  if (isOwn && !(yield* read(kind.byId, id))) return true;
  let end: (outcome: FetchOutcome) => void;
  const ended = new Promise<FetchOutcome>((resolve) => (end = resolve));
  yield put(kind.fetchSingle(id, end!));
  const outcome: FetchOutcome = yield call(() => ended);
  return outcome === 'notFound';
}
