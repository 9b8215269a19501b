import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { ask } from 'app/data/ask';
import { fetchSingle } from 'app/data/challenges/actions';
import { FETCH_SINGLE_CHALLENGE_REMOTE } from 'app/data/challenges/constants';
import { isMissing } from 'app/state/network/isMissing';
import type { Id } from 'app/utils/types';

import { isRefusal } from '../failures';

type Challenge = Id | null;

/**
 * Sends what links an item to a challenge. Of one that somebody has deleted since, the back end would
 * refuse it for good, and with it all that waits for the item: this then goes out without it.
 */
export function* withChallenge<Answer>(
  challenge: Challenge,
  send: (challenge: Challenge) => SagaIterator<Answer>,
): SagaIterator<Answer> {
  try {
    return yield* send(challenge);
  } catch (error) {
    if (!challenge || !isRefusal(error) || !(yield* isDeleted(challenge))) throw error;
  }
  yield put(fetchSingle(challenge)); // which tells the person, and takes it off the device
  return yield* send(null);
}

function* isDeleted(challenge: Id): SagaIterator<boolean> {
  try {
    yield* ask(FETCH_SINGLE_CHALLENGE_REMOTE, 'GET', `{o}/challenges/${challenge}`);
    return false;
  } catch (error) {
    if (isMissing(error)) return true;
    throw error;
  }
}
