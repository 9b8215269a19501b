import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { IsotypeLogo } from 'app/illustrations/IsotypeLogo';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.OpenElsewhere', {
  title: 'Already open in another tab',
  message:
    'The app runs in one tab at a time, so that none of your work gets lost. Close the other tab, and it opens here by itself.',
});

/** Shown in place of the app while another tab of the browser has it. */
export function OpenElsewhere() {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.screen}>
      <View style={styles.logo}>
        <IsotypeLogo />
      </View>
      <Typography
        accessibilityRole="header"
        scale={SCALES.H6}
        color={Theming.color.white}
        textAlign="center"
      >
        {formatMessage(messages.title)}
      </Typography>
      <Typography
        scale={SCALES.BODY2}
        color={Theming.color.ui[400]}
        textAlign="center"
        style={styles.message}
      >
        {formatMessage(messages.message)}
      </Typography>
    </View>
  );
}

const logo = Layout.scalableHeight(56);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(16),
    padding: Layout.scalableHeight(24),
    backgroundColor: Theming.color.ui[900],
  },
  logo: { width: logo, height: logo, marginBottom: Layout.scalableHeight(8) },
  message: { maxWidth: 360 },
});
