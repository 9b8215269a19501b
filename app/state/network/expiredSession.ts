import { showAlert } from 'app/platform/alert';
import { leaveExpiredSession } from 'app/state/session/actions';
import { sessionToken } from 'app/state/session/selectors';
import { getStore } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';

import { statusOf } from './failures';
import type { HttpError } from './types';

const messages = messageScope('tovima.sagas.network', {
  alertTitle: 'Atention',
  expiredSession: 'Your session has expired, please login again.',
  okButton: 'OK',
});

let isGuarded = false;
let refused = ''; // the token of which the user was told last

/** Whether the user was told to sign in again. Requests that fail for that reason need no alert of their own. */
export const isToldToSignIn = () => refused !== '' && isCurrent(refused);

export function watchForExpiredSession(error: HttpError): void {
  const { headers } = error.config;
  endIfExpired(statusOf(error), headers?.Authorization || headers?.authorization);
}

/**
 * Asks the user to sign in again when the back end refuses the present session, once however many
 * requests it refuses. Late replies to an older token say nothing about the present session.
 */
export function endIfExpired(status: number | undefined, token: string | undefined): void {
  if (status !== 401 || isGuarded || !token || !isCurrent(token)) return;
  isGuarded = true;
  refused = token;
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(messages.alertTitle), formatMessage(messages.expiredSession), [
    { text: formatMessage(messages.okButton), onPress: () => endSession(token) },
  ]);
}

function endSession(token: string): void {
  if (isCurrent(token)) getStore().dispatch(leaveExpiredSession());
  setTimeout(() => (isGuarded = false), 2000);
}

const isCurrent = (token: string) => sessionToken(getStore()?.getState()) === token;
