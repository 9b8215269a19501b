import { useState } from 'react';
import { useIntl } from 'react-intl';

import {
  BottomSheetMenu,
  type BottomSheetMenuOption,
} from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { overseesRoutines, validates } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { MenuChevronIcon } from 'app/illustrations/MenuChevronIcon';
import { showAlert } from 'app/platform/alert';
import { hasUnsentWork, namesOfUnsentWork } from 'app/sagas/unsentWork';
import { FEATURES, useFeature } from 'app/services/featureFlags';
import { runIfOnline } from 'app/services/guards';
import type { Navigation, PlainRouteName } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { logout } from 'app/state/session/actions';
import { getStore } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { MENU_NAVIGATE, Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.UserMenu', {
  actionSheetContentValidations: 'Validations',
  routinesOption: 'Routines',
  findingsToAddressOption: 'Findings',
  actionSheetContentTeams: 'My Teams',
  actionSheetContentSettings: 'Settings',
  actionSheetContentHelp: 'Help',
  logout: 'Log out',
  loggingOut: 'Logging out...',
  logoutConfirmationTitle: 'Log out?',
  logoutConfirmationMessage:
    'There is still content left to sync. If you leave now all the unsynchronized content will be lost.',
  cancel: 'Cancel',
});

/** Of the items that are named before work on them is lost; alerts of phones are small. */
const MOST_NAMES = 5;

interface Props {
  userMenuVisible: boolean;
  hideActionSheet: () => void;
  navigation: Navigation;
}

/** What the Menu tab opens over the tab shown. */
export function UserMenu({ userMenuVisible, hideActionSheet, navigation }: Props) {
  const { formatMessage } = useIntl();
  const [isLoggingOut, setLoggingOut] = useState(false);
  const [hasRoutines] = useFeature(FEATURES.ROUTINES);
  const account = useShallowEqualSelector(currentAccountSelector);
  const endSession = useActions(logout);
  const seesRoutines = overseesRoutines(account);

  const open = (routeName: PlainRouteName, option: string) => () => {
    track(option);
    navigation.navigate(routeName);
  };
  const openOnline = (routeName: PlainRouteName, option: string) => () =>
    runIfOnline(open(routeName, option));

  function leave() {
    // The overlay goes with the screen when the session has ended.
    setLoggingOut(true);
    track('logout');
    endSession();
  }

  function askToLeave() {
    const state = getStore().getState();
    if (!hasUnsentWork(state)) return leave();
    const names = namesOfUnsentWork(state);
    if (names.length > MOST_NAMES) names.splice(MOST_NAMES, Infinity, '…');
    showAlert(
      formatMessage(messages.logoutConfirmationTitle),
      `${formatMessage(messages.logoutConfirmationMessage)}\n\n${names.join('\n')}`.trim(),
      [
        { text: formatMessage(messages.cancel), style: 'cancel' },
        { text: formatMessage(messages.logout), style: 'destructive', onPress: leave },
      ],
    );
  }

  const options: (BottomSheetMenuOption | false)[] = [
    validates(account) && {
      key: 'Validations',
      text: formatMessage(messages.actionSheetContentValidations),
      leftIconName: 'check-all',
      onPress: openOnline('Validations', 'validations'),
    },
    hasRoutines === true && {
      key: seesRoutines ? 'Routines' : 'FindingsToAddress',
      text: formatMessage(
        seesRoutines ? messages.routinesOption : messages.findingsToAddressOption,
      ),
      leftIconName: 'card-search-outline',
      onPress: open(seesRoutines ? 'Routines' : 'FindingsToAddress', 'routines'),
    },
    {
      key: 'Teams',
      text: formatMessage(messages.actionSheetContentTeams),
      iconFamily: 'MaterialIcons',
      leftIconName: 'groups',
      onPress: openOnline('TeamList', 'TeamList'),
    },
    {
      key: 'Settings',
      text: formatMessage(messages.actionSheetContentSettings),
      iconFamily: 'MaterialIcons',
      leftIconName: 'settings',
      onPress: open('ProfileSettingsScreen', 'settings'),
    },
    {
      key: 'Help',
      text: formatMessage(messages.actionSheetContentHelp),
      leftIconName: 'help',
      onPress: open('Help', 'support'),
    },
    {
      key: 'Logout',
      text: formatMessage(messages.logout),
      leftIconName: 'logout',
      textColor: Theming.color.red[300],
      style: { marginTop: Layout.scalableHeight(24) },
      onPress: askToLeave,
    },
  ];

  const userName = getUserFullName(account, { fallbackToEmail: false });
  const email = account.email ?? '';
  return (
    <>
      <LoadingOverlay visible={isLoggingOut} text={formatMessage(messages.loggingOut)} />
      <BottomSheetMenu
        visible={userMenuVisible}
        closeCallback={hideActionSheet}
        header={{
          text: userName || email,
          secondaryText: userName ? email : '',
          rightImage: account.photo,
          rightIcon: MenuChevronIcon,
          smallRightIcon: true,
          onPress: open('ProfileScreen', 'profile'),
        }}
        options={options.filter((option) => option !== false)}
        bottomOffset={Layout.scalableHeight(48)}
      />
    </>
  );
}

const track = (option: string) => void Reporter.track(MENU_NAVIGATE, { option });
