/*
 * Plays one working day between two people on two phones, who take turns through handOver. Bernd
 * assigns two findings and opens a challenge; Anna solves one and turns the other into an idea,
 * which they carry to its review with comments on the way. Each turn begins with the notification
 * that the other's work should have caused, so the order of the steps matters. At the end the back
 * end is asked what it holds and what each of them was told.
 */
import assert from 'node:assert/strict';

import type { Finding } from 'app/data/findings/types';
import { seedId, seedIds } from '../../backend/seed/ids';
import {
  flow,
  press,
  see,
  signIn,
  speak,
  swapPhones,
  thePage,
  turnOn,
  type,
  untilSent,
} from '../support/flow';
import { askBackend, held, isNew } from '../support/held';

/**
 * These texts name the items, appear within the notifications and serve as keys for the final
 * checks.
 */
const DRIPS = 'Grease drips onto the floor';
const WHEN = 'Nobody knows when a press was greased';
const CHALLENGE = 'Not a drop on the floor';

/** Bernd leads the team, and coaches; Anna is in it. Both have their phones on them all day. */
flow('a team leader hands out work, coaches an idea, and hears what becomes of it', async () => {
  await signIn();
  // Both are signed in before the work begins, so later changes of phone need no further sign-in.
  await swapPhones();
  await signIn('bernd@example.com');
  await speak('en');

  await press('Go to Routines');
  await press('Grease the presses');
  await press('Findings');
  await press(DRIPS);
  await assignToAnna();
  await press('header__left');
  await press('Executions');
  await press('0 of 1 Findings solved');
  // Reports a second finding from within the routine, which makes it Bernd's own before he assigns
  // it.
  await type("What's going on?", WHEN);
  await press('Send');
  await press(WHEN);
  // Only this finding is set to become an idea, which is why Anna starts it later instead of
  // writing what she did.
  await assignToAnna('Improvement Idea');
  for (let screens = 0; screens < 4; screens++) await press('header__left');
  await changeTeam();
  await openChallenge();

  await handOver(); // Anna
  // This notification and the one for the other finding differ only in the name, so each is opened
  // by its full text.
  await openNews(`Bernd Becker assigned you to the finding “${DRIPS}”`);
  await press('Address');
  await type('What did you do?', 'Put a tray below');
  await press('Mark as Resolved');
  await press('Understood');
  await see('Put a tray below');
  await press('item-header__back');
  await press('Close');
  await openNews(`Bernd Becker assigned you to the finding “${WHEN}”`);
  await press('Address');
  await press('Start');
  await planWithBernd();
  await press('item-header__back');
  await press('Close');

  await handOver(); // Bernd
  await press('Close');
  await openNews(`Anna Albers made you the coach of “${WHEN}”`);
  await see('A date on every press');
  await press('item-header__menu');
  await press('Comments');
  await thePage().getByRole('textbox').fill('Try it on one press first.');
  await press('Send');
  await see('Try it on one press first.', 'Reply');
  await press('header__left');
  await press('item-header__back');

  await handOver(); // Anna
  await openNews(`Bernd Becker commented on “${WHEN}”`);
  await see('Try it on one press first.');
  await press('Reply');
  // The reply already begins with a mention of Bernd, and typing key by key adds to it where fill
  // would replace it.
  await thePage().getByRole('textbox').pressSequentially('on press 4.');
  await press('Send');
  // People see the name here, while the back end keeps the account's id after an @ in its place.
  await see('Bernd Becker on press 4.', 'Reply');
  await press('header__left');
  await press('Do');
  await press('What did you do?');
  await answer('Press 4 has its date', 'Save');
  await see('Stage complete');
  await press('item-header__back');

  await handOver(); // Bernd
  await openNews(`Anna Albers commented on “${WHEN}”`);
  // Opening the notification must lead to the comments themselves, not just to the idea.
  await see('Bernd Becker on press 4.');
  await press('header__left');
  await press('Do');
  await see('Press 4 has its date');
  await press('Check');
  await press('Yes');
  await press('Adjust');
  await press("What's the solution?");
  await answer('Every press gets one', 'Save');
  await see('Mark this Tesk as completed');
  // Bernd leaves the switch for completion alone: Anna turns it on in her next turn, and so he is
  // the one to be told.
  await press('item-header__back');

  await handOver(); // Anna
  await press('Home');
  await press(WHEN);
  await press('This Finding is in process of being completed. Tap here to see how it is going.');
  await press('Adjust');
  await see('Every press gets one');
  await turnOn('Mark this Tesk as completed');
  await press('Go to Review');
  await press('How did you estimate the benefits?');
  await answer('Counted for a month', 'Save');
  await see('Counted for a month', 'Cost reduction');

  await handOver(); // Bernd
  await openNews(`“${WHEN}” is completed`);
  await press('Review');
  await see('Counted for a month');

  await checkWhatIsHeld();
  // The whole list is compared, so a notification too many, or one about his own doings, fails as
  // well.
  assert.deepEqual(await news(), [
    `Anna Albers made you the coach of “${WHEN}”`,
    `Anna Albers commented on “${WHEN}”`,
    `“${WHEN}” is completed`,
  ]);
  await handOver(); // Anna
  // Anna never opened the news of the challenge, yet it must be there, between the assignments and
  // the comment.
  assert.deepEqual(await news(), [
    `Bernd Becker assigned you to the finding “${DRIPS}”`,
    `Bernd Becker assigned you to the finding “${WHEN}”`,
    `Bernd Becker started the challenge “${CHALLENGE}”`,
    `Bernd Becker commented on “${WHEN}”`,
  ]);
});

