/*
 * One long story crosses most of the app: two findings are raised offline on a round, one is
 * solved and the other turned into an improvement idea, and a colleague comments from a second
 * phone. The steps build on each other, so none can be moved or left out alone. After the story on
 * the screen, the back end is asked directly whether round, items, photos and comment are linked
 * as the screens suggested. The texts are constants because the same words are typed, looked for
 * and compared.
 */
import assert from 'node:assert/strict';

import {
  flow,
  goOffline,
  goOnline,
  photograph,
  press,
  see,
  signIn,
  swapPhones,
  thePage,
  type,
  untilSent,
} from '../support/flow';
import { askBackend, isNew } from '../support/held';
import { raise, startedRounds, startRound } from '../support/round';

const LEAK = 'Oil leaks below press 4';
const RAGS = 'Everybody looks for the rags';
const SOLUTION = 'Tightened the hose and wiped the floor';
const THANKS = 'Thank you, I slipped there yesterday!';

interface Comment {
  content: string;
  createdBy: { displayname: string };
}
interface Item {
  id: string;
  name: string;
  type: string;
  owner: { displayname: string };
  metadata: object;
}

flow('an operator’s day: found on the round, solved on the spot, thanked for', async () => {
  await signIn();
  // The routines are opened once while there is a network, because the round itself is started
  // after it has gone.
  await press('Go to Routines');
  await see('5S walk');
  await press('header__left');

  // In the hall there is no network.
  await goOffline();
  await see('Offline');
  await startRound();
  await type('What lies around?', 'Nothing');
  await raise(LEAK);
  await raise(RAGS);
  await press('Findings');
  await see(LEAK, RAGS);

  // At the press there is.
  await goOnline();
  // The findings were raised offline and have to reach the back end before one of them is
  // addressed.
  await untilSent();
  await press(LEAK);
  await press('Address');
  await type('What did you do?', SOLUTION);
  await photograph('media-strip__add');
  await press('Mark as Resolved');
  await press('Understood');
  await see(SOLUTION);
  await press('item-header__back');
  await see('This Finding has already been solved. Tap here to see the result.');
  await press('Close');

  await press(RAGS);
  await press('Options');
  await press('Edit');
  // This choice decides what Address creates. For this finding it is an improvement idea, which
  // the list of kinds at the end confirms.
  await thePage().getByLabel('Resolution Flow').selectOption('Improvement Idea');
  await press('Save');
  await untilSent();
  await press('Address');
  await press('Start');
  await see(RAGS);
  await press('item-header__back');
  await press('Close');
  await press('Checklist');
  await press('Complete Routine');
  await see('Well done');
  await press('Close');
  await press('Close');

  // The colleague works on the other phone. The first one stays signed in, which is why the second
  // swap below is not followed by a sign-in.
  await swapPhones();
  await signIn('tomasz@example.com');
  await press('Explorer');
  await press(LEAK);
  await press('item-header__menu');
  await press('Comments');
  await thePage().getByRole('textbox').last().fill(THANKS);
  await press('Send');
  await see(THANKS);

  await swapPhones();
  await press('Notifications');
  await press('Refresh');
  await press(`Tomasz Wójcik commented on “${LEAK}”`);
  await see(THANKS);
  await thePage().evaluate(() => history.back());
  await press('item-header__back');
  await press('Home');
  await press('Go to profile');
  await press('Tesks');
  await see(LEAK, RAGS);

  // The rest of the list is kept to prove that the round was not sent twice.
  const [round, ...otherRounds] = await startedRounds(({ status }) => status === 'completed');
  assert.equal(otherRounds.length, 0);
  const { results } = await askBackend<{ results: Item[] }>('/stream/{org}/tesks?limit=200');
  const items = results.filter(isNew);
  // The pairs are sorted by their text, so `improvementIdea` comes before `quickAction` whatever
  // order the back end answers in.
  assert.deepEqual(
    items.map(({ type: kind, name, owner }) => [kind, name, owner.displayname]).sort(),
    [
      ['improvementIdea', RAGS, 'Anna'],
      ['quickAction', LEAK, 'Anna'],
    ],
  );
  // The comparison above has shown that both names exist once, so the lookup cannot come back
  // empty here.
  const idOf = (wanted: string) => items.find(({ name }) => name === wanted)!.id;
  // This list is not sorted: the findings are expected in the order in which they were raised.
  // Each must point to the item made from it.
  assert.deepEqual(
    round!.findings.map(({ situation, media, teskId }) => [situation, media.length, teskId]),
    [
      [LEAK, 1, idOf(LEAK)],
      [RAGS, 1, idOf(RAGS)],
    ],
  );
  const action = await askBackend<{
    beforePhase: { media: object[] };
    afterPhase: { solution: string; media: object[] };
  }>(`{o}/quick-actions/${idOf(LEAK)}`);
  assert.equal(action.afterPhase.solution, SOLUTION);
  // The photo before comes from the raised finding, the one after from the media strip while
  // solving it.
  assert.deepEqual([action.beforePhase.media.length, action.afterPhase.media.length], [1, 1]);
  const comments = await askBackend<Comment[]>(`{o}/quick-actions/${idOf(LEAK)}/comments`);
  assert.deepEqual(
    comments.map(({ content, createdBy }) => [content, createdBy.displayname]),
    [[THANKS, 'Tomasz']],
  );
});
