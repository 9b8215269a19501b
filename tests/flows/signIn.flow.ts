/*
 * Tries the ways into the app: by password, by registration, and by providers that answer in a
 * window of their own, which may be cancelled, overtaken, left behind or cut off from its opener.
 * The helpers tie each press to the window it opens and each answer to that window's closing, so a
 * flow goes on only once the window is gone. The renewal flows also take over the page's clock,
 * which lets an hour pass at once.
 */
import type { Page } from 'playwright-core';

import { webFolder } from '../../scripts/buildWeb';
import {
  dontSee,
  flow,
  openApp,
  press,
  reload,
  see,
  sessionToken,
  signIn,
  theBackend,
  thePage,
  type,
} from '../support/flow';
import { serveWebApp } from '../support/webApp';

/**
 * The part of the app's global object that is used here. It is only a type for the casts below;
 * nothing checks at run time that the page has it.
 */
interface Door {
  tovima: { store: { dispatch(action: object): void; getState(): object } };
}

const NOT_REGISTERED = 'Your email is not registered, please contact your system administrator.';

async function openLogin() {
  await openApp();
  await press('welcome-button-login');
}

async function submitAddress(email: string) {
  await type('Email / Username', email);
  await press('Continue');
}

/** Presses what opens a provider's page in a new window. */
async function openProvider(button: string) {
  // The wait begins before the press, as the window may open while the press is still under way.
  const opened = thePage().context().waitForEvent('page');
  await press(button);
  return opened;
}

/** The same, and answers there. */
const answerAt = async (button: string, answer: 'Sign in' | 'Cancel', email?: string) =>
  answerIn(await openProvider(button), answer, email);

async function answerIn(provider: Page, answer: 'Sign in' | 'Cancel', email?: string) {
  if (email) await provider.getByLabel('E-mail').fill(email);
  // Set up before the click, because the answer itself closes the window and the event would be
  // missed afterwards.
  const closed = provider.waitForEvent('close');
  await provider.getByRole('button', { name: answer }).click();
  await closed;
}

const choose = (label: string, option: string) =>
  thePage().getByRole('combobox', { name: label }).selectOption(option);

async function chooseHamburg() {
  await choose('Business Unit', 'Manufacturing');
  await choose('Country', 'Germany');
  await choose('Site', 'Hamburg');
  await press('Continue');
}

flow('a wrong password is refused, the right one opens the app', async () => {
  await openLogin();
  await submitAddress('anna@example.com');
  await type('Password', 'not this one');
  await press('password-button-login');
  await see('Invalid password or email.');
  await press('OK');
  await type('Password', theBackend().password);
  // Enter in the field has to send the form just as the button did above.
  await thePage().keyboard.press('Enter');
  await see('Home');
});

flow('an unknown address and a removed account are not registered', async () => {
  await openLogin();
  for (const email of ['nobody@example.com', 'jan@example.com']) {
    await submitAddress(email);
    await see(NOT_REGISTERED);
    await press('OK');
  }
  await see('Email / Username');
});

flow('somebody who was invited registers', async () => {
  await openLogin();
  await submitAddress('kira@example.com');
  await see('Create account');
  await type('Password', 'my first one');
  await type('Confirm password', 'my first one');
  await press('I accept the Terms of Service');
  await press('register-button-createAccount');
  await see('Home');
});

flow('somebody who registers without a place in the organisation chooses one', async () => {
  await openLogin();
  await submitAddress('lars@example.com');
  await type('First name', 'Lars');
  await type('Last name', 'Lund');
  await type('Password', 'my first one');
  await type('Confirm password', 'my first one');
  await press('I accept the Terms of Service');
  await press('register-button-createAccount');
  await see('Confirm your location');
  await chooseHamburg();
  await see('Home');
});

flow('a forgotten password is recovered', async () => {
  await openLogin();
  await submitAddress('anna@example.com');
  await press('password-button-resetPassword');
  await press('Recover password');
  await see('Success!');
  await press('Close');
  await see('Welcome to Mendu');
});