/** Takes the other phone, once all that was done on this one has arrived. */
async function handOver() {
  // Changing phones earlier would let the other person look for something that has not reached the
  // back end.
  await untilSent();
  await swapPhones();
}

async function openNews(text: string) {
  await press('Notifications');
  // Asks for the latest list, since the entry may have been made only a moment ago by the other
  // phone.
  await press('Refresh');
  await press(text);
}

/**
 * Expects an open finding. Without a resolution flow the field keeps the value it has.
 */
async function assignToAnna(resolutionFlow?: string) {
  await press('Options');
  await press('Edit');
  await see('Finding name');
  await press('Assignees');
  await press('Anna Albers');
  await press('Apply');
  if (resolutionFlow) {
    // The choice is a native select, whose options can't be pressed like other texts on the page.
    await thePage().getByLabel('Resolution Flow').selectOption(resolutionFlow);
  }
  await press('Save');
  await see('In Progress', 'Anna Albers');
}

/**
 * Swaps one member for another, so the final check sees that both the removal and the addition
 * were kept.
 */
async function changeTeam() {
  await press('Menu');
  await press('My Teams');
  await press('Assembly improvers');
  await press('Edit members');
  await press('Remove Kira Kern');
  await type('Search', 'Yuki');
  await press('Yuki Tanaka');
  await press('Save');
  await see('Edit members', 'Yuki Tanaka');
  await press('header__left');
  await press('header__left');
}

async function openChallenge() {
  await press('Create');
  await press('Challenge');
  await type('Name*', CHALLENGE);
  await type('Description*', 'How do we keep grease and oil where they belong?');
  await press('Finish date*');
  // Confirms the date that the picker offers, so the flow holds on whatever day it runs.
  await press('Done');
  await press('Create');
  await see('This challenge has no Tesks');
}

/**
 * Starts at the second question: the problem is filled in already from the finding's text, as
 * checkWhatIsHeld confirms.
 */
async function planWithBernd() {
  await press('What’s the idea?');
  await answer('A date on every press', 'Next');
  await see('What’s the expected result?');
  await answer('No press runs dry', 'Save');
  await press('Choose categories');
  await press('Quality');
  await press('Save');
  await see('Stage complete');
  await press('Add team');
  // Adding Bernd to the team is what leads to his notification about being made the coach.
  await press('Bernd Becker');
  await press('Save');
  await see('Stage complete');
  // The idea and its answers have to be in the back end before it is added to the challenge.
  await untilSent();
  await press('item-header__menu');
  await press('Add to Challenge');
  await press(CHALLENGE);
  await press('Save');
  await see('Stage complete');
}

async function answer(text: string, button: string) {
  await type('textInput', text);
  await press(button);
}

/** What the person on the phone was told today, from the first to the last. */
async function news(): Promise<string[]> {
  // The answer comes with the newest first, so it is reversed to read in the order of the day.
  const all = await askBackend<{ _id: string; message: string }[]>('{o}/notifications');
  return all
    .filter(isNew)
    .map(({ message }) => message)
    .reverse();
}

async function checkWhatIsHeld() {
  const items = await held([DRIPS, WHEN]);
  // Sorted because the order of the items says nothing here. It also shows that each name occurs
  // exactly once.
  assert.deepEqual(items.map(({ name }) => name).sort(), [DRIPS, WHEN]);
  const idea = items.find(({ name }) => name === WHEN)!;
  const { cycle, categories } = idea.metadata;
  assert.deepEqual(categories, ['quality']);
  // The first value was never typed into the idea: it is the finding's name, carried over when
  // Anna pressed "Start".
  assert.deepEqual(
    [cycle!.relateProblem, cycle!.relateIdea, cycle!.relateResult, cycle!.experimentDone],
    [WHEN, 'A date on every press', 'No press runs dry', 'Press 4 has its date'],
  );
  assert.deepEqual(
    [cycle!.verify, cycle!.expandSustain, cycle!.reviewImplemented, cycle!.reviewComments],
    [true, 'Every press gets one', 2, 'Counted for a month'],
  );

  // Without replacement for the name, the raw text shows that the mention was stored as an id.
  const thread = await askBackend<{ content: string }[]>(`{o}/tesks/${idea.id}/comments/`);
  const [bernd] = seedIds('account', 2);
  assert.deepEqual(
    thread.map(({ content }) => content),
    ['Try it on one press first.', `@${bernd} on press 4.`],
  );

  const findings = await askBackend<{ results: Finding[] }>('{o}/findings?limit=50');
  // Findings are linked to items by teskId, so a finding that lost its link would be missing.
  // These are compared in the order of the reply, without sorting.
  assert.deepEqual(
    findings.results
      .filter(({ teskId }) => items.some(({ id }) => id === teskId))
      .map(({ situation, status, assignees }) => [situation, status, assignees?.length]),
    [
      [WHEN, 'completed', 1],
      [DRIPS, 'completed', 1],
    ],
  );

  const challenges = await askBackend<{
    results: { id: string; name: string; tesksCount: number }[];
  }>('/stream/{org}/challenges/?limit=50');
  // One challenge with one item: the idea was added once, and the solved finding not at all.
  assert.deepEqual(
    challenges.results.filter(isNew).map(({ name, tesksCount }) => [name, tesksCount]),
    [[CHALLENGE, 1]],
  );

  const team = await askBackend<{ members: { displayname: string }[] }>(
    `{o}/teams/${seedId('team', 1)}`,
  );
  // Kira is gone and Yuki has come, while the other members stay in their order.
  assert.deepEqual(
    team.members.map(({ displayname }) => displayname),
    ['Anna', 'Carla', 'Yuki'],
  );
}
