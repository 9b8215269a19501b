import { messageScope } from 'app/utils/messages';

/** The back end names one of these by its key when it refuses. */
export const messages = messageScope('tovima.containers.ForgotPasswordScreen', {
  emailOrUsernameTextInputLabel: 'Email / Username',
  headerTitle: 'Forgot password',
  instructionsMessage:
    'No password? We’ll email you with instructions for resetting your password.',
  recoverPasswordButtonTitle: 'Recover password',
  fieldIsRequired: 'Required',
  emailIsInvalid: 'Invalid email address.',
  recoverPasswordErrorModalTitle: 'Recover password error.',
  recoverPasswordSuccessModalTitle: 'Success!',
  recoverPasswordSuccessModalMessage:
    "We've sent you instructions on how to recover your password to your email.",
  recoverPasswordDismissModalAction: 'Close',
  The_account_is_not_a_valid_account: 'The provided email is not a valid account.',
});
