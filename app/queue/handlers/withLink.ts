import type { SagaIterator } from 'redux-saga';
import { getContext, put } from 'redux-saga/effects';

import { oneOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { fetchSingle } from 'app/data/challenges/actions';
import { FETCH_SINGLE_CHALLENGE_REMOTE } from 'app/data/challenges/constants';
import { entity as challenge } from 'app/data/challenges/entity';
import { FETCH_SINGLE as FETCH_TEAM } from 'app/data/teams/constants';
import { entity as team } from 'app/data/teams/entity';
import { isMissing, isRefusedForGood } from 'app/state/network/failures';
import { insistently } from 'app/state/network/insistently';
import type { Id } from 'app/utils/types';

import type { Round } from '../round';

const kinds = {
  challenge: {
    path: 'challenges',
    requestId: FETCH_SINGLE_CHALLENGE_REMOTE,
    answer: oneOf(challenge),
  },
  team: { path: 'teams', requestId: FETCH_TEAM, answer: oneOf(team) },
};

type Kind = keyof typeof kinds;
type Link = Id | null;

/**
 * Sends what links an item to something else. Where somebody has deleted that since, the back end would
 * refuse it for good, and with it all that waits for the item: this then goes out without the link.
 */
export function* withLink<Answer>(
  kind: Kind,
  id: Link,
  send: (id: Link) => SagaIterator<Answer>,
): SagaIterator<Answer> {
  const { gone }: Round = yield getContext('run');
  if (!id || gone.has(id)) return yield* send(null);
  try {
    return yield* send(id);
  } catch (error) {
    if (!isRefusedForGood(error) || !(yield* isDeleted(kind, id))) throw error;
  }
  gone.add(id);
  // Which tells the person, and takes it off the device.
  if (kind === 'challenge') yield put(fetchSingle(id));
  return yield* send(null);
}

function* isDeleted(kind: Kind, id: Id): SagaIterator<boolean> {
  const { path, requestId, answer } = kinds[kind];
  try {
    yield* insistently(() => ask<object>(requestId, 'GET', `{o}/${path}/${id}`, { answer }));
    return false;
  } catch (error) {
    if (isMissing(error)) return true;
    throw error;
  }
}
