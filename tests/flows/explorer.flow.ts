import assert from 'node:assert/strict';

import { seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  press,
  putPhoneAway,
  see,
  sessionToken,
  signIn,
  takePhone,
  theBackend,
  thePage,
  type,
} from '../support/flow';

flow('somebody finds an item, narrows the list, and finds a colleague', async () => {
  await signIn();
  await press('Explorer');
  await see('Label the tool cabinets');

  // Two words that stand in the middle of a title.
  await type('Search', 'TOOL cab');
  await dontSee('Scharfe Kante am Blechregal');
  await see('Label the tool cabinets');
  await press('Clear search');

  await press('Filters');
  await press('Tesk type');
  await press('Quick action');
  await press('Condition');
  await press('Completed');
  await press('My Role');
  await press('Is owner');
  await press('Apply');
  await see('Quick action', 'Completed', 'Is owner');
  await dontSee('Scharfe Kante am Blechregal');
  await press('Remove Completed');
  await see('Loose handrail at the stairs');
  await dontSee('Label the tool cabinets');

  await press('Filters');
  await press('Groups');
  await press('Details of Hamburg plant');
  await see('Germany');
  await press('Back');
  await press('Hamburg plant');
  await press('Apply');
  await see('Group: Hamburg plant', 'Label the tool cabinets');
  await press('Remove Group: Hamburg plant');
  await dontSee('Group: Hamburg plant');

  await press('Label the tool cabinets');
  await see('Plan');
  await press('Close');

  await press('Challenges');
  await type('Search', 'accidnets');
  await dontSee('A summer without waste');
  await press('Zero accidents');
  await see('Add new Tesk');
  await press('Close');
  await press('Clear search');

  await press('Users');
  await type('Search', 'Bekcer');
  await dontSee('Anna Albers');
  await press('Bernd Becker');
  await see('Achievements');
});

flow(
  'what is new stands at the top, and 200 items further down the list still goes on',
  async () => {
    await signIn();
    await press('Explorer');
    await see('Scharfe Kante am Blechregal');
    await add(200);
    await press('Refresh');
    await see('Idea 200 of today');

    await thePage().mouse.move(200, 400);
    for (let isThere = false; !isThere;) {
      // Less than a screen at a time, so that none is jumped over.
      await thePage().mouse.wheel(0, 600);
      await thePage().waitForTimeout(50);
      isThere = await thePage().getByText('Idea 1 of today').isVisible();
    }
    await type('Search', 'idea 17 of');
    await see('Idea 17 of today');
    await press('Clear search');
    await see('Idea 200 of today');
  },
);

flow(
  'whoever reads on while a refresh is under way finds what it brings from its top',
  async () => {
    await signIn();
    await press('Explorer');
    await see('Scharfe Kante am Blechregal');
    await add(20);
    await theBackend().control({ delay: 1000 });
    await press('Refresh');
    await thePage().mouse.move(200, 400);
    await thePage().mouse.wheel(0, 1500);
    await thePage().getByText('Idea 20 of today').waitFor(); // rows far above the screen don't exist
  },
);

flow('what somebody has just made stands at the top, however far down the list was', async () => {
  await signIn();
  await add(30);
  await press('Explorer');
  await see('Idea 30 of today');
  await thePage().mouse.move(200, 400);
  await thePage().mouse.wheel(0, 10);
  await press('Create');
  await press('Improvement idea');
  await type('Title of your Improvement Idea', 'Felt under the boxes');
  await press('Create');
  await press('item-header__back');
  await press('Explorer');
  await see('Felt under the boxes');
});

flow('so does each new challenge, also one that bears the name of an earlier one', async () => {
  await signIn('gina@example.com');
  await press('Explorer');
  await press('Challenges');
  await see('Zero accidents');
  for (const description of ['What is too loud?', 'What is too loud at night?']) {
    await thePage().mouse.move(200, 400);
    await thePage().mouse.wheel(0, 600);
    await press('Create');
    await press('Challenge');
    await type('Name*', 'Less noise');
    await type('Description*', description);
    await press('Finish date*');
    await press('Done');
    await press('Create');
    await press('challenge-header__back');
    await press('Explorer');
    const names = thePage().getByText(/^(Less noise|A summer without waste)$/);
    assert.equal(await names.first().textContent(), 'Less noise');
    assert.ok((await names.first().boundingBox())!.y > 0);
  }
});

flow('a finger passes every new item of the colleagues, and none jumps', async () => {
  const count = 70;
  await signIn('bernd@example.com');
  await add(count);
  await putPhoneAway();
  await takePhone();
  await signIn();
  await press('Explorer');
  await see(`Idea ${count} of today`);
  await thePage().evaluate(WATCH_CARDS);
  const finger = await thePage().context().newCDPSession(thePage());
  // Less than a screen at a time: a busy machine draws few frames meanwhile.
  const gesture = { x: 200, y: 600, yDistance: -500, speed: 2500 };
  for (let i = 0; i < 3 * count && !(await thePage().evaluate('passed.passed.includes(1)')); i++) {
    await finger.send('Input.synthesizeScrollGesture', gesture);
    await thePage().evaluate('new Promise((drawn) => requestAnimationFrame(drawn))');
  }
  const { passed, jumps } = await thePage().evaluate<Passed>('passed');
  assert.deepEqual(
    passed,
    Array.from({ length: count }, (_, i) => count - i),
  );
  assert.deepEqual(jumps, []);
});

interface Passed {
  /** The numbers of the ideas in the order in which they could be seen. */
  passed: number[];
  jumps: string[];
}

/** Looks at each frame of the page. */
const WATCH_CARDS = `{
  passed = { passed: [], jumps: [] };
  let before = {};
  (function look() {
    const shown = {};
    for (const text of document.querySelectorAll('[dir]')) {
      const number = Number(/^Idea (\\d+) of today$/.exec(text.textContent)?.[1]);
      const { top } = text.getBoundingClientRect();
      const isShown = text.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      if (number && isShown && top > 0 && top < innerHeight) shown[number] = top;
    }
    for (const number of Object.keys(shown).map(Number).sort((a, b) => shown[a] - shown[b])) {
      if (!passed.passed.includes(number)) passed.passed.push(number);
      if (shown[number] > before[number] + 1) passed.jumps.push(number + ' to ' + shown[number]);
    }
    before = shown;
    requestAnimationFrame(look);
  })();
}`;

/** Ideas that colleagues have meanwhile. */
async function add(count: number) {
  const token = await sessionToken();
  for (let i = 1; i <= count; i++) {
    const path = `/organizations/${seedId('organization', 1)}/tesks`;
    await theBackend().post(path, token, { name: `Idea ${i} of today` });
  }
}
