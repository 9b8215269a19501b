import { useIntl } from 'react-intl';

import { OfflineBanner } from 'app/components/OfflineBanner/OfflineBanner';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.FindingScreen.OfflineAlert', {
  alertDescription:
    'Uh-oh, your connection is lost.\nSome functionality may be unavailable offline.',
  learnMore: 'Learn More',
});

export function OfflineAlert({ visible }: { visible: boolean }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <OfflineBanner
      visible={visible}
      text={formatMessage(messages.alertDescription)}
      actions={[
        { text: formatMessage(messages.learnMore), onPress: () => navigate('OfflineInfo') },
      ]}
    />
  );
}
