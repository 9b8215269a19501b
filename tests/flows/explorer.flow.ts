import { dontSee, flow, press, see, signIn, type } from '../support/flow';

flow('somebody finds an item, narrows the list, and finds a colleague', async () => {
  await signIn();
  await press('Explorer');
  await see('Label the tool cabinets');

  // Two words that stand in the middle of a title.
  await type('Search', 'TOOL cab');
  await dontSee('Scharfe Kante am Blechregal');
  await see('Label the tool cabinets');
  await press('Clear search');

  await press('Filters');
  await press('Tesk type');
  await press('Quick action');
  await press('Condition');
  await press('Completed');
  await press('Apply');
  await see('Quick action', 'Completed');
  await dontSee('Scharfe Kante am Blechregal');
  await press('Remove Completed');
  await see('Scharfe Kante am Blechregal');
  await dontSee('Label the tool cabinets');

  await press('Filters');
  await press('Groups');
  await press('Details of Hamburg plant');
  await see('Germany');
  await press('Back');
  await press('Hamburg plant');
  await press('Apply');
  await see('Group: Hamburg plant', 'Label the tool cabinets');
  await press('Remove Group: Hamburg plant');
  await dontSee('Group: Hamburg plant');

  await press('Label the tool cabinets');
  await see('Plan');
  await press('Close');

  await press('Users');
  await type('Search', 'Bekcer');
  await dontSee('Anna Albers');
  await press('Bernd Becker');
  await see('Achievements');
});
