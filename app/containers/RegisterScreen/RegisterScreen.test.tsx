/*
 * Tests the registration form by using it as a person would and comparing the actions it sends. A
 * helper opens the screen with email and names from the params, fills in both passwords and
 * accepts the terms, so a test can start from a valid form and spoil one thing. As submit tries
 * both the button and the keyboard, a valid form yields two equal actions and a blocked one yields
 * none.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { networkStatusChange } from 'app/state/network/actions';
import { REGISTER, REGISTER_LOGIN_REMOTE, REGISTER_REMOTE } from 'app/state/session/constants';
import { openTermsOfServicePage } from 'app/utils/legalPages';
import { openAlone } from '../../../tests/support/openAlone';

import { RegisterScreen } from './RegisterScreen';

// Mocked, so that the link opens no page and the call can be checked.
jest.mock('app/utils/legalPages');

const params = { email: 'kira@example.com', firstName: 'Kira', lastName: 'Kern' };
const field = (name: string) => screen.getByTestId(`register-input-${name}`);
const type = (name: string, text: string) => fireEvent.changeText(field(name), text);
const terms = () => screen.getByRole('checkbox', { name: 'I accept the Terms of Service' });

/** By the button and by the keyboard. */
function submit() {
  fireEvent.press(screen.getByTestId('register-button-createAccount'));
  fireEvent(field('passwordConfirmation'), 'submitEditing');
}

function openFilled() {
  const opened = openAlone(RegisterScreen, { params });
  type('password', 'secret');
  type('passwordConfirmation', 'secret');
  fireEvent.press(terms());
  return opened;
}

it('hands over the form with what the company knew and the user chose', () => {
  const { sent } = openFilled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Send me a weekly report' }));
  submit();
  const payload = {
    ...params,
    password: 'secret',
    passwordConfirmation: 'secret',
    receiveEmailNotifications: false,
    receiveEmailReports: true,
    tocsHasAccepted: true,
  };
  expect(sent).toEqual([
    { type: REGISTER, payload },
    { type: REGISTER, payload },
  ]);
});

// Each row spoils one field of a valid form, so the refusal is due to that field. With several
// forbidden characters the first is reported: '>' for 'K>e<rn'. 'Secret' differs from 'secret' in
// case alone.
it.each([
  ['email', '', 'Required'],
  ['email', 'kira@', 'Invalid email address.'],
  ['firstName', '', 'Required'],
  ['firstName', '<Ki>ra', "Remove the '<' character to continue"],
  ['lastName', 'K>e<rn', "Remove the '>' character to continue"],
  ['password', 'short', 'Password is too short.'],
  ['passwordConfirmation', 'Secret', "Passwords don't match."],
])('refuses the %s %j', (name, text, error) => {
  const { sent } = openFilled();
  type(name, text);
  fireEvent(field(name), 'blur');
  // Counts as an assertion: getByText throws when the text is missing.
  screen.getByText(error);
  submit();
  expect(sent).toEqual([]);
});

it('compares the passwords again when the first one changes', () => {
  openFilled();
  fireEvent(field('passwordConfirmation'), 'blur');
  // The confirmation is not touched again, yet its error has to appear.
  type('password', 'secret2');
  screen.getByText("Passwords don't match.");
});

it('waits for the terms, for the line and for a registration under way', () => {
  const { sent, dispatch, setPending } = openFilled();
  // The box is ticked by openFilled, so this press takes the acceptance back.
  fireEvent.press(terms());
  submit();
  fireEvent.press(terms());
  dispatch(networkStatusChange(false));
  submit();
  dispatch(networkStatusChange(true));
  for (const id of [REGISTER_REMOTE, REGISTER_LOGIN_REMOTE]) {
    setPending(id, true);
    screen.getByText('Loading...');
    submit();
    setPending(id, false);
  }
  // Four calls of submit, two ways each: eight attempts, and none may send anything.
  expect(sent).toEqual([]);
});

it('opens the terms without accepting them', () => {
  openAlone(RegisterScreen);
  fireEvent.press(screen.getByRole('link', { name: 'Terms of Service' }));
  expect(openTermsOfServicePage).toHaveBeenCalled();
  expect(terms()).not.toBeChecked();
});
