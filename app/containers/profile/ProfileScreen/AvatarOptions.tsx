import { useIntl } from 'react-intl';

import {
  BottomSheetMenu,
  type BottomSheetMenuOption,
} from 'app/components/BottomSheetMenu/BottomSheetMenu';
import type { InjectedProps } from 'app/components/withImagePicking/withImagePicking';
import { updateProfileImage } from 'app/data/accounts/actions';
import { showAlert } from 'app/platform/alert';
import { useActions } from 'app/state/hooks';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props extends Pick<InjectedProps, 'takePhoto' | 'pickImageFromGallery'> {
  visible: boolean;
  hasPhoto: boolean;
  onClose: () => void;
}

/** Where a new profile photo comes from, or that there shall be none. */
export function AvatarOptions({
  visible,
  hasPhoto,
  onClose,
  takePhoto,
  pickImageFromGallery,
}: Props) {
  const { formatMessage } = useIntl();
  const updateImage = useActions(updateProfileImage);

  const askToDelete = () =>
    showAlert(
      formatMessage(messages.deleteImageConfirmationTitle),
      formatMessage(messages.deleteImageConfirmationMessage),
      [
        { text: formatMessage(messages.cancelButton), style: 'cancel' },
        {
          text: formatMessage(messages.deleteButton),
          style: 'destructive',
          onPress: () => updateImage(null),
        },
      ],
    );
  const closeAnd = (act: () => void) => () => {
    onClose();
    act();
  };

  const options: (BottomSheetMenuOption | false)[] = [
    hasPhoto && {
      key: 'delete',
      text: formatMessage(messages.deletePicture),
      leftIconName: 'delete-outline',
      iconColor: Theming.color.red[300],
      textColor: Theming.color.red[300],
      onPress: closeAnd(askToDelete),
    },
    {
      key: 'photo',
      text: formatMessage(messages.takePicture),
      leftIconName: 'camera',
      onPress: closeAnd(() => takePhoto('ProfileImageCamera')),
    },
    {
      key: 'select',
      text: formatMessage(messages.selectPicture),
      iconFamily: 'MaterialIcons',
      leftIconName: 'add-to-photos',
      onPress: closeAnd(pickImageFromGallery),
    },
  ];
  return (
    <BottomSheetMenu
      visible={visible}
      closeCallback={onClose}
      options={options.filter((option) => option !== false)}
    />
  );
}
