import { showAlert } from 'app/platform/alert';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';

const messages = messageScope('tovima.state.persistence', {
  noRoomTitle: 'No space left on this device',
  noRoomMessage:
    'Your latest changes could not be saved. Please free up some space and keep the app open until then.',
  lossTitle: 'Saved data could not be read',
  lossMessage:
    'Something that was saved on this device could not be opened. It was put aside, nothing was deleted. You can go on with what is there.',
});

export const tellNoRoom = () => tell(messages.noRoomTitle, messages.noRoomMessage);

export const tellLoss = () => tell(messages.lossTitle, messages.lossMessage);

function tell(title: MessageDescriptor, message: MessageDescriptor): void {
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(title), formatMessage(message));
}
