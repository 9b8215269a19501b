import { fireEvent, screen } from '@testing-library/react-native';

import { openTermsOfServicePage } from 'app/utils/legalPages';
import { openScreen } from '../../../../tests/support/openScreen';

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

async function openFilled() {
  const app = await openScreen('Register', params, { as: null });
  type('password', 'secret');
  type('passwordConfirmation', 'secret');
  fireEvent.press(terms());
  return app;
}

it('hands over the form with what the company knew and the user chose', async () => {
  const { sent, shown, wait } = await openFilled();
  type('email', 'kira@example.com ');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Send me a weekly report' }));
  fireEvent.press(screen.getByTestId('register-button-createAccount'));
  await wait();
  expect(sent()[0]).toEqual({
    request: 'POST /accounts/register',
    body: {
      email: 'kira@example.com',
      password: 'secret',
      passwordAgain: 'secret',
      displayname: 'Kira',
      familyname: 'Kern',
      receiveEmailNotifications: false,
      receiveEmailReports: true,
      tocsHasAccepted: true,
    },
  });
  expect(shown().routeName).toBe('Home');
});

it.each([
  ['email', '', 'Required'],
  ['email', 'kira@', 'Invalid email address.'],
  ['firstName', '', 'Required'],
  ['firstName', '<Ki>ra', "Remove the '<' character to continue"],
  ['lastName', 'K>e<rn', "Remove the '>' character to continue"],
  ['password', 'short', 'Password is too short.'],
  ['passwordConfirmation', 'Secret', "Passwords don't match."],
])('refuses the %s %j', async (name, text, error) => {
  const { sent, wait } = await openFilled();
  type(name, text);
  fireEvent(field(name), 'blur');
  screen.getByText(error);
  submit();
  await wait();
  expect(sent()).toEqual([]);
});

it('compares the passwords again when the first one changes', async () => {
  await openFilled();
  fireEvent(field('passwordConfirmation'), 'blur');
  type('password', 'secret2');
  screen.getByText("Passwords don't match.");
});

it('waits for the terms, for the line and for a registration under way', async () => {
  const { sent, setOffline, wait, world } = await openFilled();
  fireEvent.press(terms());
  submit();
  fireEvent.press(terms());
  await setOffline(true);
  submit();
  await setOffline(false);
  expect(sent()).toEqual([]);

  world.faults.push({ late: 1000 }, { late: 1000 });
  submit();
  for (const request of ['POST /accounts/register', 'POST /login/']) {
    await wait();
    screen.getByText('Loading...');
    submit();
    await wait();
    expect(sent().map((one) => one.request)).toEqual([request]);
    await wait(1000);
  }
});

it('opens the terms without accepting them', async () => {
  await openScreen('Register', undefined, { as: null });
  fireEvent.press(screen.getByRole('link', { name: 'Terms of Service' }));
  expect(openTermsOfServicePage).toHaveBeenCalled();
  expect(terms()).not.toBeChecked();
});
