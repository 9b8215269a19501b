import { fireEvent, screen } from '@testing-library/react-native';

import { PagedList } from 'app/components/PagedList/PagedList';
import { setTeskValidation } from 'app/state/appState/actions';

import { inDays, range, seedId } from 'app/../backend/seed/ids';
import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../../tests/support/listMeasures'),
);

type Options = NonNullable<Parameters<typeof openScreen>[2]>;

async function open({ as = 'carla@example.com', first }: Options = {}) {
  const app = await openScreen('Validations', undefined, { as, first });
  return {
    ...app,
    /** What the list has asked for since the last look. */
    asked: () =>
      app
        .sent()
        .filter(({ request }) => request.includes('/tesks/?'))
        .map(({ request }): Record<string, string> => {
          const query = new URLSearchParams(request.replace(/.*\?/, ''));
          return Object.fromEntries(query);
        }),
    /** What a finger does with the list. */
    async pull(event: 'endReached' | 'refresh') {
      fireEvent(screen.getAllByText('Validate')[0]!, event);
      await app.wait();
    },
  };
}

const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const idOfWaiting = (i: number) => seedId('idea', 1000 + i);

/** 45 ideas of Carla's site that were implemented, one a day, the newest first. */
const with45Waiting: Options = {
  async first({ world: { db } }) {
    const idea = db.ideas.get(seedId('idea', 12));
    for (const item of [...db.ideas.all(), ...db.quickActions.all()]) {
      item.validations.implementation.validatedAt = inDays(-1);
    }
    for (const i of range(1, 45)) {
      const own = { id: idOfWaiting(i), name: `Idea ${i}`, implementedAt: inDays(-i) };
      const validation = { id: `v${i}`, validatedAt: null, auditor: null };
      const validations = { implementation: validation, financial: validation };
      db.ideas.add(structuredClone({ ...idea, ...own, validations }));
    }
  },
};

it.each([
  ['carla@example.com', 'Pending Implementation validation', 'site'],
  ['hugo@example.com', 'Pending Implementation validation', 'coach'],
  ['farid@example.com', 'Pending Financial validation', 'organization'],
  ['gina@example.com', 'Pending Financial validation', 'businessUnit'],
])('%s sees first: %s', async (as, chip, scope) => {
  const { asked } = await open({ as });
  const [query, ...others] = asked();
  expect(others).toEqual([]);
  const isFinancial = chip.includes('Financial');
  expect(query).toMatchObject({
    'filters[implemented]': 'true',
    'filters[hasImplementationValidation]': String(isFinancial),
    'sort[by]': 'completedAt',
    from: '0',
  });
  expect(query![`filters[${scope}]`]).toBeTruthy();
  screen.getByText(chip);
});

it('goes on behind those that are left, when some were validated meanwhile', async () => {
  const { asked, pull, run } = await open(with45Waiting);
  asked();
  for (const i of [1, 2, 3]) await run(validate(i));
  await pull('endReached');
  expect(asked()).toEqual([expect.objectContaining({ from: '17' })]);
});

it('fetches more for those who have validated a whole page', async () => {
  const { asked, run } = await open(with45Waiting);
  for (const i of range(1, 20)) await run(validate(i));
  expect(asked()).toHaveLength(2);
  screen.getByText('Idea 21');
  expect(screen.queryByText('No Tesks')).toBeNull();
});

it('lists nothing that others are done with', async () => {
  const { pull, world } = await open(with45Waiting);
  screen.getByText('Idea 1');
  world.db.ideas.get(idOfWaiting(1)).validations.implementation.validatedAt = inDays(0);
  await pull('refresh');
  expect(screen.queryByText('Idea 1')).toBeNull();
  screen.getByText('Idea 2');
});

it('misses none when a colleague validates at the same time', async () => {
  const { pull, run, state, world } = await open(with45Waiting);
  for (const i of [1, 2, 3]) await run(validate(i));
  for (const i of [4, 5, 6]) {
    world.db.ideas.get(idOfWaiting(i)).validations.implementation.validatedAt = inDays(0);
  }
  for (let i = 0; i < 3; i++) await pull('endReached');
  const missing = range(1, 45).filter((i) => !(idOfWaiting(i) in state().data.streamItems));
  expect(missing).toEqual([]);
});

