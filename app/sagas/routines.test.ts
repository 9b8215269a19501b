/*
 * Follows routines and findings through the app, from creation on the device to copies that arrive
 * late, incomplete or not at all. The tests change the simulated back end directly to play a
 * colleague, and use delays and faults to bring answers into an awkward order. They then compare
 * the store, the queue's jobs and the requests sent. Each test starts with a newly signed-in app,
 * so whatever it needs in the store has to be fetched or created first.
 */
import * as findings from 'app/data/findings/actions';
import { findingById, findingsToAddress } from 'app/data/findings/selectors';
import { fetchList as fetchDefinitions } from 'app/data/routineDefinitions/actions';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { setCurrentJob } from 'app/queue/actions';
import { deleteFinding } from 'app/services/updateRoutine';

import { seedId, seedIds } from '../../backend/seed/ids';
import { logged, startSignedIn } from '../../tests/support/app';
import { GONE } from '../../tests/support/world';

// Jest lifts these calls above the imports, so the app loads with the replacements already in
// place.
jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

const data = () => app.state().data;
/**
 * Object.values keeps the order in which the jobs were added, so jobs()[1] below is the second one
 * made.
 */
const jobs = () => Object.values(app.state().queue.jobs);
const [definition, routine] = [seedId('routineDefinition', 1), seedId('routine', 1)];
const found = (on: string, id = 'local-finding') => ({ id, routine: on, situation: 'A leak' });

test('a routine starts without a connection, with what its definition says', async () => {
  await app.run(fetchDefinitions({ relations: ['checklist'] }));
  app.store.dispatch(routines.create({ routineDefinition: definition, selectedTeam: null }));
  const id = app.state().appState.activeRoutineId;
  expect(id).toMatch(/^local-[\da-f-]{36}$/);
  const { checklist, description, organization, businessUnit, country, site } =
    data().routineDefinitions[definition]!;
  // The same object is checked twice: the queue is to send exactly this, while the stored routine
  // has the type in addition.
  const made = {
    id,
    createdBy: seedId('account', 1),
    checklist,
    description,
    findings: [],
    name: '',
    media: [],
    notes: '',
    routineDefinition: definition,
    selectedTeam: null,
    organization,
    businessUnit,
    country,
    site,
    siteAttributes: [],
  };
  expect(data().routines[id]).toEqual({ ...made, type: '5s_audit' });
  expect(jobs()).toMatchObject([{ id, entity: 'routine', tasks: [{ op: 'create', data: made }] }]);
  expect(app.routes).toMatchObject([
    { type: 'reset', index: 1, actions: [{}, { routeName: 'RoutineDetail' }] },
  ]);
});

test('a finding travels inside a routine made here, and on its own otherwise', async () => {
  app.store.dispatch(routines.create({ routineDefinition: definition }));
  const local = app.state().appState.activeRoutineId;
  // The back end does not know this routine yet, so the finding becomes a second task in the
  // routine's own job instead of a job for itself.
  app.store.dispatch(findings.create(found(local, 'local-1')));
  expect(jobs()).toMatchObject([
    {
      id: local,
      tasks: [
        { op: 'create' },
        { op: 'update', data: { findings: { 'local-1': { situation: 'A leak' } } } },
      ],
    },
  ]);
  expect(data().routines[local]!.findings).toEqual(['local-1']);

  await app.run(routines.fetchSingle(routine));
  const { siteAttributes } = routineById(app.state(), routine)!;
  app.store.dispatch(findings.create({ ...found(routine, 'local-2'), siteAttributes }));
  // This routine came from the back end, so the finding can be created by itself and gets the
  // second job.
  expect(jobs()[1]).toMatchObject({ id: 'local-2', entity: 'finding', tasks: [{ op: 'create' }] });
  expect(data().routines[routine]!.findings).toEqual([
    ...seedIds('finding', 1, 2, 3, 4),
    'local-2',
  ]);
  // The attributes were handed over as routineById gives them; the store is to hold their ids.
  expect(data().findings['local-2']!.siteAttributes).toEqual(seedIds('siteAttribute', 1, 2));
});

test('fetched routines bring their findings; those of the list are asked for once', async () => {
  await app.run(routines.fetchList({ filters: { status: 'completed' } }));
  expect(Object.keys(data().routines)).toEqual([seedId('routine', 2)]);
  app.sent();
  await app.run(findings.fetchList({ filters: { assignees: [seedId('account', 1)] } }));
  // The listed findings belong to two different routines, so the id filter appears twice and the
  // limit is 2. A request per finding would show up here as additional entries.
  expect(app.sent().map(({ request }) => request)).toEqual([
    expect.stringMatching(/^GET {o}\/findings\?filters\[assignees\]=5eed01/),
    expect.stringMatching(/^GET {o}\/routines\?(filters\[_id\]=5eed16\d{18}&){2}limit=2$/),
  ]);
  expect(data().findings[seedId('finding', 6)]).toBeDefined();
});

