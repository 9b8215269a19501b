/*
 * Takes two findings through two sign-ins. The first user adds a second assignee to the blocked
 * exit and saves. Carla then takes the phone, solves that finding outright and starts an idea from
 * the other one. Each ends in a link back on the finding: one to the result, one to the work under
 * way.
 */
import {
  dontSee,
  flow,
  press,
  putPhoneAway,
  see,
  signIn,
  takePhone,
  type,
  untilSent,
} from '../support/flow';

const EXIT = 'The emergency exit is blocked by a pallet';
const SCREWS = 'Everybody sorts the screws differently';
const SOLVED = 'This Finding has already been solved. Tap here to see the result.';
const UNDER_WAY = 'This Finding is in process of being completed. Tap here to see how it is going.';

flow('a finding gets its people; one solves it, and another becomes an idea', async () => {
  await signIn();
  await press(EXIT);
  await press('Options');
  await press('Edit');
  await see('Finding name');
  await press('Assignees');
  await press('Bernd Becker');
  await type('Search', 'carla');
  await press('Carla Conti');
  await press('Apply');
  await see('Bernd Becker', 'Carla Conti');
  await press('Save');
  await see('Assigned to you', 'Bernd Becker', 'Carla Conti');

  // The next sign-in reads from the back end, so the assignment has to be out before this phone is
  // put away.
  await untilSent();

  await putPhoneAway();
  await takePhone();
  await signIn('carla@example.com');
  await press('See all: Findings to address');
  await press(EXIT);
  await press('Address');
  await type('What did you do?', 'Moved the pallet to the hall');
  await press('Mark as Resolved');
  await press('Understood');
  await see('Moved the pallet to the hall');
  await press('item-header__back');
  await see(SOLVED);
  await press('Close');

  // A solved finding leaves the list, which makes the screws the next one to address.
  await dontSee(EXIT);
  await press(SCREWS);
  await press('Address');
  await press('Start');
  await press('item-header__back');
  await press(UNDER_WAY);
  await see(SCREWS);
});
