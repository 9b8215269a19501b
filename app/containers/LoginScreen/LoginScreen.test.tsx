/*
 * Drives the login screen through its field and buttons and compares the actions it sends. The
 * cases cover validation of the typed name, the ways in that need no name, and the times when the
 * buttons must stay silent. The list called sent grows over a test, so each expectation covers
 * everything since the screen was opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { networkStatusChange } from 'app/state/network/actions';
import {
  CHECK_ACCOUNT_STATUS,
  CHECK_ACCOUNT_STATUS_REMOTE,
  LOGIN_WITH_AZURE,
  LOGIN_WITH_GOOGLE,
  LOGIN_WITH_SSO,
} from 'app/state/session/constants';
import { openScreen } from '../../../tests/support/openScreen';

import { LoginScreen } from './LoginScreen';

const field = () => screen.getByTestId('login-input-email');
const button = (name: string) => screen.getByTestId(`login-button-${name}`);
const waysIn = ['continue', 'google', 'azure', 'sso'];

// Each row holds the typed text, the error awaited after the blur and whether continue may send.
// In the last row the surrounding spaces are accepted and go out untrimmed in the payload.
it.each([
  ['', 'This field is required', false],
  ['a', 'Invalid email or username', false],
  ['anna@example.com', '', true],
  [' anna@example.com ', '', true],
])('tells what is wrong with %j once the field was left', (email, error, isReady) => {
  const { sent } = openScreen(LoginScreen);
  // The first row ends with an empty field, so an x goes in before it; a field that was never
  // changed shows no error on blur, as the next test proves.
  fireEvent.changeText(field(), 'x');
  fireEvent.changeText(field(), email);
  if (error) expect(screen.queryByText(error)).toBeNull();
  fireEvent(field(), 'blur');
  if (error) screen.getByText(error);
  fireEvent.press(button('continue'));
  expect(sent).toEqual(isReady ? [{ type: CHECK_ACCOUNT_STATUS, payload: { email } }] : []);
});

it('says nothing to somebody who takes another way in', () => {
  const { sent } = openScreen(LoginScreen);
  fireEvent(field(), 'blur');
  expect(screen.queryByText('This field is required')).toBeNull();
  for (const name of waysIn) fireEvent.press(button(name));
  // Four buttons were pressed but three actions are expected, because continue sends nothing while
  // the field is empty.
  expect(sent).toEqual([
    { type: LOGIN_WITH_GOOGLE },
    { type: LOGIN_WITH_AZURE, payload: {} },
    { type: LOGIN_WITH_SSO, payload: { email: '' } },
  ]);
});

it('offers no second way in while one is under way, and none offline', () => {
  const { sent, dispatch, setPending } = openScreen(LoginScreen);
  fireEvent.changeText(field(), 'anna@example.com');
  const pressAll = () => waysIn.forEach((name) => fireEvent.press(button(name)));
  for (const id of [CHECK_ACCOUNT_STATUS_REMOTE, LOGIN_WITH_AZURE, LOGIN_WITH_SSO]) {
    setPending(id, true);
    screen.getByText('Loading...');
    pressAll();
    setPending(id, false);
  }
  dispatch(networkStatusChange(false));
  pressAll();
  expect(sent).toEqual([]);
  // The request then fails and says so.
  fireEvent(field(), 'submitEditing');
  // Submitting from the keyboard still sends its action while offline, unlike the buttons pressed
  // just before.
  expect(sent).toHaveLength(1);
});
