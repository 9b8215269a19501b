/*
 * Follows a manager who checks the gains of two items while the owner of one is still writing
 * offline. Both people's changes must end up side by side in the same item. All items are fetched
 * before and after, and the difference between the two must be exactly what was done, so a change
 * to any other fetched item or field fails too.
 */
import assert from 'node:assert/strict';

import {
  dontSee,
  flow,
  goOffline,
  goOnline,
  press,
  see,
  signIn,
  swapPhones,
  thePage,
  turnOn,
  type,
  untilSent,
} from '../support/flow';
import { askBackend } from '../support/held';

const SEAL = 'Gearbox G4 leaves the line without its seal'; // kept in euros
const PALLETS = 'Reuse of wooden pallets'; // kept in hryvnias

flow('a manager confirms what two items have gained, and tells who did it', async () => {
  await signIn('tomasz@example.com');
  // Has to be taken before the first change, as everything later is measured against it.
  const before = await everyItem();
  await press('Explorer');
  await type('Search', 'gearbox');
  await press(SEAL);
  await press('Review');
  await see('One complaint a month at 1450 €');
  // From here on his change waits on his phone, based on the item as it was before the manager
  // touched it.
  await goOffline();
  await press('How did you estimate the impact?');
  await thePage().getByRole('textbox').last().fill('One complaint in two months.');
  await press('Save');

  await swapPhones();
  await signIn('gina@example.com');
  await press('Menu');
  await press('Validations');
  await filter({ 'Tesk type': 'Quick Action', Validation: 'Pending Implementation validation' });
  await pressOnCard(SEAL, 'Validate');
  await turnOn('Validate: Summary');
  await turnOn('Highlight');
  // Half of the 1450 € noted in the item, which fits one complaint in two months instead of one a
  // month.
  await correct('Monthly cost reduction', '725', '€725.00');
  await correct('Investment', '35.5', '€35.50');
  await turnOn('Validate: Impacts');
  await press('Close');
  // The list shows only what is pending, so a validated item must leave it.
  await dontSee(SEAL);

  // Takes the type out of the filter, as the list otherwise offers quick actions alone.
  await press('Remove Quick Action');
  await pressOnCard(PALLETS, 'Validate');
  await turnOn('Validate: Summary');
  // Entered in the item's own currency and shown in euros: 880 becomes €20.00 and 4400 becomes
  // €100.00, both at 44 to one. The back end keeps the entered amounts.
  await correct('Monthly revenues', '880', '€20.00');
  await correct('Investment', '4400', '€100.00');
  await turnOn('Validate: Impacts');
  await press('Close');
  await dontSee(PALLETS);

  await filter({ Validation: 'Financially validated' });
  await pressOnCard(SEAL, 'View Tesk');
  // What she validated has to be in the back end before the other phone connects and the two
  // versions meet.
  await untilSent();
  await press('item-header__menu');
  await press('Share');
  await see('Share with');
  await press('Tomasz Wójcik');
  await type('Add comment', 'Well done!');
  await press('Send');
  await see('Stage complete');

  // What he wrote meanwhile goes out, and leaves alone what she has changed.
  await swapPhones();
  await goOnline();
  // Her figure and his sentence must both be there, on the screen he had left open.
  await see('€725.00', 'One complaint in two months.', '35 points');
  await press('Close');
  await press('Notifications');
  await press('Refresh');
  await press(`Gina Grant shared “${SEAL}” with you: Well done!`);
  await see('Stage complete');

  // Covers every fetched item, not just these two. Sharing has to count once, and the offline
  // sentence must not have undone a validation.
  assert.deepEqual(changes(before, await everyItem()), {
    [SEAL]: {
      'reviewPhase.costReduction.capturedValue': 725,
      'reviewPhase.investment.capturedValue': 35.5,
      'reviewPhase.estimationExplanation': 'One complaint in two months.',
      hasImplementationValidation: true,
      'validations.implementation.isValidated': true,
      'validations.implementation.auditor': 'Gina',
      hasFinancialValidation: true,
      'validations.financial.isValidated': true,
      'validations.financial.auditor': 'Gina',
      isHighlighted: true,
      'highlight.highlightedBy': 'Gina',
      totalShares: 1,
    },
    [PALLETS]: {
      'cycle.financialInformationCaptured.reviewNewRevenuePerMonth.value': 880,
      'cycle.financialInformationCaptured.reviewTotalInvestmentMade.value': 4400,
      validations__implementation__isValidated: true,
      validations__implementation__hasAnswer: true,
      validations__implementation__validatedBy: 'Gina',
      validations__financial__isValidated: true,
      validations__financial__validatedBy: 'Gina',
    },
  });
});

/**
 * Opens the filter and makes one choice per group, in the order given, before applying them
 * together.
 */
async function filter(choices: Record<string, string>) {
  await press('header__right');
  for (const [group, choice] of Object.entries(choices)) {
    await press(group);
    await press(choice);
  }
  await press('Apply');
}

/** While the list changes, a card may be there twice for a moment. */
const pressOnCard = (name: string, button: string) =>
  press(
    thePage()
      .getByText(name, { exact: true })
      .last()
      .locator(`xpath=following::*[@role="button"][contains(., "${button}")][1]`),
  );

/**
 * The figure's label both opens the field and names it. The shown amount proves that the input was
 * understood and formatted.
 */
async function correct(figure: string, amount: string, shown: string) {
  await press(figure);
  await type(figure, amount);
  await press('Save');
  await see(shown);
}

type Item = { name: string; metadata: object };

/**
 * The limit has to exceed the number of items, or some of them would go unchecked.
 */
async function everyItem(): Promise<Item[]> {
  const { results } = await askBackend<{ results: Item[] }>('/stream/{org}/tesks/?limit=200');
  return results;
}

/** What is new in which item, field by field. */
function changes(before: Item[], after: Item[]) {
  // Pairs the items by position, so both lists must hold the same items in the same order.
  const changed = after.map(({ name, metadata }, i) => {
    const earlier = new Map(fieldsOf(before[i]?.metadata));
    // Reports fields that are new or have another value. A field that has vanished does not
    // appear.
    const news = fieldsOf(metadata).filter(([path, value]) => earlier.get(path) !== value);
    return [name, Object.fromEntries(news)] as const;
  });
  // Items without a difference are dropped, so an untouched one needs no mention in the
  // expectation.
  return Object.fromEntries(changed.filter(([, news]) => Object.keys(news).length > 0));
}

/** Each field by its path, people by their first name, and no times. */
function fieldsOf(value: unknown, path = ''): [string, unknown][] {
  // Times differ with each run. The check comes before all others, so whatever lies under such a
  // name is skipped whole.
  if (path.endsWith('At')) return [];
  if (typeof value !== 'object' || value === null) return [[path, value]];
  // Has to come before the object is taken apart, or a person would turn into many fields of an
  // account.
  if ('displayname' in value) return [[path, value.displayname]];
  // Goes down key by key: { review: { cost: 5 } } gives ["review.cost", 5]. Entries of an array go
  // by their index, and an empty object or array gives nothing.
  return Object.entries(value).flatMap(([key, inner]) =>
    fieldsOf(inner, path ? `${path}.${key}` : key),
  );
}
