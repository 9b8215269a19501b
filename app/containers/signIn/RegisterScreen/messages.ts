import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.ResgisterScreen', {
  header: 'Create account',
  emailLabel: 'Email',
  firstNameLabel: 'First name',
  lastNameLabel: 'Last name',
  passwordLabel: 'Password',
  confirmPasswordLabel: 'Confirm password',
  loginButton: 'Create account',
  fieldIsRequired: 'Required',
  emailIsInvalid: 'Invalid email address.',
  passwordTooShort: 'Password is too short.',
  passwordsDoNotMatch: { id: 'passwordDoNotMatch', text: "Passwords don't match." },
  loadingLabel: 'Loading...',
  sendEmailNotifications: 'Send me email notifications',
  sendWeeklyReport: 'Send me a weekly report',
  termsOfServiceIntro: 'I accept the',
  termsOfServiceCTA: 'Terms of Service',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});
