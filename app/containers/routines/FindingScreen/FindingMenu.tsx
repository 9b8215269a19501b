import { useIntl } from 'react-intl';

import {
  BottomSheetMenu,
  type BottomSheetMenuOption,
} from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { showAlert } from 'app/platform/alert';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';

interface Props {
  isOpen: boolean;
  close: () => void;
  /** False for those who may not. */
  onEdit: (() => void) | false;
  /** The person has confirmed it by then. */
  onDelete: (() => void) | false;
}

export function FindingMenu({ isOpen, close, onEdit, onDelete }: Props) {
  const { formatMessage } = useIntl();
  const options: BottomSheetMenuOption[] = [];
  if (onEdit) {
    options.push({
      key: 'edit',
      text: formatMessage(sharedMessages.edit),
      leftIconName: 'pencil',
      onPress() {
        close();
        onEdit();
      },
    });
  }
  if (onDelete) {
    options.push({
      key: 'delete',
      text: formatMessage(sharedMessages.delete),
      leftIconName: 'delete',
      iconFamily: 'MaterialIcons',
      onPress() {
        close();
        showAlert(
          formatMessage(messages.deleteFindingConfirmationTitle),
          formatMessage(messages.deleteFindingConfirmationMessage),
          [
            {
              text: formatMessage(sharedMessages.delete),
              style: 'destructive',
              onPress: onDelete,
            },
            { text: formatMessage(sharedMessages.cancel), style: 'cancel' },
          ],
        );
      },
    });
  }
  return <BottomSheetMenu visible={isOpen} closeCallback={close} options={options} />;
}
