import type { Channel, SagaIterator } from 'redux-saga';
import { actionChannel, call, delay, put, race, take } from 'redux-saga/effects';

import { deviceTokenSelector } from 'app/data/sessions/selectors';
import { patiently } from 'app/platform/patiently';
import { getSecret, setSecret } from 'app/platform/secureStore';
import { isRefusedForGood, statusOf } from 'app/state/network/failures';
import { read } from 'app/state/read';
import { logoutRemote, registerDeviceToken, type leaveSession } from 'app/state/session/actions';
import { LEAVE_SESSION } from 'app/state/session/constants';
import { sessionToken } from 'app/state/session/selectors';
import type { LeftSession } from 'app/state/session/types';
import { Reporter } from 'app/utils/reporter';

import { request } from './request';

const PERIOD = 60_000;

/** These sessions are kept apart from the saved state, which a logout deletes. Later versions read this format. */
const NAME = 'leftSessions';

/**
 * Tells the back end of each session that somebody has left, again and again until there is an answer. Until then
 * the back end sends their messages to this device, whoever uses it by now.
 */
export function* endLeftSessions(): SagaIterator<void> {
  const leaving: Channel<ReturnType<typeof leaveSession>> = yield actionChannel(LEAVE_SESSION);
  let left: LeftSession[] = yield call(load);
  for (;;) {
    // A further session is saved at once, even during a request: the app may end any moment.
    const { action, ended }: Next = yield race({
      action: take(leaving),
      ...(left.length > 0 && { ended: call(endOne, left) }),
    });
    left = action ? [...left, action.payload] : left.filter((one) => one !== ended);
    yield call(save, left);
  }
}

interface Next {
  action?: ReturnType<typeof leaveSession>;
  ended?: LeftSession;
}

/** Gives the first session of which the back end knows that it has ended. */
function* endOne(left: LeftSession[]): SagaIterator<LeftSession> {
  for (;;) {
    for (const session of left) if (yield* isEnded(session)) return session;
    yield delay(PERIOD);
  }
}

function* isEnded(session: LeftSession): SagaIterator<boolean> {
  try {
    yield* request(logoutRemote(session));
  } catch (error) {
    // A session that the back end refuses has ended by itself.
    if (!isRefusedForGood(error) && statusOf(error) !== 401) return false;
  }
  const { deviceToken } = session;
  const present = yield* read(sessionToken);
  if (present && deviceToken && deviceToken === (yield* read(deviceTokenSelector))) {
    yield put(registerDeviceToken(deviceToken, present)); // ending the other session has taken the token off
  }
  return true;
}

async function load(): Promise<LeftSession[]> {
  try {
    return JSON.parse((await patiently(() => getSecret(NAME))) ?? '[]');
  } catch (error) {
    Reporter.warn('Error reading the sessions that were left. Details: ', error);
    return [];
  }
}

async function save(left: LeftSession[]): Promise<void> {
  try {
    await setSecret(NAME, JSON.stringify(left));
  } catch (error) {
    Reporter.warn('Error keeping the sessions that were left. Details: ', error);
  }
}
