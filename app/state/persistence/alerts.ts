/*
 * Tells the person in an alert that changes couldn't be saved or that saved data couldn't be read.
 * Both go through `tell`; the first shows at once, the second after a second.
 */
import { showAlert } from 'app/platform/alert';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';

const messages = messageScope('tovima.state.persistence', {
  noRoomTitle: 'Changes not saved',
  noRoomMessage:
    'Your latest changes could not be saved on this device, probably because it has no space left. Please free some up, and keep the app open until then.',
  lossTitle: 'Saved data could not be read',
  lossMessage:
    'Some of what was saved on this device could not be opened. It was put aside, not deleted. Please check whether your latest changes are there.',
});

export const tellNoRoom = () => tell(messages.noRoomTitle, messages.noRoomMessage);

/** A moment after the start, when the app speaks the person's language. */
export const tellLoss = () =>
  setTimeout(() => tell(messages.lossTitle, messages.lossMessage), 1000);

function tell(title: MessageDescriptor, message: MessageDescriptor): void {
  // Fetched at each call, not when the module loads, so the texts come in the language of that
  // moment.
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(title), formatMessage(message));
}
