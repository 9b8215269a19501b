import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { messages } from 'app/containers/profile/ProfileSettings/messages';
import { SettingsList } from 'app/containers/profile/ProfileSettings/SettingsList';
import { openPrivacyPolicyPage, openTermsOfServicePage } from 'app/utils/legalPages';

export function LegalSettingsScreen() {
  const { formatMessage } = useIntl();
  return (
    <HeaderPage title={formatMessage(messages.legalInformation)}>
      <SettingsList
        items={[
          {
            key: '1',
            title: formatMessage(messages.termsOfService),
            touchable: true,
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
    </HeaderPage>
  );
}
