import type { SagaIterator } from 'redux-saga';
import { call, race, take } from 'redux-saga/effects';

import {
  CHECK_ACCOUNT_STATUS,
  LOGIN_WITH_EMAIL,
  REGISTER,
  SET_CURRENT,
} from 'app/state/session/constants';
import type { AppAction } from 'app/state/store';

const ATTEMPTS: string[] = [CHECK_ACCOUNT_STATUS, LOGIN_WITH_EMAIL, REGISTER];

/**
 * Asks for a session. Gives nothing when the answer is late: somebody has come in meanwhile, or tries
 * as another person, and must not find themselves in the place of whoever asked before.
 */
export function* unlessOvertaken<Session>(
  ask: () => SagaIterator<Session>,
  email?: string,
): SagaIterator<Session | undefined> {
  const isOvertaken = ({ type, payload }: AppAction) =>
    type === SET_CURRENT ||
    (ATTEMPTS.includes(type) && (payload as { email: string }).email !== email);
  const [session]: [Session?] = yield race([call(ask), take(isOvertaken)]);
  return session;
}
