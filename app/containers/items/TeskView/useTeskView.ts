import { useState } from 'react';
import { useIntl } from 'react-intl';

import { setNavigationBarStyle } from 'app/components/SystemBars/paint';
import { canTranslate } from 'app/data/accounts/canTranslate';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf } from 'app/data/framework';
import type { TeskKind } from 'app/data/teskKinds';
import { SYNC_STATUS } from 'app/queue/constants';
import { entitySyncStatus } from 'app/queue/selectors';
import { runIfDeletable, runIfSynced } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';
import { useLasting } from 'app/utils/useLasting';

/** The sheet has to be gone before anything else comes up. */
const SHEET_CLOSES_MS = 500;

/** Most changes are sent sooner; to close and open the whole view for them would make it flash. */
const LONG_SYNC_MS = 2000;

const { ui, white } = Theming.color;

interface Item {
  id: Id;
  lang?: string;
  isTranslated?: boolean;
}

export type TeskViewState = ReturnType<typeof useTeskView>;

/** What the views of both kinds of item can do: their menu, the translation, and how the item stands. */
export function useTeskView(kind: TeskKind, { id, lang = '', isTranslated = false }: Item) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const state = useShallowEqualSelector({
    status: (root: RootState) => entitySyncStatus(root, id),
    account: currentAccountSelector,
    offline: isOffline,
    isTranslating: isAwaiting(kind.translateRequestId),
  });
  const { fetchSingle, translate } = useActions({
    fetchSingle: kind.fetchSingle,
    translate: kind.translate,
  });
  const organization = recordOf(state.account.organization);

  const [isMenuOpen, setMenuOpen] = useState(false);
  const showMenu = () => {
    setNavigationBarStyle({ backgroundColor: white, contentTheme: 'dark' });
    setMenuOpen(true);
  };
  const hideMenu = () => {
    setNavigationBarStyle({ backgroundColor: ui[200], contentTheme: 'dark' });
    setMenuOpen(false);
  };
  const afterMenu = (act: (id: Id) => void) => (present?: Id) => {
    hideMenu();
    setTimeout(act, SHEET_CLOSES_MS, present ?? id);
  };
  const ifSynced = (act: (id: Id) => void) => () => void runIfSynced(id, act);
  const ifDeletable = (act: (id: Id) => void) => () => runIfDeletable(id, act);

  const toggleTranslation = ifSynced(
    afterMenu((present) => {
      if (isTranslated) fetchSingle(present);
      else if (navigation.isFocused()) translate(present);
    }),
  );

  const isSyncPending = state.status !== SYNC_STATUS.SYNCED;
  const isSyncing = useLasting(state.status === SYNC_STATUS.SYNCING, LONG_SYNC_MS);
  const [hasUnsyncedNote, setUnsyncedNote] = useState(isSyncPending);
  if (hasUnsyncedNote && !isSyncPending) setUnsyncedNote(false);

  return {
    organization,
    isSyncPending,
    /** Nothing can be changed meanwhile. What was changed before waits behind what is being sent. */
    isSyncing,
    isTranslated,
    isTranslating: state.isTranslating,
    translation: [
      'translate',
      formatMessage(isTranslated ? sharedMessages.translated : sharedMessages.translate),
      canTranslate(lang, state.account) ? toggleTranslation : undefined,
    ] as ['translate', string, (() => void) | undefined],
    menu: { isOpen: isMenuOpen, show: showMenu, hide: hideMenu },
    /** Shows while offline what was changed before the view was opened. */
    unsyncedNote: {
      visible: hasUnsyncedNote && state.offline,
      hide: () => setUnsyncedNote(false),
    },
    ifSynced,
    ifDeletable,
    /** For what leads to another screen. */
    afterMenu,
  };
}
