/*
 * Tests the loop that renews the Azure tokens: when it does so, what follows a lost request or a
 * change in the meantime, and how the user is asked to sign in again. The Azure service and the
 * handover to the media client are replaced by spies. Most tests store tokens with a chosen
 * lifetime, move the simulated clock with `app.world.pass`, and compare the Azure part of the
 * session or count the calls.
 */
import { showAlert } from 'app/platform/alert';
import { Media } from 'app/media';
import { wantImage } from 'app/media/wantImage';
import type { MediaObject } from 'app/data/photos/types';
import { create } from 'app/data/quickActions/actions';
import { hasPendingJobs } from 'app/queue/selectors';
import { Azure } from 'app/services/azure';
import { networkStatusChange } from 'app/state/network/actions';
import { REHYDRATE } from 'app/state/persistence/constants';
import { loginWithAzure, loginWithAzureSuccess, setCurrent } from 'app/state/session/actions';
import type { AzureSession } from 'app/state/session/types';

import { BIRCH } from '../../backend/seed/ids';
import { startApp, type TestApp } from '../../tests/support/app';
import { newPhone } from '../../tests/support/process';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/**
 * The end is reckoned from the clock at the time of the call. With a lifetime of 0 the token has
 * run out as soon as it is made.
 */
const tokens = (accessToken: string, lifetime = HOUR) => ({
  accessToken,
  userId: 'nomsa',
  expireOn: Date.now() + lifetime,
});
const cancelled = { error: 'user_cancelled' };

let app: TestApp;
let renew: jest.SpyInstance;
let askForStorage: jest.SpyInstance;
let giveToMedia: jest.SpyInstance;
const azure = () => app.store.getState().session.azure;

/**
 * Carries the present state, so the loop gets its signal without other data coming in.
 */
const restored = () => ({ type: REHYDRATE, payload: app.store.getState() });

beforeEach(async () => {
  // The functions named here stay real, so that awaited work can go on while the clock stands
  // still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  // The mock belongs to the module and outlives a test, so the calls of the previous one must be
  // cleared before they are counted.
  jest.mocked(showAlert).mockClear();
  renew = jest.spyOn(Azure, 'silentlyRefreshSession').mockImplementation(async () => tokens('new'));
  askForStorage = jest
    .spyOn(Azure, 'requestStorageAuth')
    .mockImplementation(async () => tokens('new storage'));
  giveToMedia = jest.spyOn(Media, 'setAzureStorageToken').mockResolvedValue();
  newPhone();
  app = await startApp();
});

afterEach(() => jest.restoreAllMocks());

async function signedInWith(
  session: Partial<AzureSession> | null,
  storage: AzureSession | null = null,
  email = 'nomsa@example.com',
) {
  // The ordinary sign-in comes first because the loop does nothing without a session token. The
  // Azure tokens are then laid over it. For a person whose media are in Azure, a storage token
  // left at null counts as run out.
  await app.signIn(email);
  app.store.dispatch(
    loginWithAzureSuccess({ session: session as AzureSession, user: { mail: email }, storage }),
  );
}

// The rows hold functions because they are built before the clock is faked; tokens made here
// directly would end by the real time. The earlier end of the two decides, a token without a known
// end counts as run out, and without an Azure session there is no end at all.
it.each([
  ['nothing while both hold', () => [tokens('a'), tokens('b')], 0],
  ['both when the storage token ends', () => [tokens('a'), tokens('b', 0)], 1],
  ['both when the session ends', () => [tokens('a', 0), tokens('b')], 1],
  ['tokens without a known end', () => [{ accessToken: 'a' }, tokens('b')], 1],
  ['nothing of who signed in otherwise', () => [null, null], 0],
])('renews %s', async (_, given, times) => {
  const [session, storage] = given();
  await signedInWith(session!, storage);
  await app.world.pass(MINUTE);
  expect(renew).toHaveBeenCalledTimes(times);
  if (times === 0) return;
  expect(azure()).toMatchObject({
    session: { accessToken: 'new' },
    storage: { accessToken: 'new storage' },
    user: { mail: 'nomsa@example.com' },
  });
  expect(giveToMedia).toHaveBeenCalledWith('new storage');
});

it('renews them at the moment when the first of them ends', async () => {
  // The storage token ends after 65 seconds. The loop sleeps 60 at most, finds 5 left and sleeps
  // just those, so nothing happens up to second 64.
  await signedInWith(tokens('a', HOUR), tokens('b', MINUTE + 5000));
  await app.world.pass(MINUTE + 4000);
  expect(renew).not.toHaveBeenCalled();
  await app.world.pass(1000);
  expect(azure()).toMatchObject({ storage: { accessToken: 'new storage' } });
});

it('needs no storage token where the media are kept elsewhere', async () => {
  await signedInWith(tokens('a', 0), null, 'anna@example.com');
  await app.world.pass(MINUTE);
  // The missing storage token doesn't matter for this person: the ended session alone causes the
  // renewal, and the storage stays null.
  expect(azure()).toMatchObject({ session: { accessToken: 'new' }, storage: null });
  expect(askForStorage).not.toHaveBeenCalled();
});

it('waits for the connection', async () => {
  await signedInWith(tokens('a', 0));
  app.world.isOffline = true;
  // The loop goes by what the store knows of the connection, so cutting off the simulated network
  // isn't enough.
  app.store.dispatch(networkStatusChange(false));
  await app.world.pass(2 * MINUTE);
  expect(renew).not.toHaveBeenCalled();
});

it.each([
  ['the saved state is back', () => restored()],
  ['the connection is back', () => networkStatusChange(true)],
])('renews old tokens as soon as %s', async (_, happen) => {
  await signedInWith(tokens('old', 0), tokens('old', 0));
  app.store.dispatch(happen());
  // Far less than the minute for which the loop sleeps with old tokens, so only the action can
  // have woken it.
  await app.world.pass(10);
  expect(azure()).toMatchObject({ storage: { accessToken: 'new storage' } });
});

