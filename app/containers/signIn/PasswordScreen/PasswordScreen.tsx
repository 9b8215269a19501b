import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { PasswordInput } from 'app/containers/signIn/SignInPage/PasswordInput';
import { SignInHeader } from 'app/containers/signIn/SignInPage/SignInHeader';
import { SignInPage } from 'app/containers/signIn/SignInPage/SignInPage';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOffline } from 'app/state/network/selectors';
import { leaveAttempt, loginWithEmail } from 'app/state/session/actions';
import { LOGIN_WITH_EMAIL } from 'app/state/session/constants';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.PasswordScreen', {
  headerTitle: 'Login',
  // The catalogs hold this id with the blank at its end.
  passwordTextInputLabel: { id: 'passwordTextInputLabel ', text: 'Password' },
  fieldIsRequired: 'Password is required',
  login: 'Login',
  loading: 'Loading...',
  forgottenPassword: 'Forgot your password?',
  resetPassword: 'Reset',
});

const isLoading = isAwaiting(LOGIN_WITH_EMAIL);

export function PasswordScreen({ navigation }: { navigation: Navigation<'Password'> }) {
  const { formatMessage } = useIntl();
  const [email] = useState(() => navigation.getParam('email', ''));
  const [password, setPassword] = useState<string>();
  const { loading, offline } = useShallowEqualSelector({ loading: isLoading, offline: isOffline });
  const signIn = useActions(loginWithEmail);
  const leave = useActions(leaveAttempt);

  function correct(text: string) {
    if (loading) leave();
    setPassword(text);
  }

  function submit() {
    if (password && !loading) signIn(email, password);
  }

  return (
    <SignInPage>
      <SignInHeader
        title={formatMessage(messages.headerTitle)}
        onBack={() => navigation.goBack()}
        testID="password-button-back"
      />
      <PasswordInput
        autoFocus
        name="password"
        testID="password-input-password"
        toggleTestID="password-button-showPassword"
        label={formatMessage(messages.passwordTextInputLabel)}
        value={password}
        error={password === '' ? formatMessage(messages.fieldIsRequired) : ''}
        returnKeyType="go"
        onChangeText={correct}
        onSubmitEditing={submit}
      />
      <View style={styles.buttons}>
        <Button
          fluid
          testID="password-button-login"
          title={formatMessage(loading ? messages.loading : messages.login)}
          disabled={loading || offline || !password}
          onPress={submit}
        />
        <Touchable
          withFeedback
          testID="password-button-resetPassword"
          style={styles.recovery}
          onPress={() => navigation.navigate('ForgotPassword', { email })}
        >
          <Typography scale={SCALES.BUTTON} color={Theming.color.ui[500]} textAlign="center">
            {formatMessage(messages.forgottenPassword)}
            {'\u00a0'}
            <Typography scale={SCALES.BUTTON} color={Theming.color.white}>
              {formatMessage(messages.resetPassword)}
            </Typography>
          </Typography>
        </Touchable>
      </View>
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  buttons: { marginTop: Layout.scalableHeight(8), gap: Layout.scalableHeight(8) },
  recovery: { paddingVertical: Layout.scalableHeight(12) },
});
