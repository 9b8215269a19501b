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

/** Their window takes the place of the last one by itself, and may be there before that attempt ends. */
const WITH_WINDOW: string[] = [LOGIN_WITH_GOOGLE, LOGIN_WITH_AZURE, LOGIN_WITH_SSO];

/** A new attempt takes the place of the one under way, and so does whoever has left or come in. */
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
 * Asks for something on the way in, which belongs to this attempt alone: gives nothing, and fails with
 * nothing, once it is overtaken. A provider's window that it has opened closes then.
 */
export function* unlessOvertaken<Answer>(
  ask: () => SagaIterator<Answer>,
): SagaIterator<Answer | undefined> {
  const [answer, end]: [Answer?, AppAction?] = yield race([call(ask), take(ENDS)]);
  if (end && !WITH_WINDOW.includes(end.type)) closeSignInWindow();
  return answer;
}
