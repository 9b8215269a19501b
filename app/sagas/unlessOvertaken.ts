import type { SagaIterator } from 'redux-saga';
import { call, race, take } from 'redux-saga/effects';

import { closeSignInWindow } from 'app/platform/signIn/signInWindow';
import {
  CHECK_ACCOUNT_STATUS,
  LEAVE_ATTEMPT,
  LOGIN_WITH_AZURE,
  LOGIN_WITH_EMAIL,
  LOGIN_WITH_GOOGLE,
  LOGIN_WITH_SSO,
  RECOVER_PASSWORD,
  REGISTER,
  SET_CURRENT,
} from 'app/state/session/constants';

/** A new attempt takes the place of the one under way, and so does whoever has left or come in. */
const ENDS: string[] = [
  CHECK_ACCOUNT_STATUS,
  LOGIN_WITH_EMAIL,
  LOGIN_WITH_GOOGLE,
  LOGIN_WITH_AZURE,
  LOGIN_WITH_SSO,
  REGISTER,
  RECOVER_PASSWORD,
  LEAVE_ATTEMPT,
  SET_CURRENT,
];

/**
 * Asks for something on the way in, which belongs to this attempt alone: gives nothing, and fails with
 * nothing, once it is overtaken. A provider's window that it has opened closes then.
 */
export function* unlessOvertaken<Answer>(
  ask: () => SagaIterator<Answer>,
): SagaIterator<Answer | undefined> {
  const [answer, end]: [Answer?, unknown?] = yield race([call(ask), take(ENDS)]);
  if (end) closeSignInWindow();
  return answer;
}
