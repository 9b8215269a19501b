/*
 * Lets two people work on the same thing from two phones and checks that neither loses what they
 * wrote. swapPhones changes the phone that the helpers act on, and each phone stays on the screen
 * where it was left, with its unsaved text. Before the other person's turn, untilSent or
 * startedRounds waits where that turn depends on work having reached the back end.
 */
import assert from 'node:assert/strict';

import { seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  press,
  see,
  signIn,
  speak,
  swapPhones,
  thePage,
  type,
  untilSent,
} from '../support/flow';
import { askBackend, held } from '../support/held';
import { startedRounds, startRound, type Round } from '../support/round';

const CHECKLIST = 'Checklist for new colleagues';
const EXIT = 'The emergency exit is blocked by a pallet';

/**
 * Anna has the first phone and Bernd the second, which is the one in hand at the end, so flows go
 * on as Bernd. His app is switched to English because the presses go by English labels.
 */
async function takeBothPhones() {
  await signIn();
  await swapPhones();
  await signIn('bernd@example.com');
  await speak('en');
}

async function openNotes() {
  await press('item-header__menu');
  await press('Notes');
}

flow('two people write into the notes of one idea, and both find all of it', async () => {
  await takeBothPhones();
  await press(CHECKLIST);
  await openNotes();
  // Stays unsaved while Anna saves hers, so that Bernd's later save meets notes he has not seen.
  await type('Notes', 'Where are the lockers?');

  await swapPhones(); // Anna
  await press(CHECKLIST);
  await openNotes();
  await type('Notes', 'Who has the keys?');
  await press('Save');
  await dontSee('Who has the keys?');
  await untilSent();

  await swapPhones(); // Bernd
  await see('Where are the lockers?');
  await press('Save');
  await untilSent();
  await openNotes();
  // Anna's line was saved first and stands on top, with Bernd's below it.
  await see('Who has the keys?\nWhere are the lockers?');

  await swapPhones(); // Anna
  await openNotes();
  await see('Who has the keys?\nWhere are the lockers?');
});

flow('of two who address one finding the second is told, and keeps what they wrote', async () => {
  await takeBothPhones();
  await press('Go to Routines');
  await press('5S walk');
  await press('Findings');
  await press(EXIT);
  await press('Address');
  await type('What did you do?', 'Called the forklift');

  await swapPhones(); // Anna
  await press(EXIT);
  await press('Address');
  await type('What did you do?', 'Moved the pallet to the hall');
  await press('Mark as Resolved');
  await see('We have successfully created a Quick Action from your Finding.');

  await swapPhones(); // Bernd
  await press('Mark as Resolved');
  await see('A colleague was faster');
  await press('OK');
  await press('After');
  await see('Called the forklift');
  await press('item-header__back');
  await press('This Finding has already been solved. Tap here to see the result.');
  await press('After');
  await see('Moved the pallet to the hall');

  const finding = await askBackend<{ teskId: string }>(`{o}/findings/${seedId('finding', 1)}`);
  // Both actions bear the text of the finding, so two must be held, and the finding has to point
  // to one of them.
  const made = await held([EXIT]);
  assert.equal(made.length, 2);
  assert.ok(made.some(({ id }) => id === finding.teskId));
});

/** Anna starts a round, and Bernd opens it beside her. */
async function openOneRound() {
  await takeBothPhones();
  await swapPhones(); // Anna
  await startRound();
  // Bernd could otherwise look at the list before the round has reached the back end.
  await startedRounds(() => true);

  await swapPhones(); // Bernd
  await press('Go to Routines');
  await press('5S walk');
  await press('Executions');
  await press(
    thePage()
      .getByText(/^5S walk - /)
      .first(),
  );
  await see('What lies around?');
}

/**
 * Puts the answers of all items into one flat list. An item without an answer adds nothing, and
 * one whose answer is a list adds each entry.
 */
const answersOf = ({ checklistResponse }: Round) =>
  (checklistResponse?.items ?? []).flatMap(({ response }) => response ?? []);

flow('whoever completes a round after a colleague keeps what both have answered', async () => {
  await openOneRound();
  await type('What lies around?', 'A ladder');
  await press('Walkways');
  await press('Complete Routine');
  await see('Well done');
  await startedRounds((one) => answersOf(one).length > 0);

  await swapPhones(); // Anna, who knows nothing of it
  await type('What lies around?', 'Two pallets');
  await press('Bins');
  await press('Complete Routine');
  await see('Well done');
  // Bernd's completion brought two values, his text and one option, so more than two means that
  // Anna's have been added. Both texts become one answer, which makes three values in all.
  const [round] = await startedRounds((one) => answersOf(one).length > 2);
  assert.deepEqual(answersOf(round!), ['A ladder\nTwo pallets', 'option-3', 'option-1']);
});

flow(
  'a round that a colleague completes stays open until all answers to it are saved',
  async () => {
    await openOneRound();
    await type('What lies around?', 'A ladder');
    await type('Tools missing', '4');

    await swapPhones(); // Anna
    await type('What lies around?', 'Two pallets');
    await press('Complete Routine');
    await see('Well done');
    await startedRounds(({ status }) => status === 'completed');

    await swapPhones(); // Bernd
    await press('Findings');
    await press('Refresh');
    await press('Checklist');
    await press('Save responses');
    await see('Edit responses', 'Two pallets', 'A ladder');
    // Anna's completion brought one answer, and Bernd's save makes it two: the joined text, with
    // hers on top as it came first, and his 4.
    const [round] = await startedRounds((one) => answersOf(one).length === 2);
    assert.deepEqual(answersOf(round!), ['Two pallets\nA ladder', 4]);
  },
);