flow('an account without a location chooses one', async () => {
  await signIn('iris@example.com');
  await see('Please, confirm your location to continue with Mendu');
  await chooseHamburg();
  await see('Home');
});

/** The app's own host may cut every window off from the page that opened it, as Microsoft's does. */
let strictHost: Awaited<ReturnType<typeof serveWebApp>>;
beforeAll(async () => {
  // With this header the browser separates the page from windows that show another origin: the
  // provider's page has no opener, and to the app its window looks closed although it is still in
  // use. The answer has to find another way back.
  const headers = { 'cross-origin-opener-policy': 'same-origin' };
  strictHost = await serveWebApp(webFolder(), theBackend().url, 0, headers);
});
afterAll(() => strictHost.stop());

for (const provider of ['Microsoft', 'Google', 'Login with SSO']) {
  for (const isStrict of [false, true]) {
    const host = isStrict ? ', on a host that cuts windows off,' : '';
    flow(`"${provider}"${host} lets somebody in, unless they change their mind`, async () => {
      await openApp();
      if (isStrict) await thePage().goto(strictHost.url);
      await press('welcome-button-login');
      // Cancelling must leave the login screen ready for another try, so the same button is
      // pressed again without a reload.
      await answerAt(provider, 'Cancel');
      await see('Login with SSO');
      await answerAt(provider, 'Sign in', 'anna@example.com');
      await see('Home');
    });
  }
}

flow('an address with single sign-on leads to its provider, who knows it already', async () => {
  await openLogin();
  await answerAt('Login with SSO', 'Cancel');
  await type('Email / Username', 'pavel@example.com');
  // No address is passed here: the provider has to know it from the login form, or it could not
  // let Pavel in.
  await answerAt('Continue', 'Sign in');
  await see('Home');
});

flow('a sign-in window closes once somebody takes another way in', async () => {
  await openLogin();
  // The wait is tied to the Google window before the other one opens, since taking the other way
  // may close it at any moment from then on.
  const closed = (await openProvider('Google')).waitForEvent('close');
  await answerAt('Login with SSO', 'Sign in', 'anna@example.com');
  await closed;
  await see('Home');
});

/** Signs in where the app waits no more, is told so, and closes the window. */
async function answerTooLate(provider: Page) {
  await provider.getByLabel('E-mail').fill('carla@example.com');
  await provider.getByRole('button', { name: 'Sign in' }).click();
  // An answer that the app still waits for closes the window by itself. This one stays open with
  // its notice, so it has to be closed by hand.
  await provider.getByText('Sign-in interrupted').waitFor();
  const closed = provider.waitForEvent('close');
  await provider.getByRole('button', { name: 'Close' }).click();
  await closed;
}

flow('of two sign-in windows the last one counts, also with the app open in two tabs', async () => {
  await openLogin();
  const tab = await thePage().context().newPage();
  await tab.goto(thePage().url());
  // The second tab is stopped by this notice before any sign-in window opens and must still show
  // it at the end: the sign-in goes to the tab that asked for it.
  await tab.getByText('Already open in another tab').waitFor();
  await thePage().bringToFront();
  const first = await openProvider('Microsoft');
  // The provider's window has come to the front, and the next press belongs to the app's page.
  await thePage().bringToFront();
  const second = await openProvider('Microsoft');
  await answerTooLate(first);
  // The late answer must not let Carla in or end the wait for the second window.
  await see('Login with SSO');
  await answerIn(second, 'Sign in', 'anna@example.com');
  await see('Home');
  await tab.getByText('Already open in another tab').waitFor();
});

flow('a sign-in window that was left when the app was loaded anew says so', async () => {
  await openLogin();
  const provider = await openProvider('Microsoft');
  // The provider's page must have come before the reload. A window that is still empty closes
  // together with the page, as the next flow shows, and could not be answered any more.
  await provider.getByLabel('E-mail').waitFor();
  await reload();
  await answerTooLate(provider);
  await see('Welcome to Mendu');
});

