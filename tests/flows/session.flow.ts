/*
 * Checks what outlives a reload, a back end that goes away and a session that expires, and for
 * whom. The session is ended at the back end, so each test then has the app make a request or load
 * anew to run into it. Tests that rely on stored state wait for QUIET first.
 */
import assert from 'node:assert/strict';

import { seedId } from '../../backend/seed/ids';
import {
  dontSee,
  enter,
  flow,
  press,
  reload,
  see,
  signIn,
  theBackend,
  thePage,
  type,
} from '../support/flow';

const QUIET = 3000; // the state is saved after two seconds without a change

flow('a session opens the app at its tabs, after a reload too', async () => {
  await signIn();
  await see('Home');
  await thePage().waitForTimeout(QUIET);
  await reload();
  await see('Home');
});

flow('the strip at the top tells that the back end is gone, until it is back', async () => {
  await signIn();
  await see('Home');
  await theBackend().control({ online: false });
  await see('Offline');
  await theBackend().control({ online: true });
  await dontSee('Offline');
});

flow('an expired session asks for the sign-in once; another person may come in', async () => {
  await signIn();
  await see('Home');
  // The session has to be stored by the time of the reload, or the app may come up with nobody
  // signed in and nothing to expire.
  await thePage().waitForTimeout(QUIET);
  await theBackend().control({ expire: true });
  await reload();
  await see('Your session has expired, please login again.');
  await press('OK');
  await dontSee('Your session has expired, please login again.');
  await see('Login');
  await signIn('iris@example.com');
  await see('Please, confirm your location to continue with Mendu');
});

flow('what somebody is typing as their session expires is kept for the next one', async () => {
  await signIn();
  await press('Create');
  await press('Improvement idea');
  await type('Title of your Improvement Idea', 'An idea of an hour');
  await theBackend().control({ expire: true });
  const fetch = { type: 'app/data/notifications/FETCH_NOTIFICATIONS' };
  // Has the app ask the back end while the form is still open, so that the expiry interrupts the
  // typing.
  await thePage().evaluate(`tovima.store.dispatch(${JSON.stringify(fetch)})`);
  await press('OK');
  await press('Save and close');
  await see('Welcome to Mendu');
  await thePage().waitForTimeout(QUIET);
  await signIn();
  await see('An idea of an hour');
});

const THREAD = {
  type: 'app/state/SET_ACTIVE_IMPROVEMENT_IDEA',
  payload: { id: seedId('idea', 14) },
};

async function openThread() {
  await see('Home');
  await thePage().evaluate(`{
    tovima.store.dispatch(${JSON.stringify(THREAD)});
    tovima.navigation.navigate({ routeName: 'ImprovementIdeaComments' });
  }`);
  // Waits for a comment of this thread, so that the last text box is looked for on the right
  // screen.
  await see('We had a corner like this before the move.');
  return thePage().getByRole('textbox').last();
}

// The same steps end in two ways: Anna finds "Half a thought" in the box again, and Carla, signing
// in on the same phone, finds it empty.
for (const [person, text] of [
  ['anna', 'Half a thought'],
  ['carla', ''],
] as const) {
  flow(`a comment sent as Anna's session expires waits for her only: ${person}`, async () => {
    await signIn();
    await (await openThread()).fill('Half a thought');
    await theBackend().control({ expire: true });
    await press('Send');
    await press('OK');
    await enter(`${person}@example.com`);
    assert.equal(await (await openThread()).inputValue(), text);
  });
}

flow('somebody with another language gets in too', async () => {
  await signIn('bernd@example.com');
  await see('Home');
});
