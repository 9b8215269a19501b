import { messages } from 'app/containers/profile/ProfileSettings/messages';
import type { MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

interface PasswordStrength {
  color: string;
  width: `${number}%`;
  label?: MessageDescriptor;
}

const { green, red, ui, yellow } = Theming.color;

/** Only informs: the screen accepts any password. */
export function setPasswordSecurity(password: string): PasswordStrength {
  const { length } = [...password];
  if (length === 0) return { color: ui[200], width: '100%' };
  if (length < 6) return { color: red[300], width: '25%', label: messages.weak };
  if (/^[a-z]+$/i.test(password)) {
    return { color: yellow[300], width: '50%', label: messages.shabby };
  }
  if (/^[a-z\d]+$/i.test(password)) {
    return { color: green[300], width: '75%', label: messages.strong };
  }
  return { color: green[400], width: '100%', label: messages.excellent };
}
