/*
 * Checks improvement ideas from both ends: what the screens show and what the back end holds. The
 * long flow fills in every stage without a network, connects, waits until the review has arrived
 * and compares the stored fields with the answers. The short ones cover rights: a colleague may
 * only read, an owner may delete. Small helpers find an idea, answer a question and test whether
 * one is closed.
 */
import assert from 'node:assert/strict';

import type { ImprovementIdea } from 'app/data/tesks/types';

import {
  dontSee,
  flow,
  goOffline,
  goOnline,
  photograph,
  press,
  reload,
  see,
  signIn,
  thePage,
  turnOn,
  type,
} from '../support/flow';
import { held, untilThere } from '../support/held';

/**
 * Serves as the key by which the idea is found again, on the screen and in the back end, so it
 * must be unlike every other name.
 */
const NAME = 'Lamp at the crane hook';

flow('an idea is carried through its stages offline, and reaches the back end whole', async () => {
  await signIn('hugo@example.com'); // a coach, who needs none
  await see('Active Challenges'); // by then the categories are there, too
  await goOffline();
  await press('Create');
  await press('Improvement idea');
  await type('Title of your Improvement Idea', NAME);
  // Two pictures are taken here, and the back end must hold two in the end: one would mean that
  // the second replaced the first or got lost.
  await photograph('add-image');
  await photograph('add-image');
  await press('Create');

  await press('What’s the problem?');
  // "Next" leads straight to the following question, while "Save" ends the series.
  await answer('Drivers don’t see the hook', 'Next');
  await see('What’s the idea?');
  await answer('A lamp on it', 'Next');
  await see('What’s the expected result?');
  await answer('Fewer scratches', 'Save');
  await press('Choose categories');
  await press('OK'); // those of the site can't be fetched: the organisation's are offered
  await press('Quality');
  await press('Save');
  await see('Stage complete', 'Fewer scratches', 'Quality');

  await press('Do');
  await press('What did you do?');
  await answer('One lamp, one week', 'Save');
  await press('Check');
  await press('Yes');
  await press('Adjust');
  await press("What's the solution?");
  await answer('Every crane gets one', 'Save');
  await turnOn('Mark this Tesk as completed');
  await press('Go to Review');
  await press("What's the cost reduction?");
  // This field goes by its question instead of the usual name. The bare 1200 is stored as text and
  // shown later as €1,200.00.
  await answer('1200', 'Next', "What's the cost reduction?");
  await see("What's the investment?");
  // The investment is left unanswered on purpose: the comparison below expects the cost reduction
  // alone, with no empty entry beside it.
  await press('Back');
  await press('How did you estimate the benefits?');
  await answer('Counted for a month', 'Save');
  await see('Counted for a month');

  await goOnline();
  // Until the waiting changes have gone out, the back end knows the idea not at all or only in
  // part.
  const { categories, cycle } = await untilReviewed();
  assert.deepEqual(categories, ['quality']);
  assert.deepEqual(
    [cycle.relateResult, cycle.experimentDone, cycle.verify, cycle.reviewImplemented],
    ['Fewer scratches', 'One lamp, one week', true, 2],
  );
  assert.equal(cycle.relatePhotos.length, 2);
  assert.deepEqual(cycle.financialInformationCaptured, {
    reviewCostReductionPerMonth: { value: '1200' },
  });

  // After a new start the screens can't rely on what was typed into them.
  await reload();
  await press('Explorer');
  await press(NAME);
  await see('Fewer scratches', 'Quality');
  await press('Review');
  await see('€1,200.00 EUR', 'Counted for a month');
});

flow('a colleague reads an idea, and can change nothing of it', async () => {
  await signIn('ngozi@example.com');
  await find('Screw trolley at the line');
  // One question of the first stage and one of a later stage stand for the rest.
  await isClosed('What’s the problem?');
  await press('Check');
  await isClosed('Yes');
  await press('item-header__menu');
  await see('About', 'Comments');
  // The menu is known to be open by now, so the absence of these entries means something.
  await dontSee('Delete');
  await dontSee('Add to Challenge');
});

flow('a finished idea is deleted by its owner', async () => {
  await signIn();
  await find('Second scanner at the gate');
  await press('item-header__menu');
  await press('Delete');
  await see('Delete Tesk?');
  // The menu entry and the title bear the same word, so the search is limited to the dialog and to
  // the exact text.
  await press(thePage().getByRole('alertdialog').getByText('Delete', { exact: true }));
  await see('Challenges');
  await dontSee('Second scanner at the gate');
});

async function find(name: string) {
  await press('Explorer');
  await type('Search', name);
  await press(name);
  await see('Owner');
}

/**
 * Seeing the question first keeps a missing one from being mistaken for a closed one.
 */
async function isClosed(question: string) {
  await see(question);
  assert.ok(await thePage().getByText(question, { exact: true }).isDisabled());
}

async function answer(text: string, button: string, field = 'textInput') {
  await type(field, text);
  await press(button);
}

/**
 * Polls until the back end holds the review comment, the last answer given in the flow. An idea
 * that isn't there yet, or has no comment, gives undefined, which means asking again.
 */
const untilReviewed = (): Promise<ImprovementIdea> =>
  untilThere('the review', async () => {
    const [idea] = await held([NAME]);
    // The list tells the whole idea.
    const whole = idea?.metadata as ImprovementIdea | undefined;
    return whole?.cycle.reviewComments ? whole : undefined;
  });