flow('a sign-in window that is still empty goes with the page that opened it', async () => {
  await openLogin();
  // The way to the provider is a script of its own, which never comes.
  let isLeft = false;
  // A handler that returns without an answer leaves the request hanging, which keeps the new
  // window empty. Once isLeft is set, scripts pass again; otherwise the reloaded app could not
  // start.
  await thePage().route('**/*.js', (route) => (isLeft ? route.continue() : undefined));
  const closed = (await openProvider('Microsoft')).waitForEvent('close');
  isLeft = true;
  await reload();
  await closed;
});

/** Signs in, and has to do so again an hour later, where she stands. */
async function openRenewal() {
  // Comes before the app is opened, so that the timers and times it sets up are already those of
  // the clock that the test moves.
  await thePage().clock.install();
  await openLogin();
  await answerAt('Microsoft', 'Sign in', 'nomsa@example.com');
  await press('Explorer');
  // Ordered before the clock jumps: if the renewal went through, the session would carry on and
  // nobody would be asked.
  await refuseRenewal();
  await thePage().clock.fastForward('01:01:00');
  await see(EXPIRED);
  const provider = await openProvider('OK');
  await provider.getByLabel('E-mail').waitFor();
  return provider;
}

const EXPIRED = 'Your session has expired, you need to login again';

/**
 * In OAuth, invalid_grant says that the grant itself is no longer good, so that repeating the
 * request is of no use and the person has to sign in again.
 */
const refuseRenewal = () =>
  theBackend().control({
    fail: { path: '/common/oauth2/v2.0/token', status: 400, body: { error: 'invalid_grant' } },
  });

/** In tests each window has the focus all the time, and none tells that it gets it. */
async function lookAtApp(ms: number) {
  await thePage().evaluate("dispatchEvent(new Event('focus'))");
  // Fires every timer that falls due on the way, whereas fastForward fires each at most once, so
  // checks that repeat get all their turns.
  await thePage().clock.runFor(ms);
}

flow('whoever signs in again with Microsoft after an hour goes on where she was', async () => {
  const provider = await openRenewal();
  await lookAtApp(30_000); // to this page the window looks closed
  const before = await sessionToken();
  await answerIn(provider, 'Sign in', 'nomsa@example.com');
  // "Explorer" can be on the screen before the answer has arrived, so only a token other than the
  // earlier one proves that a new session has begun.
  await thePage().waitForFunction(`tovima.store.getState().session.current !== '${before}'`);
  await see('Explorer');
});

flow(
  'whoever leaves the window in place of that is asked again, and signs out by "Cancel"',
  async () => {
    const provider = await openRenewal();
    await provider.close();
    await refuseRenewal();
    // After a good two minutes the app has to give the window up and ask again. The 30 seconds in
    // the flow above must not be enough for that, as there the window only looks closed.
    await lookAtApp(125_000);
    await see(EXPIRED);
    await answerAt('OK', 'Cancel');
    await see('Welcome to Mendu');
  },
);

flow('whoever signs in next on a phone finds nothing of the one before', async () => {
  await signIn('anna@example.com');
  await press('Menu');
  await see('Anna Albers');
  // Makes the last check of this flow mean something: the address can be found in the store while
  // Anna is signed in, so its absence later shows that it was removed.
  expect(await everythingStored()).toContain('anna@example.com');

  // An expired session keeps what is stored, for the same person to carry on.
  await theBackend().control({ expire: true });
  await thePage().evaluate(() =>
    (globalThis as unknown as Door).tovima.store.dispatch({
      type: 'app/state/FETCH_ORGANIZATION_TREE',
    }),
  );
  await see('Your session has expired, please login again.');
  await press('OK');
  await press('welcome-button-login');
  await type('Email / Username', 'olga@example.com');
  await answerAt('Continue', 'Sign in', 'olga@example.com');
  await press('Menu');
  await see('Olga Ortiz');
  await dontSee('Anna Albers');
  expect(await everythingStored()).not.toContain('anna@example.com');
});

/**
 * Turns the whole store into one text, so a search finds a person's data wherever in the state it
 * is kept.
 */
const everythingStored = () =>
  thePage().evaluate(() => JSON.stringify((globalThis as unknown as Door).tovima.store.getState()));
