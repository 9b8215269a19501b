import { act, fireEvent, screen } from '@testing-library/react-native';

import { improvementIdeaKind, quickActionKind } from 'app/data/teskKinds';
import { hasUnsentWork } from 'app/sagas/unsentWork';
import { NavigationService } from 'app/services/navigation/navigationService';
import { Reporter } from 'app/utils/reporter';

import { seedId } from 'app/../backend/seed/ids';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

const IDEA = seedId('idea', 7);
const QUICK_ACTION = seedId('quickAction', 4);

async function open(id = IDEA, change: object = {}, as = 'gina@example.com') {
  const kind = id === QUICK_ACTION ? quickActionKind : improvementIdeaKind;
  const opened = await openScreen(kind.validationView, undefined, {
    as,
    async first(app) {
      await app.loadItems();
      await app.run(kind.setActive(id));
      await app.run(kind.updateLocal(id, change));
    },
  });
  jest.spyOn(Reporter, 'track').mockReset().mockResolvedValue(undefined);
  return {
    ...opened,
    item: () => kind.byId(opened.state(), id) as unknown as Record<string, unknown>,
  };
}

const reports = () =>
  jest.mocked(Reporter.track).mock.calls.map(([name, told]) => {
    const { cycle, change, isFirstInput } = told as Record<string, unknown>;
    return [name, cycle, change, isFirstInput].join();
  });

const press = (text: string) => fireEvent.press(screen.getByText(text));
const turn = (name: string, on: boolean) =>
  fireEvent(screen.getByRole('switch', { name }), 'valueChange', on);
const isOn = (name: string): boolean => screen.getByRole('switch', { name }).props.value;

