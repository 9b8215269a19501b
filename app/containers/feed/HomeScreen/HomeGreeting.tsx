import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

export function HomeGreeting({ currentUserName }: { currentUserName: string }) {
  const { formatMessage } = useIntl();
  const name = (
    <Typography key="name" scale={SCALES.H6}>
      {currentUserName}
    </Typography>
  );
  return (
    <View style={styles.greeting}>
      <Typography scale={SCALES.H6} accessibilityRole="header" style={styles.title}>
        {currentUserName
          ? formatMessage(messages.hello, { name })
          : formatMessage(messages.welcomeBack)}
      </Typography>
      <Typography scale={SCALES.BODY2} color={Theming.color.ui[700]}>
        {formatMessage(messages.headerSubtitle)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: {
    flex: 1,
    gap: Layout.scalableHeight(4),
    paddingHorizontal: Layout.scalableHeight(8),
    paddingVertical: Layout.scalableHeight(12),
  },
  title: { ...typeface('Inter-Regular') },
});