test('findings of many routines all arrive', async () => {
  const { db } = app.world;
  const [aRoutine, aFinding] = [db.routines.get(routine), db.findings.get(seedId('finding', 5))];
  // With one routine for each of the 25 findings, the second request has to ask for 25 routines. A
  // fixed smaller limit there would lose some of the findings.
  const wanted = Array.from({ length: 25 }, (_, i) => `finding-${i}`);
  for (const id of wanted) {
    db.routines.add({ ...aRoutine, id: `routine of ${id}` });
    db.findings.add({ ...aFinding, id, routine: `routine of ${id}`, routineDefinition: null });
  }
  const legacy = { filters: { routineDefinition: 'null' }, sort: { skip: 0, limit: 50 } };
  await app.run(findings.fetchList(legacy));
  expect(Object.keys(data().findings)).toEqual(expect.arrayContaining(wanted));
});

test.each([
  ['single', () => routines.fetchSingle(routine)],
  ['list', () => routines.fetchList()],
])('a %s fetch leaves a routine alone whose changes wait', async (_, fetch) => {
  await app.run(fetch());
  const { notes } = data().routines[routine]!;
  app.store.dispatch(setCurrentJob('another')); // keeps the queue from sending the change
  const change = { ...routineById(app.state(), routine)!, notes: 'Newer' };
  app.store.dispatch(routines.update(change));
  await app.run(fetch());
  expect(data().routines[routine]!.notes).toBe('Newer');
  // Shows that the back end's notes differ from the change. Otherwise the check above would also
  // pass if the fetch had overwritten it.
  expect(notes).not.toBe('Newer');
  await app.run(findings.fetchSingle(seedId('finding', 5)));
  expect(data().findings[seedId('finding', 5)]).toBeDefined();
});

test('a copy older than a new finding does not hide it', async () => {
  await app.run(routines.fetchSingle(routine));
  // The list answer takes 20,000 to arrive. The finding is created within the first 10,000, and
  // the second 10,000 further down brings in the older copy.
  app.world.faults.push({ late: 20_000 });
  app.store.dispatch(routines.fetchList());
  await app.run(findings.create(found(routine)), 10_000);
  const { findings: held } = data().routines[routine]!;
  expect(held).toHaveLength(5);
  // Four findings come from the seed and the fifth is the new one. Its id is no longer local, so
  // it has been created at the back end before the old copy arrives.
  expect(held.at(-1)).not.toMatch(/^local/);
  await app.world.pass(10_000);
  expect(data().routines[routine]!.findings).toEqual(held);
});

test('a copy that comes late does not bring back what was deleted meanwhile', async () => {
  await app.run(routines.fetchSingle(routine));
  app.world.faults.push({ late: 5_000 });
  app.store.dispatch(routines.fetchSingle(routine));
  // Gives the request time to leave, so that the deletion happens while the answer is on its way.
  await app.world.pass(10);
  void app.store.dispatch(routines.deleteSingle(routine));
  await app.world.pass(10_000);
  expect(data().routines).toEqual({});
});

test.each(['while that is being sent', 'after that was sent'])(
  'nor a deleted finding, when its copy comes %s',
  async (moment) => {
    await app.run(routines.fetchSingle(routine));
    const [gone, ...others] = seedIds('finding', 1, 2, 3, 4);
    const isSlow = moment === 'while that is being sent';
    // The copy of the finding takes 7,000. A PATCH slowed down by 5,000 is still under way when
    // the copy arrives; without the delay it is through by then. The 20,000 below leave room for
    // both.
    app.world.rule = ({ request }) => {
      if (request.startsWith('GET {o}/findings/')) return { late: 7_000 };
      return isSlow && request.startsWith('PATCH') ? { late: 5_000 } : undefined;
    };
    await app.run(findings.fetchSingle(gone!));
    deleteFinding(findingById(app.state(), gone)!);
    await app.world.pass(20_000);
    expect(Object.keys(data().findings).sort()).toEqual(others);
  },
);

test('a finding that a colleague has deleted goes with the next copy of its routine', async () => {
  await app.run(routines.fetchSingle(routine));
  const [gone, ...others] = seedIds('finding', 1, 2, 3, 4);
  // Removed directly in the database, so the device learns of it only through what it fetches
  // next.
  app.world.db.findings.remove(gone!);
  await app.run(routines.fetchList());
  expect(Object.keys(data().findings)).toEqual(expect.arrayContaining(others));
  expect(data().findings).not.toHaveProperty(gone!);
});

