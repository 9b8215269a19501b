import assert from 'node:assert/strict';

import { ALDER, seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  press,
  putPhoneAway,
  see,
  signIn,
  speak,
  swapPhones,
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
  await findIdea('gina@example.com');
  await pressOnCard('Validate');
  await see('The Problem');
}

async function findIdea(manager: string) {
  await signIn(manager);
  await speak('en');
  await press('Menu');
  await press('Validations');
  await press('header__right');
  await press('Tesk type');
  await press('Improvement Idea');
  await press('Validation');
  await press('Pending Implementation validation');
  await press('Apply');
  await see(NAME);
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

flow('nobody confirms an amount that a colleague changes under their eyes', async () => {
  await findIdea('erika@example.com');
  await pressOnCard('View Tesk');
  await press('Review');
  await swapPhones();
  await findIdea('gina@example.com');

  await swapPhones();
  await correctInvestment('5500');
  await swapPhones();
  await pressOnCard('Validate'); // from a list that doesn't know the amount
  await see('UAH 5,500.00');
  await turnOn('Validate: Summary');
  await see('Validated By Gina Grant');

  await swapPhones();
  await correctInvestment('4400');
  await swapPhones();
  await see('UAH 5,500.00');
  await turnOn('Validate: Impacts');
  await see('The figures have changed in the meantime.');
  await press('OK');
  await see('UAH 4,400.00');
  assert.equal(await isOn('Validate: Impacts'), false);

  await turnOn('Validate: Impacts');
  await untilThere('the confirmation', async () => {
    const [idea] = await held([NAME]);
    return idea?.metadata.validations__financial__isValidated ?? undefined;
  });
});

flow('a confirmation that is refused goes back', async () => {
  await openValidation();
  await theBackend().control({ fail: { method: 'POST', path: `${IDEA}/validations` } });
  await turnOn('Validate: Summary');
  await see('An error occurred trying to change this validation.');
  await press('OK');
  assert.equal(await isOn('Validate: Summary'), false);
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

/** Other cards may stand above this one until the list is there. */
const pressOnCard = (button: string) =>
  press(
    thePage()
      .getByText(NAME)
      .first()
      .locator('xpath=following::*[@role="button"]')
      .filter({ hasText: button })
      .first(),
  );

async function correctInvestment(amount: string) {
  await press('Investment');
  await type("What's the investment?", amount);
  await press('Save');
  await see(`${Number(amount).toLocaleString('en')}.00 UAH`);
  await untilThere('the new amount', () => hasInvestment(Number(amount)));
}

const isOn = (name: string) => thePage().getByRole('switch', { name }).isChecked();

async function hasInvestment(amount: number) {
  const [idea] = await held([NAME]);
  const captured = idea?.metadata.cycle?.financialInformationCaptured;
  return Number(captured?.reviewTotalInvestmentMade?.value) === amount || undefined;
}
