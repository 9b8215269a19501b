import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { BlurValidatedInput } from 'app/components/LabelledInput/BlurValidatedInput';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { askForHelp } from 'app/containers/signIn/SignInPage/askForHelp';
import { SignInHeader } from 'app/containers/signIn/SignInPage/SignInHeader';
import { SignInPage } from 'app/containers/signIn/SignInPage/SignInPage';
import { GoogleIcon } from 'app/illustrations/GoogleIcon';
import { MicrosoftIcon } from 'app/illustrations/MicrosoftIcon';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import {
  checkAccountStatus,
  leaveAttempt,
  loginWithAzure,
  loginWithGoogle,
  loginWithSSO,
} from 'app/state/session/actions';
import {
  CHECK_ACCOUNT_STATUS_REMOTE,
  LOGIN_WITH_AZURE,
  LOGIN_WITH_SSO,
} from 'app/state/session/constants';
import { findErrors, isEmail, isFilled, type FormRules } from 'app/utils/formRules';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

const rules: FormRules<{ email: string }> = {
  email: [
    { holds: isFilled, message: messages.fieldIsRequired },
    { holds: isEmail, message: messages.emailOrUsernameIsInvalid },
  ],
};

const isLoading = isAwaiting(CHECK_ACCOUNT_STATUS_REMOTE, LOGIN_WITH_AZURE, LOGIN_WITH_SSO);

/** Asks who is coming in; how they sign in is found out afterwards. */
export function LoginScreen({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  const [email, setEmail] = useState<string>();
  const { loading, offline } = useShallowEqualSelector({ loading: isLoading, offline: isOffline });
  const start = useActions({ checkAccountStatus, loginWithAzure, loginWithGoogle, loginWithSSO });
  const leave = useActions(leaveAttempt);

  // Who leaves the field untouched for another way in has made no mistake.
  const error = email === undefined ? undefined : findErrors({ email }, rules).email;
  const isBusy = loading || offline;

  function correct(text: string) {
    if (loading) leave();
    setEmail(text);
  }

  function submit() {
    if (email && !loading) start.checkAccountStatus(email);
  }

  return (
    <SignInPage>
      <SignInHeader
        title={formatMessage(messages.headerTitle)}
        onBack={() => navigation.goBack()}
        testID="login-button-back"
      />
      <BlurValidatedInput
        fluid
        autoFocus
        name="email"
        testID="login-input-email"
        label={formatMessage(messages.emailOrUsernameTextInputLabel)}
        value={email}
        error={error && formatMessage(error)}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        enablesReturnKeyAutomatically
        onChangeText={correct}
        onSubmitEditing={submit}
      />
      <View style={styles.buttons}>
        <Button
          fluid
          testID="login-button-continue"
          title={formatMessage(loading ? messages.loadingLabel : messages.continueButton)}
          disabled={isBusy || !email?.trim() || !!error}
          onPress={submit}
        />
        <Typography
          scale={SCALES.LABEL}
          color={Theming.color.ui[500]}
          textAlign="center"
          style={styles.alternatives}
        >
          {formatMessage(messages.alternativeLoginsLabel)}
        </Typography>
        <View style={styles.providers}>
          <View style={styles.provider}>
            <Button
              fluid
              theme="light"
              Image={GoogleIcon}
              testID="login-button-google"
              title={formatMessage(messages.continueWithGoogle)}
              disabled={isBusy}
              onPress={() => start.loginWithGoogle()}
            />
          </View>
          <View style={styles.provider}>
            <Button
              fluid
              theme="light"
              Image={MicrosoftIcon}
              testID="login-button-azure"
              title={formatMessage(messages.continueWithMicrosoft)}
              disabled={isBusy}
              onPress={() => start.loginWithAzure()}
            />
          </View>
        </View>
        <Button
          fluid
          outline
          testID="login-button-sso"
          title={formatMessage(messages.auth0Button)}
          disabled={isBusy}
          onPress={() => start.loginWithSSO('')}
        />
      </View>
      <Touchable withFeedback testID="login-button-help" style={styles.help} onPress={askForHelp}>
        <Typography scale={SCALES.BUTTON} color={Theming.color.white} textAlign="center">
          {formatMessage(messages.helpButtonMessage)}
        </Typography>
      </Touchable>
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  buttons: { marginTop: Layout.scalableHeight(8), gap: Layout.scalableHeight(16) },
  alternatives: { marginTop: Layout.scalableHeight(8) },
  providers: { flexDirection: 'row', flexWrap: 'wrap', gap: Layout.scalableHeight(16) },
  // One below the other where large letters would break a name.
  provider: { flexGrow: 1, flexBasis: Layout.scalableHeight(112) * PixelRatio.getFontScale() },
  help: { marginTop: Layout.scalableHeight(16), paddingVertical: Layout.scalableHeight(12) },
});
