import { fireEvent, screen } from '@testing-library/react-native';

import { loginWithEmail } from 'app/state/session/actions';
import { openScreen } from '../../../../tests/support/openScreen';

const open = () => openScreen('Login', undefined, { as: null });
const field = () => screen.getByTestId('login-input-email');
const press = (name: string) => fireEvent.press(screen.getByTestId(`login-button-${name}`));
const waysIn = ['continue', 'google', 'azure', 'sso'];

it.each([
  ['', 'This field is required', false],
  ['a', 'Invalid email or username', false],
  ['anna@example.com', '', true],
  [' anna@example.com ', '', true],
])('tells what is wrong with %j once the field was left', async (email, error, isReady) => {
  const { sent, wait } = await open();
  fireEvent.changeText(field(), 'x');
  fireEvent.changeText(field(), email);
  if (error) expect(screen.queryByText(error)).toBeNull();
  fireEvent(field(), 'blur');
  if (error) screen.getByText(error);
  press('continue');
  await wait();
  const question = { request: 'POST /accounts/status', body: { email: email.trim() } };
  expect(sent()).toEqual(isReady ? [question] : []);
});

it('says nothing to somebody who takes another way in', async () => {
  await open();
  fireEvent(field(), 'blur');
  expect(screen.queryByText('This field is required')).toBeNull();
});

it('offers no second way in while one is under way, and none offline', async () => {
  const { sent, setOffline, wait, world } = await open();
  fireEvent.changeText(field(), 'anna@example.com');
  world.faults.push({ late: 1000 });
  press('continue');
  await wait();
  screen.getByText('Loading...');
  waysIn.forEach(press);
  expect(sent()).toHaveLength(1);
  await wait(1000);
  fireEvent.press(screen.getByLabelText('Back'));

  await setOffline(true);
  waysIn.forEach(press);
  await wait();
  expect(sent()).toEqual([]);
});

describe('an answer about an address that comes late', () => {
  async function askLate(email = 'anna@example.com') {
    const app = await open();
    fireEvent.changeText(field(), email);
    app.world.faults.push({ late: 1000 });
    press('continue');
    await app.wait();
    return app;
  }

  it('leads nowhere once the address was corrected', async () => {
    const { shown, wait } = await askLate();
    fireEvent.changeText(field(), 'bernd@example.com ');
    screen.getByText('Continue');
    await wait(1000);
    expect(shown().routeName).toBe('Login');
    press('continue');
    await wait();
    expect(shown()).toEqual({ routeName: 'Password', params: { email: 'bernd@example.com' } });
  });

  it('leads nowhere once the screen was left', async () => {
    const { goBack, shown, wait } = await askLate();
    goBack();
    await wait(1000);
    expect(shown().routeName).toBe('Main');
  });

  it('leaves somebody alone who came in another way', async () => {
    const { run, shown, wait, world } = await askLate();
    await run(loginWithEmail('anna@example.com', world.password));
    expect(shown().routeName).toBe('Home');
    await wait(1000);
    expect(shown().routeName).toBe('Home');
  });
});
