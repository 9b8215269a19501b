import { fireEvent, screen } from '@testing-library/react-native';

import * as quickActions from 'app/data/quickActions/actions';
import * as ideas from 'app/data/tesks/actions';
import { setActiveImprovementIdea, setActiveQuickAction } from 'app/state/appState/actions';
import { Reporter } from 'app/utils/reporter';

import { seedId } from 'app/../backend/seed/ids';
import { openElement } from '../../../../tests/support/openScreen';
import { ReviewStageTab } from './improvementIdea/ReviewStageTab';
import { QuickActionViewScreenReviewTab } from './quickAction/QuickActionViewScreenReviewTab';

const HOUR = 3_600_000;

/** Opens the review of an idea of which nothing is known yet but this. */
const openIdea = (known: object = {}, readOnly = false) =>
  openElement(<ReviewStageTab readOnly={readOnly} />, {
    async first(app) {
      const id = seedId('idea', 1);
      await app.loadItems();
      await app.run(setActiveImprovementIdea(id));
      await app.run(ideas.updateLocal(id, known));
    },
  });

/** The same for a quick action, whose problem is solved. */
const openQuickAction = (known: object = {}, readOnly = false) =>
  openElement(<QuickActionViewScreenReviewTab readOnly={readOnly} />, {
    async first(app) {
      const id = seedId('quickAction', 1);
      await app.loadItems();
      await app.run(setActiveQuickAction(id));
      await app.run(quickActions.updateLocal(id, { afterPhase: { solution: 'Done' }, ...known }));
    },
  });

beforeEach(() => jest.spyOn(Reporter, 'track').mockReset().mockResolvedValue(undefined));

/** What was reported: the stage, the change, whether its field and its stage were empty, the saving. */
const reports = () =>
  jest.mocked(Reporter.track).mock.calls.flatMap(([name, event]) => {
    if (name !== 'tesk.Update') return [];
    const told = event as Record<string, unknown>;
    return [
      [told.cycle, told.change, told.isFirstInput, told.isNewCycleStep, told.costReduction].join(),
    ];
  });

const amounts = () => screen.queryAllByText(/ [A-Z]{3}$/).map((one) => one.props.children);

const press = (text: string) => fireEvent.press(screen.getByText(text));

function answer(text: string, button: string) {
  fireEvent.changeText(screen.getByDisplayValue(''), text);
  press(button);
}

it('leads through the review of an idea', async () => {
  const { shown, state, wait } = await openIdea();
  screen.getByText('Optional');
  press("What's the cost reduction?");
  answer('900', 'Next');
  answer('0', 'Next');
  answer('120', 'Next');
  answer('3', 'Next');
  answer('Counted for a week.', 'Save');
  await wait(300);

  expect(shown().routeName).toBe('Main');
  ['Stage complete', '€900.00 EUR', '€0.00 EUR', '5 days/month', '3 hours'].forEach((text) =>
    screen.getByText(text),
  );
  expect(state().data.tesks[seedId('idea', 1)]?.cycle).toMatchObject({
    financialInformationCaptured: {
      reviewCostReductionPerMonth: { value: '900' },
      reviewTotalInvestmentMade: { value: '0' },
    },
    reviewTimeReductionByMonth: 120 * HOUR,
    reviewTimeInvested: 3 * HOUR,
    reviewComments: 'Counted for a week.',
  });
  expect(reports()).toEqual([
    'review,reviewCostReductionPerMonth,true,true,0',
    'review,reviewTotalInvestmentMade,true,false,0',
    'review,reviewTimeReductionPerMonth,true,false,0',
    'review,reviewTimeInvested,true,false,0',
    'review,reviewComments,true,false,0',
  ]);
});

it('leads through the review of a quick action, and asks again for a time of 0', async () => {
  const timeTracking = { timeReductionByMonth: 0, timeInvested: 90 * 60_000 };
  const { shown, state } = await openQuickAction({ reviewPhase: { timeTracking } });
  screen.getByText('Optional fields');
  screen.getByText('0 hours/month');
  press('What’s the cost reduction?');
  answer('1500', 'Next');
  answer('40', 'Next');
  fireEvent.changeText(screen.getByDisplayValue('0'), '2');
  press('Save');

  expect(shown().routeName).toBe('Main');
  ['€1,500.00 EUR', '€40.00 EUR', '2 hours/month', '90 minutes'].forEach((text) =>
    screen.getByText(text),
  );
  expect(state().data.quickActions[seedId('quickAction', 1)]?.reviewPhase).toMatchObject({
    costReduction: { capturedValue: '1500' },
    investment: { capturedValue: '40' },
    timeTracking: { timeReductionByMonth: 2 * HOUR, timeInvested: 90 * 60_000 },
  });
  // Each change is told of what was there before it, the one just made included.
  expect(reports()).toEqual([
    'before,reviewCostReductionPerMonth,true,false,0',
    'before,reviewTotalInvestmentMade,true,false,1500',
    'before,reviewTimeReductionPerMonth,false,false,1500',
  ]);
});

