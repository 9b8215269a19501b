import type { SagaIterator } from 'redux-saga';
import { getContext, put } from 'redux-saga/effects';

import { fetchSingle } from 'app/data/challenges/actions';
import { isRefusedForGood } from 'app/state/network/failures';
import type { Id } from 'app/utils/types';

import { isGone } from '../items';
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
  gone.add(id);
  // Which tells the person, and takes it off the device.
  if (kind === 'challenge') yield put(fetchSingle(id));
  return yield* send(null);
}
