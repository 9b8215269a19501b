import { fireEvent, screen } from '@testing-library/react-native';

import { create, updateSingle } from 'app/data/quickActions/actions';
import { fetchSituationTypes } from 'app/state/appState/actions';
import { seedId, seedIds } from 'app/../backend/seed/ids';
import { answerAlert } from '../../../../../tests/support/app';
import { openElement } from '../../../../../tests/support/openScreen';
import { openQuickActionTab } from '../../../../../tests/support/openQuickActionTab';

import { QuickActionViewScreenBeforeTab } from './QuickActionViewScreenBeforeTab';

jest.mock('app/platform/files', () =>
  jest.requireActual('../../../../../tests/support/memoryFiles'),
);

const [HANDRAIL, OIL] = seedIds('quickAction', 1, 2) as [string, string];

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));

const tab = (readOnly = false) => (
  <QuickActionViewScreenBeforeTab
    readOnly={readOnly}
    trackingData={{ cycle: 'before', metadata: { benefits: [] } }}
  />
);

it('keeps the first text of a new item at once, and tells that the stage has begun', async () => {
  const { reports, shown, stored, wait } = await openQuickActionTab(tab(), HANDRAIL);
  screen.getByText('In progress');
  press("What's the problem?");
  fireEvent.changeText(screen.getByPlaceholderText('Write something about the problem'), ' Loose ');
  press('Save');
  await wait(300);
  screen.getByText('Stage complete');
  expect(shown().routeName).toBe('Main');
  expect(stored().beforePhase).toMatchObject({ situation: 'Loose', media: [] });
  expect(reports()).toEqual([
    {
      cycle: 'before',
      change: 'beforeProblem',
      isFirstInput: true,
      isNewCycleStep: true,
      teskId: HANDRAIL,
      teskType: 'quickAction',
      benefits: [],
    },
  ]);
});

it('saves what was being written while the item got its id from the back end', async () => {
  const { state, wait, world } = await openElement(tab(), {
    async first({ run, world: line }) {
      line.isOffline = true;
      await run(create({ name: 'Spill', images: [], challenge: null }));
    },
  });
  const id = () => state().appState.activeQuickActionId;
  const localId = id();
  press("What's the problem?");
  fireEvent.changeText(screen.getByPlaceholderText('Write something about the problem'), 'Oil');
  world.isOffline = false;
  await wait(60_000);
  expect(id()).not.toBe(localId);
  world.sent.length = 0;
  press('Save');
  await wait(60_000);
  expect(world.sent).toMatchObject([
    { request: `PATCH {o}/quick-actions/${id()}`, body: { beforePhase: { situation: 'Oil' } } },
  ]);
});

it('offers the kinds of problem that the site knows and those that the item has', async () => {
  const { reports, stored } = await openQuickActionTab(tab(), OIL);
  press('What type of problem have you detected?');
  screen.getByText('Type of situation');
  press('Unnecessary material (Sort)', 'High risk (Critical)', 'Save');
  expect(stored().beforePhase.situationTypes).toEqual([
    { type: 'safety_hazard', situation: 'minor' },
    { type: 'safety_hazard', situation: 'critical' },
  ]);
  expect(reports()).toMatchObject([{ change: 'beforeTypeProblem', isFirstInput: false }]);
});

it('asks for the kinds of problem of another site as soon as the item moves there', async () => {
  const { run, sent } = await openQuickActionTab(tab(), OIL);
  const asked = () => sent().filter(({ request }) => request.includes('situation-types'));
  const [hamburg, lviv] = [seedId('site', 1), seedId('site', 3)];
  expect(asked()).toEqual([{ request: `GET {o}/sites/${hamburg}/situation-types/list` }]);
  await run(updateSingle({ location: { site: lviv } }));
  expect(asked()).toEqual([{ request: `GET {o}/sites/${lviv}/situation-types/list` }]);
});

it('holds the place of the kinds of problem while they are on their way', async () => {
  const { run, wait } = await openQuickActionTab(tab(), HANDRAIL, {
    async first({ world }) {
      world.rule = ({ request }) =>
        request.includes('situation-types') ? { late: 1000 } : undefined;
    },
  });
  press('What type of problem have you detected?');
  const kind = 'Unnecessary material (Sort)';
  expect(screen.queryByText(kind)).toBeNull();
  await wait(1000);
  screen.getByText(kind);
  await run(fetchSituationTypes()); // as with each opening
  screen.getByText(kind);
});

it('says that the kinds of problem could not be loaded, and asks again', async () => {
  const { wait, world } = await openQuickActionTab(tab(), OIL, {
    async first({ world: own }) {
      own.rule = ({ request }) =>
        request.includes('situation-types') ? { status: 500 } : undefined;
    },
  });
  press('What type of problem have you detected?');
  await wait();
  screen.getByText('This could not be loaded');
  world.rule = () => undefined;
  press('Try again');
  await wait();
  screen.getByText('Things out of place (Set in Order)');
  expect(screen.queryByText('This could not be loaded')).toBeNull();
});

it('offline asks for the kind of problem only where the item has one to show', async () => {
  const offline = {
    first: async ({ world }: { world: { isOffline: boolean } }) => void (world.isOffline = true),
  };
  await openQuickActionTab(tab(), HANDRAIL, offline);
  expect(screen.queryByText('What type of problem have you detected?')).toBeNull();
  screen.unmount();
  await openQuickActionTab(tab(), OIL, offline);
  screen.getByText('What type of problem have you detected?');
});

it('asks for the kind of problem as soon as there is a connection', async () => {
  const { setOffline } = await openQuickActionTab(tab(), HANDRAIL, {
    async first({ world }) {
      world.isOffline = true;
      await world.pass(30_000);
    },
  });
  expect(screen.queryByText('What type of problem have you detected?')).toBeNull();
  await setOffline(false);
  screen.getByText('What type of problem have you detected?');
});

it('changes the tags and nothing else of its place, and leads back to the item', async () => {
  const { shown, stored } = await openQuickActionTab(tab(), OIL);
  const { location } = stored();
  press('Tags');
  fireEvent.press(screen.getAllByLabelText(/^Remove/)[0]!);
  press('Save');
  expect(stored().location).toEqual({ ...location, tags: location.tags.slice(1) });
  expect(shown().routeName).toBe('QuickActionView');
});

it('keeps the benefits without a report', async () => {
  const { reports, shown, stored, wait } = await openQuickActionTab(tab(), OIL);
  press('How will this benefit the company?');
  await wait();
  press('Quality', 'Save');
  expect(stored().categories).toEqual(['health_and_safety', 'quality']);
  expect(shown().routeName).toBe('Main');
  expect(reports()).toEqual([]);
});

it('takes a photo away and leaves the one that a colleague has just added', async () => {
  const { reports, wait, world } = await openQuickActionTab(tab(), OIL);
  const media = () => world.db.quickActions.get(OIL).beforePhase.media;
  const theirs = seedId('media', 20);
  media().push(theirs);
  fireEvent.press(screen.getByLabelText(/^Delete: Photo/));
  answerAlert('Delete');
  expect(screen.queryByTestId('media-strip__photo')).toBeNull();
  expect(reports()).toMatchObject([{ change: 'beforePhoto', isFirstInput: false }]);
  await wait(60_000);
  expect(media()).toEqual([theirs]);
});

it('opens nothing for those who may only read', async () => {
  const { shown } = await openQuickActionTab(tab(true), OIL);
  press("What's the problem?", 'Tags', 'How will this benefit the company?');
  expect(shown().routeName).toBe('Main');
  expect(screen.queryByTestId('media-strip__add')).toBeNull();
});
