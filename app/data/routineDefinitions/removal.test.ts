import { Alert } from 'react-native';
import { saveSingle as saveFinding } from 'app/data/findings/actions';
import { deleteSingle, saveList } from 'app/data/routines/actions';
import type { Routine } from 'app/data/routines/types';
import { Reporter } from 'app/utils/reporter';
import { seedId } from '../../../backend/seed/ids';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import { fetchSingle, saveList as saveDefinitions } from './actions';
import { currentUserHasAssignedRoutines, routinesAssignedToCurrentUser } from './selectors';
import type { RoutineDefinition } from './types';

const WALK = seedId('routineDefinition', 1);
const DELETED = seedId('routineDefinition', 6);

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const warn = jest.spyOn(Reporter, 'warn').mockImplementation(() => undefined);

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(async () => {
  jest.clearAllMocks();
  await backend.control({ reset: true });
});
afterAll(() => backend.stop());

/** Anna, with all routines and their findings. */
async function start() {
  const app = createDataStore(backend);
  await app.signIn('anna@example.com');
  const { results } = await app.ask<{ results: Routine[] }>('GET', '{o}/routines?limit=50');
  app.dispatch(saveList(results));
  const held = () => {
    const { findings, routineDefinitions, routines } = app.getState().data;
    const of = (id: string) => (record: { routineDefinition?: string | null }) =>
      record.routineDefinition === id;
    return (id: string) => ({
      definition: id in routineDefinitions,
      routines: Object.values(routines).filter(of(id)).length,
      findings: Object.values(findings).filter(of(id)).length,
    });
  };
  return { ...app, held: (id: string) => held()(id) };
}

test('a definition comes with its checklist, whose pictures have their own table', async () => {
  const { dispatch, getState } = await start();
  await dispatch(fetchSingle(WALK));
  const { checklists, photos, routineDefinitions } = getState().data;
  const { items } = checklists[routineDefinitions[WALK]!.checklist!]!;
  expect(items.map(({ type }) => type).slice(0, 2)).toEqual(['separator', 'text']);
  const pictures = items.flatMap((item) => item.referenceMedia);
  expect(pictures).toHaveLength(2);
  expect(pictures.every((id) => id in photos)).toBe(true);
  expect(warn).not.toHaveBeenCalled();
});

test('the definitions of the own site that list the person are the assigned ones', async () => {
  const { ask, dispatch, getState } = await start();
  expect(currentUserHasAssignedRoutines(getState())).toBe(false);
  const path = '{o}/routine-definitions?limit=50';
  dispatch(saveDefinitions((await ask<{ results: RoutineDefinition[] }>('GET', path)).results));
  const names = routinesAssignedToCurrentUser(getState()).map(({ type }) => type);
  expect(names).toContain('5s_audit');
  expect(names).not.toContain('quality_control'); // another site
  expect(names).not.toContain('communication'); // somebody else's
});

describe('a definition goes with those of its routines and findings that the back end has', () => {
  test.each([
    ['it was deleted', undefined, { definition: false, routines: 1, findings: 1 }, 0],
    ['the back end does not know it', 404, { definition: false, routines: 1, findings: 1 }, 1],
    ['but stays when the request fails', 500, { definition: true, routines: 2, findings: 2 }, 1],
  ])('%s', async (_, status, expected, warnings) => {
    const { dispatch, getState, held } = await start();
    const definition = { id: DELETED, createdAt: '2024-01-01' };
    dispatch(saveDefinitions([definition]));
    dispatch(saveList([{ id: 'r', routineDefinition: DELETED }]));
    dispatch(saveList([{ id: 'local-r', routineDefinition: DELETED }]));
    dispatch(saveFinding({ id: 'f', routineDefinition: DELETED }));
    dispatch(saveFinding({ id: 'local-f', routine: 'local-r', routineDefinition: DELETED }));
    const others = held(WALK);
    const { organization } = Object.values(getState().data.accounts)[0]!;
    const path = `/organizations/${organization}/routine-definitions/${DELETED}`;
    if (status) await backend.control({ fail: { path, status, times: 2 } });

    await dispatch(fetchSingle(DELETED));
    expect(held(DELETED)).toEqual(expected);
    expect(held(WALK)).toEqual(others);
    expect(getState().data.routines).toHaveProperty('local-r');
    expect(getState().data.findings).toHaveProperty('local-f');
    expect(warn).toHaveBeenCalledTimes(warnings);
  });
});

test('a deleted routine takes its findings along; a refused deletion says so and removes nothing', async () => {
  const { ask, dispatch, getState } = await start();
  const id = seedId('routine', 1);
  const { data } = getState();
  const ofRoutine = () =>
    Object.values(getState().data.findings).filter(({ routine }) => routine === id).length;
  expect(ofRoutine()).toBeGreaterThan(0);
  const path = `/organizations/${data.routines[id]!.organization}/routines/${id}`;
  await backend.control({
    fail: { path, status: 403, body: { message: 'Not yours', logId: '7' } },
  });

  await dispatch(deleteSingle(id));
  expect(getState().data).toBe(data);
  expect(alert.mock.calls[0]!.slice(0, 2)).toEqual(['Error', 'Not yours \n\nLog id: 7']);

  await dispatch(deleteSingle(id));
  expect(getState().data.routines).not.toHaveProperty(id);
  expect(ofRoutine()).toBe(0);
  expect(alert).toHaveBeenCalledTimes(1);
  await expect(ask('GET', `{o}/routines/${id}`)).rejects.toMatchObject({
    response: { status: 404 },
  });
});