const captured = (value: number) => ({ reviewCostReductionPerMonth: { value } });

it.each([
  [
    'another currency',
    { financialMetadata: { currency: 'USD', exchangeRateFromGlobal: 0.9 } },
    ['$900.00 USD', '€1,000.00 EUR'],
  ],
  [
    'a currency without a symbol, and a fraction',
    {
      financialMetadata: { currency: 'CHF', exchangeRateFromGlobal: 0.9 },
      cycle: { financialInformationCaptured: captured(1500.5) },
    },
    ['1,501.00 CHF', '€1,667.00 EUR'],
  ],
  [
    'no rate',
    { financialMetadata: { currency: 'USD', exchangeRateFromGlobal: 0 } },
    ['$900.00 USD'],
  ],
])('shows the money of an idea with %s', async (_, change, texts) => {
  await openIdea({ cycle: { reviewCostReductionPerMonth: 900 }, ...change });
  expect(amounts()).toEqual(texts);
});

it('shows the money of a quick action to the cent, also in the currency of the organisation', async () => {
  await openQuickAction({
    currencyMetadata: { currentCurrency: 'EUR', globalCurrency: 'USD', exchangeRate: 0.9 },
    reviewPhase: { investment: { capturedValue: '1500' } },
  });
  expect(amounts()).toEqual(['€1,500.00 EUR', '$1,666.67 USD']);
  press('€1,500.00 EUR');
  fireEvent.changeText(screen.getByDisplayValue('1,500'), '900');
  screen.getByText('€');
  screen.getByText('$1,000.00 USD');
});

it.each([
  ['idea', ideas.create, <ReviewStageTab key="idea" readOnly={false} />],
  [
    'quick action',
    quickActions.create,
    <QuickActionViewScreenReviewTab key="quick action" readOnly={false} />,
  ],
])('counts the money of a new %s in the currency of its site', async (_, create, tab) => {
  const { goBack } = await openElement(tab, {
    as: 'dmytro@example.com',
    async first(app) {
      app.world.isOffline = true;
      await app.run(create({ name: 'New', challenge: null }));
    },
  });
  fireEvent.press(screen.getByText(/знизилися витрати/));
  screen.getByText('₴');
  screen.getByText('UAH / міс.');
  answer('900', 'Далі');
  goBack();
  expect(amounts()).toEqual(['₴900,00 UAH']);
});

it('keeps a translation from taking the place of the explanation, and leaves the figures open', async () => {
  const cycle = { reviewComments: 'Gezählt', reviewTimeInvested: 2 * HOUR };
  const { shown } = await openIdea({ isTranslated: true, cycle });
  press('Gezählt');
  expect(shown().routeName).toBe('Main');
  press('2 hours');
  expect(shown().routeName).toBe('EditImprovementIdeaTimeInvested');
});

it('goes no further when somebody leaves an editor with "Save and close"', async () => {
  const { shown } = await openQuickAction();
  press('What’s the investment?');
  fireEvent.changeText(screen.getByDisplayValue(''), '70');
  fireEvent.press(screen.getByLabelText('Back'));
  press('Save and close');
  expect(shown().routeName).toBe('Main');
  expect(amounts()).toEqual(['€70.00 EUR']);
});

it.each([
  ['idea', openIdea, 'review,changeBenefits,true,true,0', 'review,changeBenefits,true,true,0'],
  ['quick action', openQuickAction, undefined, 'before,reviewCategories,true,true,0'],
])('reports new benefits of an %s as agreed', async (_, open, saved, savedOnLeaving) => {
  const { wait } = await open();
  press('How will this benefit the company?');
  await wait();
  press('Cost');
  press('Save');
  expect(reports()).toEqual(saved ? [saved] : []);
  screen.getByText('Cost');
});

it('opens nothing while it can only be read', async () => {
  const { shown } = await openIdea({ cycle: { reviewTimeInvested: 0 } }, true);
  press("What's the investment?");
  press('0 hours');
  expect(shown().routeName).toBe('Main');
});
