import { dontSee, flow, press, see, signIn, theBackend, thePage, type } from '../support/flow';

flow("a colleague's profile opens from a card, then the own one", async () => {
  await signIn();
  await press('Explorer');
  await press('Lena Vogt');
  await see('Shift leader');
  await press('About');
  await see('Moderation');
  await dontSee('Skills: Edit');
  await press('Close');
  await press('Menu');
  await press('Anna Albers');
  await see('Line operator', 'Achievements');
  await press('Tesks');
  await thePage().getByText('IMPROVEMENT IDEA').first().waitFor();
});

flow('a new photo, name, site, tags and skills; one change is refused', async () => {
  await signIn();
  await press('Menu');
  await press('Anna Albers');
  await press('Change profile picture');
  await press('Take picture');
  await press('camera__shutter');
  await press('Done');
  await see('Line operator');

  await press('About');
  await press('About: Edit');
  await type('Nickname', 'Captain');
  await press('Location');
  await press('Site');
  await press('Leipzig');
  await press('Apply');
  await press('Tags');
  await press('Area');
  const area = thePage().getByRole('checkbox').or(thePage().getByRole('radio')).first();
  await area.tap();
  await press('Apply');
  await press('Apply');
  await press('Save');
  await see('Captain', 'Leipzig');

  await press('Skills: Edit');
  await type('Add a new skill', 'juggling');
  await press('Add');
  await press('Save');
  await see('Juggling');

  await theBackend().control({ fail: { method: 'PUT', path: '/organizations/x', times: 1 } });
  await press('Skills: Edit');
  await press('Remove Juggling');
  await press('Save');
  await see('Something went wrong, please try again.');
  await press('OK');
  await see('Juggling');
});
