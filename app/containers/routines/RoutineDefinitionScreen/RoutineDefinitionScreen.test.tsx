import { fireEvent, screen } from '@testing-library/react-native';

import { fetchSingle } from 'app/data/routineDefinitions/actions';
import { fetchList } from 'app/data/routines/actions';

import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

type Options = NonNullable<Parameters<typeof openScreen>[2]>;

/** The definition is known here, as the list that leads to it shows it. */
const open = (number: number | null, { first, ...options }: Options = {}) => {
  const id = number ? seedId('routineDefinition', number) : null;
  return openScreen(
    'RoutineDefinitionDetail',
    { id },
    {
      ...options,
      async first(app) {
        if (id) await app.store.dispatch(fetchSingle(id));
        else await app.run(fetchList());
        await first?.(app);
      },
    },
  );
};

const press = (text: string) => fireEvent.press(screen.getByText(text));

it('shows what the routine consists of; whoever it is assigned to starts it', async () => {
  const { shown } = await open(1);
  for (const text of ['Manufacturing', 'Germany', 'Hamburg', 'Work Environment', 'Kira Kern'])
    screen.getByText(text);
  for (const text of ['SORT', 'Tools missing']) screen.getByText(text);
  expect(screen.queryByText('Inactive Routine.')).toBeNull();
  press('Start');
  expect(shown()).toEqual({
    routeName: 'RoutineExecutionStart',
    params: { routineDefinitionId: seedId('routineDefinition', 1) },
  });
});

it.each([
  ['its assignee', 'anna', 3, true],
  ['an administrator', 'gina', 3, true],
  ['a colleague', 'farid', 3, false],
])('says that it is inactive, and still lets start it: %s', async (_, name, number, mayStart) => {
  await open(number, { as: `${name}@example.com` });
  screen.getByText(/^Inactive Routine\./);
  expect(screen.queryAllByText('Start')).toHaveLength(mayStart ? 1 : 0);
});

it.each([
  ['5S walk', 1, seedId('routineDefinition', 1), 'The belt is frayed', '1 of 4 Findings solved'],
  ['Legacy Routines', null, 'null', 'The clock is wrong', '0 of 1 Findings solved'],
])('%s: lists what was found and every execution', async (name, number, asked, finding, solved) => {
  const { goBack, sent, shown, state } = await open(number);
  screen.getByRole('header', { name });
  const lists = sent().filter(({ request }) => request.includes('filters[routineDefinition]'));
  expect(lists.map(({ request }) => decodeURIComponent(request))).toEqual([
    expect.stringContaining(`/findings?filters[routineDefinition]=${asked}&`),
    expect.stringContaining(`/routines?filters[routineDefinition]=${asked}&`),
  ]);

  press('Findings');
  press(finding);
  expect(shown().routeName).toBe('FindingDetail');
  expect(state().data.findings[state().appState.activeFindingId]?.situation).toBe(finding);
  goBack();
  press('Executions');
  press(solved);
  expect(shown().routeName).toBe('RoutineDetail');
  expect(state().appState.activeRoutineId).toBe(seedId('routine', number ? 1 : 4));
});

it('offers no start of what has no definition', async () => {
  await open(null);
  screen.getByText(/between March and June 2021/);
  for (const text of ['Start', 'Location']) expect(screen.queryByText(text)).toBeNull();
});

it('says that it was removed once the back end does', async () => {
  await open(1, {
    async first({ world }) {
      world.db.routineDefinitions.get(seedId('routineDefinition', 1)).isDeleted = true;
    },
  });
  screen.getByText('The Routine you are looking for has been removed.');
});
