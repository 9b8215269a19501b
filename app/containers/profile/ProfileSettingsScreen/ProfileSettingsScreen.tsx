import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { messages } from 'app/containers/profile/ProfileSettings/messages';
import { SettingsList } from 'app/containers/profile/ProfileSettings/SettingsList';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';

export function ProfileSettingsScreen({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  return (
    <HeaderPage title={formatMessage(messages.settings)} leftIconName="close">
      <SettingsList
        items={[
          {
            key: '1',
            title: formatMessage(messages.account),
            touchable: true,
            onPress: () => runIfOnline(() => navigation.navigate('AccountSettingsScreen')),
          },
          {
            key: '2',
            title: formatMessage(messages.about),
            touchable: true,
            onPress: () => navigation.navigate('AboutScreen'),
          },
          {
            key: '3',
            title: formatMessage(messages.legalInformation),
            touchable: true,
            onPress: () => runIfOnline(() => navigation.navigate('LegalSettingsScreen')),
          },
        ]}
      />
    </HeaderPage>
  );
}
