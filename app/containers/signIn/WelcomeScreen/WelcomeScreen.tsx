import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { paintSystemBars } from 'app/components/SystemBars/paint';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { askForHelp } from 'app/containers/signIn/SignInPage/askForHelp';
import { columnWidth } from 'app/containers/signIn/SignInPage/columnWidth';
import { currentSession } from 'app/data/sessions/selectors';
import { hideSplashScreen } from 'app/platform/splashScreen';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { AppConfig } from 'app/utils/config';
import { Layout } from 'app/utils/layout';
import { openURL } from 'app/utils/openURL';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { WelcomeCarousel } from './WelcomeCarousel';
import { logoBottom, WelcomeLogoIntro } from './WelcomeLogoIntro';

const LOGO_MARGIN = 12;
export function WelcomeScreen({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  const session = useShallowEqualSelector(currentSession);
  const [contentOpacity] = useState(() => new Animated.Value(0));

  useSystemBars(Theming.color.blue[500], 'light');

  useEffect(() => {
    paintSystemBars(Theming.color.blue[500], 'light');
    hideSplashScreen();
    Animated.timing(contentOpacity, {
      toValue: 1,
      delay: 1000,
      duration: Theming.animation.duration.enter.slow,
      easing: Theming.animation.easing.standar,
      useNativeDriver: true,
    }).start();
  }, [session, contentOpacity]);

  return (
    <SafeAreaContainer style={styles.page}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.scrolled}>
        <Animated.View style={[styles.content, { opacity: contentOpacity }]}>
          <WelcomeCarousel />
          <View style={styles.buttons}>
            <Button
              fluid
              testID="welcome-button-login"
              title={formatMessage(messages.login)}
              onPress={() => navigation.navigate('Login')}
            />
            <Button
              fluid
              outline
              testID="welcome-button-learnMore"
              title={formatMessage(messages.learnMore)}
              onPress={() => openURL(AppConfig.hubspotSignUpFormURL)}
            />
            <Touchable
              withFeedback
              testID="welcome-button-help"
              style={styles.help}
              onPress={askForHelp}
            >
              <Typography scale={SCALES.BUTTON} color={Theming.color.white} textAlign="center">
                {formatMessage(messages.helpButtonMessage)}
              </Typography>
            </Touchable>
          </View>
        </Animated.View>
        <WelcomeLogoIntro topMargin={LOGO_MARGIN} />
      </ScrollView>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theming.color.blue[500] },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, paddingTop: logoBottom + LOGO_MARGIN + Layout.scalableHeight(24) },
  buttons: {
    width: columnWidth,
    maxWidth: '100%',
    alignSelf: 'center',
    paddingHorizontal: Layout.scalableHeight(16),
    paddingBottom: Layout.scalableHeight(12),
    gap: Layout.scalableHeight(12),
  },
  help: { paddingVertical: Layout.scalableHeight(12) },
});
