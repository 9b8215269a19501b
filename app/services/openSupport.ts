import { showAlert } from 'app/platform/alert';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';

const messages = messageScope('tovima.services.openSupport', {
  title: 'Not available',
  message: 'This version of the app has no connection to support.',
  unreachable:
    "Support can't be reached. Your connection may be weak, or something may be blocking it. Please try again later.",
});

/** Opens a screen of the chat service; whoever can't have that service is told so. */
export async function openSupport(show: () => Promise<boolean>): Promise<void> {
  try {
    if (!(await show())) refuse(messages.message);
  } catch (error) {
    Reporter.warn('Error opening the support chat. Details: ', error);
    refuse(messages.unreachable);
  }
}

function refuse(message: MessageDescriptor): void {
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(messages.title), formatMessage(message));
}
