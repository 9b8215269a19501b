import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.OfflineInfo', {
  title: 'Offline mode',
  message:
    'Slow or no internet connection has been detected. Some sections have been disabled or will show limited functionality.\n\nHowever, you can still create Tesks and go through the content that is already loaded.\n\nThe new content created will be saved on your device and will show an indicator that it has not been synchronized with our servers.',
});

/** Explains what the app can do without the back end. */
export function OfflineInfoScreen() {
  const { formatMessage } = useIntl();
  return (
    <HeaderPage leftIconName="close">
      <ScrollView style={styles.background} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <View style={styles.badge}>
            <Icon family="community" name="wifi-off" size={32} color={Theming.color.white} />
          </View>
          <Typography scale={SCALES.H6} textAlign="center" accessibilityRole="header">
            {formatMessage(messages.title)}
          </Typography>
          <Typography scale={SCALES.BODY2} color={Theming.color.ui[700]}>
            {formatMessage(messages.message)}
          </Typography>
        </View>
      </ScrollView>
    </HeaderPage>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: Theming.color.ui[200] },
  content: { padding: Layout.scalableHeight(16) },
  card: {
    alignItems: 'center',
    gap: Layout.scalableHeight(16),
    padding: Layout.scalableHeight(24),
    borderRadius: Layout.scalableHeight(8),
    backgroundColor: Theming.color.white,
  },
  badge: {
    ...disc(64),
    backgroundColor: Theming.color.ui[800],
  },
});
