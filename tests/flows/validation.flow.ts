import assert from 'node:assert/strict';

import { ALDER, seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  press,
  putPhoneAway,
  see,
  signIn,
  takePhone,
  theBackend,
  thePage,
  turnOn,
  type,
} from '../support/flow';
import { held, untilThere } from '../support/held';

const NAME = 'Reuse of wooden pallets';
const IDEA = `/organizations/${ALDER}/improvement-ideas/${seedId('idea', 7)}`;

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

flow('a manager corrects an amount and confirms what was gained; the owner sees it', async () => {
  await openValidation();
  await turnOn('Validate: Summary');
  await see('Validated By Gina Grant');
  await turnOn('Highlight');
  await press('Investment');
  await type('Investment', '4400');
  await see('€100.00');
  await press('Save');
  await see('UAH 4,400.00');
  await turnOn('Validate: Impacts');
  await see('Validated By Gina Grant');
  await press('Close');
  await dontSee(NAME);

  await untilThere('the new amount', () => hasInvestment(4400));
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
  await turnOn('Validate: Summary');
  await see('An error occurred trying to change this validation.');
  await press('OK');
  assert.equal(
    await thePage().getByRole('switch', { name: 'Validate: Summary' }).isChecked(),
    false,
  );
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

async function hasInvestment(amount: number) {
  const [idea] = await held([NAME]);
  const captured = idea?.metadata.cycle?.financialInformationCaptured;
  return captured?.reviewTotalInvestmentMade?.value === amount || undefined;
}
