import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import type { TeskKind } from 'app/data/teskKinds';
import { removeItem } from 'app/queue/items';
import { read } from 'app/state/read';
import type { Id } from 'app/utils/types';

/** A view that slides away still shows its item. */
export const CLOSING_MS = 400;

/** Removes an item that the user deleted, once its view has closed. */
export function* takeOffDevice(kind: TeskKind, id: Id): SagaIterator<void> {
  yield delay(CLOSING_MS);
  // By now the user may have opened something else, which must stay.
  if ((yield* read(kind.activeId)) === id) yield put(kind.setActive(''));
  yield* removeItem(kind.type, id);
}
