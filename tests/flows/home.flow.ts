/*
 * Follows people from the home screen through lost and regained connections. What is created
 * offline must wait and then go out, what was loaded must survive a restart, and what can't be
 * done offline must be refused without a trace. The flows switch the network at chosen moments and
 * compare what the screen shows before and after.
 */
import assert from 'node:assert/strict';

import {
  dontSee,
  flow,
  goOffline,
  goOnline,
  press,
  putPhoneAway,
  reload,
  see,
  signIn,
  takePhone,
  thePage,
  type,
} from '../support/flow';

flow('an invitation leads to the first idea, which waits offline and then goes on', async () => {
  await signIn('magda@example.com');
  await see('Active Challenges');
  await press('Improvement Idea');
  await type('Title of your Improvement Idea', 'A bench for the breaks');
  // The title is typed online and the idea created offline, so it must appear among the waiting
  // items first.
  await goOffline();
  await press('Create');
  await press('item-header__back');
  await see('Offline Tesks', 'A bench for the breaks');

  await goOnline();
  // The idea has to move from one list to the other: seeing it in progress would not prove that it
  // no longer waits.
  await dontSee('Offline Tesks');
  await see('Tesks In Progress', 'A bench for the breaks');
  await dontSee('Do you have a solution');
});

flow('somebody busy finds what waits, opens an item and goes on to all the others', async () => {
  await signIn();
  await see('Hello, Anna!', 'Findings to address', 'Active Challenges', 'Tesks In Progress');
  await press('Label the tool cabinets');
  await see('Plan');
  await press('Close');

  await press('See all: Tesks In Progress');
  await see('In Progress', 'Is owner', 'Label the tool cabinets');
  // The list is narrowed to what is in progress and owned, so this item must stay out although
  // others are shown.
  await dontSee('Scharfe Kante am Blechregal');
});

flow('that there is nothing still holds after a start without a network', async () => {
  // Works for whoever is signed in. The pause comes first because a reload before saving would
  // lose what the next start has to show.
  const startOffline = async () => {
    await thePage().waitForTimeout(1000); // saved within a moment
    await goOffline();
    await reload();
    await see('Active Challenges', 'Offline');
  };
  await signIn('magda@example.com');
  await see('Active Challenges');
  await startOffline();
  await dontSee('Findings to address');

  await putPhoneAway();
  await takePhone();
  await signIn('carla@example.com');
  const lookForRounds = async () => {
    await press('Go to Routines');
    await press('In Progress');
    await see('No Routines yet');
  };
  // The first look loads the empty answer while online; the second, after the offline start, must
  // give the same answer from what was kept.
  await lookForRounds();
  await press('Close');
  await startOffline();
  await lookForRounds();
});

flow('a like is refused offline, and kept online', async () => {
  await signIn();
  await press('Explorer');
  // A locator searches anew at each use, so the same one still serves after the reload, provided
  // the same item comes first.
  const heart = thePage().getByRole('button', { name: /^Like/ }).first();
  const isRed = async () => (await heart.getAttribute('aria-pressed')) === 'true';
  const before = await isRed();
  await goOffline();
  await see('Offline');
  await press(heart);
  await see('This action is disabled in Offline mode.');
  await press('OK');
  // The refused press must leave the heart as it was, whichever state it started in.
  assert.equal(await isRed(), before);

  await goOnline();
  await dontSee('Offline');
  await press(heart);
  assert.equal(await isRed(), !before);
  await thePage().waitForTimeout(1000); // saved within a moment
  await reload();
  await press('Explorer');
  assert.equal(await isRed(), !before);
});

flow('pictures that were missed come by themselves once the connection is back', async () => {
  // Matches on whole path segments at the start: "/media/a.jpg" is a picture, "/mediator" is not.
  const isPicture = (url: URL) => /^\/(media|challenge-photos)\b/.test(url.pathname);
  await thePage().route(isPicture, (route) => route.abort());
  await signIn();
  await see('Active Challenges', 'Tesks In Progress', 'Label the tool cabinets');
  const pictures = thePage().locator('[data-testid=image__picture] img:visible');
  // Proves that the pictures were really missed; otherwise their later arrival would say nothing.
  assert.equal(await pictures.count(), 0);
  await goOffline();
  await see('Offline');
  // Lifted while still offline, so that the return of the connection is what brings the pictures.
  // It needs the same function that was given to route.
  await thePage().unroute(isPicture);
  await goOnline();
  // Nothing is pressed or reloaded here, and each of the first five pictures may take up to 30
  // seconds.
  for (let i = 0; i < 5; i++) await pictures.nth(i).waitFor({ timeout: 30_000 });
});
