import { fireEvent, screen } from '@testing-library/react-native';

import * as definitions from 'app/data/routineDefinitions/actions';
import * as routines from 'app/data/routines/actions';
import { DELETE_SINGLE } from 'app/data/routines/constants';
import { routineById } from 'app/data/routines/selectors';
import { presentId } from 'app/queue/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import { updateRoutine } from 'app/services/updateRoutine';
import { fetchOrganizationTree } from 'app/state/appState/actions';
import { dayjs } from 'app/utils/dates';
import { Reporter } from 'app/utils/reporter';

import { seedId, seedIds } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));

type Params = Parameters<typeof openScreen<'RoutineEdit'>>[1];

const [walk, greasing] = seedIds('routineDefinition', 1, 2) as [string, string];

async function open(params: Params) {
  const app = await openScreen('RoutineEdit', params, {
    async first({ run, store }) {
      await run(fetchOrganizationTree());
      await store.dispatch(definitions.fetchSingle(walk));
      await store.dispatch(definitions.fetchSingle(greasing));
      await run(routines.fetchList());
    },
  });
  return {
    ...app,
    /** What the back end has once the queue has told it. */
    async onServer(name: string) {
      await app.wait(60_000);
      return app.world.db.routines.all().filter((one) => one.name === name);
    },
  };
}

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));
const seen = (texts: string[]) => texts.filter((text) => screen.queryByText(text));

it('starts a round with its team and tags, once', async () => {
  const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
  const { onServer, shown, wait } = await open({ routineDefinitionId: walk });
  const name = `5S walk - ${dayjs().format('LL')}`;
  screen.getByDisplayValue(name);

  press('Team');
  await wait();
  expect(seen(['Assembly improvers', 'Everywhere', 'Leipzig pioneers'])).toHaveLength(2);
  press('Everywhere', 'Assembly improvers', 'Apply', 'Tags', 'Area', 'Assembly line 1');
  press('Apply', 'Apply');
  expect(seen(['Assembly improvers', 'Assembly line 1'])).toHaveLength(2);

  track.mockClear();
  const start = screen.getByText('Start');
  fireEvent.press(start);
  fireEvent.press(start);
  expect(shown().routeName).toBe('RoutineDetail');
  expect(track.mock.calls).toContainEqual([
    'routineExecution.Start',
    { name, routineDefinition: walk, hasTeam: true, hasSiteAttributes: true },
  ]);
  expect(await onServer(name)).toEqual([
    expect.objectContaining({
      selectedTeam: seedId('team', 1),
      siteAttributes: seedIds('siteAttribute', 1),
    }),
  ]);
});

it('starts a round of nobody without tags, and drops what was chosen by going back', async () => {
  const { goBack, onServer, wait } = await open({ routineDefinitionId: greasing });
  press('Team');
  await wait();
  press('Everywhere');
  goBack();
  press('Start');
  expect(await onServer(`Grease the presses - ${dayjs().format('LL')}`)).toEqual([
    expect.objectContaining({ selectedTeam: null, siteAttributes: [] }),
  ]);
});

it('goes on editing the same round when the back end gets it meanwhile', async () => {
  const { onServer, run, setOffline, state, wait } = await open({ routineDefinitionId: greasing });
  await setOffline(true);
  await run(routines.create({ name: 'Night round', routineDefinition: greasing }));
  const routineId = state().appState.activeRoutineId;
  NavigationService.navigate({
    routeName: 'RoutineEdit',
    params: { routineId, routineDefinitionId: greasing },
  });
  await wait();
  press('Team');
  press('Assembly improvers', 'Apply');

  await setOffline(false);
  await wait(60_000);
  const id = presentId(state(), routineId);
  expect(id).not.toBe(routineId);
  updateRoutine(routineById(state(), id)!, { notes: 'Written since' });
  expect(seen(['Edit Routine Execution', 'Start'])).toEqual(['Edit Routine Execution']);
  press('Save');
  expect(await onServer('Night round')).toEqual([
    expect.objectContaining({ id, notes: 'Written since', selectedTeam: seedId('team', 1) }),
  ]);
});

it('leaves what colleagues changed of the round; a press takes the team away', async () => {
  const [first] = seedIds('routine', 1);
  const { onServer, wait, world } = await open({ routineId: first, routineDefinitionId: walk });
  const round = world.db.routines.get(first!);
  Object.assign(round, { name: 'Put better', siteAttributes: seedIds('siteAttribute', 1, 2, 3) });
  press('Team');
  await wait();
  press('Assembly improvers', 'Apply', 'Save');
  expect(await onServer('Put better')).toEqual([
    expect.objectContaining({
      selectedTeam: null,
      siteAttributes: seedIds('siteAttribute', 1, 2, 3),
    }),
  ]);
});

it('offers neither Save nor Start once the round is gone', async () => {
  const [first] = seedIds('routine', 1);
  const { run } = await open({ routineId: first, routineDefinitionId: walk });
  await run({ type: DELETE_SINGLE, payload: { id: first! } });
  screen.getByText('The Routine you are looking for has been removed.');
  expect(seen(['Save', 'Start'])).toEqual([]);
});
