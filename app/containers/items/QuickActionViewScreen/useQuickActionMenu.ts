import { useIntl } from 'react-intl';

import { askToDelete } from 'app/containers/items/TeskView/askToDelete';
import type { MenuActions } from 'app/containers/items/TeskView/menuOptions';
import type { TeskViewState } from 'app/containers/items/TeskView/useTeskView';
import { idOf } from 'app/data/framework';
import { deleteSingle, updateSingle } from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import type { Navigation } from 'app/services/navigation/types';
import type { TeskPermissions } from 'app/services/permissions/permissions';
import { useActions } from 'app/state/hooks';
import { getStore } from 'app/state/store';

import { messages } from './messages';
import type { QuickActionViewRecord } from './selectors';

interface Options {
  item: QuickActionViewRecord;
  view: TeskViewState;
  isReadOnly: boolean;
  permissions: TeskPermissions;
  navigation: Navigation;
}

/** What the menu of a quick action offers whoever looks at it. */
export function useQuickActionMenu({
  item,
  view: { afterMenu, ifDeletable, ifSynced, translation },
  isReadOnly,
  permissions,
  navigation: { navigate },
}: Options): MenuActions {
  const { formatMessage } = useIntl();
  const actions = useActions({ deleteSingle, updateSingle });

  const backToItem = () => navigate('QuickActionView');
  const challenge = idOf(item.challenge);
  const chooseChallenge = () =>
    navigate('QuickActionSettingsChallenges', {
      currentTesk: { id: item.id, challenge: challenge ? { id: challenge } : null },
      teskType: 'quickAction',
      onClosePress: backToItem,
      onUpdateTesk: (patch) => {
        actions.updateSingle(patch, quickActionById(getStore().getState(), item.id));
        backToItem();
      },
    });
  const confirmDeletion = () =>
    askToDelete({
      title: formatMessage(messages.deleteConfirmationTitle),
      message: formatMessage(messages.deleteConfirmationMessage),
      confirm: formatMessage(messages.delete),
      cancel: formatMessage(messages.cancel),
      event: { cycle: item.currentPhase, teskType: 'quickAction' },
      onConfirm: () => actions.deleteSingle(item.id),
    });

  const canValidate =
    (permissions.validateImplementation || permissions.validateFinancial) &&
    item.status === 'completed';
  const openSettings = () => navigate('QuickActionSettings', { readOnly: isReadOnly });
  const open = (name: 'QuickActionShare' | 'QuickActionComments') => () => navigate(name);
  const validate = () => navigate('QuickActionValidation');

  return [
    ['settings', formatMessage(messages.teskSettings), afterMenu(openSettings)],
    translation,
    [
      'comments',
      formatMessage(messages.comments),
      ifSynced(afterMenu(open('QuickActionComments'))),
    ],
    ['share', formatMessage(messages.share), ifSynced(afterMenu(open('QuickActionShare')))],
    [
      'add_to_challenge',
      formatMessage(messages.addToChallenge),
      isReadOnly ? undefined : ifSynced(afterMenu(chooseChallenge)),
    ],
    [
      'validate',
      formatMessage(messages.validate),
      canValidate ? ifSynced(afterMenu(validate)) : undefined,
    ],
    [
      'delete',
      formatMessage(messages.delete),
      permissions.delete ? ifDeletable(confirmDeletion) : undefined,
    ],
  ];
}
