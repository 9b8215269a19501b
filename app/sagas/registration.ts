import type { SagaIterator } from 'redux-saga';

import { hasLocation } from 'app/data/accounts/hasLocation';
import type { SignInSession } from 'app/data/sessions/types';
import { NavigationService } from 'app/services/navigation/navigationService';
import { alertFailure } from 'app/state/network/alertFailure';
import { isRefused } from 'app/state/network/failures';
import {
  loginAfterRegisterRemote,
  registerRemote,
  type register as startRegistration,
} from 'app/state/session/actions';
import type { RegistrationForm } from 'app/state/session/types';
import { messageScope } from 'app/utils/messages';
import { USER_REGISTER } from 'app/utils/reporter';

import { clearOtherAccount, storeSession } from './handleLoginResponse';
import { request } from './request';
import { track } from './track';
import { unlessOvertaken } from './unlessOvertaken';

const messages = messageScope('tovima.sagas.register', {
  errorTitle: 'Error',
  genericError: 'Something went wrong, please try again.',
});

/** The e-mail address of an account that may exist although no answer came: a second creation would be refused. */
let inDoubt = '';

/** Makes the account and signs the new user in. */
export function* register({
  payload: form,
}: ReturnType<typeof startRegistration>): SagaIterator<void> {
  const session = yield* unlessOvertaken(() => makeAccount(form));
  if (!session) return;
  yield* clearOtherAccount(session);
  yield* storeSession(session);
  if (!hasLocation(session.account)) {
    NavigationService.navigate({ routeName: 'RegisterAccountLocation' });
    return;
  }
  yield track(USER_REGISTER, { process: 'complete' });
  NavigationService.navigate({ routeName: 'App' });
}

/** Gives the first session of the account; or nothing, once the person was told why. */
function* makeAccount(form: RegistrationForm): SagaIterator<SignInSession | undefined> {
  const { email, password } = form;
  const wasInDoubt = inDoubt === email;
  inDoubt = email; // also if the screen is left before the answer is there
  try {
    yield* request(
      registerRemote({
        email,
        password,
        passwordAgain: form.passwordConfirmation,
        displayname: form.firstName,
        familyname: form.lastName,
        receiveEmailNotifications: form.receiveEmailNotifications,
        receiveEmailReports: form.receiveEmailReports,
        tocsHasAccepted: form.tocsHasAccepted,
      }),
    );
  } catch (error) {
    if (isRefused(error) && !wasInDoubt) {
      inDoubt = '';
      alertFailure(messages.errorTitle, messages.genericError);
      return undefined;
    }
  }
  try {
    const session = yield* request(loginAfterRegisterRemote<SignInSession>({ email, password }));
    inDoubt = '';
    return session;
  } catch {
    alertFailure(messages.errorTitle, messages.genericError);
    return undefined;
  }
}
