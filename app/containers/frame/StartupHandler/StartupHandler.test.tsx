import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { showAlert } from 'app/platform/alert';
import { openWithSystem } from 'app/platform/browser';
import { documentsFolder, writeText } from 'app/platform/files';
import { onPresenceChange, restartApp, type LifecycleState } from 'app/platform/lifecycle';
import { configurePush } from 'app/platform/pushNotifications';
import { syncUpdates } from 'app/platform/updates';
import { Analytics } from 'app/services/analytics';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import { NavigationService } from 'app/services/navigation/navigationService';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { networkStatusChange } from 'app/state/network/actions';
import { notePurge } from 'app/state/persistence/purges';
import { logout, setCurrent } from 'app/state/session/actions';
import { Reporter } from 'app/utils/reporter';
import { seedId } from 'app/../backend/seed/ids';
import { startApp, type TestApp } from '../../../../tests/support/app';
import { newPhone } from '../../../../tests/support/process';

import { OutdatedApp } from './OutdatedApp';
import { StartupHandler } from './StartupHandler';

jest.mock('app/platform/alert');
jest.mock('app/platform/browser');
jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));
jest.mock('app/platform/lifecycle');
jest.mock('app/platform/pushNotifications');
jest.mock('app/platform/updates');

const ANNA = seedId('account', 1);

let app: TestApp;
let sent: jest.SpyInstance;
const track = jest.spyOn(Reporter, 'track').mockResolvedValue();

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(onPresenceChange).mockReturnValue(() => undefined);
  newPhone();
  notePurge(); // whoever had it before has signed out
  app = await startApp();
  sent = jest.spyOn(global, 'fetch');
});

const wait = (ms = 10) => act(() => app.world.pass(ms));
const signIn = (email: string) => act(() => app.signIn(email));

async function open(children: ReactNode = <Text>The app</Text>) {
  render(
    <Provider store={app.store}>
      <LanguageProvider>
        <StartupHandler>{children}</StartupHandler>
      </LanguageProvider>
    </Provider>,
  );
  await wait();
}

/** The ends of the addresses asked for since the last look, pings left out. */
const requests = () =>
  sent.mock.calls
    .splice(0)
    .map(([url]) => new URL(url).pathname.replace(/^\/api\/v1(\/organizations\/\w+)?/, ''))
    .filter((path) => path !== '/');

const pass = (state: LifecycleState) =>
  act(() => jest.mocked(onPresenceChange).mock.lastCall![0](state));

it('signed out, only asks whether this version may be used', async () => {
  await open();
  screen.getByText('The app');
  expect(requests()).toEqual(['/version']);
  expect(syncUpdates).toHaveBeenCalledTimes(1);
  expect(configurePush).not.toHaveBeenCalled();
  expect(track).toHaveBeenCalledWith('mobileApp.Render', { firstView: 'login' });
});

it('says that a photo must be picked again when the app ended meanwhile', async () => {
  await open();
  expect(showAlert).not.toHaveBeenCalled();
  screen.unmount();
  await writeText(`${documentsFolder}picking`, 'x');
  await open();
  const title = 'Error selecting photo from your library';
  expect(showAlert).toHaveBeenCalledWith(title, 'Please try again.');
});

it('looks for an update at once where a newer version has saved the work', async () => {
  jest.spyOn(app.store.persistor, 'isOutdated').mockReturnValue(true);
  render(
    <Provider store={app.store}>
      <LanguageProvider>
        <OutdatedApp />
      </LanguageProvider>
    </Provider>,
  );
  screen.getByText(/was saved by a newer version/);
  const [, , prepareRestart] = jest.mocked(syncUpdates).mock.lastCall!;
  await prepareRestart();
  await pass('active');
  expect(syncUpdates).toHaveBeenCalledTimes(2);
});

