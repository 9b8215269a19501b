/*
 * These tests walk a round through its questions, findings and notes, and compare the result with
 * what the back end holds. The first does it offline with a reload before anything is sent, the
 * second moves to another device halfway, the third enters a number in German. Answers are
 * compared as values in the order that `answersOf` gives, so the type of a number counts as well
 * as its digits.
 */
import assert from 'node:assert/strict';

import {
  flow,
  photograph,
  press,
  putPhoneAway,
  reload,
  see,
  signIn,
  takePhone,
  theBackend,
  thePage,
  type,
} from '../support/flow';
import {
  answersOf,
  isCompleted,
  openRound,
  raise,
  startedRounds,
  startRound,
} from '../support/round';

/** The field of the page that shows has the focus by itself. */
async function writeAtOnce(situation: string) {
  // The keys go to whatever has the focus, so the field must have it first. A page that lies
  // hidden behind another is inert, and its field with the same placeholder does not count.
  await thePage().waitForFunction(
    "document.activeElement.placeholder === \"What's going on?\" && !document.activeElement.closest('[inert]')",
  );
  await thePage().keyboard.type(situation);
  await press('Send');
}

flow('a round is walked without a connection, and the back end gets all of it once', async () => {
  await signIn();
  await see('Go to Routines');
  await press('Go to Routines');
  await see('5S walk');
  await press('header__left');
  await theBackend().control({ online: false });
  await see('Offline');

  await startRound();
  await type('What lies around?', 'Two pallets');
  await thePage().getByLabel('How clean is the floor?').selectOption('Dusty');
  await press('Bins');
  await press('Walkways');
  await press('No');
  await type('Tools missing', '2.5');
  await thePage().getByLabel('Overall impression').fill('7');
  await see('Selected value: 7');
  await raise('Oil below press 4');
  await raise('The belt is frayed');

  await press('About');
  await photograph('media-strip__add');
  await press('Notes');
  await type('Notes', 'Ask Bernd about the belt');
  await press('Save');
  await press('Checklist');
  await press('Complete Routine');
  await see('You have completed this routine');
  await press('Close');
  await thePage().waitForTimeout(1000); // what is older than that is saved

  await theBackend().control({ online: true });
  // The app is started afresh, so the round that arrives has to come from what was saved on the
  // phone.
  await reload();
  const [round, ...others] = await startedRounds(isCompleted);
  assert.equal(others.length, 0);
  // Choices arrive as option ids, but the number typed as `2.5` and the value 7 have to be
  // numbers, not strings.
  assert.deepEqual(answersOf(round!), [
    'Two pallets',
    'option-2',
    'option-3',
    'option-1',
    'option-2',
    2.5,
    7,
  ]);
  assert.deepEqual([round!.notes, round!.media.length], ['Ask Bernd about the belt', 1]);
  // Sorting makes the check independent of the order in which the findings arrived.
  assert.deepEqual(
    round!.findings.map(({ situation, media }) => [situation, media.length]).sort(),
    [
      ['Oil below press 4', 1],
      ['The belt is frayed', 1],
    ],
  );
});

flow('a round that has begun on one device is finished on another', async () => {
  await signIn();
  await startRound();
  await writeAtOnce('Oil below press 4');
  await press('Findings');
  await writeAtOnce('The belt is frayed');
  // The second device knows only what the back end has, so both findings must be there before the
  // first one is put away.
  await startedRounds(({ findings }) => findings.length === 2);

  await putPhoneAway();
  await takePhone();
  await signIn();
  await openRound();
  await type('What lies around?', 'A ladder');
  await press('Findings');
  await see('Oil below press 4', 'The belt is frayed');
  await press('Checklist');
  await press('Complete Routine');
  await see('Well done');
  const [round, ...others] = await startedRounds(isCompleted);
  assert.equal(others.length, 0);
  // Just one question was answered, and the list has one entry, so questions without an answer
  // leave no gap in it.
  assert.deepEqual(answersOf(round!), ['A ladder']);
  assert.equal(round!.findings.length, 2);
});

flow('a German writes a decimal number with a comma', async () => {
  await signIn('bernd@example.com');
  await press('Zu den Routinen');
  await press('5S walk');
  await press('Starten');
  await see('Name des Durchlaufs');
  await press('Starten');
  // The comma has to be read as a decimal sign: the page goes on showing `2,5`, while the back end
  // gets the number 2.5.
  await type('Tools missing', '2,5');
  await press('Routine abschließen');
  await press('Schließen');
  await see('2,5');
  const [round] = await startedRounds(isCompleted);
  assert.deepEqual(answersOf(round!), [2.5]);
});
