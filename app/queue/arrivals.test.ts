import { checklistResponseOf } from 'app/containers/routines/RoutineDetailScreen/Checklist/responses';
import { recognise } from 'app/data/arrivals';
import { addressFinding } from 'app/data/findings/addressFinding';
import { create as createFinding } from 'app/data/findings/actions';
import { itemIdOf } from 'app/data/findings/itemsOfFindings';
import { findingById, findingsByRoutineId } from 'app/data/findings/selectors';
import type { MediaObject } from 'app/data/photos/types';
import type { QuickAction } from 'app/data/quickActions/types';
import { create, updateSingle } from 'app/data/quickActions/actions';
import { fetchList as fetchDefinitions } from 'app/data/routineDefinitions/actions';
import { create as startRound, fetchSingle as fetchRoutine } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { documentsFolder, writeText } from 'app/platform/files';
import { REHYDRATE } from 'app/state/persistence/constants';
import { reconcilePersistedState } from 'app/state/persistence/reconcile';
import { deleteFinding, updateFinding, updateRoutine } from 'app/services/updateRoutine';
import { loginWithEmail, logout } from 'app/state/session/actions';

import { seedId } from '../../backend/seed/ids';
import { alerts, startSignedIn } from '../../tests/support/app';
import { disk } from '../../tests/support/memoryFiles';
import { startProcess } from '../../tests/support/process';
import { reenqueueJob } from './actions';
import { initialState } from './reducer';
import { entityRemoteId, hasPendingJobs } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/cipher', () => jest.requireActual('../../tests/support/plainCipher'));
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const MINUTE = 60_000;

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

const capture = (name: string, images: string[] = []) => {
  app.store.dispatch(create({ name, images, challenge: null }));
  return app.state().appState.activeQuickActionId;
};
const made = (name: string) => app.world.db.quickActions.all().filter((one) => one.name === name);

async function takePhoto(name: string) {
  await writeText(documentsFolder + name, name);
  return documentsFolder + name;
}
const namesOf = (ids: string[]) => ids.map((id) => app.world.db.media.get(id).originalFileName);

/** The app starts again with what it had saved by then. */
const restartWith = (saved: string) => {
  const payload = reconcilePersistedState(JSON.parse(saved), { queue: initialState });
  app.store.dispatch({ type: REHYDRATE, payload });
};

/** Loses the answer to the next request of this kind. */
const lose = (start: string) => {
  app.world.rule = ({ request }) => {
    if (!request.startsWith(start)) return undefined;
    app.world.rule = () => undefined;
    return 'brokenOff';
  };
};

describe('solving a finding', () => {
  const [round, id] = [seedId('routine', 1), seedId('finding', 1)];
  const solve = (media: string[] = []) =>
    app.store.dispatch(
      addressFinding({
        finding: findingById(app.state(), id)!,
        solution: { description: 'Done', media },
      }),
    ) as Promise<QuickAction | undefined>;
  beforeEach(() => app.run(fetchRoutine(round)));

  test("takes nobody's quick action of the same words, and is taken for none", async () => {
    const { situation } = findingById(app.state(), id)!;
    lose('POST {o}/quick-actions');
    const own = capture(situation);
    await app.world.pass(6_000); // its answer is lost
    lose('POST {o}/quick-actions');
    const solved = solve();
    await app.world.pass(30_000);
    const item = await solved;
    expect(
      made(situation)
        .map(({ afterPhase }) => afterPhase.solution)
        .sort(),
    ).toEqual(['', 'Done']);
    expect(entityRemoteId(app.state(), own)).not.toBe(item!.id);
    expect(hasPendingJobs(app.state())).toBe(false);
  });

  test('keeps nobody waiting for more than it takes', async () => {
    const photo = await takePhoto('solved.jpg');
    app.world.distance = 500;
    const began = Date.now();
    const seconds = solve([photo]).then(() => Math.round((Date.now() - began) / 1_000));
    await app.world.pass(20_000);
    expect(await seconds).toBe(5);
    expect(findingById(app.state(), id)!.status).toBe('completed');
  });

  test('is noted on the device before it goes out, for the app may end then', async () => {
    let saved = '';
    app.world.rule = ({ request }) => {
      if (request === 'POST {o}/quick-actions')
        saved = Buffer.from(disk.files.get('/documents/recent')!).toString();
      return undefined;
    };
    const solved = solve();
    await app.world.pass(1_000);
    expect(await solved).toBeDefined();
    expect(saved).toContain(itemIdOf(id));
  });

  test('fails when a stranger says {} to it, and goes on with the same item after a start', async () => {
    app.world.rule = ({ request }) =>
      request === 'POST {o}/quick-actions'
        ? { status: 200, body: {}, hasActed: true }
        : request.includes('/tesks/')
          ? 'brokenOff'
          : undefined;
    const { situation } = findingById(app.state(), id)!;
    const first = solve();
    await app.world.pass(1_000);
    expect(await first).toBeUndefined();
    expect(alerts()).toHaveLength(1);
    restartWith(JSON.stringify(app.state()));
    app.world.rule = () => undefined;
    const second = solve();
    await app.world.pass(1_000);
    expect(await second).toMatchObject({ afterPhase: { solution: 'Done' } });
    expect(made(situation)).toHaveLength(1);
  });
});

