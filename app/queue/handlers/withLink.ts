import type { SagaIterator } from 'redux-saga';
import { getContext } from 'redux-saga/effects';

import { isRefusedForGood } from 'app/state/network/failures';
import type { Id } from 'app/utils/types';

import { forgetItem, isGone } from '../items';
import type { Run } from '../run';

type Link = Id | null;

/**
 * Sends what links an item to something else. Where somebody has deleted that since, the back end would
 * refuse it for good, and with it all that waits for the item: this then goes out without the link.
 */
export function* withLink<Answer>(
  kind: 'challenge' | 'team',
  id: Link,
  send: (id: Link) => SagaIterator<Answer>,
): SagaIterator<Answer> {
  const { gone }: Run = yield getContext('run');
  if (!id || gone.has(id)) return yield* send(null);
  try {
    return yield* send(id);
  } catch (error) {
    if (!isRefusedForGood(error) || !(yield* isGone(kind, id))) throw error;
  }
  if (kind === 'challenge') yield* forgetItem(kind, id);
  gone.add(id);
  return yield* send(null);
}
