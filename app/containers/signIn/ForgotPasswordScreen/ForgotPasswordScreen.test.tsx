import { fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from 'app/services/navigation/navigationService';
import { Reporter } from 'app/utils/reporter';
import { openScreen } from '../../../../tests/support/openScreen';
import type { Fault } from '../../../../tests/support/world';

import { forgotPasswordScreenSelector, initialState } from './state';

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
const tracked = () => track.mock.calls.splice(0).map(([, properties]) => properties);

async function open(email = 'anna@example.com') {
  const app = await openScreen('ForgotPassword', { email }, { as: null });
  tracked();
  return {
    ...app,
    screenState: () => forgotPasswordScreenSelector(app.state()),
    async press(ms?: number) {
      fireEvent.press(screen.getByTestId('forgotPassword-button-recover'));
      await app.wait(ms);
    },
  };
}

const notValid = 'The provided email is not a valid account.';
it.each([
  ['names', { tmessage: 'The_account_is_not_a_valid_account' }, notValid],
  ['names', { tmessage: 'emailIsInvalid' }, 'Invalid email address.'],
  ['names by a word that the app lacks', { tmessage: 'constructor' }, notValid],
  ['keeps to itself', {}, notValid],
])('tells the reason that the server %s: %j', async (_, body, text) => {
  const { press, screenState, world } = await open();
  world.faults.push({ status: 400, body });
  await press();
  screen.getByText(text);
  expect(tracked()).toEqual([{ process: 'submit' }, { process: 'start', status: 'fail' }]);
  fireEvent.press(screen.getByText('Close'));
  expect(screenState()).toEqual(initialState);
});

it.each<[string, Fault]>([
  ['did not answer', 'lostAnswer'],
  ['is out of order', { status: 503, body: { message: 'Service unavailable' } }],
])('blames no address when the server %s', async (_, fault) => {
  const { press, world } = await open();
  world.faults.push(fault);
  await press(60_000);
  screen.getByText('Something went wrong, please try again.');
});

it('sends one request at a time, leads back to the start and forgets all', async () => {
  const { press, screenState, sent, setOffline, shown, wait, world } = await open();
  await setOffline(true);
  await press();
  await setOffline(false);
  world.faults.push({ late: 1000 });
  await press();
  await press();
  expect(sent()).toEqual([
    { request: 'POST /accounts/recover-password', body: { email: 'anna@example.com' } },
  ]);

  await wait(1000);
  fireEvent.press(screen.getByText('Close'));
  expect(shown().routeName).toBe('Welcome');
  expect(tracked()).toEqual([{ process: 'submit' }, { process: 'start', status: 'success' }]);
  expect(screenState()).toEqual(initialState);
});

it('tells nobody of what somebody before them has asked for', async () => {
  const { goBack, press, screenState, wait, world } = await open();
  world.faults.push({ late: 1000 }, { late: 5000 });
  await press();
  goBack();
  await wait();
  NavigationService.navigate({
    routeName: 'ForgotPassword',
    params: { email: 'bernd@example.com' },
  });
  await wait();
  await press();
  await wait(1000);
  expect(screenState().recoverPasswordRequest.isFetching).toBe(true);
  expect(screen.queryByText('Success!')).toBeNull();
});

it('forgets a request that it was left with', async () => {
  const { goBack, press, screenState, shown, wait, world } = await open();
  world.faults.push({ status: 400 });
  await press();
  expect(screenState()).not.toEqual(initialState);
  goBack();
  await wait();
  expect(shown().routeName).toBe('Main');
  expect(screenState()).toEqual(initialState);
});
