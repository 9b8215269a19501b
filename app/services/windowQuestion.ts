import type { WindowQuestion } from 'app/platform/signIn/authorization';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const messages = messageScope('tovima.services.signInWindow', {
  title: 'Sign in',
  message: 'The sign-in continues in a new window.',
  open: 'Continue',
});

/** What a browser user is asked whose sign-in window was blocked, in their language of now. */
export function windowQuestion(): WindowQuestion {
  const { formatMessage } = IntlService.getIntl();
  return {
    title: formatMessage(messages.title),
    message: formatMessage(messages.message),
    cancel: formatMessage(sharedMessages.cancel),
    open: formatMessage(messages.open),
  };
}
