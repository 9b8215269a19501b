/*
 * Lists the terms of service and the privacy policy as two rows of a settings page; a press hands
 * over to the matching helper from legalPages, and the screen keeps no state.
 */
import { useIntl } from 'react-intl';

import { messages } from 'app/containers/ProfileSettings/messages';
import { SettingsList } from 'app/containers/ProfileSettings/SettingsList';
import { SettingsPage } from 'app/containers/ProfileSettings/SettingsPage';
import { openPrivacyPolicyPage, openTermsOfServicePage } from 'app/utils/legalPages';

export function LegalSettingsScreen() {
  const { formatMessage } = useIntl();
  return (
    <SettingsPage title={formatMessage(messages.legalInformation)}>
      <SettingsList
        items={[
          {
            key: '1',
            title: formatMessage(messages.termsOfService),
            touchable: true,
            // The void operator drops the helper's result, so the handler returns undefined and
            // the row doesn't wait for the page.
            onPress: () => void openTermsOfServicePage(),
          },
          {
            key: '2',
            title: formatMessage(messages.privacyPolicy),
            touchable: true,
            onPress: () => void openPrivacyPolicyPage(),
          },
        ]}
      />
    </SettingsPage>
  );
}