it.each([
  ['are renewed', () => restored()],
  ['come from a new sign-in', () => loginWithAzure({ skipNavigation: true })],
])('has refused pictures asked for again at once when new tokens %s', async (_, renewal) => {
  const session = tokens('test:nomsa@example.com');
  jest.spyOn(Azure, 'login').mockResolvedValue({ session, user: {} });
  await signedInWith(tokens('old', 0), tokens('old', 0));
  const token = app.store.getState().session.current;
  const photo = (await app.world.ask('POST', `/organizations/${BIRCH}/media`, token, {
    providerURI: 'http://127.0.0.1:4100/photo.jpg',
    mimeType: 'image/jpeg',
  })) as MediaObject;
  // The clock has to move while `init` is awaited, or a timer in it would never fire.
  await Promise.all([Media.init(), app.world.pass(10)]);
  const hear = jest.fn();
  let status = 401;
  // The rule reads `status` anew at each request, so setting it to 200 later is enough to let the
  // picture through.
  app.world.rule = ({ request }) => (/photo/.test(request) ? { status } : undefined);
  wantImage(photo, {}, hear);
  await app.world.pass(6000);
  expect(hear).toHaveBeenLastCalledWith(null, expect.anything());
  status = 200;
  app.store.dispatch(renewal());
  // The picture had already been reported as failed; the new tokens must cause another try within
  // this short time.
  await app.world.pass(100);
  expect(hear).toHaveBeenLastCalledWith(expect.any(String), undefined);
});

// Each row breaks one step of the renewal, in their order: the session, the storage token, the
// handover to the media client. Each fails once only, so the next round can succeed. In the last
// row the new tokens are already in the store when the step fails.
it.each([
  ['Microsoft', () => renew.mockRejectedValueOnce({ error: 'request_failed' })],
  ['Microsoft’s storage', () => askForStorage.mockRejectedValueOnce({ error: 'request_failed' })],
  ['the back end', () => giveToMedia.mockRejectedValueOnce(new Error('No organisation'))],
])(
  'says nothing when a request to %s is lost, and has new tokens a minute later',
  async (_, lose) => {
    await signedInWith(tokens('old', 0), tokens('old', 0));
    lose();
    await app.world.pass(2 * MINUTE);
    expect(azure()).toMatchObject({ storage: { accessToken: 'new storage' } });
    expect(showAlert).not.toHaveBeenCalled();
  },
);

it.each([
  ['signs out', () => app.store.dispatch(setCurrent(''))],
  ['loses the connection', () => app.store.dispatch(networkStatusChange(false))],
])('stores and says nothing when the user %s meanwhile', async (_, happen) => {
  await signedInWith(tokens('old', 0));
  for (const end of [async () => tokens('late'), async () => Promise.reject(new Error('x'))]) {
    renew.mockImplementation(() => {
      // Runs inside the replaced renewal, so the change falls between request and reply, where
      // only the check after the reply can notice it.
      happen();
      return end();
    });
    await app.world.pass(MINUTE);
  }
  expect(azure().session).toMatchObject({ accessToken: 'old' });
  expect(showAlert).not.toHaveBeenCalled();
});

describe('when the user must sign in again', () => {
  // Presses the first button of the latest alert, as the user would.
  const press = () => jest.mocked(showAlert).mock.lastCall![2]![0]!.onPress!();

  beforeEach(async () => {
    await signedInWith(tokens('old', 0));
    // Without a session no storage token can be requested, so the renewal fails in a way that only
    // the user can mend.
    renew.mockResolvedValue(null);
    // The first round asks; the time after it shows that an open question isn't repeated.
    await app.world.pass(3 * MINUTE);
  });

  it('asks once, not again during the sign-in, and again when that failed', async () => {
    expect(showAlert).toHaveBeenCalledTimes(1);
    let fail = (_: Error) => {};
    // Keeps `reject` at hand, so that the test decides how long the sign-in runs and when it
    // fails.
    const pending = new Promise<never>((_, reject) => (fail = reject));
    jest.spyOn(Azure, 'login').mockReturnValue(pending);
    press();
    await app.world.pass(2 * MINUTE);
    expect(showAlert).toHaveBeenCalledTimes(1);

    fail(new Error('The provider is down'));
    await app.world.pass(10);
    expect(showAlert).toHaveBeenCalledTimes(2); // the sign-in's own alert
    await app.world.pass(MINUTE);
    expect(showAlert).toHaveBeenCalledTimes(3);
    // Closes the question. The flag for an open one belongs to the module, and left set it would
    // keep the loop silent in the next test.
    press();
  });

  it('signs out whoever cancels, and keeps their unsent work', async () => {
    app.store.dispatch(create({ name: 'Oil', images: [], challenge: null }));
    jest.spyOn(Azure, 'login').mockRejectedValue(cancelled);
    press();
    await app.world.pass(10);
    // Cancelling empties the session and leads away from the app's screens, but the queue with the
    // new quick action must survive it.
    expect(app.store.getState().session.current).toBe('');
    expect(app.routes.at(-1)).toMatchObject({ routeName: 'AuthLoading' });
    expect(hasPendingJobs(app.store.getState())).toBe(true);
  });

  it('starts no sign-in once the user has signed out', async () => {
    const login = jest.spyOn(Azure, 'login').mockRejectedValue(cancelled);
    // The question is still open at this point. Its button remembers the token for which it was
    // shown, which no longer matches.
    app.store.dispatch(setCurrent(''));
    press();
    expect(login).not.toHaveBeenCalled();
  });
});