it('lets an update restart the app once nobody is typing, and all is saved', async () => {
  await open();
  const [, , prepareRestart] = jest.mocked(syncUpdates).mock.lastCall!;
  const afterInput = jest.spyOn(NavigationService, 'afterInput').mockReturnValueOnce();
  const saved = jest.spyOn(app.store.persistor, 'saved');
  const preparing = prepareRestart();
  await wait();
  expect(saved).not.toHaveBeenCalled();
  afterInput.mock.lastCall![0]();
  await act(() => preparing);
  expect(saved).toHaveBeenCalledTimes(1);
});

it('lets no update restart the app before a new user is through its forms', async () => {
  await open();
  const [, , prepareRestart] = jest.mocked(syncUpdates).mock.lastCall!;
  const watch = jest.spyOn(NavigationService, 'watch');
  const saved = jest.spyOn(app.store.persistor, 'saved');
  app.routes.push({ routeName: 'Register' });
  const preparing = prepareRestart();
  const [look] = watch.mock.lastCall!;
  app.routes.push({ routeName: 'RegisterAccountLocation' });
  look();
  await wait();
  expect(saved).not.toHaveBeenCalled();
  app.routes.push({ routeName: 'Home' });
  look();
  await act(() => preparing);
  expect(saved).toHaveBeenCalledTimes(1);
});

it('starts what a session needs as soon as there is one, whatever fails', async () => {
  await open();
  requests();
  jest.mocked(configurePush).mockRejectedValue(new Error('No push service'));
  const analytics = jest.spyOn(Analytics, 'enable').mockRejectedValue(new Error('No analytics'));
  await signIn('anna@example.com');
  await wait();
  expect(requests()).toEqual([
    '/login',
    '/tree/',
    '/categories/',
    '/notifications',
    '/me',
    '/groups/',
    '', // the organisation, for the media client
  ]);
  expect(analytics).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith('mobileApp.Render', { firstView: 'home' });
  await act(async () => void app.store.dispatch(logout()));
  await wait();
  expect(requests()).toEqual(['/logout']);
});

it('counts a start once analytics are on: what comes before is dropped', async () => {
  let switchOn = () => {};
  const isOn = new Promise<void>((resolve) => (switchOn = resolve));
  jest.spyOn(Analytics, 'enable').mockReturnValue(isOn);
  const counted = ['mobileApp.Render', { firstView: 'home' }];
  await open();
  await signIn('anna@example.com');
  expect(track.mock.calls).not.toContainEqual(counted);
  await act(async () => switchOn());
  expect(track.mock.calls).toContainEqual(counted);
});

it.each([429, 503])('asks again for what it got %s for, until it is there', async (status) => {
  await open();
  app.world.rule = ({ request }) => (/login|version/.test(request) ? undefined : { status });
  await signIn('anna@example.com');
  app.store.dispatch(fetchOrganizationTree()); // as the screen does where a newcomer chooses a place
  await wait();
  expect(app.store.getState().data.sites).not.toHaveProperty(seedId('site', 3));
  requests();
  app.world.rule = ({ request }) => (/groups/.test(request) ? { status: 403 } : undefined);
  await wait(11_000);
  const again = ['/me', '/tree/', '/categories/', '/notifications', '/groups/'];
  expect(requests()).toEqual(expect.arrayContaining(again));
  expect(app.store.getState().data.sites).toHaveProperty(seedId('site', 3));
  await wait(60_000);
  expect(requests().filter((path) => again.includes(path))).toEqual([]);
});

it('leaves analytics off for who does not want it', async () => {
  const [on, off] = [jest.spyOn(Analytics, 'enable'), jest.spyOn(Analytics, 'disable')];
  await open();
  await signIn('mila@example.com');
  expect(on).not.toHaveBeenCalled();
  expect(off).toHaveBeenCalledTimes(1);
});

it('tells the back end how to reach the device, as long as somebody is signed in', async () => {
  await open();
  await signIn('anna@example.com');
  const { onRegister } = jest.mocked(configurePush).mock.lastCall![0];
  await act(async () => onRegister({ token: 'phone-1', os: 'ios' }));
  await wait();
  expect(app.store.getState().session.deviceToken).toBe('phone-1');
  await act(async () => void app.store.dispatch(setCurrent('')));
  requests();
  await act(async () => onRegister({ token: 'phone-2', os: 'ios' }));
  expect(requests()).toEqual([]);
});

