import type { SagaIterator } from 'redux-saga';

import { insistently, isLost } from 'app/state/network/insistently';
import { holds } from 'app/utils/holds';

/** In this time hardly any colleague adds something. */
const SOON = 2_000;

/**
 * Sends changes that hold whole lists. When no answer comes, the same lists don't go out once more: they would
 * take away what colleagues have added meanwhile. Instead the back end's copy tells whether the changes
 * have arrived; where they haven't, the next try of the job lays them over a new copy. `there` is the copy from
 * before the changes: without it a text in which only a sign was changed would count as saved.
 *
 * Where `there` reads like the changes already, only an answer tells whether an earlier try has brought them or a
 * sign is still to be changed. No list changes then, so the request may arrive twice, if soon enough.
 */
export function* sendLists<Item>(
  changes: object,
  there: Item | undefined,
  send: () => SagaIterator<Item>,
  fetch: () => SagaIterator<Item>,
  sentForm: (copy: Item) => unknown = (copy) => copy,
): SagaIterator<Item> {
  const before = there && sentForm(there);
  const isAlike = before && holds(before, changes);
  try {
    return yield* isAlike ? insistently(send, SOON) : send();
  } catch (error) {
    if (!isLost(error)) throw error;
    const copy = yield* fetch();
    if (!holds(sentForm(copy), changes, before)) throw error;
    return copy;
  }
}
