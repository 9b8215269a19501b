import assert from 'node:assert/strict';

import {
  flow,
  goOffline,
  goOnline,
  press,
  see,
  sessionToken,
  signIn,
  thePage,
  type,
} from '../support/flow';
import { held } from '../support/heldItems';

const NAME = 'Lamp at the crane hook';

flow('an idea is carried through its stages offline, and reaches the back end whole', async () => {
  await signIn('hugo@example.com'); // a coach, who needs none
  await goOffline();
  await press('Create');
  await press('Improvement idea');
  await type('Title of your Improvement Idea', NAME);
  await press('Create');

  await press('What’s the problem?');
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
  await press('Mark this Tesk as completed');
  await press('Go to Review');
  await press('How did you estimate the benefits?');
  await answer('Counted for a month', 'Save');
  await see('Counted for a month');

  await goOnline();
  const { categories, cycle } = await untilReviewed();
  assert.deepEqual(categories, ['quality']);
  assert.deepEqual(
    [cycle?.relateResult, cycle?.experimentDone, cycle?.verify, cycle?.reviewImplemented],
    ['Fewer scratches', 'One lamp, one week', true, 2],
  );
  await see('Counted for a month');
});

async function answer(text: string, button: string) {
  await type('textInput', text);
  await press(button);
}

async function untilReviewed() {
  const session = await sessionToken();
  for (let tries = 0; tries < 200; tries++) {
    const [idea] = await held(session, [NAME]);
    if (idea?.metadata.cycle?.reviewComments) return idea.metadata;
    await thePage().waitForTimeout(100);
  }
  return assert.fail('The back end never heard of the review.');
}