it('catches up when the app returns to the front', async () => {
  await open();
  await signIn('anna@example.com');
  await wait();
  requests();
  track.mockClear();
  pass('inactive');
  pass('background');
  pass('active');
  await wait();
  expect(requests()).toEqual(['/me', '/tree/', '/notifications', '/groups/']);
  expect(syncUpdates).toHaveBeenCalledTimes(2);
  expect(track.mock.calls.map(([, properties]) => properties)).toEqual([
    { type: 'backgroundApp' },
    { type: 'backgroundApp' },
    { type: 'launchApp' },
  ]);

  act(() => void app.store.dispatch(networkStatusChange(false)));
  pass('background');
  pass('active');
  await wait();
  expect(requests()).not.toContain('/me');
});

describe('an account without a complete location', () => {
  const loseSite = () => Object.assign(app.world.db.accounts.get(ANNA), { site: null });
  const comeBack = async () => {
    pass('background');
    pass('active');
    await wait();
  };

  beforeEach(async () => {
    await open();
    await signIn('anna@example.com');
    await wait();
    loseSite();
  });

  it('must be given one', async () => {
    await comeBack();
    expect(app.routes.at(-1)).toMatchObject({ routeName: 'ConfirmAccountLocation' });
  });

  it('is asked for it once the text in hand is kept or given up', async () => {
    const afterInput = jest.spyOn(NavigationService, 'afterInput').mockReturnValueOnce();
    await comeBack();
    expect(app.routes.at(-1)).toMatchObject({ routeName: 'App' });
    afterInput.mock.lastCall![0]();
    expect(app.routes.at(-1)).toMatchObject({ routeName: 'ConfirmAccountLocation' });
  });

  it('is let alone where a new user chooses it', async () => {
    app.routes.push({ routeName: 'RegisterAccountLocation' });
    const afterInput = jest.spyOn(NavigationService, 'afterInput');
    await comeBack();
    expect(afterInput).not.toHaveBeenCalled(); // that screen would sign them out
    expect(app.routes.at(-1)).toMatchObject({ routeName: 'RegisterAccountLocation' });
    expect(app.store.getState().data.accounts[ANNA]!.site).toBeNull();
  });

  it('does not matter any more after signing out', async () => {
    pass('background');
    pass('active');
    act(() => void app.store.dispatch(setCurrent('')));
    await wait();
    expect(app.routes.at(-1)).toMatchObject({ routeName: 'App' });
  });
});

describe('the version', () => {
  const answer = (status: string) => sent.mockImplementation(async () => Response.json({ status }));

  it('that the back end refuses gives way to the store page', async () => {
    answer('UPGRADE');
    await open();
    expect(screen.queryByText('The app')).toBeNull();
    fireEvent.press(screen.getByText('Update now'));
    expect(openWithSystem).toHaveBeenCalledWith(expect.stringMatching(/^itms-apps:/));
  });

  it('nobody can be asked about lets the app run', async () => {
    app.world.isOffline = true;
    await open();
    screen.getByText('The app');
  });
});

it('offers one fresh start when the app fails to render', async () => {
  await app.signIn('anna@example.com');
  const report = jest.spyOn(Reporter, 'error').mockImplementation();
  function Broken(): ReactNode {
    throw new Error('A broken screen');
  }
  await open(<Broken />);
  expect(showAlert).toHaveBeenCalledTimes(1);
  const [title, , buttons] = jest.mocked(showAlert).mock.lastCall!;
  expect(title).toBe('An unexpected error has occurred');
  expect(report).toHaveBeenCalledWith(new Error('A broken screen'));

  const { current } = app.store.getState().session;
  await act(async () => buttons![0]!.onPress!());
  await wait();
  expect(app.store.getState().data.accounts).toEqual({});
  expect(app.world.db.sessions.has(current)).toBe(false); // nor are there messages for it any more
  expect(restartApp).toHaveBeenCalledTimes(1);
});