test('a finding that went out in other words without an answer is gone once it is removed', async () => {
  const round = seedId('routine', 1);
  await app.run(fetchRoutine(round));
  const { organization, businessUnit, country, site } = routineById(app.state(), round)!;
  const place = { routine: round, organization, businessUnit, country, site, siteAttributes: [] };
  const id = 'local-oil';
  const raised = { id, situation: 'Oil', dueDate: null, assignees: [], media: [] };
  app.world.isOffline = true;
  app.store.dispatch(createFinding({ ...raised, ...place, teskType: 'QuickAction' } as never));
  updateFinding(findingById(app.state(), id)!, { situation: 'Leak' });
  const saved = JSON.stringify(app.state());
  app.world.isOffline = false;
  app.world.rule = ({ request }) =>
    request === 'POST {o}/findings' ? 'brokenOff' : { status: 502 };
  await app.world.pass(20_000);
  const there = () => app.world.db.findings.all().filter(({ situation }) => situation === 'Leak');
  expect(there()).toHaveLength(1);
  restartWith(saved);
  deleteFinding(findingById(app.state(), id)!);
  app.world.rule = () => undefined;
  await app.world.pass(2 * MINUTE);
  expect([there(), hasPendingJobs(app.state())]).toEqual([[], false]);
});

test('what was found in a new round never stands there twice, though the app ended before it noted both', async () => {
  const routineDefinition = seedId('routineDefinition', 1);
  await app.run(fetchDefinitions({ relations: ['checklist'] }));
  app.world.isOffline = true;
  await app.run(startRound({ name: 'Walk', routineDefinition }), 100);
  const routine = app.state().appState.activeRoutineId;
  const raised = { id: 'local-oil', routine, situation: 'Oil', teskType: 'QuickAction' };
  app.store.dispatch(createFinding({ ...raised, assignees: [], media: [] } as never));
  const saved = JSON.stringify(app.state());
  app.world.isOffline = false;
  await app.world.pass(20_000);
  restartWith(saved);

  const seen = new Set<string>();
  app.store.subscribe(() =>
    queueMicrotask(() => {
      const shown = findingsByRoutineId(app.state(), app.state().appState.activeRoutineId);
      seen.add(shown.map(({ situation }) => situation).join());
    }),
  );
  app.world.distance = 300;
  await app.world.pass(MINUTE);
  expect([...seen]).toEqual(['Oil']);
  expect(hasPendingJobs(app.state())).toBe(false);
});

test('what was sent without an answer is made once, however often it is renamed and tried again', async () => {
  app.world.isOffline = true;
  const id = capture('Oil');
  app.store.dispatch(updateSingle({ name: 'Leak' }));
  app.world.isOffline = false;
  app.world.rule = ({ request }) =>
    request === 'POST {o}/quick-actions' ? 'brokenOff' : { status: 502 };
  await app.world.pass(20_000);
  expect(made('Leak')).toHaveLength(1);
  app.store.dispatch(updateSingle({ name: 'Drip' }));
  app.store.dispatch(reenqueueJob(id));
  restartWith(JSON.stringify(app.state()));
  app.world.rule = () => undefined;
  await app.world.pass(2 * MINUTE);
  expect([made('Leak').length, made('Drip').length]).toEqual([0, 1]);
});

