import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { isMissing } from 'app/state/network/failures';
import { read } from 'app/state/read';
import type { AppAction, RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

interface Kind {
  byId: (state: RootState, id: Id) => unknown;
  fetchSingle: (id: Id) => AppAction;
}

/**
 * Whether a request failed because somebody has deleted what it was about: no other try would help.
 * Asking for the item itself tells that it is gone, and drops it.
 */
export function* tellIfGone(error: unknown, kind: Kind, id: Id): SagaIterator<boolean> {
  if (!isMissing(error)) return false;
  if (yield* read(kind.byId, id)) yield put(kind.fetchSingle(id));
  return true;
}
