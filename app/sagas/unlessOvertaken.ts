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
import type { AppAction } from 'app/state/store';

/** These open a window, which replaces that of the last attempt by itself, maybe before that attempt ends. */
const WITH_WINDOW: string[] = [LOGIN_WITH_GOOGLE, LOGIN_WITH_AZURE, LOGIN_WITH_SSO];

/** What ends an attempt: a new attempt, leaving the screen, or a session that begins or ends. */
const ENDS = [
  ...WITH_WINDOW,
  CHECK_ACCOUNT_STATUS,
  LOGIN_WITH_EMAIL,
  REGISTER,
  RECOVER_PASSWORD,
  LEAVE_ATTEMPT,
  SET_CURRENT,
];

/**
 * Runs a request of one attempt to sign in. Once the attempt is overtaken, the request gives nothing and doesn't
 * fail, and the provider's window closes if the request has opened one.
 */
export function* unlessOvertaken<Answer>(
  ask: () => SagaIterator<Answer>,
): SagaIterator<Answer | undefined> {
  const [answer, end]: [Answer?, AppAction?] = yield race([call(ask), take(ENDS)]);
  if (end && !WITH_WINDOW.includes(end.type)) closeSignInWindow();
  return answer;
}
