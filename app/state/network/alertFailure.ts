import { showAlert } from 'app/platform/alert';
import { getErrorDetails } from 'app/utils/getErrorDetails';
import { IntlService } from 'app/utils/intlService';
import type { MessageDescriptor } from 'app/utils/messages';

import { isToldToSignIn } from './expiredSession';

/**
 * Tells the user that something failed; `{details}` in the text stands for the reason. Without a text the
 * reason stands alone. `about` names the item, as the user may look at another one by now.
 */
export function alertFailure(
  title: MessageDescriptor,
  text?: MessageDescriptor,
  error?: unknown,
  about?: string,
): void {
  if (isToldToSignIn()) return;
  const { formatMessage } = IntlService.getIntl();
  const details = error === undefined ? '' : getErrorDetails(error);
  const message = text ? formatMessage(text, { details }) : details;
  showAlert(formatMessage(title), about ? `${about}\n\n${message}` : message);
}
