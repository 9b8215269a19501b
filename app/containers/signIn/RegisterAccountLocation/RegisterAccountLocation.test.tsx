import { fireEvent, screen } from '@testing-library/react-native';

import { registerDeviceToken } from 'app/state/session/actions';
import { sessionToken } from 'app/state/session/selectors';
import { openScreen } from '../../../../tests/support/openScreen';
import { chooseIn } from '../../../../tests/support/picker';

const open = () => openScreen('RegisterAccountLocation', undefined, { as: 'iris@example.com' });
type Opened = Awaited<ReturnType<typeof open>>;

const pressArrow = () => fireEvent.press(screen.getByLabelText('Back'));

it.each<[string, (app: Opened) => void]>([
  ['by the arrow', pressArrow],
  ['by the phone', (app) => app.goBack()],
])(
  'signs out whoever goes back %s, and leads past the form that made the account',
  async (_, leave) => {
    const app = await open();
    expect(sessionToken(app.state())).not.toBe('');
    await app.run(registerDeviceToken('this phone', sessionToken(app.state())));
    leave(app);
    expect(sessionToken(app.state())).toBe('');
    expect(app.shown().routeName).toBe('Login');
    await app.wait();
    expect(app.world.db.sessions.size).toBe(0); // else the messages would go on coming to this phone
    expect(app.sent()).toContainEqual({
      request: 'POST /logout',
      body: { deviceToken: 'this phone' },
    });
  },
);

it('stays until the place is saved', async () => {
  const app = await open();
  chooseIn('Business Unit', 'Manufacturing');
  chooseIn('Country', 'Germany');
  chooseIn('Site', 'Hamburg');
  app.world.faults.push({ late: 1000 });
  fireEvent.press(screen.getByTestId('accountLocation-button-goToStream'));
  await app.wait();
  pressArrow();
  app.goBack();
  expect(app.shown().routeName).toBe('RegisterAccountLocation');
  await app.wait(1000);
  expect(app.shown().routeName).toBe('Home');
  expect(sessionToken(app.state())).not.toBe('');
});
