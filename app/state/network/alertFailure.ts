import { showAlert } from 'app/platform/alert';
import { getErrorDetails } from 'app/utils/getErrorDetails';
import { IntlService } from 'app/utils/intlService';
import type { MessageDescriptor } from 'app/utils/messages';

import { isToldToSignIn } from './expiredSession';

/**
 * Tells the user that what they asked for failed; `{details}` of the text says why. Without a text the
 * reason stands alone.
 */
export function alertFailure(
  title: MessageDescriptor,
  text?: MessageDescriptor,
  error?: unknown,
): void {
  if (isToldToSignIn()) return;
  const { formatMessage } = IntlService.getIntl();
  const details = error === undefined ? '' : getErrorDetails(error);
  showAlert(formatMessage(title), text ? formatMessage(text, { details }) : details);
}
