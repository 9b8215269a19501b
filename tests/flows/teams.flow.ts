/*
 * Adds two members to a team, removes one of them, and checks both the list and the count.
 */
import { dontSee, flow, press, see, signIn, type } from '../support/flow';

flow('a team gets new members and loses one', async () => {
  await signIn();
  await press('Menu');
  await press('My Teams');
  await press('Everywhere');
  await press('Add team members');
  for (const name of ['Yuki Tanaka', 'Mai Nguyen']) {
    await type('Search', name);
    await press(name);
  }
  await press('Save');
  await see('Yuki Tanaka', 'Mai Nguyen');
  await press('Edit members');
  await press('Remove Yuki Tanaka');
  await press('Save');
  await see('Edit members', 'Mai Nguyen');
  await dontSee('Yuki Tanaka');
  await press('header__left');
  // Two came and one went, so the count of 2 includes one member from before.
  await see('2 members');
});