it('keeps what it has when colleagues complete something meanwhile', async () => {
  const { pull, world } = await open(with45Waiting);
  const idea = structuredClone(world.db.ideas.get(idOfWaiting(1)));
  world.db.ideas.add({ ...idea, id: idOfWaiting(0), name: 'Idea 0', implementedAt: inDays(0) });
  for (let i = 0; i < 4; i++) await pull('endReached');
  const { pages } = screen.UNSAFE_getByType(PagedList).props;
  expect(pages.rows).toEqual([0, ...range(1, 45)].map(idOfWaiting));
});

it('keeps what it has when a refresh that failed comes by itself', async () => {
  const { pull, wait, world } = await open(with45Waiting);
  await pull('endReached');
  world.faults.push({ status: 500 });
  await pull('refresh');
  await wait(11_000);
  const { pages } = screen.UNSAFE_getByType(PagedList).props;
  expect(pages.rows).toEqual(range(1, 40).map(idOfWaiting));
});

it('a page on its way while somebody validates takes nothing back', async () => {
  const { pull, run, wait, world } = await open(with45Waiting);
  world.faults.push({ late: 5000 });
  await pull('refresh');
  await run(validate(1));
  await wait(6000);
  expect(screen.queryByText('Idea 1')).toBeNull();
  screen.getByText('Idea 2');
});

it('lists what was just validated, though the list was asked for before the back end knew', async () => {
  const { run, wait, world } = await open(with45Waiting);
  world.faults.push({ slow: 5000 });
  await run(validate(1));
  fireEvent.press(screen.getByTestId('header__right'));
  press('Validation');
  press('Implementation validated');
  press('Apply');
  await wait(2000);
  expect(screen.queryByText('Idea 1')).toBeNull();
  await wait(6000);
  screen.getByText('Idea 1');
});

it('asks once for other filters, and anew for others still', async () => {
  const { asked, wait } = await open(with45Waiting);
  asked();
  fireEvent.press(screen.getByLabelText('Remove Pending Implementation validation'));
  await wait();
  const [query, ...others] = asked();
  expect(others).toEqual([]);
  expect(query).not.toHaveProperty('filters[hasImplementationValidation]');
  fireEvent.press(screen.getByTestId('header__right'));
  press('Tesk type');
  press('Quick Action');
  press('Apply');
  await wait();
  expect(asked()).toEqual([expect.objectContaining({ 'filters[types]': 'quickAction' })]);
  screen.getByLabelText('Remove Quick Action');
});

it('calls the list empty only when the answer to its own filters is there', async () => {
  const { wait, world } = await open({ as: 'gina@example.com' });
  world.faults.push({ late: 1000 }, { late: 3000 });
  fireEvent(screen.getAllByText('Validate')[0]!, 'refresh');
  fireEvent.press(screen.getByTestId('header__right'));
  press('Validation');
  press('Financially validated');
  press('Apply');
  await wait(1500);
  expect(screen.queryByText('No Tesks')).toBeNull();
  await wait(2000);
  screen.getByText('Dripping tap in the kitchen');
});

it('says once that a page could not be had', async () => {
  const { asked, pull, wait, world } = await open(with45Waiting);
  asked();
  world.rule = () => ({ status: 500 });
  await pull('refresh');
  await wait(5000);
  expect(asked()).toHaveLength(1);
  expect(alerts()).toHaveLength(1);
  screen.getByText('Idea 1');
});

it('says in their place, and nowhere else, that none could be had', async () => {
  await open({ first: async ({ world }) => void (world.rule = () => ({ status: 500 })) });
  screen.getByText('This could not be loaded');
  expect(alerts()).toEqual([]);
});

const validate = (i: number) =>
  setTeskValidation({
    teskType: 'improvementIdea',
    teskId: idOfWaiting(i),
    validationType: 'implementation',
    isValidated: true,
  });
