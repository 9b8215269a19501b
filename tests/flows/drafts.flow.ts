import assert from 'node:assert/strict';

import { seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  photograph,
  press,
  reload,
  see,
  signIn,
  swapPhones,
  thePage,
  type,
  untilSent,
} from '../support/flow';
import {
  answersOf,
  isCompleted,
  openRound,
  startedRounds,
  startRound,
  type Round,
} from '../support/round';

/** What is older than a second is there again, whatever ends the app. */
async function endTheApp() {
  await thePage().waitForTimeout(1000);
  await reload();
  await see('Home');
}

const valueOf = (field: string) =>
  thePage().getByRole('textbox', { name: field, exact: true }).last().inputValue();

const open = (action: object, routeName: string) =>
  thePage().evaluate(`{
    tovima.store.dispatch(${JSON.stringify(action)});
    tovima.navigation.navigate({ routeName: '${routeName}' });
  }`);

flow(
  'the app ends in the middle of a round and a finding, which go on where they were',
  async () => {
    await signIn();
    await startRound();
    await untilSent();
    await type('What lies around?', 'Two pallets');
    await press('No');
    await type('Tools missing', '2.5');
    await photograph('Add photo');
    await type("What's going on?", 'Oil below pr');
    await endTheApp();

    await openRound();
    assert.equal(await valueOf('What lies around?'), 'Two pallets');
    assert.equal(await valueOf('Tools missing'), '2.5');
    assert.equal(await valueOf("What's going on?"), 'Oil below pr');
    await type("What's going on?", 'Oil below press 4');
    await press('Send');
    await press('Complete Routine');
    await see('You have completed this routine');
    const [round] = await startedRounds(
      ({ status, findings }) => status === 'completed' && findings.length === 1,
    );
    assert.deepEqual(answersOf(round!), ['Two pallets', 'option-2', 2.5]);
    const [{ situation, media }] = round!.findings as [Round['findings'][number]];
    assert.deepEqual([situation, media.length], ['Oil below press 4', 1]);
  },
);

flow('the app ends in the middle of a challenge and a comment', async () => {
  const thread = {
    type: 'app/state/SET_ACTIVE_IMPROVEMENT_IDEA',
    payload: { id: seedId('idea', 14) },
  };
  const writeComment = async () => {
    await open(thread, 'ImprovementIdeaComments');
    await see('We had a corner like this before the move.');
    return thePage().getByRole('textbox').last();
  };
  await signIn('gina@example.com');
  await press('Create');
  await press('Challenge');
  await type('Name*', 'Less noise');
  await type('Description*', 'What is too loud?');
  await endTheApp();
  await (await writeComment()).fill('Half a thought');
  await endTheApp();

  assert.equal(await (await writeComment()).inputValue(), 'Half a thought');
  await press('Back');
  await press('Create');
  await press('Challenge');
  assert.equal(await valueOf('Name*'), 'Less noise');
  await press('Finish date*');
  await press('Done');
  await press('Create');
  await see('Less noise', 'This challenge has no Tesks');
});

flow('a half-answered round that was left by the cross waits with its answers', async () => {
  await signIn();
  await startRound();
  await type('What lies around?', 'Two pallets');
  await untilSent(); // what was made here is known by another id from then on
  await press('Close');
  await openRound();
  assert.equal(await valueOf('What lies around?'), 'Two pallets');
});

flow('a colleague completes the round while somebody still answers it', async () => {
  await signIn();
  await startRound();
  await untilSent();
  await type('What lies around?', 'Two pallets');
  await type('Tools missing', '2');

  await swapPhones();
  await signIn();
  await openRound();
  await type('What lies around?', 'A ladder');
  await press('Complete Routine');
  await see('Well done');
  await startedRounds(isCompleted);

  await swapPhones();
  await press('Findings');
  await thePage().evaluate(`{
    const { activeRoutineId: id } = tovima.store.getState().appState;
    tovima.store.dispatch({ type: 'app/data/routines/FETCH_SINGLE', payload: { id } });
  }`);
  await press('Checklist');
  await see('Save responses');
  await dontSee('Well done');
  assert.equal(await valueOf('What lies around?'), 'A ladder\nTwo pallets');
  assert.equal(await valueOf('Tools missing'), '2');
  await press('Save responses');
  await see('Edit responses');
  await dontSee('Well done');
  const [round] = await startedRounds((one) => answersOf(one).length === 2);
  assert.deepEqual(answersOf(round!), ['A ladder\nTwo pallets', 2]);
});
