import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { Button } from 'app/components/Button/Button';
import { BlurValidatedInput } from 'app/components/LabelledInput/BlurValidatedInput';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { SignInHeader } from 'app/containers/signIn/SignInPage/SignInHeader';
import { SignInPage } from 'app/containers/signIn/SignInPage/SignInPage';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { injectReducer } from 'app/state/injection/injectReducer';
import { isOnline } from 'app/state/network/selectors';
import { recoverPassword } from 'app/state/session/actions';
import { Layout } from 'app/utils/layout';
import { Reporter, USER_RECOVER } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { recoverPasswordRequestSelector, reducer, requestErrorMessage, resetStore } from './state';

export const ForgotPasswordScreen = injectReducer({ key: 'forgotPasswordScreen', reducer })(
  function ForgotPasswordScreen({ navigation }: { navigation: Navigation<'ForgotPassword'> }) {
    const { formatMessage } = useIntl();
    const [email] = useState(() => navigation.getParam('email', ''));
    const { request, errorMessage, online } = useShallowEqualSelector({
      request: recoverPasswordRequestSelector,
      errorMessage: requestErrorMessage,
      online: isOnline,
    });
    const { recover, reset } = useActions({ recover: recoverPassword, reset: resetStore });
    const hasFailed = request.error !== null;
    const hasSucceeded = request.response !== null;
    const isReady = online && !request.isFetching;

    useTrackedOutcome(hasFailed, 'fail');
    useTrackedOutcome(hasSucceeded, 'success');
    useEffect(() => () => void reset(), [reset]);

    function submit() {
      if (!isReady) return;
      recover({ email });
      Reporter.track(USER_RECOVER, { process: 'submit' });
    }

    function goBack() {
      navigation.goBack();
      Reporter.track(USER_RECOVER, { process: 'cancel' });
    }

    function finish() {
      reset();
      navigation.navigate('Welcome');
    }

    const close = formatMessage(messages.recoverPasswordDismissModalAction);
    return (
      <SignInPage>
        <SignInHeader
          title={formatMessage(messages.headerTitle)}
          onBack={goBack}
          testID="forgotPassword-button-back"
        />
        <Typography scale={SCALES.BODY2} color={Theming.color.white} style={styles.instructions}>
          {formatMessage(messages.instructionsMessage)}
        </Typography>
        <BlurValidatedInput
          fluid
          readOnly
          name="email"
          testID="forgotPassword-input-email"
          label={formatMessage(messages.emailOrUsernameTextInputLabel)}
          value={email}
          autoCapitalize="none"
        />
        <Button
          fluid
          testID="forgotPassword-button-recover"
          title={formatMessage(messages.recoverPasswordButtonTitle)}
          disabled={!isReady}
          onPress={submit}
        />
        <AlertModal
          visible={hasFailed}
          title={formatMessage(messages.recoverPasswordErrorModalTitle)}
          message={formatMessage(errorMessage)}
          buttons={[{ text: close, onPress: reset }]}
        />
        <AlertModal
          visible={hasSucceeded}
          title={formatMessage(messages.recoverPasswordSuccessModalTitle)}
          message={formatMessage(messages.recoverPasswordSuccessModalMessage)}
          buttons={[{ text: close, onPress: finish }]}
        />
      </SignInPage>
    );
  },
);

/** Counts an outcome when it comes, not while it shows. */
function useTrackedOutcome(isThere: boolean, status: 'fail' | 'success') {
  const wasThere = useRef(isThere);
  useEffect(() => {
    if (isThere && !wasThere.current) {
      Reporter.track(USER_RECOVER, { process: 'start', status });
    }
    wasThere.current = isThere;
  }, [isThere, status]);
}

const styles = StyleSheet.create({
  instructions: { marginBottom: Layout.scalableHeight(24) },
});
