import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.LoginScreen', {
  headerTitle: 'Login',
  emailOrUsernameTextInputLabel: 'Email / Username',
  continueButton: 'Continue',
  loadingLabel: 'Loading...',
  fieldIsRequired: 'This field is required',
  emailOrUsernameIsInvalid: 'Invalid email or username',
  alternativeLoginsLabel: 'or continue with',
  continueWithGoogle: 'Google',
  continueWithMicrosoft: 'Microsoft',
  auth0Button: 'Login with SSO',
  helpButtonMessage: 'Need help?',
});
