import { fireEvent, screen } from '@testing-library/react-native';

import { fetchSingle } from 'app/data/quickActions/actions';
import { Survicate } from 'app/services/survicate';
import { seedId } from 'app/../backend/seed/ids';
import { openQuickActionTab } from '../../../../../tests/support/openQuickActionTab';

import { QuickActionViewScreenAfterTab } from './QuickActionViewScreenAfterTab';

jest.mock('app/platform/files', () =>
  jest.requireActual('../../../../../tests/support/memoryFiles'),
);

const id = (number: number) => seedId('quickAction', number);
const [EMPTY, OIL, EXTINGUISHER, CABLE] = [id(1), id(2), id(8), id(4)];
const [ANNA, BERND] = [seedId('account', 1), seedId('account', 2)];

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));

const navigateToTabIndex = jest.fn();
const open = (item: string, readOnly = false) => {
  navigateToTabIndex.mockClear();
  return openQuickActionTab(
    <QuickActionViewScreenAfterTab
      readOnly={readOnly}
      trackingData={{ cycle: 'after' }}
      navigateToTabIndex={navigateToTabIndex}
    />,
    item,
  );
};

it('waits for the problem, and leads to where it is told', async () => {
  const { shown } = await open(EMPTY);
  press('What did you do?', 'Who solved this problem?');
  expect(shown().routeName).toBe('Main');
  expect(screen.queryByTestId('media-strip__add')).toBeNull();
  expect(screen.queryByText('Complete quick action')).toBeNull();
  press('Review');
  expect(navigateToTabIndex).toHaveBeenCalledWith(0);
});

it('keeps the solution, then congratulates once', async () => {
  const survey = jest.spyOn(Survicate, 'triggerSurvey').mockReturnValue();
  const { reports, stored, wait } = await open(OIL);
  press('Complete quick action');
  expect(screen.queryByText('Hooray!')).toBeNull();
  press('What did you do?');
  fireEvent.changeText(screen.getByPlaceholderText(/^Write something about what you did/), 'Seal');
  press('Save');
  await wait(300);
  expect(stored().afterPhase.solution).toBe('Seal');
  expect(reports()).toMatchObject([
    { change: 'afterSolution', isFirstInput: true, isNewCycleStep: true },
  ]);
  expect(survey).toHaveBeenCalledWith('quickActionAfterStageCompleted');

  press('Complete quick action');
  screen.getByText('Hooray!');
  press('Go to Review');
  expect(navigateToTabIndex).toHaveBeenCalledWith(2);
  expect(screen.queryByText('Complete quick action')).toBeNull();
});

it('asks where else it could happen among the tags of the own site', async () => {
  const { reports, shown, stored } = await open(EXTINGUISHER);
  press('Could this problem happen elsewhere?');
  screen.getByText('Where else could happen?');
  press('Area', 'Paint shop north', 'Apply', 'Save');
  expect(shown().routeName).toBe('Main');
  expect(stored().afterPhase.suggestedTags).toHaveLength(1);
  expect(reports()).toMatchObject([{ change: 'afterExpand', isFirstInput: true }]);
});

it('asks nobody about changes that a colleague has made', async () => {
  const { goBack, run, shown, world } = await open(EXTINGUISHER);
  press('Could this problem happen elsewhere?');
  world.db.quickActions.get(EXTINGUISHER).afterPhase.suggestedTags = [seedId('siteAttribute', 1)];
  await run(fetchSingle(EXTINGUISHER));
  goBack();
  expect(shown().routeName).toBe('Main');
});

it('lets one of the team have solved it, or nobody', async () => {
  const { stored } = await open(CABLE);
  expect(stored().completedBy).toBe(BERND);
  press('Who solved this problem?');
  screen.getByText('Owner'); // as she is called in the item's header
  press('Anna Albers', 'Save');
  expect(stored().completedBy).toBe(ANNA);

  // Ticked twice it is nobody, which is a change.
  press('Who solved this problem?');
  press('Save');
  expect(stored().completedBy).toBe(ANNA);
  press('Anna Albers', 'Save');
  expect(stored().completedBy).toBeNull();
});

it('takes the solver away with one press, unless it may only be read', async () => {
  const { stored } = await open(CABLE);
  fireEvent.press(screen.getByLabelText('Remove Bernd'));
  expect(stored().completedBy).toBeNull();
  screen.unmount();
  await open(CABLE, true);
  screen.getByText('Bernd');
  expect(screen.queryByLabelText(/^Remove/)).toBeNull();
});