test('a round that was walked offline is never taken for the one that she walks with her tablet', async () => {
  const routineDefinition = seedId('routineDefinition', 1);
  const name = '5S walk';
  await app.run(fetchDefinitions({ relations: ['checklist'] }));
  app.world.isOffline = true;
  await app.run(startRound({ name, routineDefinition }), 100);
  const round = routineById(app.state(), app.state().appState.activeRoutineId)!;
  const answers = { 'item-7': { response: 1, seen: undefined } };
  const checklistResponse = checklistResponseOf(round, answers);
  updateRoutine(round, { status: 'completed', checklistResponse });
  restartWith(JSON.stringify(app.state()));

  app.world.isOffline = false;
  const { db, ask } = app.world;
  const token = [...db.sessions.keys()].at(-1)!;
  const rounds = `/organizations/${db.routines.get(seedId('routine', 1)).organization}/routines`;
  const walk = await ask('POST', rounds, token, { name, routineDefinition });
  const sheet = structuredClone(db.checklists.get(seedId('checklist', 1)));
  sheet.items.find((item) => item.id === 'item-7')!.response = 9;
  db.checklistResponses.add({ ...sheet, id: 'tablet' });
  db.routines.get((walk as { id: string }).id).checklistResponse = 'tablet';
  await app.world.pass(2 * MINUTE);
  const impressions = db.checklistResponses
    .all()
    .map(({ items }) => items.find((item) => item.id === 'item-7')!.response);
  expect(impressions).toEqual([7, 9, 1]);
});

test('two findings with the same words in one round keep their own photos', async () => {
  const round = seedId('routine', 1);
  await app.run(fetchRoutine(round));
  const { organization, businessUnit, country, site } = routineById(app.state(), round)!;
  const place = { routine: round, organization, businessUnit, country, site, siteAttributes: [] };
  for (const name of ['first.jpg', 'second.jpg']) {
    const media = [await takePhoto(name)];
    const finding = { id: `local-${name}`, situation: 'Oil', dueDate: null, assignees: [], media };
    app.store.dispatch(createFinding({ ...finding, ...place, teskType: 'QuickAction' } as never));
  }
  lose('POST {o}/findings');
  await app.world.pass(40_000);
  const findings = app.world.db.findings.all().filter(({ situation }) => situation === 'Oil');
  expect(findings.map(({ media }) => namesOf(media))).toEqual([['first.jpg'], ['second.jpg']]);
  for (const name of ['first.jpg', 'second.jpg']) {
    const { media } = app.world.db.findings.get(entityRemoteId(app.state(), `local-${name}`)!);
    expect(namesOf(media)).toEqual([name]);
  }
});

test('after a sign-out a new capture is another one than that of the same name of before', async () => {
  capture('Oil');
  await app.world.pass(2 * MINUTE);
  await app.run(logout(), 1_000);
  await app.signIn('anna@example.com');
  app.world.rule = ({ request }) =>
    request.startsWith('POST') ? { status: 502, body: '' } : undefined;
  capture('Oil');
  await app.world.pass(6_000);
  app.world.rule = () => undefined;
  await app.world.pass(20_000);
  expect(made('Oil')).toHaveLength(2);
});

test('what a full phone has sent does not go out again after the next start', async () => {
  app.world.isOffline = true;
  for (let i = 0; i < 10; i++)
    capture(i % 2 ? 'Oil' : 'Leak', i < 5 ? [await takePhoto(`${i}.jpg`)] : []);
  const saved = JSON.stringify(app.state()); // nothing after this finds room
  app.world.isOffline = false;
  await app.world.pass(MINUTE);
  restartWith(saved);
  await app.world.pass(MINUTE);
  expect(hasPendingJobs(app.state())).toBe(false);
  expect([made('Oil').length, made('Leak').length]).toEqual([5, 5]);
});

