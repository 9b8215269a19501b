import { useState } from 'react';
import { useIntl } from 'react-intl';

import type { BottomSheetMenuOption } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { deleteChallenge } from 'app/data/challenges/actions';
import { showAlert } from 'app/platform/alert';
import { runIfOnline } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions } from 'app/state/hooks';

import { messages } from './messages';

/** What those who look after a challenge can do with it. */
export function useChallengeMenu() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const remove = useActions(deleteChallenge);
  const [isOpen, setOpen] = useState(false);

  function edit() {
    setOpen(false);
    navigation.navigate('UpdateChallenge');
  }

  function confirmed() {
    setOpen(false);
    remove();
  }

  const askToDelete = () =>
    showAlert(
      formatMessage(messages.deleteConfirmationTitle),
      formatMessage(messages.deleteConfirmationMessage),
      [
        { text: formatMessage(messages.delete), style: 'destructive', onPress: confirmed },
        { text: formatMessage(messages.cancel), style: 'cancel' },
      ],
    );

  const options: BottomSheetMenuOption[] = [
    {
      key: 'edit',
      text: formatMessage(messages.edit),
      leftIconName: 'settings',
      iconFamily: 'MaterialIcons',
      onPress: () => runIfOnline(edit),
    },
    {
      key: 'delete',
      text: formatMessage(messages.delete),
      leftIconName: 'delete-outline',
      onPress: () => runIfOnline(askToDelete),
    },
  ];
  return {
    open: () => setOpen(true),
    sheet: { visible: isOpen, closeCallback: () => setOpen(false), options },
  };
}
