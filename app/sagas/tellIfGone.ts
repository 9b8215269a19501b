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
 * Whether a request failed because somebody has deleted what it was about: no other try would help.
 * Asking for the item itself tells that it is gone, and drops it. Where it is still there, something else
 * was missing, such as a person who was mentioned. Who presses a button hears it each time, while what
 * the app asks by itself (`isOwn`) says nothing that was said already.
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
