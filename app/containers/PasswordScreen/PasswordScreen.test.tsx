/*
 * Checks the password screen by its fields and buttons: signing in, the error for a cleared field,
 * revealing the text and the way to recovery. The email comes in through the route's params and
 * has to reach both the sign-in action and the recovery screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { LOGIN_WITH_EMAIL } from 'app/state/session/constants';
import { openScreen } from '../../../tests/support/openScreen';

import { PasswordScreen } from './PasswordScreen';

const email = 'anna@example.com';
const open = () => openScreen(PasswordScreen, { params: { email } });
const field = () => screen.getByTestId('password-input-password');
const press = (name: string) => fireEvent.press(screen.getByTestId(`password-button-${name}`));

it('signs in with the password as it was typed, once', () => {
  const { sent, setPending } = open();
  // Pressed three times in all: with an empty field, with a password, and while the sign-in is
  // pending. Only the second press may send, and the spaces around the password must survive.
  press('login');
  fireEvent.changeText(field(), ' secret ');
  press('login');
  setPending(LOGIN_WITH_EMAIL, true);
  screen.getByText('Loading...');
  press('login');
  expect(sent).toEqual([{ type: LOGIN_WITH_EMAIL, payload: { email, password: ' secret ' } }]);
});

it('asks for a password that was cleared', () => {
  open();
  // Typing and then clearing makes the field a changed one before it is left.
  fireEvent.changeText(field(), 'x');
  fireEvent.changeText(field(), '');
  fireEvent(field(), 'blur');
  screen.getByText('Password is required');
});

it('shows the password on demand', () => {
  open();
  fireEvent.changeText(field(), 'secret');
  expect(field().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByLabelText('Show password'));
  // Revealing must change only how the text is displayed, so the value is checked along with the
  // flag.
  expect(field().props).toMatchObject({ secureTextEntry: false, value: 'secret' });
  fireEvent.press(screen.getByLabelText('Hide password'));
  expect(field().props.secureTextEntry).toBe(true);
});

it('takes the address along to the recovery', () => {
  const { navigation } = open();
  press('resetPassword');
  expect(navigation.navigate).toHaveBeenCalledWith('ForgotPassword', { email });
});
