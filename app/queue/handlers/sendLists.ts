import type { SagaIterator } from 'redux-saga';

import { idOf } from 'app/data/framework';
import { answerOf } from 'app/state/network/failures';
import { isRecord } from 'app/utils/isRecord';
import type { Id } from 'app/utils/types';

/**
 * Sends changes that hold whole lists. When no answer comes, the same doesn't go out once more: it would
 * take away what colleagues have added meanwhile. Instead the back end's copy tells whether the changes
 * have arrived; where they haven't, the next try of the job lays them over a new copy.
 */
export function* sendLists<Item>(
  changes: object,
  send: () => SagaIterator<Item>,
  fetch: () => SagaIterator<Item>,
): SagaIterator<Item> {
  try {
    return yield* send();
  } catch (error) {
    if (answerOf(error)) throw error;
    const copy = yield* fetch();
    if (!holds(copy, changes)) throw error;
    return copy;
  }
}

/** Whether a copy has all that was sent. */
function holds(copy: unknown, sent: unknown): boolean {
  if (Array.isArray(sent)) {
    const isAsLong = Array.isArray(copy) && copy.length === sent.length;
    return isAsLong && sent.every((one, i) => holds(copy[i], one));
  }
  if (!isRecord(sent)) return plain(copy) === plain(sent);
  const fields = Object.entries(sent).filter(([, value]) => value !== undefined);
  return isRecord(copy) && fields.every(([field, value]) => holds(copy[field], value));
}

/** What is sent as an id comes back as a record, and what is sent blank as nothing. */
const plain = (value: unknown) => (isRecord(value) ? idOf(value as { id: Id }) : value) ?? '';
