import type { SagaIterator } from 'redux-saga';
import { getContext } from 'redux-saga/effects';

import { isRefusedForGood } from 'app/state/network/failures';
import type { Id } from 'app/utils/types';

import { forgetItem, isGone } from '../items';
import type { Run } from '../run';

type Link = Id | null;

/**
 * Sends something that links an item to a challenge or a team. If somebody has deleted that since, the back end
 * refuses the item with its link for good: then it goes out without the link.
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
