/*
 * Checks that leaving a screen leads to the right place, whether by the browser's history, a back
 * arrow, the keyboard or a push message. The flows control the timing themselves, since the
 * mistakes they look for show only when a second action comes quickly or a screen still moves.
 */
import type { Locator } from 'playwright-core';

import { seedId } from '../../backend/seed/ids';
import { dontSee, flow, openApp, press, see, signIn, thePage, type } from '../support/flow';

/**
 * The second tap goes to the point that the first one hit, whatever lies there by then. The last
 * pause gives a wrong reaction time to show before the caller looks.
 */
async function tapTwice(target: Locator, gap: number) {
  const { x, y } = await press(target);
  await thePage().waitForTimeout(gap);
  await thePage().touchscreen.tap(x, y);
  await thePage().waitForTimeout(400);
}

async function goBack() {
  await thePage().waitForTimeout(300); // nobody presses while what they have opened still moves
  // Later, since the page that is asked may go with it.
  await thePage().evaluate(() => void setTimeout(() => history.back()));
}

flow("the browser's back button goes back in the app, and leaves it at its start", async () => {
  // Gives the history an entry before the app, so that the last step back has somewhere to go.
  await thePage().goto('about:blank');
  await signIn();
  await press('Explorer');
  await press('Menu');
  await press('Help');
  await see('Help Center');
  await goBack();
  await see('Explorer');
  await press('Menu');
  await see('Log out');
  // An open menu counts as a step of its own: going back closes it and stays in the Explorer.
  await goBack();
  await dontSee('Log out');
  await see('Explorer');
  await goBack();
  await see('Home');
  await goBack();
  await thePage().waitForURL('about:blank');
});

flow('two quick taps on a back arrow close one screen', async () => {
  await openApp();
  await press('Login');
  await see('Email / Username');
  await press('login-input-email');
  await thePage().keyboard.type('anna@example.com');
  await press('Continue');
  await see('Forgot your password?');
  await tapTwice(thePage().getByTestId('password-button-back'), 60);
  // Had both taps counted, the email screen would have closed as well.
  await see('Email / Username');
});

flow('a second tap chooses nothing from the menu that the first one has opened', async () => {
  await signIn();
  // The gaps reach from a fast double tap to a slow one, so the second tap meets the menu at
  // different moments of its opening.
  for (const gap of [80, 200, 350]) {
    await tapTwice(thePage().getByRole('tab', { name: 'Menu' }), gap);
    await see('Log out'); // lies where the tab was
    await thePage().keyboard.press('Escape');
    await dontSee('Log out');
  }
});

flow('whoever goes by the keyboard is where they were when a screen closes', async () => {
  await signIn();
  await press('Explorer');
  await thePage().getByRole('searchbox').press('Tab');
  await thePage().getByRole('button', { name: 'Filters' }).press('Enter');
  await thePage().getByRole('button', { name: 'Close' }).press('Enter');
  // Focus has to return to the button that opened the screen, not to the top of the page.
  await thePage().waitForFunction('document.activeElement.ariaLabel === "Filters"');
});

flow('a tapped push message asks what becomes of unsaved input, and opens then', async () => {
  await signIn();
  await press('Go to profile');
  await press('About');
  await press('About: Edit');
  await type('Nickname', 'Captain');
  const entities = [
    { type: 'improvementIdea', id: seedId('idea', 14) },
    { type: 'comment', id: seedId('comment', 5) },
  ];
  const data = JSON.stringify({ type: 'commentCreated', entities });
  // The JSON is placed in the script as an object literal, so the page receives an object and not
  // a string.
  await thePage().evaluate(`tovima.push.deliver({ foreground: false, data: ${data} })`);
  await press('Save and close');
  await see('Beside the gate.');
});