it('takes the judgements of an administrator, and back', async () => {
  const { item, sent, wait } = await open();
  screen.getByText(/once the coach validates/);
  turn('Validate: Summary', true);
  expect(isOn('Validate: Summary')).toBe(true);
  await wait();
  screen.getByText('Validated By Gina Grant');
  turn('Highlight', true);
  turn('Validate: Impacts', true);
  await wait();
  expect(item()).toMatchObject({
    validations__implementation__isValidated: true,
    validations__financial__isValidated: true,
    highlight__isHighlighted: true,
  });
  expect(screen.getByRole('switch', { name: 'Validate: Summary' }).props.disabled).toBe(true);
  expect(reports()).toEqual([
    'tesk.Update,review,implementationValidation,true',
    'tesk.Update,review,highlight,true',
    'tesk.Update,review,financialValidation,true',
  ]);

  turn('Validate: Impacts', false);
  await wait();
  sent();
  turn('Validate: Summary', false);
  await wait();
  const requests = sent().map(({ request }) => request.replace(/.*ideas\//, ''));
  expect(requests).toContain(`${IDEA}/highlights`);
  expect(item().highlight__isHighlighted).toBeFalsy();
  expect(reports()).toHaveLength(3);
});

it('turns a switch back when the back end refuses, and keeps it offline', async () => {
  const { setOffline, wait, world } = await open();
  world.rule = ({ request }) => (request.startsWith('POST') ? { status: 500 } : undefined);
  turn('Validate: Summary', true);
  expect(isOn('Validate: Summary')).toBe(true);
  await wait();
  expect(isOn('Validate: Summary')).toBe(false);
  expect(alerts()).toHaveLength(1);
  await setOffline(true);
  turn('Validate: Summary', true);
  expect(isOn('Validate: Summary')).toBe(false);
  expect(alerts()).toEqual([expect.stringMatching('Not available')]);
});

it('corrects the figures of an idea in its own currency', async () => {
  const { item, wait, world } = await open(IDEA, {
    validations__implementation__isValidated: true,
  });
  ['UAH 44,000.00', '€1,000.00', '10 hours/month', '2 hours'].forEach((text) =>
    screen.getByText(text),
  );
  press('Investment');
  screen.getByText('UAH');
  fireEvent.changeText(screen.getByDisplayValue('22000'), '4400');
  screen.getByText('€100.00');
  press('Save');
  press('Time invested');
  fireEvent.changeText(screen.getByDisplayValue('2'), '90');
  press('Save');
  press('How did you estimate the benefits?');
  const explanation = screen.getByDisplayValue('Counted over four weeks.');
  expect(explanation.props.maxLength).toBe(280);
  fireEvent.changeText(explanation, 'Guessed.');
  press('Save');
  await wait(300);
  screen.getByText('UAH 4,400.00');
  expect(item().cycle).toMatchObject({
    financialInformationCaptured: { reviewTotalInvestmentMade: { value: 4400 } },
    reviewTimeInvested: 90 * 3_600_000,
    reviewComments: 'Guessed.',
  });
  await wait(60_000);
  const { financialInformationCaptured } = world.db.ideas.get(IDEA).cycle;
  expect(financialInformationCaptured?.reviewTotalInvestmentMade).toEqual({ value: 4400 });
});

it('corrects a quick action, which has no revenue and needs no coach', async () => {
  const { item, wait } = await open(QUICK_ACTION, { hasImplementationValidation: true });
  expect(screen.queryByText('Monthly revenues')).toBeNull();
  press('Monthly cost reduction');
  fireEvent.changeText(screen.getByDisplayValue('250'), '300');
  press('Save');
  await wait();
  expect(item().reviewPhase).toMatchObject({ costReduction: { capturedValue: 300 } });
});

it('takes back the highlight of what is no longer validated', async () => {
  const { item, wait } = await open(QUICK_ACTION);
  expect(screen.queryByText('Highlight')).toBeNull();
  turn('Validate: Summary', true);
  await wait();
  turn('Highlight', true);
  await wait();
  turn('Validate: Summary', false);
  await wait();
  expect(item().isHighlighted).toBe(true);
  turn('Highlight', false);
  await wait();
  expect(item().isHighlighted).toBe(false);
  expect(screen.queryByText('Highlight')).toBeNull();
});

it.each([
  ['without a coach', { coach: null }, true],
  ['in a language that was translated', { isTranslated: true }, false],
])('leaves the text about the benefits of an idea %s alone', async (_, change, isMissing) => {
  const { shown } = await open(IDEA, { validations__implementation__isValidated: true, ...change });
  press('Counted over four weeks.');
  expect(shown().routeName).toBe('ImprovementIdeaValidation');
  expect(screen.queryAllByText(/assign it a coach/)).toHaveLength(isMissing ? 1 : 0);
});

it('marks an idea as not implemented, online only', async () => {
  const { item, sent, setOffline, shown, wait } = await open(IDEA, {
    validations__implementation__isValidated: true,
  });
  fireEvent.press(screen.getByTestId('item-header__menu'));
  await wait(1000);
  press('Mark as not implemented');
  await setOffline(true);
  fireEvent.changeText(screen.getByTestId('textInput'), 'Never built.');
  press('Save');
  await wait(300);
  expect(shown().routeName).toBe('MarkTeskAsNotImplemented');
  expect(alerts()).toEqual([expect.stringMatching('Not available')]);
  expect(item().cycle).toMatchObject({ reviewImplemented: 2 });

  await setOffline(false);
  sent();
  press('Save');
  await wait(300);
  expect(shown().routeName).toBe('ImprovementIdeaValidation');
  expect(item().cycle).toMatchObject({
    reviewImplemented: -1,
    reviewNotImplementedExplanation: 'Never built.',
  });
  expect(sent().filter(({ request }) => request.startsWith('DELETE'))).toHaveLength(2);
  expect(alerts()).toEqual([]);
});

it.each([
  ['the explanation of the benefits', 'How did you estimate the benefits?'],
  ['why it was not implemented', 'Mark as not implemented'],
])('keeps %s for whom something else takes away', async (_, text) => {
  const validated = { validations__implementation__isValidated: true };
  const { setOffline, shown, wait } = await open(IDEA, validated);
  const isInMenu = screen.queryByText(text) === null;
  if (isInMenu) {
    fireEvent.press(screen.getByTestId('item-header__menu'));
    await wait(1000);
  }
  press(text);
  await wait();
  const { routeName, params } = shown();
  fireEvent.changeText(screen.getByTestId('textInput'), 'Half a th');
  await setOffline(true);
  if (isInMenu) press('Save'); // it needs a connection
  await wait(300);
  const navigate = (to: object) => act(() => void NavigationService.navigate(to as never));
  navigate({ routeName: 'Main' });
  navigate({ routeName, params });
  await wait();
  screen.getByDisplayValue('Half a th');
});

it('keeps nothing of what was saved while its writer was led elsewhere', async () => {
  const { item, state, wait, world } = await open(IDEA, {
    validations__implementation__isValidated: true,
  });
  fireEvent.press(screen.getByTestId('item-header__menu'));
  await wait(1000);
  press('Mark as not implemented');
  await wait();
  fireEvent.changeText(screen.getByTestId('textInput'), 'Never built.');
  world.rule = () => ({ late: 1000 });
  press('Save');
  await wait(300);
  act(() => void NavigationService.navigate({ routeName: 'Main' }));
  await wait(5000);
  expect(item().cycle).toMatchObject({ reviewNotImplementedExplanation: 'Never built.' });
  expect(hasUnsentWork(state())).toBe(false);
});

it('leaves an idea as it was when its validation can’t be withdrawn', async () => {
  const { item, shown, wait, world } = await open(IDEA, {}, 'gina@example.com');
  turn('Validate: Summary', true);
  await wait();
  turn('Highlight', true);
  await wait();
  const refused = /^DELETE.*validations/;
  world.rule = ({ request }) => (refused.test(request) ? { status: 500 } : undefined);
  turn('Validate: Summary', false);
  await wait();
  fireEvent.press(screen.getByTestId('item-header__menu'));
  await wait(1000);
  press('Mark as not implemented');
  fireEvent.changeText(screen.getByTestId('textInput'), 'Never built.');
  press('Save');
  await wait(300);
  expect(alerts()).toHaveLength(2);
  expect(shown().routeName).toBe('MarkTeskAsNotImplemented');
  screen.getByDisplayValue('Never built.');
  expect(item()).toMatchObject({
    cycle: { reviewImplemented: 2 },
    validations__implementation__isValidated: true,
    highlight__isHighlighted: true,
  });
  expect(world.db.ideas.get(IDEA).highlight.highlightedAt).not.toBeNull();
});

it('says so when the item is gone', async () => {
  const { run } = await open();
  await run(improvementIdeaKind.deleteLocal(IDEA));
  screen.getByText('There are no Tesks here');
});
