import { fireEvent, screen } from '@testing-library/react-native';

import { fetchList, saveList } from 'app/data/teams/actions';

import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../../tests/support/listMeasures'),
);

const me = seedId('account', 1);

it.each([
  ['all who lead and belong to it', { leaders: ['a', 'b'], members: ['c', 'd', me] }, '5 members'],
  ['one who leads alone', { leaders: [me], members: [] }, 'one member'],
  ['a leader whom nobody names', { members: [me] }, '2 members'],
])('counts %s', async (_, people, count) => {
  const { run } = await openScreen('TeamListScreen', undefined, {
    first: async ({ world }) => void (world.isOffline = true),
  });
  await run(saveList([{ id: 'crew', name: 'Crew', ...people }]));
  screen.getByText('Crew');
  screen.getByText(count);
});

it('asks for further pages until all teams are there', async () => {
  const { sent, run, wait } = await openScreen('TeamListScreen', undefined, {
    first: async ({ world }) => {
      const { teams } = world.db;
      const everywhere = teams.get(seedId('team', 2));
      for (let n = 0; n < 22; n++) teams.add({ ...everywhere, id: `more${n}`, name: `Team ${n}` });
    },
  });
  const reachEnd = async () => {
    fireEvent(screen.getAllByText('Leading')[0]!, 'endReached');
    await wait();
  };
  await reachEnd();
  await reachEnd();
  const skipped = sent().map(({ request }) => /skip=(\d+)/.exec(request)?.[1]);
  expect(skipped).toEqual(['0', '20']);

  await run(fetchList({ filters: { member: 'nobody' } })); // another screen's shorter list
  sent();
  await reachEnd();
  expect(sent()).toEqual([]);
});

it('a team that a colleague has deleted leaves the list when it is pulled down', async () => {
  const { wait, world } = await openScreen('TeamListScreen');
  const { teams } = world.db;
  teams.remove(teams.all().find(({ name }) => name === 'Assembly improvers')!.id);
  fireEvent(screen.getByText('Assembly improvers'), 'refresh');
  await wait();
  screen.getByText('Everywhere');
  expect(screen.queryByText('Assembly improvers')).toBeNull();
});

it('opened without a network, shows the teams as soon as there is one', async () => {
  const { setOffline } = await openScreen('TeamListScreen', undefined, {
    async first({ world }) {
      world.isOffline = true;
      await world.pass(30_000);
    },
  });
  screen.getByText('This could not be loaded');
  await setOffline(false);
  screen.getByText('Everywhere');
});
