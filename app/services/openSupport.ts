import { showAlert } from 'app/platform/alert';
import { reachChat } from 'app/platform/chat';
import { pause } from 'app/platform/patiently';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';

import { isWaitedFor } from './waiting';

/** As a rule the service is there sooner: a sign that something loads would only flicker. */
const UNSEEN_MS = 300;

const messages = messageScope('tovima.services.openSupport', {
  title: 'Not available',
  message: 'This version of the app has no connection to support.',
  connecting: 'Connecting to support...',
  unreachable:
    "Support can't be reached. Your connection may be weak, or something may be blocking it. Please try again later.",
});

/** Opens a screen of the chat service; whoever can't have that service is told so. */
export async function openSupport(present: () => Promise<void>): Promise<void> {
  try {
    const reaching = reachChat();
    const isSettled = await Promise.race([reaching.then(() => true), pause(UNSEEN_MS)]);
    if (!isSettled && !(await isWaitedFor(messages.connecting, reaching))) return;
    if (await reaching) await present();
    else refuse(messages.message);
  } catch (error) {
    Reporter.warn('Error opening the support chat. Details: ', error);
    refuse(messages.unreachable);
  }
}

function refuse(message: MessageDescriptor): void {
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(messages.title), formatMessage(message));
}
