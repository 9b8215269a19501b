import * as findings from 'app/data/findings/actions';
import { findingById, findingsByRoutineId } from 'app/data/findings/selectors';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { hasPendingJobs, presentId } from 'app/queue/selectors';

import { seedId, seedIds } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import { deleteFinding, updateFinding, updateRoutine } from './updateRoutine';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const seeded = seedId('routine', 1);

async function open() {
  const app = await startSignedIn();
  const routine = (id = seeded) => routineById(app.state(), id)!;
  const finding = (id: string) => findingById(app.state(), id)!;
  const raise = (id: string, on: string) => {
    const own = { dueDate: null, assignees: [], media: [], teskType: 'QuickAction' as const };
    app.store.dispatch(findings.create({ id, routine: on, situation: id, ...own }));
  };
  const onServer = (id = seeded) => app.world.db.routines.get(id);
  const sync = async () => {
    await app.world.pass(60_000);
    expect(hasPendingJobs(app.state())).toBe(false);
  };
  return { ...app, routine, finding, raise, onServer, sync };
}

it('saves from an editor that was opened before the back end had the routine', async () => {
  const { store, world, state, routine, finding, raise, onServer, sync } = await open();
  world.isOffline = true;
  store.dispatch(routines.create({ routineDefinition: seedId('routineDefinition', 1) }));
  const local = state().appState.activeRoutineId;
  raise('local-leak', local);
  const [inEditor, findingInEditor] = [routine(local), finding('local-leak')];

  world.isOffline = false;
  await sync();
  const id = presentId(state(), local);
  updateRoutine(routine(id), { notes: 'Written since' });
  raise('local-second', id);
  updateRoutine(inEditor, { name: 'Night round' });
  updateFinding(findingInEditor, { situation: 'A leak at the press' });
  await sync();

  expect(world.db.routines.all().filter((one) => one.name === 'Night round')).toHaveLength(1);
  expect(onServer(id)).toMatchObject({ name: 'Night round', notes: 'Written since' });
  const texts = findingsByRoutineId(state(), id).map(({ situation }) => situation);
  expect(texts).toEqual(['A leak at the press', 'local-second']);
});

it('changes findings while the back end has them already, but its answer is lost', async () => {
  const { store, world, state, finding, raise, sync } = await open();
  world.isOffline = true;
  store.dispatch(routines.create({ routineDefinition: seedId('routineDefinition', 1) }));
  const local = state().appState.activeRoutineId;
  for (const id of ['local-leak', 'local-gone']) raise(id, local);
  let tries = 0;
  world.rule = ({ request }) =>
    request.startsWith('PATCH {o}/routines') && tries++ === 0 ? 'lostAnswer' : undefined;
  world.isOffline = false;
  while (tries === 0) await world.pass(100);

  deleteFinding(finding('local-gone'));
  updateFinding(finding('local-leak'), { situation: 'A leak at the press' });
  const id = presentId(state(), local);
  const shown = () => findingsByRoutineId(state(), id).map(({ situation }) => situation);
  expect(shown()).toEqual(['A leak at the press']);
  await sync();
  const held = world.db.findings.all().filter(({ routine }) => routine === id);
  expect(held.map(({ situation }) => situation)).toEqual(['A leak at the press']);
  expect(shown()).toEqual(['A leak at the press']);
});

it('changes one finding; what colleagues made of the others meanwhile stays', async () => {
  const { run, world, state, routine, finding, onServer, sync } = await open();
  await run(routines.fetchSingle(seeded));
  const [first, second, third] = seedIds('finding', 1, 2, 3);
  const inEditor = finding(first!);
  const { db } = world;
  db.findings.get(first!).dueDate = '2031-01-01T00:00:00.000Z';
  db.findings.get(second!).situation = 'Put better';
  updateFinding(inEditor, { situation: 'Mine' });
  deleteFinding(finding(third!));
  expect(finding(first!).situation).toBe('Mine');
  expect(state().data.findings[third!]).toBeUndefined();
  await sync();

  expect(db.findings.get(first!)).toMatchObject({
    situation: 'Mine',
    dueDate: '2031-01-01T00:00:00.000Z',
  });
  expect(db.findings.get(second!).situation).toBe('Put better');
  const left = db.findings.all().filter((one) => one.routine === seeded);
  expect(left.map(({ id }) => id)).toEqual(seedIds('finding', 1, 2, 4));
  expect(onServer().name).toBe(routine().name);
});

it('leaves a finding of its kind that a colleague has made an item of meanwhile', async () => {
  const { run, world, finding, sync } = await open();
  await run(routines.fetchSingle(seeded));
  const [id] = seedIds('finding', 1);
  updateFinding(finding(id!), { teskType: 'ImprovementIdea', situation: 'Mine' });
  const linked = { teskId: seedId('quickAction', 1), teskType: 'QuickAction' };
  Object.assign(world.db.findings.get(id!), linked);
  await sync();
  expect(world.db.findings.get(id!)).toMatchObject({ ...linked, situation: 'Mine' });
  expect(finding(id!)).toMatchObject(linked);
});

it('leaves a finding alone whose routine is not on the device', async () => {
  const { run, world, finding, sync } = await open();
  const [id] = seedIds('finding', 1);
  await run(findings.fetchSingle(id!));
  const seen = finding(id!);
  updateFinding(seen, { situation: 'Mine' });
  deleteFinding(seen);
  expect(finding(id!)).toBe(seen);
  await sync();
  expect(world.db.findings.get(id!).situation).toBe(seen.situation);
  expect(world.db.findings.all().filter((one) => one.routine === seeded)).toHaveLength(4);
});
