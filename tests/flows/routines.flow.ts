/*
 * Takes one round from its routine through the start form and a later edit, and checks its team
 * and tag after each. Every press acts on the screen that the step before it left open, so the
 * steps can't be reordered.
 */
import { dontSee, flow, press, see, signIn } from '../support/flow';

flow('a round is started from its routine, with a team and tags, and changed later', async () => {
  await signIn();
  await press('Go to Routines');
  await press('5S walk');
  await see('What lies around?');
  await press('Executions');
  await see('1 of 4 Findings solved', '0 of 3 Findings solved');

  await press('Description');
  await press('Start');
  await press('Team');
  await press('Paint shop');
  await press('Apply');
  await press('Tags');
  await press('Area');
  await press('Assembly line 1');
  await press('Apply');
  await press('Apply');
  await see('Paint shop', 'Assembly line 1');
  await press('Start');

  await press('About');
  await press('Executed by');
  await see('Edit Routine Execution');
  await press('Team');
  await press('Everywhere');
  await press('Apply');
  await press('Save');
  await see('Everywhere', 'Assembly line 1');
  // The new team replaces the old one while the tag stays, so of the two names seen before only
  // the team's may go.
  await dontSee('Paint shop');

  await press('Close');
  await press('Go to Routines');
  await press('In Progress');
  await press('Started: a few seconds ago');
  await press('About');
  await see('Everywhere', 'Assembly line 1');
});
