import type { SagaIterator } from 'redux-saga';

import { isLost } from 'app/state/network/insistently';
import { holds } from 'app/utils/holds';

/**
 * Sends changes that hold whole lists. When no answer comes, the same lists don't go out once more: they would
 * take away what colleagues have added meanwhile. Instead the back end's copy tells whether the changes
 * have arrived; where they haven't, the next try of the job lays them over a new copy. `there` is the copy from
 * before the changes: without it a text in which only a sign was changed would count as saved.
 */
export function* sendLists<Item>(
  changes: object,
  there: Item | undefined,
  send: () => SagaIterator<Item>,
  fetch: () => SagaIterator<Item>,
  sentForm: (copy: Item) => unknown = (copy) => copy,
): SagaIterator<Item> {
  try {
    return yield* send();
  } catch (error) {
    if (!isLost(error)) throw error;
    const copy = yield* fetch();
    if (!holds(sentForm(copy), changes, there && sentForm(there))) throw error;
    return copy;
  }
}
