import { fireEvent, screen } from '@testing-library/react-native';

import { fetchList as fetchGroups } from 'app/data/groups/actions';
import { fetchOrganizationCategories, fetchOrganizationTree } from 'app/state/appState/actions';
import type { RouteParams } from 'app/services/navigation/types';
import { Reporter } from 'app/utils/reporter';

import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

const none = { type: 'all', myTeams: false } as const;
const [hamburg] = [seedId('group', 1)];

async function open(params: Partial<RouteParams['FilterTesks']> = {}) {
  const setTesksLocalFilters = jest.fn();
  const setTesksLocalGroups = jest.fn();
  const app = await openScreen(
    'FilterTesks',
    { tesksLocalFilters: none, setTesksLocalFilters, setTesksLocalGroups, ...params },
    {
      async first({ run }) {
        await run(fetchGroups());
        await run(fetchOrganizationCategories());
        await run(fetchOrganizationTree());
      },
    },
  );
  const track = jest.spyOn(Reporter, 'track').mockClear();
  return {
    ...app,
    applied: () => [setTesksLocalFilters.mock.calls, setTesksLocalGroups.mock.calls].flat(2),
    tracked: () => track.mock.calls,
  };
}

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));

it('hands back the filters that were chosen, and reports them', async () => {
  const { applied, tracked, shown } = await open();
  press('Condition', 'In Progress', 'My Role', 'Is owner', 'Category', 'Waste');
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(applied()).toEqual([]);
  press('Apply');
  const filters = { type: 'all', myTeams: true, status: 'inProgress', myRole: 'my_tesks' };
  expect(applied()).toEqual([{ ...filters, category: 'waste' }, null]);
  const common = { options: 'Explore', type: 'filter', sortBy: 'createdDescending' };
  const add = ['teskType', 'status', 'category'];
  expect(tracked()).toEqual([['filter.Add', { ...common, add, collection: 'myTesks' }]]);
  expect(shown().routeName).toBe('Main');
});

it('takes either filters or a group', async () => {
  const { applied, tracked } = await open({ tesksLocalGroups: hamburg, filterTesksInitialTab: 1 });
  press('Filters');
  screen.getByText(/previous group selected/);
  press('Tesk type', 'Quick action');
  expect(screen.queryByText(/previous group selected/)).toBeNull();
  press('Groups');
  screen.getByText(/previous filter selected/);
  press('Hamburg plant');
  expect(screen.queryByText(/previous filter selected/)).toBeNull();
  press('Apply');
  expect(applied()).toEqual([none, hamburg]);
  const levels = ['businessUnits', 'countries', 'sites'];
  expect(tracked()).toEqual([['group.Add', { view: 'explore', levels }]]);
});

it('keeps the group when the type chosen is "All"', async () => {
  const { applied } = await open({ tesksLocalGroups: hamburg });
  press('Tesk type', 'All', 'Apply');
  expect(applied()).toEqual([none, hamburg]);
});

it('changes and reports nothing when it is closed', async () => {
  const { applied, tracked } = await open();
  press('Condition', 'Learned');
  fireEvent.press(screen.getByLabelText('Close'));
  expect([applied(), tracked()]).toEqual([[], []]);
});

it('shows what a group holds', async () => {
  const { shown } = await open({ filterTesksInitialTab: 1 });
  fireEvent.press(screen.getByLabelText('Details of Assembly, G4 and night shift'));
  expect(shown().routeName).toBe('GroupDetails');
  expect(['Business Unit', 'Area', 'Product', 'Other'].map((t) => !!screen.queryByText(t))).toEqual(
    [false, true, true, true],
  );
});
