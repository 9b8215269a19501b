import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Touchable } from 'app/components/Touchable/Touchable';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { AccountLocation } from 'app/containers/signIn/AccountLocation/AccountLocation';
import { SignInPage } from 'app/containers/signIn/SignInPage/SignInPage';
import type { Navigation } from 'app/services/navigation/types';
import { useActions } from 'app/state/hooks';
import { logoutKeepingWork } from 'app/state/session/actions';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.ConfirmAccountLocationScreen', {
  headerTitle: 'Please, confirm your location to continue with Mendu',
  logout: 'Log out',
});

/** Stands before the app as long as an account has no complete place in its organisation. */
export function ConfirmAccountLocation({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  const [disabled, setDisabled] = useState(false);
  // A place may be closed while work of its people still waits to be sent.
  const endSession = useActions(logoutKeepingWork);
  useSystemBars(Theming.color.blue[500], 'light');

  return (
    <SignInPage>
      <Typography
        scale={SCALES.H6}
        color={Theming.color.white}
        textAlign="center"
        accessibilityRole="header"
        style={styles.title}
      >
        {formatMessage(messages.headerTitle)}
      </Typography>
      <AccountLocation onSuccess={() => navigation.navigate('App')} onLoadingChange={setDisabled} />
      <Touchable
        withFeedback
        testID="accountLocation-button-logout"
        disabled={disabled}
        style={[styles.logout, disabled && styles.disabled]}
        onPress={() => endSession()}
      >
        <Typography scale={SCALES.BUTTON} color={Theming.color.white} textAlign="center">
          {formatMessage(messages.logout)}
        </Typography>
      </Touchable>
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: Layout.scalableHeight(32) },
  logout: { marginTop: Layout.scalableHeight(16), paddingVertical: Layout.scalableHeight(12) },
  disabled: { opacity: 0.5 },
});
