import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { messages } from 'app/containers/profile/ProfileSettings/messages';
import { AboutLogo } from 'app/illustrations/AboutLogo';
import type { Navigation } from 'app/services/navigation/types';
import { AppConfig } from 'app/utils/config';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

const { blue, ui } = Theming.color;

/** Closes wherever it is pressed. */
export function AboutScreen({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  useSystemBars(ui[900], 'light');
  const { currentVersion: version, buildVersion } = AppConfig;
  const year = new Date().getFullYear();
  return (
    <SafeAreaContainer style={styles.screen}>
      <Touchable withFeedback style={styles.page} onPress={() => navigation.pop()}>
        <View style={styles.product}>
          <AboutLogo />
          <Typography scale={SCALES.LABEL} color={blue[200]} style={styles.version}>
            {formatMessage(messages.version, { version, buildVersion })}
          </Typography>
        </View>
        <Typography scale={SCALES.LABEL} color={blue[200]} textAlign="center">
          {formatMessage(messages.copyright, { year: String(year) })}
        </Typography>
      </Touchable>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ui[900] },
  page: { flex: 1, padding: Layout.scalableHeight(16) },
  product: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  version: { marginTop: Layout.scalableHeight(12) },
});
