import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { withAccountSettings } from 'app/containers/profile/ProfileSettings/accountSettingsSaga';
import { messages } from 'app/containers/profile/ProfileSettings/messages';
import {
  SettingsList,
  type SettingsListItem,
} from 'app/containers/profile/ProfileSettings/SettingsList';
import {
  disableAnalytics,
  enableAnalytics,
  reducer,
  switchFields,
  type SwitchField,
} from 'app/containers/profile/ProfileSettings/state';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, recordOf } from 'app/data/framework';
import { currentSession } from 'app/data/sessions/selectors';
import { Analytics } from 'app/services/analytics';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { injectReducer } from 'app/state/injection/injectReducer';
import { Reporter, USER_UPDATE } from 'app/utils/reporter';
import { useOnOpen } from 'app/utils/useOnOpen';

import { useSwitches } from './useSwitches';

const actions = { enableAnalytics, disableAnalytics };

export const AccountSettingsScreen = injectReducer({ key: 'profileSettingsScreen', reducer })(
  withAccountSettings(function AccountSettingsScreen({
    navigation,
  }: {
    navigation: Navigation<'AccountSettingsScreen'>;
  }) {
    const { formatMessage } = useIntl();
    const { sessionToken, account } = useShallowEqualSelector({
      sessionToken: currentSession,
      account: currentAccountSelector,
    });
    const act = useActions(actions);
    const isSharing = useRef<boolean>(undefined); // as this screen has switched it
    const { isOn, toggle } = useSwitches(({ shareAnalytics: isWanted }) => {
      if (isSharing.current === !isWanted) shareAnalytics(isWanted);
    });
    const [canChangeTracking, setCanChangeTracking] = useState(false);
    const organization = recordOf(account.organization);
    const canChangePassword = !/google|azure/.test(organization?.authenticationType ?? '');

    useOnOpen(() => {
      void Analytics.isIOSTrackingAllowed().then(setCanChangeTracking);
    });

    function shareAnalytics(value: boolean) {
      isSharing.current = value;
      if (value) act.enableAnalytics();
      else act.disableAnalytics();
    }

    const track = (process: string, notifications: SwitchField[]) =>
      Reporter.track(USER_UPDATE, {
        process,
        notifications,
        siteAttributes: account.siteAttributes,
      });

    function openPassword() {
      navigation.navigate('ChangePasswordScreen', {
        sessionToken,
        organization: idOf(account.organization)!,
        user: account._id!,
      });
      track('changePassword', switchFields.filter(isOn));
    }

    function toggleAnalytics() {
      shareAnalytics(!isOn('shareAnalytics'));
      track('changeShareAnalytics', toggle('shareAnalytics'));
    }

    const notification = (key: string, field: SwitchField, title: string, mutedText: string) => ({
      key,
      title,
      mutedText,
      switchValue: isOn(field),
      onValueChange: () => track('changeNotifications', toggle(field)),
    });

    const options: (SettingsListItem | false)[] = [
      canChangePassword && {
        key: '1',
        title: formatMessage(messages.changePassword),
        touchable: true,
        onPress: openPassword,
      },
      {
        key: '2',
        title: formatMessage(messages.language),
        touchable: true,
        onPress: () => navigation.navigate('LanguageScreen'),
      },
      notification(
        '3',
        'receiveEmailNotifications',
        formatMessage(messages.emailNotifications),
        formatMessage(messages.emailNotificationsText),
      ),
      notification(
        '4',
        'receiveEmailReports',
        formatMessage(messages.weeklyReport),
        formatMessage(messages.weeklyReportText),
      ),
      notification(
        '5',
        'receivePushNotifications',
        formatMessage(messages.pushNotifications),
        formatMessage(messages.pushNotificationsText),
      ),
      canChangeTracking && {
        key: '6',
        title: formatMessage(messages.shareAnalytics),
        mutedText: formatMessage(messages.shareAnalyticsText1),
        mutedText2: formatMessage(messages.shareAnalyticsText2),
        switchValue: isOn('shareAnalytics'),
        onValueChange: toggleAnalytics,
      },
    ];

    return (
      <HeaderPage title={formatMessage(messages.account)}>
        <SettingsList items={options.filter((option) => option !== false)} />
      </HeaderPage>
    );
  }),
);
