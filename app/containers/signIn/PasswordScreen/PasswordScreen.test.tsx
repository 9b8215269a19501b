import { fireEvent, screen } from '@testing-library/react-native';

import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const email = 'anna@example.com';
const open = () => openScreen('Password', { email }, { as: null });
const field = () => screen.getByTestId('password-input-password');
const press = (name: string) => fireEvent.press(screen.getByTestId(`password-button-${name}`));

it('signs in with the password as it was typed, once', async () => {
  const { sent, shown, wait, world } = await open();
  press('login');
  fireEvent.changeText(field(), ' secret ');
  world.faults.push({ late: 1000 });
  press('login');
  await wait();
  screen.getByText('Loading...');
  press('login');
  fireEvent(field(), 'submitEditing');
  await wait(1000);
  expect(sent()).toEqual([{ request: 'POST /login', body: { email, password: ' secret ' } }]);
  expect(alerts()).toEqual(['Error: Invalid password or email.']);

  fireEvent.changeText(field(), world.password);
  press('login');
  await wait();
  expect(shown().routeName).toBe('Home');
});

it('says nothing of a password that was corrected before its refusal came', async () => {
  const { shown, wait, world } = await open();
  fireEvent.changeText(field(), 'wrong');
  world.faults.push({ late: 1000 }, { late: 2000 });
  press('login');
  await wait();
  fireEvent.changeText(field(), world.password);
  press('login');
  await wait(1000);
  expect(alerts()).toEqual([]);
  await wait(1000);
  expect(shown().routeName).toBe('Home');
});

it('says nothing to who has gone on to the recovery', async () => {
  const { wait, world } = await open();
  fireEvent.changeText(field(), 'wrong');
  world.faults.push({ late: 1000 });
  press('login');
  await wait();
  press('resetPassword');
  await wait(1000);
  expect(alerts()).toEqual([]);
});

it('asks for a password that was cleared', async () => {
  await open();
  fireEvent.changeText(field(), 'x');
  fireEvent.changeText(field(), '');
  fireEvent(field(), 'blur');
  screen.getByText('Password is required');
});

it('shows the password on demand', async () => {
  await open();
  fireEvent.changeText(field(), 'secret');
  expect(field().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(field().props).toMatchObject({ secureTextEntry: false, value: 'secret' });
  fireEvent.press(screen.getByLabelText('Hide password'));
  expect(field().props.secureTextEntry).toBe(true);
});

it('takes the address along to the recovery', async () => {
  const { shown } = await open();
  press('resetPassword');
  expect(shown()).toEqual({ routeName: 'ForgotPassword', params: { email } });
});
