/*
 * Runs the sign-in flows of a whole app against a simulated back end, by dispatching session
 * actions and looking at alerts, routes, the store and tracked events. Every test gets a new phone
 * and a newly started app; the providers' login windows are mocked. Most cases go through `after`,
 * which dispatches, lets a little time pass and returns what the user would notice. Network
 * trouble is set up beforehand by pushing faults into the world, which the following requests meet
 * in order.
 */
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { GoogleSignInError, signInWithGoogle } from 'app/platform/signIn/googleSignIn';
import { Auth0 } from 'app/services/auth0';
import { Azure } from 'app/services/azure';
import { NavigationService } from 'app/services/navigation/navigationService';
import {
  checkAccountStatus,
  loginWithAzure,
  loginWithEmail,
  loginWithGoogle,
  loginWithSSO,
  register,
} from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';
import { Reporter } from 'app/utils/reporter';

import { seedId } from '../../backend/seed/ids';
import { alerts, startApp, type TestApp } from '../../tests/support/app';
import { newPhone } from '../../tests/support/process';
import type { Fault } from '../../tests/support/world';

jest.mock('app/platform/alert');
// The factory loads its module by itself, because Jest moves `jest.mock` calls above the imports,
// where imported names aren't available yet.
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));
// The real module is spread in first, so that `GoogleSignInError` stays the class that the app
// knows; just the two functions that need a device are replaced.
jest.mock('app/platform/signIn/googleSignIn', () => ({
  ...jest.requireActual('app/platform/signIn/googleSignIn'),
  checkGooglePlayServices: jest.fn(),
  signInWithGoogle: jest.fn(),
}));

/**
 * How a provider reports a closed window. The `error` field turns up as `code` in the session
 * state for Azure.
 */
const cancelled = { error: 'user_cancelled', message: 'The page was closed' };
/**
 * The simulated back end takes a token of the form `test:` plus an address as proof of that
 * address. Tests that need a rejected token leave the prefix out.
 */
const azureSession = (email: string) => ({ accessToken: `test:${email}`, userId: email });

let app: TestApp;
const track = jest.spyOn(Reporter, 'track').mockResolvedValue();

beforeEach(async () => {
  // The clock moves only when a test moves it, which makes late answers exact. The functions
  // listed stay real, so that work waiting for them goes on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  // Without an implementation these spies still call the real logins; a test that reaches one has
  // to give it a result first.
  jest.spyOn(Azure, 'login');
  jest.spyOn(Auth0, 'login');
  newPhone();
  app = await startApp();
  // The spy on `track` is created once for the file, and starting the app may already have used
  // it.
  track.mockClear();
  // Reading the alerts also empties them, so none from the start of the app shows up in a test.
  alerts();
});

// Drops the results a test has set, as this mock function is shared by the whole file.
afterEach(() => jest.mocked(signInWithGoogle).mockReset());

/**
 * Returns the alerts raised since they were last read and the last route opened, which is
 * undefined if there was none. Only 10 ms pass, so an answer delayed by 50 is still on its way
 * when this returns.
 */
async function after(action: AppAction) {
  app.store.dispatch(action);
  await app.world.pass(10);
  return { alerts: alerts(), route: app.routes.at(-1) };
}
/**
 * An empty string here means that nobody is signed in.
 */
const current = () => app.store.getState().session.current;
const nameOfUser = () => currentAccountSelector(app.store.getState()).displayname;

const NOT_REGISTERED =
  'Error: Your email is not registered, please contact your system administrator.';

