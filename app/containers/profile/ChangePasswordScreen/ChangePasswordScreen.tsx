import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { FootBar } from 'app/components/FootBar/FootBar';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { Icon } from 'app/components/Icon/Icon';
import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { Spinner } from 'app/components/Spinner/Spinner';
import { TextField, type TextFieldProps } from 'app/components/TextField/TextField';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { messages } from 'app/containers/profile/ProfileSettings/messages';
import { sendAgainInDoubt, updateMeData } from 'app/containers/profile/ProfileSettings/state';
import { PasswordEye } from 'app/containers/signIn/SignInPage/PasswordEye';
import { useAnnouncement } from 'app/platform/announcement';
import { staysOpen } from 'app/platform/keyboard';
import type { Navigation } from 'app/services/navigation/types';
import { useActions } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { isInForce } from './isInForce';
import { setPasswordSecurity } from './passwordSecurity';

/** One request of this screen, and what is known of it. */
interface Update {
  outcome?: 'success' | 'error';
}

export function ChangePasswordScreen({
  navigation,
}: {
  navigation: Navigation<'ChangePasswordScreen'>;
}) {
  const { formatMessage } = useIntl();
  const [newPassword, setNewPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [update, setUpdate] = useState<Update>();
  const newest = useRef<Update>(undefined);
  const confirmationField = useRef<TextInput>(null);
  const send = useActions(updateMeData);
  useEffect(() => () => (newest.current = undefined), []);
  const { label, ...barStyle } = setPasswordSecurity(newPassword);
  const isWrong = newPassword !== confirmation;
  const canSave = newPassword !== '' && !isWrong;

  function changePassword() {
    if (!canSave) return;
    const { sessionToken, organization, user } = navigation.state.params;
    const sent: Update = {};
    newest.current = sent;
    setUpdate(sent);
    const data = { password: newPassword };
    const isWanted = () => newest.current === sent;

    async function tell(error: unknown, isInDoubt: boolean) {
      // "Error" over a password that is in force would lock its owner out. The second request may be
      // refused because the first got through: a new password can end the session.
      const isChanged = error && isInDoubt ? await isInForce(newPassword, isWanted) : !error;
      if (isWanted()) setUpdate({ outcome: isChanged ? 'success' : 'error' });
    }
    sendAgainInDoubt(
      (onOutcome) => send({ sessionToken, organization, user, data, onOutcome }),
      (...outcome) => void tell(...outcome),
      isWanted,
    );
  }

  return (
    <HeaderPage title={formatMessage(messages.changePassword)}>
      <KeyboardAvoidingContainer>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.form}
          showsVerticalScrollIndicator={false}
        >
          <PasswordField
            autoFocus
            label={formatMessage(messages.newPassword)}
            value={newPassword}
            onChangeText={setNewPassword}
            barStyle={barStyle}
            helperText={formatMessage(messages.security)}
            helperTextValue={label && formatMessage(label)}
            returnKeyType="next"
            {...staysOpen}
            onSubmitEditing={() => confirmationField.current?.focus()}
          />
          <PasswordField
            ref={confirmationField}
            label={formatMessage(messages.confirmPassword)}
            value={confirmation}
            onChangeText={setConfirmation}
            passwordError={isWrong}
            errorLabel={isWrong ? formatMessage(messages.passwordNotMatch) : null}
            returnKeyType="go"
            onSubmitEditing={changePassword}
          />
          <View style={styles.outcome} role="status">
            {update && <Outcome {...update} />}
          </View>
        </ScrollView>
        <FootBar>
          <Button
            fluid
            title={formatMessage(messages.updatePassword)}
            disabled={!canSave}
            onPress={changePassword}
          />
        </FootBar>
      </KeyboardAvoidingContainer>
    </HeaderPage>
  );
}

function PasswordField(field: TextFieldProps) {
  const [isVisible, setVisible] = useState(false);
  return (
    <TextField
      {...field}
      placeholder={field.label ?? ''}
      passwordType={!isVisible}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="new-password"
      rightComponent={<PasswordEye isVisible={isVisible} onPress={() => setVisible(!isVisible)} />}
    />
  );
}

function Outcome({ outcome }: Update) {
  const { formatMessage } = useIntl();
  const [icon, color, message] =
    outcome === 'success'
      ? (['check-circle', Theming.color.green[300], messages.passwordUpdateSuccess] as const)
      : (['error', Theming.color.red[300], messages.passwordUpdateError] as const);
  const text = formatMessage(message);
  useAnnouncement(outcome && text);
  if (!outcome) return <Spinner />;
  return (
    <>
      <Icon name={icon} size={60} color={color} />
      <Typography scale={SCALES.BODY2} color={color} textAlign="center">
        {text}
      </Typography>
    </>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: gap, gap },
  outcome: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: gap / 2 },
});
