import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Header } from 'app/components/Header/Header';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { OfflineIllustration } from 'app/illustrations/OfflineIllustration';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.TeskOfflineState', {
  title: "Can't load Tesk content",
  message: 'Network connectivity limited or unavailable.\nPlease try again later.',
});

/** Takes the place of an item that isn't on the device and can't be fetched. */
export function TeskOfflineState() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  return (
    <SafeAreaContainer style={styles.screen}>
      <Header
        backgroundColor={Theming.color.white}
        leftIconName="close"
        onLeftPress={() => navigation.pop()}
      />
      <View style={styles.area}>
        <OfflineIllustration />
        <Typography scale={SCALES.SUBTITLE1} textAlign="center" style={styles.text}>
          {formatMessage(messages.title)}
        </Typography>
        <Typography
          scale={SCALES.LABEL}
          color={Theming.color.ui[600]}
          textAlign="center"
          style={styles.text}
        >
          {formatMessage(messages.message)}
        </Typography>
      </View>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.white },
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(12),
    backgroundColor: Theming.color.ui[200],
  },
  text: { maxWidth: '75%' },
});
