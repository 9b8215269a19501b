import { fireEvent, screen } from '@testing-library/react-native';

import { fetchList } from 'app/data/teams/actions';

import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

type Options = NonNullable<Parameters<typeof openScreen>[2]>;

async function open(siteId?: string, first?: Options['first']) {
  const onSelect = jest.fn();
  const selectedTeamId = seedId('team', 3);
  const params = { siteId, selectedTeamId, onSelect };
  const app = await openScreen('RoutineTeamSelect', params, { first });
  return {
    ...app,
    onSelect,
    async search(term: string) {
      fireEvent.changeText(screen.getByLabelText('Search'), term);
      await app.wait(500);
    },
  };
}

const listed = () =>
  ['Assembly improvers', 'Everywhere', 'Leipzig pioneers', 'Paint shop'].filter((name) =>
    screen.queryByText(name),
  );

it.each([
  [
    'a site, and those of every site',
    seedId('site', 1),
    ['Assembly improvers', 'Everywhere', 'Paint shop'],
  ],
  ['every site only, without one', undefined, ['Everywhere']],
])('offers the teams of %s', async (_, siteId, teams) => {
  await open(siteId, async ({ run }) => run(fetchList()));
  expect(listed()).toEqual(teams);
});

it('searches among them, and keeps the choice that it can not show', async () => {
  const { onSelect, search } = await open(seedId('site', 1));
  await search('  ');
  expect(listed()).toHaveLength(3);
  await search('paint');
  expect(listed()).toEqual(['Paint shop']);
  await search('leipzig');
  screen.getByText('Try searching with other keywords.');
  fireEvent.press(screen.getByText('Apply'));
  expect(onSelect).toHaveBeenCalledWith(seedId('team', 3));
});

it('offline, with nothing stored, says that they could not be had', async () => {
  const { sent } = await open(seedId('site', 1), async ({ world }) => {
    world.isOffline = true;
    await world.pass(30_000);
  });
  screen.getByText('This could not be loaded');
  expect(sent()).toEqual([]);
});
