import { useIntl } from 'react-intl';

import type { TeskKind } from 'app/data/teskKinds';
import type { TeskSettingsChallengesParams } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import type { TeskPermissions } from 'app/services/permissions/permissions';
import type { MessageDescriptor } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import type { MenuActions } from './menuOptions';
import type { TeskViewState } from './useTeskView';

/** Who looks at an item, and how it stands. */
export interface MenuContext {
  view: TeskViewState;
  isReadOnly: boolean;
  permissions: TeskPermissions;
  navigation: Navigation;
}

interface Options extends MenuContext {
  kind: TeskKind;
  item: TeskSettingsChallengesParams['currentTesk'];
  /** Only what was done can be validated. */
  isDone: boolean;
  texts: Record<
    'teskSettings' | 'share' | 'addToChallenge' | 'comments' | 'validate' | 'delete',
    MessageDescriptor
  >;
  onLink: TeskSettingsChallengesParams['onUpdateTesk'];
  onDelete: (id: Id) => void;
}

type Option = 'settings' | 'share' | 'challenge' | 'comments' | 'validate' | 'deletion';

/** What the menus of both kinds of item offer. Each has an order of its own. */
export function useTeskMenu({
  kind,
  item,
  isDone,
  view: { afterMenu, ifDeletable, ifSynced },
  isReadOnly,
  permissions,
  navigation: { navigate },
  texts,
  onLink,
  onDelete,
}: Options): Record<Option, MenuActions[number]> {
  const { formatMessage } = useIntl();
  const backToItem = () => navigate(kind.view);
  const chooseChallenge = () =>
    navigate(kind.challengesView, {
      currentTesk: item,
      teskType: kind.type,
      onClosePress: backToItem,
      onUpdateTesk: (patch) => {
        onLink(patch);
        backToItem();
      },
    });
  const canValidate =
    isDone && (permissions.validateImplementation || permissions.validateFinancial);
  const open = (
    name: typeof kind.shareView | typeof kind.commentsView | typeof kind.validationView,
  ) => ifSynced(afterMenu(() => navigate(name)));

  return {
    settings: [
      'settings',
      formatMessage(texts.teskSettings),
      afterMenu(() => navigate(kind.settingsView, { readOnly: isReadOnly })),
    ],
    share: ['share', formatMessage(texts.share), open(kind.shareView)],
    challenge: [
      'add_to_challenge',
      formatMessage(texts.addToChallenge),
      isReadOnly ? undefined : ifSynced(afterMenu(chooseChallenge)),
    ],
    comments: ['comments', formatMessage(texts.comments), open(kind.commentsView)],
    validate: [
      'validate',
      formatMessage(texts.validate),
      canValidate ? open(kind.validationView) : undefined,
    ],
    deletion: [
      'delete',
      formatMessage(texts.delete),
      permissions.delete ? ifDeletable(onDelete) : undefined,
    ],
  };
}
