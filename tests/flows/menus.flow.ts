/*
 * These tests drive the app's menus in a browser page and check what they offer, how they close
 * and who can use them by keyboard. Most steps go through the visible page with press and see.
 * Where a state is slow or hard to reach by hand, an action is dispatched straight into the app's
 * store, which the page exposes as the global `tovima`. Order matters in several tests: listeners
 * are set before the step that triggers them, and the account must have been fetched before a
 * changed one is saved over it.
 */
import type { Request } from 'playwright-core';

import { dontSee, flow, openApp, press, see, signIn, theBackend, thePage } from '../support/flow';

interface Door {
  tovima: { store: { dispatch(action: object): void } };
}

/**
 * The callback runs inside the page, not in Node, so it sees no variable of this module. The
 * action travels as the second argument and has to be serialisable.
 */
const dispatch = (action: object) =>
  thePage().evaluate((sent) => (globalThis as unknown as Door).tovima.store.dispatch(sent), action);

/** Signs in without the form, which takes some seconds. */
async function enterAtOnce(email: string) {
  await openApp();
  const payload = { email, password: theBackend().password };
  await dispatch({ type: 'app/session/LOGIN_WITH_EMAIL', payload });
}

/** Only what says this changes the account of the signed-in person. */
const ACCOUNT_ITSELF = 'account itself';

/**
 * Several layers can be open at once, each with its own Close button. The last one in document
 * order is taken.
 */
const close = () => press(thePage().getByRole('button', { name: 'Close' }).last());

flow('every entry of the menu opens its screen over the tab', async () => {
  await signIn('gina@example.com');
  await press('Explorer');
  // Keys are the entries to press, values a text that is expected on the screen behind the entry.
  // The first entry bears the person's own name.
  const entries = {
    'Gina Grant': 'Achievements',
    Validations: 'Pending Financial validation',
    Routines: 'Assigned to you',
    'My Teams': 'There are no Teams to show yet.',
    Settings: 'Legal Information',
  };
  for (const [entry, screen] of Object.entries(entries)) {
    await press('Menu');
    await press(entry);
    await see(screen);
    await close();
    // The tab has to show again before the next entry is tried, which proves that the screen lay
    // over it and did not replace it.
    await see('Explorer');
  }
});

flow('the create menu offers what the person may create', async () => {
  await signIn('anna@example.com');
  await press('Create');
  await see('Quick action');
  await dontSee('Challenge');
  await press('Improvement idea');
  await see('Create an Improvement Idea');
});

flow('the create menu opens when the network has gone right after the start', async () => {
  const scripts: Request[] = [];
  // The listener has to be in place before the app is opened, or the scripts of the start would be
  // missed and not waited for below.
  thePage().on('request', (one) => one.resourceType() === 'script' && scripts.push(one));
  await enterAtOnce('anna@example.com');
  await see('Explorer');
  // What was asked for by then still arrives, and nothing else.
  await Promise.all(scripts.map(async (script) => (await script.response())?.finished()));
  // From here on every request of the page is aborted. A script that was first asked for on a
  // press would fail, so both screens have to come from what is already loaded.
  await thePage().route('**', (route) => route.abort());
  await press('Create');
  await press('Improvement idea');
  await see('Create an Improvement Idea');
});

flow('whoever has one kind of item only creates it at once', async () => {
  await enterAtOnce('olga@example.com');
  await press('Create');
  await see('Create a Quick action');
});

flow('leaving with work still waiting asks first', async () => {
  await signIn();
  await theBackend().control({ online: false });
  // The app must know that it is offline before the item is created, so that the item stays in the
  // queue and there is something to ask about.
  await see('Offline');
  const payload = { name: 'Oil below press 4', images: [], challenge: null };
  await dispatch({ type: 'app/data/quickActions/CREATE', payload });
  await press('item-header__back');
  await press('Menu');
  await press('Log out');
  // Cancel has to leave the person signed in with the menu still usable, since Log out is pressed
  // again right after.
  await press('Cancel');
  await press('Log out');
  await see('There is still content left to sync.');
  // The menu entry has the same label, so the search is limited to the dialog, and the exact match
  // leaves out longer sentences that contain the words.
  await press(thePage().getByRole('alertdialog').getByText('Log out', { exact: true }));
  await see('Login');
});

flow('a screen that breaks offers a fresh start', async () => {
  await signIn();
  const broken = { _id: '5eed01000000000000000001', displayname: '', familyname: '', email: {} };
  const payload = { accounts: { [broken._id]: broken } };
  await see('Active Challenges'); // by then the account has been fetched, which would mend the broken one
  await press('Menu'); // where the address stands
  await see('Log out');
  await dispatch({ type: 'app/data/SAVE', payload, meta: ACCOUNT_ITSELF });
  await see('An unexpected error has occurred');
  await press('Restart');
  await see('Login');
});

flow('whoever goes back while a menu is only just coming up is rid of it', async () => {
  await signIn();
  // The outcome depends on timing, so the race is run four times in a row.
  for (let i = 0; i < 4; i++) {
    // This promise is deliberately not awaited yet: it settles after a dialog appears, and the
    // press below is what brings one up. The observer disconnects at the first dialog, so history
    // goes back once per round, and the timeout moves that step out of the observer's callback
    // into a task of its own.
    const back = thePage().evaluate(`new Promise((resolve) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector('[role=dialog]')) return;
        observer.disconnect();
        setTimeout(() => resolve(history.back()));
      });
      observer.observe(document.body, { childList: true, subtree: true });
    })`);
    await press('Create');
    await back;
    // The dialog has to be gone before the next round, or the new observer could take the old
    // dialog for the new one.
    await thePage().waitForFunction('!document.querySelector("[role=dialog]")');
  }
  await see('Explorer');
});

flow('the keyboard alone opens a menu, stays in it and leaves it', async () => {
  await signIn();
  const { keyboard } = thePage();
  await thePage().getByRole('tab', { name: 'Menu' }).focus();
  await keyboard.press('Space');
  await see('Log out');
  // Tab is pressed on the Log out button, and Enter then opens the screen with Achievements. Focus
  // has therefore come round to another entry of the menu instead of leaving it for the page
  // below.
  await thePage().getByRole('button', { name: 'Log out' }).focus();
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await see('Achievements');
});

flow('new terms that come up over an open menu are accepted by the keyboard', async () => {
  await signIn();
  await see('Active Challenges'); // by then the account has been fetched, with the terms accepted
  await press('Create');
  await thePage().getByRole('dialog').waitFor();
  // The script is a string, so `ACCOUNT_ITSELF` is filled in before it is sent. It goes from the
  // current session to its account and copies that with one field changed, so the rest of the
  // account stays as fetched.
  await thePage().evaluate(`{
    const { session, data } = tovima.store.getState();
    const account = data.accounts[data.sessions[session.current].account];
    const payload = { accounts: { [account._id]: { ...account, tocsHasAccepted: false } } };
    tovima.store.dispatch({ type: 'app/data/SAVE', payload, meta: '${ACCOUNT_ITSELF}' });
  }`);
  // Tabbing starts once focus has moved into the terms. Earlier presses would go to the menu
  // below.
  await thePage().waitForFunction('/^Terms/.test(document.activeElement.innerText)');
  const accept = thePage().getByRole('button', { name: 'Accept' });
  // The number of stops before the button does not matter, because Tab is repeated until the
  // button has focus. If focus can never get there, the loop does not end by itself.
  while (!(await accept.evaluate((button) => button === document.activeElement))) {
    await thePage().keyboard.press('Tab');
  }
  await thePage().keyboard.press('Enter');
  await dontSee('Terms of Service');
});
