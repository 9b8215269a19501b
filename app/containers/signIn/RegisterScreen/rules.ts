import type { RegistrationForm } from 'app/state/session/types';
import { isEmail, isFilled, type FormRules } from 'app/utils/formRules';

import { messages } from './messages';

const required = { holds: isFilled, message: messages.fieldIsRequired };

export const rules: FormRules<RegistrationForm> = {
  email: [required, { holds: isEmail, message: messages.emailIsInvalid }],
  firstName: [required],
  lastName: [required],
  password: [
    required,
    { holds: (password) => password.length >= 6, message: messages.passwordTooShort },
  ],
  passwordConfirmation: [
    required,
    { holds: (again, { password }) => again === password, message: messages.passwordsDoNotMatch },
  ],
};
