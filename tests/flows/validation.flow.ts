import assert from 'node:assert/strict';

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
import { held } from '../support/heldItems';

const NAME = 'Reuse of wooden pallets';
const IDEA = '/organizations/5eed02000000000000000001/improvement-ideas/5eed10000000000000000007';

/** The newest idea that waits for its validation, before somebody who may give both. */
async function openValidation() {
  await signIn('gina@example.com');
  await press('Menu');
  await press('Validations');
  await press('header__right');
  await press('Tesk type');
  await press('Improvement Idea');
  await press('Validation');
  await press('Pending Implementation validation');
  await press('Apply');
  await see(NAME);
  await press('Validate');
  await see('The Problem');
}

const switchOf = (name: string) => thePage().getByRole('switch', { name });

flow('a manager corrects an amount and confirms what was gained; the owner sees it', async () => {
  await openValidation();
  await switchOf('Validate').tap();
  await see('Validated By Gina Grant');
  await switchOf('Highlight').tap();
  await press('Investment');
  await type('Investment', '4400');
  await see('€100.00');
  await press('Save');
  await see('UAH 4,400.00');
  await switchOf('Validate').last().tap();
  await see('Validated By Gina Grant');
  await press('Close');
  await dontSee(NAME);

  await untilHeld(4400);
  await putPhoneAway();
  await takePhone();
  await signIn();
  await press('Explorer');
  await press('Filters');
  await press('My Role');
  await press('Is owner'); // wherever it is
  await press('Condition');
  await press('Completed');
  await press('Apply');
  await press(NAME);
  await press('Review');
  await see('4,400.00 UAH', '€100.00 EUR');
});

flow('a confirmation that is refused goes back', async () => {
  await openValidation();
  await theBackend().control({ fail: { method: 'POST', path: `${IDEA}/validations` } });
  await switchOf('Validate').tap();
  await see('An error occurred trying to change this validation.');
  await press('OK');
  assert.equal(await switchOf('Validate').isChecked(), false);
});

flow('an idea turns out not to be implemented', async () => {
  await openValidation();
  await press('item-header__menu');
  await press('Mark as not implemented');
  await type('textInput', 'The lorries are always full.');
  await press('Save');
  await see('The Problem');
  await press('Close');
  await dontSee(NAME);
});

/** Figures are sent in their own time. */
async function untilHeld(investment: number) {
  const session = await sessionToken();
  for (let tries = 0; tries < 100; tries++) {
    const [idea] = await held(session, [NAME]);
    const captured = idea?.metadata.cycle?.financialInformationCaptured;
    if (captured?.reviewTotalInvestmentMade?.value === investment) return;
    await thePage().waitForTimeout(100);
  }
  assert.fail('The back end never got the new amount.');
}
