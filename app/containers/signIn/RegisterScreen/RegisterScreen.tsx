import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { Checkbox } from 'app/components/Checkbox/Checkbox';
import { BlurValidatedInput } from 'app/components/LabelledInput/BlurValidatedInput';
import { PasswordInput } from 'app/containers/signIn/SignInPage/PasswordInput';
import { SignInHeader } from 'app/containers/signIn/SignInPage/SignInHeader';
import { SignInPage } from 'app/containers/signIn/SignInPage/SignInPage';
import { staysOpen } from 'app/platform/keyboard';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting, isOnline } from 'app/state/network/selectors';
import { register } from 'app/state/session/actions';
import { REGISTER_LOGIN_REMOTE, REGISTER_REMOTE } from 'app/state/session/constants';
import type { RegistrationForm } from 'app/state/session/types';
import { findErrors } from 'app/utils/formRules';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import { Reporter, USER_REGISTER } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { rules } from './rules';
import { TermsCheckbox } from './TermsCheckbox';

type FlagField = 'receiveEmailNotifications' | 'receiveEmailReports' | 'tocsHasAccepted';
type TextField = Exclude<keyof RegistrationForm, FlagField>;

const isLoading = isAwaiting(REGISTER_REMOTE, REGISTER_LOGIN_REMOTE);

/** For somebody whom their company has invited: the back end knows the address already. */
export function RegisterScreen({ navigation }: { navigation: Navigation<'Register'> }) {
  const { formatMessage } = useIntl();
  const [form, setForm] = useState<RegistrationForm>(() => ({
    email: navigation.state.params?.email ?? '',
    firstName: navigation.state.params?.firstName ?? '',
    lastName: navigation.state.params?.lastName ?? '',
    password: '',
    passwordConfirmation: '',
    receiveEmailNotifications: false,
    receiveEmailReports: false,
    tocsHasAccepted: false,
  }));
  const { loading, online } = useShallowEqualSelector({ loading: isLoading, online: isOnline });
  const createAccount = useActions(register);

  useEffect(() => {
    Reporter.track(USER_REGISTER, { process: 'start' });
  }, []);

  const errors = findErrors(form, rules);
  const isValid =
    Object.keys(errors).length === 0 &&
    !invalidCharacter(form.firstName) &&
    !invalidCharacter(form.lastName);
  const canSubmit = form.tocsHasAccepted && isValid && !loading && online;

  function submit() {
    if (canSubmit) createAccount(form);
  }

  function errorOf(field: TextField) {
    const error = errors[field];
    if (error) return formatMessage(error);
    const character = /Name$/.test(field) && invalidCharacter(form[field]);
    return character
      ? formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
      : '';
  }

  const text = (field: TextField) => ({
    value: form[field],
    error: errorOf(field),
    onChangeText: (value: string) => setForm((last) => ({ ...last, [field]: value })),
    enablesReturnKeyAutomatically: true,
  });

  const flag = (field: FlagField) => ({
    checked: form[field],
    onChange: () => setForm((last) => ({ ...last, [field]: !last[field] })),
  });

  return (
    <SignInPage followsFocus>
      <SignInHeader
        title={formatMessage(messages.header)}
        onBack={() => navigation.goBack()}
        testID="register-button-back"
      />
      <View style={styles.fields}>
        <BlurValidatedInput
          fluid
          {...next}
          {...text('email')}
          name="email"
          testID="register-input-email"
          label={formatMessage(messages.emailLabel)}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <BlurValidatedInput
          fluid
          autoFocus
          {...next}
          {...text('firstName')}
          name="first-name"
          testID="register-input-firstName"
          label={formatMessage(messages.firstNameLabel)}
          autoCapitalize="words"
        />
        <BlurValidatedInput
          fluid
          {...next}
          {...text('lastName')}
          name="last-name"
          testID="register-input-lastName"
          label={formatMessage(messages.lastNameLabel)}
          autoCapitalize="words"
        />
        <PasswordInput
          {...next}
          {...text('password')}
          autoComplete="new-password"
          testID="register-input-password"
          toggleTestID="register-button-showPassword"
          label={formatMessage(messages.passwordLabel)}
        />
        <PasswordInput
          {...text('passwordConfirmation')}
          autoComplete="new-password"
          testID="register-input-passwordConfirmation"
          toggleTestID="register-button-showPasswordConfirmation"
          label={formatMessage(messages.confirmPasswordLabel)}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </View>
      <View style={styles.choices}>
        <Checkbox
          {...flag('receiveEmailNotifications')}
          text={formatMessage(messages.sendEmailNotifications)}
          textColor={Theming.color.white}
        />
        <Checkbox
          {...flag('receiveEmailReports')}
          text={formatMessage(messages.sendWeeklyReport)}
          textColor={Theming.color.white}
        />
        <TermsCheckbox {...flag('tocsHasAccepted')} />
      </View>
      <Button
        fluid
        testID="register-button-createAccount"
        title={formatMessage(loading ? messages.loadingLabel : messages.loginButton)}
        disabled={!canSubmit}
        onPress={submit}
      />
    </SignInPage>
  );
}

const next = { returnKeyType: 'next', ...staysOpen } as const;

const styles = StyleSheet.create({
  fields: { gap: Layout.scalableHeight(4) },
  choices: { marginVertical: Layout.scalableHeight(8) },
});