test('what is captured offline after a start with a wrong clock is made once', async () => {
  const { world } = app;
  world.isOffline = true;
  await world.pass(1_000);
  await world.end();
  const day = 24 * 60 * MINUTE;
  jest.setSystemTime(Date.now() + day);
  world.clockLead -= day;
  const store = startProcess();
  await world.pass(1_000);
  store.dispatch(create({ name: 'Oil', images: [], challenge: null }));
  world.isOffline = false;
  lose('POST {o}/quick-actions');
  await world.pass(2 * MINUTE);
  expect(hasPendingJobs(store.getState())).toBe(false);
  expect(made('Oil')).toHaveLength(1);
});

test('what stands still on its way as the app ends is made once', async () => {
  const { world } = app;
  let store = startProcess('anna');
  await world.pass(1_000);
  store.dispatch(loginWithEmail('anna@example.com', world.password));
  await world.pass(5_000);
  store.dispatch(create({ name: 'Oil', images: [], challenge: null }));
  const faults = [{ slow: 12_000 }];
  world.rule = ({ request }) => (request === 'POST {o}/quick-actions' ? faults.shift() : undefined);
  while (faults.length > 0) await world.pass(500);
  await world.pass(1_000); // what is older than that is saved
  store = startProcess('anna');
  await world.pass(MINUTE);
  expect(hasPendingJobs(store.getState())).toBe(false);
  expect(made('Oil')).toHaveLength(1);
});

test('a round that a full phone has sent is not taken for another one with the same words', async () => {
  const routineDefinition = seedId('routineDefinition', 1);
  const photo = await takePhoto('leak.jpg');
  app.world.isOffline = true;
  for (const media of [[photo], []]) {
    app.store.dispatch(startRound({ name: 'Walk', routineDefinition, selectedTeam: null }));
    const routine = app.state().appState.activeRoutineId;
    const finding = {
      id: `local-${media.length}`,
      situation: 'Leak',
      dueDate: null,
      media,
      routine,
    };
    app.store.dispatch(createFinding({ ...finding, teskType: 'QuickAction' } as never));
  }
  const saved = JSON.stringify(app.state()); // nothing after this finds room
  app.world.isOffline = false;
  let tries = 0; // only the second one gets through: the round without photos
  app.world.rule = ({ request }) =>
    request === 'POST {o}/routines' && ++tries !== 2 ? { status: 502 } : undefined;
  await app.world.pass(MINUTE);
  restartWith(saved);
  app.world.rule = () => undefined;
  await app.world.pass(2 * MINUTE);
  const { routines, findings } = app.world.db;
  const found = routines
    .all()
    .filter(({ name }) => name === 'Walk')
    .map(({ id }) => findings.all().filter(({ routine }) => routine === id));
  expect(found.map((all) => all.map((one) => namesOf(one.media)))).toEqual([[[]], [['leak.jpg']]]);
});

test.each([
  ['creation', () => capture('Leak')],
  ['change', () => app.store.dispatch(updateSingle({ notes: 'Hot' }))],
])("another item's answer to a %s counts as none", async (sent, act) => {
  app.store.dispatch(create({ name: 'Leak', images: [], challenge: null }));
  capture('Oil');
  await app.world.pass(20_000);
  const stranger = app.state().data.quickActions[made('Leak')[0]!.id];
  app.world.rule = ({ request }) => {
    if (request.startsWith('GET')) return undefined;
    app.world.rule = () => undefined;
    return { status: 200, body: stranger };
  };
  act();
  await app.world.pass(MINUTE);
  expect(hasPendingJobs(app.state())).toBe(false);
  const notes = [...made('Leak'), ...made('Oil')].map((one) => one.notes);
  expect(notes).toEqual(sent === 'change' ? ['', 'Hot'] : ['', '', '']);
});

test('what was made without photos is rather taken for a thing without any', () => {
  const [since, now] = ['2026-01-01T08:00:00.000Z', '2026-01-01T08:00:01.000Z'];
  const photos = [{ originalFileName: 'theirs.jpg' }] as MediaObject[];
  const sightings = [
    { thing: { id: 'older' }, text: 'Oil', createdAt: since, photos },
    { thing: { id: 'bare' }, text: 'Oil', createdAt: now },
  ];
  const bare = { id: 'capture', since, texts: ['Oil'], hasPhotos: false };
  expect(recognise(bare, sightings)).toEqual({ id: 'bare' });
});