test('a list without findings takes none off its rounds, and has each looked after once', async () => {
  await app.run(routines.fetchSingle(routine));
  const [gone, ...others] = seedIds('finding', 1, 2, 3, 4);
  app.world.db.findings.remove(gone!);
  app.world.distance = 100;
  app.sent();
  let mostBeside = 0;
  // Notes how many other requests are under way whenever one comes in. The void makes the rule
  // return undefined, so it measures without changing any answer.
  app.world.rule = () => void (mostBeside = Math.max(mostBeside, app.world.underWay.size));
  for (let times = 0; times < 3; times++) {
    const { findings: _, ...bare } = data().routines[routine]!;
    // The prepared answer contains the routine without its findings field, as a list may do, and
    // it is given three times to show that the follow-up does not repeat itself.
    app.world.faults.push({ status: 200, body: { results: [bare], totalRecordsInData: 1 } });
    await app.run(routines.fetchList(), 5000);
  }
  // The finding that is gone remains in the routine as a bare id, while the other three are found
  // and appear as objects.
  expect(routineById(app.state(), routine)!.findings).toMatchObject([
    gone,
    ...others.map((id) => ({ id })),
  ]);
  const asked = app.sent().filter(({ request }) => request.startsWith('GET {o}/findings/'));
  // Two requests for the missing finding and one for each of the other three make five. The 0 says
  // that no request ever met another one under way.
  expect([asked.length, mostBeside]).toEqual([5, 0]); // the one that is gone twice

  app.world.db.findings.remove(others[0]!);
  await app.run(routines.fetchSingle(routine), 5000);
  // A routine fetched alone is taken as complete, so the finding it no longer names is dropped,
  // unlike after the lists above.
  expect(Object.keys(data().findings).sort()).toEqual(others.slice(1));
});

test("what a colleague has solved in a colleague's round waits for nobody any more", async () => {
  const [solved, gone] = seedIds('finding', 5, 2) as [string, string];
  const { db } = app.world;
  const me = seedId('account', 1);
  // Assigned to the signed-in person so that the finding appears in the list, although the round
  // belongs to somebody else.
  db.findings.get(solved).assignees = [me];
  const mine = findings.fetchList({ filters: { assignees: [me], status: 'inProgress' } });
  const isWaiting = (id: string) => findingsToAddress(app.state()).some((one) => one.id === id);
  await app.run(mine);
  expect([solved, gone].map(isWaiting)).toEqual([true, true]);
  // The two findings leave the list in different ways: one is solved by getting a tesk, the other
  // no longer exists. Neither may go on waiting.
  db.findings.get(solved).teskId = seedId('idea', 7);
  db.findings.remove(gone);
  await app.run(mine);
  expect([solved, gone].map(isWaiting)).toEqual([false, false]);
});

test('a deleted definition leaves the lists, but not the rounds and findings still to be done', async () => {
  const me = seedId('account', 1);
  const mine = fetchDefinitions({ filters: { assignees: [me], isDeleted: false } });
  await app.run(mine);
  await app.run(routines.fetchList());
  // Reducers make new objects instead of changing old ones, so this reference keeps the state from
  // before the deletion.
  const before = data();
  app.world.db.routineDefinitions.get(definition).isDeleted = true;
  await app.run(mine);
  // The query asks for definitions that are not deleted, so this one is simply absent from the
  // answer, and that absence has to be enough to remove it.
  expect(data().routineDefinitions).not.toHaveProperty(definition);
  expect([data().routines, data().findings]).toEqual([before.routines, before.findings]);
});

test('what the back end has no more goes, what only this device has stays', async () => {
  await app.run(routines.fetchSingle(routine));
  const [gone, ...others] = seedIds('finding', 1, 2, 3, 4);
  app.world.faults.push(...GONE);
  await app.run(findings.fetchSingle(gone!));
  expect(Object.keys(data().findings).sort()).toEqual(others);
  app.world.faults.push(...GONE);
  await app.run(routines.fetchSingle(routine));
  // The findings left over from the first step go together with their routine, without being asked
  // for one by one.
  expect([data().routines, data().findings]).toEqual([{}, {}]);
  expect(logged()).toEqual([
    expect.stringContaining(`Error fetching finding ${gone}. Details: `),
    expect.stringContaining(`Error fetching routine ${routine}. Details: `),
  ]);

  app.store.dispatch(routines.create({ routineDefinition: definition }));
  const local = app.state().appState.activeRoutineId;
  app.store.dispatch(findings.create(found(local)));
  app.sent();
  // The back end knows neither of the two. Had they been asked for, an answer that they do not
  // exist could have removed work held by this device alone, so no request may go out.
  await app.run(routines.fetchSingle(local));
  await app.run(findings.fetchSingle('local-finding'));
  expect(app.sent()).toEqual([]);
  expect(data().findings['local-finding']).toBeDefined();
});

test.each([
  ['Error fetching routine list. ', routines.fetchList()],
  ['Error fetching findings. ', findings.fetchList()],
  ['Error fetching routine definitions. ', fetchDefinitions()],
])('a failure is logged: %s', async (text, fetch) => {
  app.world.faults.push({ status: 500 });
  await app.run(fetch);
  // The list must hold exactly one entry: a failure passes through several layers, and it may be
  // logged by one of them only.
  expect(logged()).toEqual([expect.stringContaining(`${text}Details: `)]);
});
