import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.FilterTeskScreen.WarningBanner', {
  close: 'Close',
});

interface Props {
  showBanner: boolean;
  message: string;
}

/** Says what a choice on this tab takes away on the other one. Once closed it stays closed. */
export function WarningBanner({ showBanner, message }: Props) {
  const { formatMessage } = useIntl();
  const [isClosed, setClosed] = useState(false);
  if (!showBanner || isClosed) return null;
  const close = { text: formatMessage(messages.close), onPress: () => setClosed(true) };
  return (
    <View style={styles.place}>
      <InfoBanner icon="error-outline" message={message} actions={[close]} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { padding: Layout.scalableHeight(16) } });