describe('the account status leads', () => {
  // The second address is typed with capitals and has to reach the form in lower case.
  it.each([
    ['anna@example.com', { routeName: 'Password', params: { email: 'anna@example.com' } }],
    [
      'KIRA@example.com',
      { routeName: 'Register', params: expect.objectContaining({ email: 'kira@example.com' }) },
    ],
  ])('%s to a form', async (email, route) => {
    expect(await after(checkAccountStatus(email))).toMatchObject({ alerts: [], route });
  });

  it.each([
    ['a deleted account', 'jan@example.com', NOT_REGISTERED],
    ['an unknown address', 'nobody@example.com', NOT_REGISTERED],
  ])('%s nowhere', async (_, email, alert) => {
    // `toEqual` with an undefined route also proves that no screen was opened.
    expect(await after(checkAccountStatus(email))).toEqual({ alerts: [alert], route: undefined });
  });

  it('nowhere without an answer', async () => {
    app.world.isOffline = true;
    expect((await after(checkAccountStatus('anna@example.com'))).alerts).toEqual([
      'Error: Something went wrong, please try again.',
    ]);
  });

  // The checks are functions because the table is built before `beforeEach` has put its spies on
  // the logins.
  it.each([
    ['nomsa@example.com', () => expect(Azure.login).toHaveBeenCalledTimes(1)],
    ['olga@example.com', () => expect(signInWithGoogle).toHaveBeenCalledTimes(1)],
    ['pavel@example.com', () => expect(Auth0.login).toHaveBeenCalledWith('pavel@example.com')],
  ])('%s to the provider', async (email, isAsked) => {
    // Every provider answers with a cancel, so the flow stops right after the window was asked
    // for. That also shows that a cancel raises no alert.
    jest.mocked(Azure.login).mockRejectedValue(cancelled);
    jest.mocked(Auth0.login).mockRejectedValue(cancelled);
    jest.mocked(signInWithGoogle).mockRejectedValue(new GoogleSignInError('cancelled', ''));
    expect((await after(checkAccountStatus(email))).alerts).toEqual([]);
    isAsked();
  });
});

const form = (email: string) => ({
  email,
  password: 'new password',
  passwordConfirmation: 'new password',
  firstName: 'Kira',
  lastName: 'Klein',
  receiveEmailNotifications: true,
  receiveEmailReports: false,
  tocsHasAccepted: true,
});

describe('a password', () => {
  // Both accounts use the same password; what differs is the screen that follows, since the second
  // is first asked to confirm its location.
  it.each([
    ['anna@example.com', 'App'],
    ['iris@example.com', 'ConfirmAccountLocation'],
  ])('signs %s in and opens %s', async (email, routeName) => {
    expect(await after(loginWithEmail(email, app.world.password))).toEqual({
      alerts: [],
      route: { type: 'navigate', routeName },
    });
    expect(current()).toBeTruthy();
    expect(currentAccountSelector(app.store.getState()).email).toBe(email);
  });

  // In the first row the first login is answered at 5000, long after the second has succeeded. In
  // the second row it is answered at 50, while the second login, sent at 10, waits until 5010. The
  // test ends at 5020, so both answers have come in either row.
  it.each([
    ['puts nobody in the place of who has signed in since', { late: 5000 }, {}],
    ['puts nobody in the place of who is signing in', { late: 50 }, { late: 5000 }],
  ])('answered late %s', async (_, first, second) => {
    app.world.faults.push(first, second as Fault);
    await after(loginWithEmail('anna@example.com', app.world.password));
    await after(loginWithEmail('bernd@example.com', app.world.password));
    await app.world.pass(5000);
    expect(currentAccountSelector(app.store.getState()).email).toBe('bernd@example.com');
    // One opening of the app means that the outdated answer didn't navigate either.
    expect(app.routes.filter(({ routeName }) => routeName === 'App')).toHaveLength(1);
  });

  it.each([
    ['Microsoft', loginWithAzure()],
    ['a registration', register(form('kira@example.com'))],
  ])('is not overtaken by a late answer to %s', async (_, earlier) => {
    // Only the Microsoft row uses this result; the registration doesn't open a provider's window.
    jest
      .mocked(Azure.login)
      .mockResolvedValue({ session: azureSession('anna@example.com'), user: {} });
    // The single fault delays the earlier flow's first request, and the password login after it is
    // answered in time.
    app.world.faults.push({ late: 5000 });
    await after(earlier);
    await after(loginWithEmail('bernd@example.com', app.world.password));
    await app.world.pass(5000);
    expect(currentAccountSelector(app.store.getState()).email).toBe('bernd@example.com');
  });

  it('that was corrected is not refused any more', async () => {
    // The refusal arrives at 50, while the corrected attempt, sent at 10, is open until 110. The
    // refusal must stay silent, because a newer attempt has taken its place.
    app.world.faults.push({ late: 50 }, { late: 100 });
    await after(loginWithEmail('anna@example.com', 'wrong'));
    await after(loginWithEmail('anna@example.com', app.world.password));
    await app.world.pass(100);
    expect(alerts()).toEqual([]);
    expect(nameOfUser()).toBe('Anna');
  });

  it('that is wrong is said to be wrong, and the sixth time refused', async () => {
    const wrong = loginWithEmail('anna@example.com', 'wrong');
    // Five wrong attempts each get the ordinary message; the sixth meets the limit, which the back
    // end reports with status 429.
    for (let i = 0; i < 5; i++) {
      expect((await after(wrong)).alerts).toEqual(['Error: Invalid password or email.']);
    }
    expect((await after(wrong)).alerts).toEqual([
      'Error: Too many attempts, try again after 10 minutes.',
    ]);
    expect(current()).toBe('');
    expect(track).toHaveBeenLastCalledWith('session.Start', {
      process: 'loginResponse',
      status: 'fail',
      error: 'Request failed with status code 429',
    });
  });
});

