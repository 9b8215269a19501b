import { useIntl } from 'react-intl';

import {
  BottomSheetMenu,
  type BottomSheetMenuOption,
} from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { ENTITIES } from 'app/queue/constants';
import { askToDelete } from 'app/services/askFirst';
import { sharedMessages } from 'app/utils/sharedMessages';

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
        askToDelete(ENTITIES.FINDING, onDelete);
      },
    });
  }
  return <BottomSheetMenu visible={isOpen} closeCallback={close} options={options} />;
}
