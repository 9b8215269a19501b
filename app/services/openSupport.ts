import { showAlert } from 'app/platform/alert';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.services.openSupport', {
  title: 'Not available',
  message: 'This version of the app has no connection to support.',
});

/** Opens a screen of the chat service; who uses a build without that service is told so. */
export async function openSupport(show: () => Promise<boolean>): Promise<void> {
  if (await show()) return;
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(messages.title), formatMessage(messages.message));
}