describe('Google', () => {
  const failed = 'Error: Google SignIn was not completed successfully.';

  it('signs in, which is two events', async () => {
    jest.mocked(signInWithGoogle).mockResolvedValue({ idToken: 'test:olga@example.com' });
    expect(await after(loginWithGoogle())).toMatchObject({ route: { routeName: 'App' } });
    expect(nameOfUser()).toBe('Olga');
    // The order counts: the back end's answer is tracked before the Google login as a whole.
    expect(track.mock.calls.map(([, properties]) => properties!.process)).toEqual([
      'loginResponse',
      'GoogleLogin',
    ]);
  });

  // A cancel is the user's own choice and stays silent, missing services have a text of their own,
  // and any other failure shows its code and description as JSON for support.
  it.each([
    ['nothing when cancelled', new GoogleSignInError('cancelled', ''), []],
    [
      'the missing services',
      new GoogleSignInError('play_services_unavailable', ''),
      ['Error: Google Play Services is not available in this device.'],
    ],
    [
      'any other reason',
      new GoogleSignInError('failed', 'why'),
      [`${failed}\n{"code":"failed","description":"why"}`],
    ],
  ])('tells %s', async (_, error, texts) => {
    jest.mocked(signInWithGoogle).mockRejectedValue(error);
    expect((await after(loginWithGoogle())).alerts).toEqual(texts);
  });

  it('tells what is wrong with its token, never the token', async () => {
    // Without a token there is no detail to tell, which leaves an empty JSON string behind the
    // message.
    jest.mocked(signInWithGoogle).mockResolvedValueOnce({ idToken: null });
    expect((await after(loginWithGoogle())).alerts).toEqual([`${failed}\n""`]);
    jest.mocked(signInWithGoogle).mockResolvedValueOnce({ idToken: 's3cret' });
    const { alerts: texts } = await after(loginWithGoogle());
    // The pattern asks for details that begin with a message, so the test would notice if they
    // were dropped altogether; the next check makes sure that the token isn't among them.
    expect(texts).toEqual([expect.stringMatching(/^Error: Google SignIn.*\n\{"message":/)]);
    expect(texts[0]).not.toContain('s3cret');
  });
});

describe('single sign-on', () => {
  // The cast lets the mock return just the access token, without the other fields of the type.
  const credentials = (accessToken: string) =>
    jest.mocked(Auth0.login).mockResolvedValue({ accessToken } as never);

  it('signs in', async () => {
    credentials('test:pavel@example.com');
    expect(await after(loginWithSSO(''))).toMatchObject({ route: { routeName: 'App' } });
    expect(nameOfUser()).toBe('Pavel');
  });

  it("tells the server's reason, never the token", async () => {
    credentials('s3cret');
    const { alerts: texts } = await after(loginWithSSO(''));
    // Some word has to follow the line break: the reason must be shown, though its wording is left
    // open.
    expect(texts).toEqual([expect.stringMatching(/^Error: Something went wrong.*\n\w+/)]);
    expect(texts[0]).not.toContain('s3cret');
  });
});

describe('Microsoft', () => {
  // Makes the provider's window succeed for this address. Whether the back end accepts the token
  // is decided later, when the app signs in with it.
  const signedIn = (email: string) =>
    jest.mocked(Azure.login).mockResolvedValue({ session: azureSession(email), user: {} });
  const azure = () => app.store.getState().session.azure;

  it('signs in and asks for the storage of an organisation that keeps its media there', async () => {
    signedIn('nomsa@example.com');
    const storage = { accessToken: 'storage' };
    jest.spyOn(Azure, 'requestStorageAuth').mockResolvedValue(storage);
    expect(await after(loginWithAzure())).toMatchObject({ route: { routeName: 'App' } });
    expect(azure()).toMatchObject({ session: azureSession('nomsa@example.com'), storage });
  });

  // Microsoft has already let the user in when the storage is refused. The sign-in still counts as
  // a whole: no session remains, no screen opens, and the cancel raises no alert.
  it('stores nothing when the storage is refused', async () => {
    signedIn('nomsa@example.com');
    jest.spyOn(Azure, 'requestStorageAuth').mockRejectedValue(cancelled);
    expect(await after(loginWithAzure())).toEqual({ alerts: [], route: undefined });
    expect(current()).toBe('');
    expect(azure()).toMatchObject({ session: null, error: { code: 'user_cancelled' } });
  });

  it('renews the session where the user stands, and runs what follows a cancel', async () => {
    signedIn('anna@example.com');
    await after(loginWithAzure());
    // Remembered to compare with: a renewal has to bring another session but leave the number of
    // opened routes as it is.
    const [first, visited] = [current(), app.routes.length];
    await after(loginWithAzure({ skipNavigation: true }));
    expect(current()).not.toBe(first);
    expect(app.routes).toHaveLength(visited);

    // A cancel after a successful sign-in clears the Azure session and runs the callback once.
    jest.mocked(Azure.login).mockRejectedValue(cancelled);
    const onCancel = jest.fn();
    expect((await after(loginWithAzure({ onCancel }))).alerts).toEqual([]);
    expect(onCancel).toHaveBeenCalledTimes(1);
    expect(azure().session).toBeNull();
  });

  it('keeps the earlier tokens when a renewal fails, and of the failure no request', async () => {
    signedIn('anna@example.com');
    await after(loginWithAzure());
    const { session, user, storage } = azure();
    // Microsoft's part of the renewal succeeds, but with a token that the back end answers with
    // 401.
    signedIn('s3cret');
    const { alerts: texts } = await after(loginWithAzure({ skipNavigation: true }));
    expect(texts).toEqual([
      'Error: Something went wrong, please try again.\n\nDetails: "Error: Request failed with status code 401"',
    ]);
    // The tokens from before are all kept, and `isPending` is false again, so the failed renewal
    // doesn't look as if it were still running.
    expect(azure()).toMatchObject({ session, user, storage, isPending: false });
    // Searches the whole state as text, because a stored error could carry the request, and with
    // it the token, at any depth.
    expect(JSON.stringify(azure())).not.toContain('s3cret');
  });
});

it.each([
  ['Microsoft', loginWithAzure()],
  ['Google', loginWithGoogle()],
  ['single sign-on', loginWithSSO('')],
])('whoever has signed in with %s gets in though an answer is lost', async (_, login) => {
  // The rows share this body, so all providers are prepared for the same account; the action of
  // the row decides which one is used.
  const accessToken = 'test:anna@example.com';
  const session = { accessToken, userId: 'anna' };
  jest.mocked(Azure.login).mockResolvedValue({ session, user: {} });
  jest.mocked(Auth0.login).mockResolvedValue({ accessToken } as never);
  app.world.db.idTokens.set('id', 'anna@example.com');
  jest.mocked(signInWithGoogle).mockResolvedValue({ idToken: 'id' });
  // Breaks off one answer. The empty list of alerts shows that the app recovers by itself, without
  // the user trying again.
  app.world.faults.push('brokenOff');
  expect(await after(login)).toMatchObject({ alerts: [], route: { routeName: 'App' } });
});

describe('a window that was left open', () => {
  // Keeps the provider's window open until the returned function is called. It has to be called
  // before the login is dispatched, as it sets the promise that the login will wait for.
  const answerLater = (provider: 'Azure' | 'Auth0') => {
    let answer: (tokens: object) => void = () => {};
    // The executor runs at once, so `answer` is already the real `resolve` when the function is
    // returned.
    const login = new Promise<object>((resolve) => (answer = resolve)) as Promise<never>;
    if (provider === 'Azure') jest.mocked(Azure.login).mockReturnValue(login);
    else jest.mocked(Auth0.login).mockReturnValue(login);
    return async () => {
      const accessToken = 'test:bernd@example.com';
      // One answer fits both providers: Auth0's has the token at the top, Azure's has it inside
      // `session`.
      answer({ accessToken, session: { accessToken, userId: 'bernd' }, user: {} });
      await app.world.pass(10);
    };
  };

  it.each([
    ['Azure', loginWithAzure()],
    ['Auth0', loginWithSSO('')],
  ] as const)('of %s signs nobody in over who came in another way', async (provider, open) => {
    const answer = answerLater(provider);
    await after(open);
    // The password login finishes while the window is still open, so the window's answer comes too
    // late to count.
    await after(loginWithEmail('anna@example.com', app.world.password));
    await answer();
    expect(nameOfUser()).toBe('Anna');
  });

  it('to renew a session waits for what somebody is typing before another takes their place', async () => {
    await after(loginWithEmail('anna@example.com', app.world.password));
    // Holds back the callback once instead of running it, as if the user were still typing.
    const afterInput = jest.spyOn(NavigationService, 'afterInput').mockReturnValueOnce();
    const answer = answerLater('Azure');
    await after(loginWithAzure({ skipNavigation: true }));
    await answer();
    expect(nameOfUser()).toBe('Anna');
    // Runs the callback that was held back, as happens when the typing ends. Only now may the
    // other account take over.
    afterInput.mock.lastCall![0]();
    await app.world.pass(10);
    expect(nameOfUser()).toBe('Bernd');
    // The back end is left with just the new session; the one of the earlier user has been ended.
    expect([...app.world.db.sessions.keys()]).toEqual([current()]);
  });
});

describe('a registration', () => {
  it('signs the new user in', async () => {
    expect(await after(register(form('kira@example.com')))).toMatchObject({
      alerts: [],
      route: { routeName: 'App' },
    });
    expect(currentAccountSelector(app.store.getState()).familyname).toBe('Klein');
    expect(track).toHaveBeenCalledWith('user.Register', { process: 'complete' });
  });

  it('lets a new user without a place choose one', async () => {
    // Takes the site from the account that registers below, which sends it to the choice of a
    // location first.
    Object.assign(app.world.db.accounts.get(seedId('account', 11)), { site: null });
    const { route } = await after(register(form('kira@example.com')));
    expect(route).toMatchObject({ routeName: 'RegisterAccountLocation' });
    // The registration isn't tracked as complete while the location is still to be chosen.
    expect(track).not.toHaveBeenCalled();
  });

  // The number is how many attempts fail visibly before one succeeds. If only the registration's
  // answer is lost, the first attempt already gets through. With `{ slow: 0 }` the registration is
  // answered and the sign-in after it breaks off: one alert, then the repeated form succeeds
  // although the account has been registered by then.
  it.each([
    ['its answer', ['brokenOff'], 0],
    ['its answer, says a gateway and', [{ status: 504, hasActed: true }], 0],
    ['the answer to the sign-in', [{ slow: 0 }, 'brokenOff'], 1],
    ['every answer', ['brokenOff', 'brokenOff'], 1],
  ] as [string, Fault[], number][])('gets through when %s is lost', async (_, faults, tries) => {
    app.world.faults.push(...faults);
    for (let i = 0; i < tries; i++) {
      const { alerts: texts } = await after(register(form('kira@example.com')));
      expect(texts).toEqual(['Error: Something went wrong, please try again.']);
    }
    expect(await after(register(form('kira@example.com')))).toMatchObject({
      alerts: [],
      route: { routeName: 'App' },
    });
  });

  it('that is refused says so once and signs nobody in', async () => {
    const { alerts: texts } = await after(register(form('nobody@example.com')));
    // Comparing the whole list makes sure of a single alert, though a registration consists of
    // more than one step.
    expect(texts).toEqual(['Error: Something went wrong, please try again.']);
    expect(current()).toBe('');
  });
});
