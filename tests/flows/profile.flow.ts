/*
 * These tests open a colleague's profile and the person's own, then change nearly everything on
 * the latter. The second one is a chain: each edit is saved and seen before the next begins, and
 * the last is made to fail at the back end to check that the old state returns.
 */
import { seedId } from '../../backend/seed/ids';
import { dontSee, flow, press, see, signIn, theBackend, thePage, type } from '../support/flow';

flow("a colleague's profile opens from a card, then the own one", async () => {
  await signIn();
  await press('Explorer');
  await press('Lena Vogt');
  await see('Shift leader');
  await press('About');
  await see('Moderation');
  // The other test presses this button on the person's own profile. On a colleague's it must be
  // missing.
  await dontSee('Skills: Edit');
  await press('Close');
  await press('Home');
  await press('Go to profile');
  await see('Line operator', 'Achievements');
  await press('Tesks');
  await see('Broken lamp in aisle 4');
});

flow('a new photo, name, site, tags and skills; one change is refused', async () => {
  await signIn();
  await press('Go to profile');
  await press('Change profile picture');
  await press('Take picture');
  await press('camera__shutter');
  await press('Done');
  await see('Line operator');

  await press('About');
  await press('About: Edit');
  await type('Nickname', 'Captain');
  await press('Location');
  await press('Country');
  await press('Ukraine');
  await press('Site');
  await press('Lviv');
  await press('Apply');
  await press('Tags');
  await press('Area');
  await press('Assembly Lviv');
  await press('Apply');
  await press('Apply');
  await press('Save');
  await see('Captain', 'Lviv', 'Assembly Lviv');

  await press('Skills: Edit');
  await type('Add a new skill', 'juggling');
  await press('Add');
  // The answer is recognised by the skill in the body of its request. The wait is set up before
  // Save, or a quick answer could be missed.
  const arrives = thePage().waitForResponse((answer) =>
    /juggling/i.test(answer.request().postData() ?? ''),
  );
  await press('Save');
  await see('Juggling');
  // Saving the skill has to be over before the failure below is arranged, or that could hit this
  // change instead of the removal.
  await arrives; // it shows before

  const path = `/organizations/${seedId('organization', 1)}/accounts/${seedId('account', 1)}`;
  await theBackend().control({ fail: { method: 'PUT', path } });
  await press('Skills: Edit');
  await press('Remove Juggling');
  await press('Save');
  await see('Something went wrong, please try again.');
  await press('OK');
  // The removal was refused, so the skill has to be back.
  await see('Juggling');
});
