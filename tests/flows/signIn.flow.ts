import {
  dontSee,
  flow,
  openApp,
  press,
  reload,
  see,
  signIn,
  theBackend,
  thePage,
  type,
} from '../support/flow';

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
  const opened = thePage().context().waitForEvent('page');
  await press(button);
  return opened;
}

/** The same, and answers there. */
async function answerAt(button: string, answer: 'Sign in' | 'Cancel', email?: string) {
  const provider = await openProvider(button);
  if (email) await provider.getByLabel('E-mail').fill(email);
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

flow('Microsoft lets somebody in, unless they change their mind', async () => {
  await openLogin();
  await answerAt('Microsoft', 'Cancel');
  await see('Login with SSO');
  await answerAt('Microsoft', 'Sign in', 'anna@example.com');
  await see('Home');
});

flow('Google lets somebody in, unless they change their mind', async () => {
  await openLogin();
  await answerAt('Google', 'Cancel');
  await see('Login with SSO');
  await answerAt('Google', 'Sign in', 'anna@example.com');
  await see('Home');
});

flow('an address with single sign-on leads to its provider, who knows it already', async () => {
  await openLogin();
  await answerAt('Login with SSO', 'Cancel');
  await type('Email / Username', 'pavel@example.com');
  await answerAt('Continue', 'Sign in');
  await see('Home');
});

flow('a sign-in window closes once somebody takes another way in', async () => {
  await openLogin();
  for (const [left, taken] of [
    ['Microsoft', 'Google'],
    ['Google', 'Microsoft'],
  ] as const) {
    const closed = (await openProvider(left)).waitForEvent('close');
    await answerAt(taken, 'Cancel');
    await closed;
  }
  const closed = (await openProvider('Google')).waitForEvent('close');
  await answerAt('Login with SSO', 'Sign in', 'anna@example.com');
  await closed;
  await see('Home');
});

flow('a sign-in window that was left when the app was loaded anew says so', async () => {
  await openLogin();
  const provider = await openProvider('Microsoft');
  await provider.getByLabel('E-mail').waitFor();
  await reload();
  await provider.getByLabel('E-mail').fill('anna@example.com');
  await provider.getByRole('button', { name: 'Sign in' }).click();
  await provider.getByText('Sign-in interrupted').waitFor();
  const closed = provider.waitForEvent('close');
  await provider.getByRole('button', { name: 'Close' }).click();
  await closed;
  await see('Welcome to Mendu');
});

flow('a sign-in window that is still empty goes with the page that opened it', async () => {
  await openLogin();
  // The way to the provider is a script of its own, which never comes.
  let isLeft = false;
  await thePage().route('**/*.js', (route) => (isLeft ? route.continue() : undefined));
  const closed = (await openProvider('Microsoft')).waitForEvent('close');
  isLeft = true;
  await reload();
  await closed;
});

flow('whoever signs in next on a phone finds nothing of the one before', async () => {
  await signIn('anna@example.com');
  await press('Menu');
  await see('Anna Albers');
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

const everythingStored = () =>
  thePage().evaluate(() => JSON.stringify((globalThis as unknown as Door).tovima.store.getState()));
