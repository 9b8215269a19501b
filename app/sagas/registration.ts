import type { SagaIterator } from 'redux-saga';

import { hasLocation } from 'app/data/accounts/hasLocation';
import type { SignInSession } from 'app/data/sessions/types';
import { NavigationService } from 'app/services/navigation/navigationService';
import { isAnswered } from 'app/state/network/isMissing';
import {
  loginAfterRegisterRemote,
  registerRemote,
  type register as startRegistration,
} from 'app/state/session/actions';
import { messageScope } from 'app/utils/messages';
import { USER_REGISTER } from 'app/utils/reporter';

import { alertFailure } from './alertFailure';
import { clearOtherAccount, storeSession } from './handleLoginResponse';
import { request } from './request';
import { track } from './track';

const messages = messageScope('tovima.sagas.register', {
  errorTitle: 'Error',
  genericError: 'Something went wrong, please try again.',
});

/** Whose account may be there although nobody was told so: to make it once more would be refused. */
let inDoubt = '';

/** Makes the account and signs the new user in. */
export function* register({
  payload: form,
}: ReturnType<typeof startRegistration>): SagaIterator<void> {
  const { email, password } = form;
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
    if (isAnswered(error) && inDoubt !== email) {
      alertFailure(messages.errorTitle, messages.genericError);
      return;
    }
  }
  inDoubt = email;
  let session: SignInSession;
  try {
    session = yield* request<SignInSession>(loginAfterRegisterRemote({ email, password }));
  } catch {
    alertFailure(messages.errorTitle, messages.genericError);
    return;
  }
  inDoubt = '';
  yield* clearOtherAccount(session);
  yield* storeSession(session);
  if (!hasLocation(session.account)) {
    NavigationService.navigate({ routeName: 'RegisterAccountLocation' });
    return;
  }
  yield track(USER_REGISTER, { process: 'complete' });
  NavigationService.navigate({ routeName: 'App' });
}
