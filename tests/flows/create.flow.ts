import assert from 'node:assert/strict';

import {
  dontSee,
  flow,
  goOffline,
  goOnline,
  photograph,
  press,
  see,
  signIn,
  thePage,
  type,
} from '../support/flow';
import { untilHeld } from '../support/held';

flow('an idea is compared with others online, and created offline with two photos', async () => {
  await signIn();
  await press('Create');
  await press('Improvement idea');
  await type('Title of your Improvement Idea', 'Mirror at the loading gate');
  await press('matches');
  await see('Similar Tesks (3)');
  await press('Mirror at the blind corner');
  await see('Owner');
  await press('item-header__back');
  await press('Back');

  await goOffline();
  await see('Mirror at the loading gate');
  await photograph('add-image');
  await photograph('add-image');
  await see('2 / 2');
  await press('Create');
  await see('Mirror at the loading gate', 'Plan');
  await dontSee('Create an Improvement Idea');

  await goOnline();
  const [idea] = await untilHeld(['Mirror at the loading gate']);
  assert.equal(idea!.metadata.cycle!.relatePhotos.length, 2);
  await press('item-header__back');
  await see('Home');
});

flow('the tabs are as somebody left them after they have made an item', async () => {
  await signIn();
  await press('Explorer');
  await type('Search', 'cabinets');
  await dontSee('Scharfe Kante am Blechregal');
  await press('Create');
  await press('Quick action');
  await type('Title of your Quick action', 'Oil below the press');
  await press('Create');
  await see('Oil below the press', 'Before');
  await thePage().goBack();
  await see('Label the tool cabinets');
  await dontSee('Scharfe Kante am Blechregal');
  assert.equal(await thePage().getByRole('searchbox').inputValue(), 'cabinets');
  await thePage().goBack();
  await see('Your actions build a culture, what are you doing today?');
});
