import * as findings from 'app/data/findings/actions';
import type { Finding } from 'app/data/findings/types';
import { recordOf, recordsOf, type Given, type Read } from 'app/data/framework';
import type { ChecklistItem, RoutineChecklist } from 'app/data/checklists/types';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { documentsFolder, writeText } from 'app/platform/files';
import { setActiveFinding } from 'app/state/appState/actions';
import type { Id } from 'app/utils/types';

import { ALDER, seedId, seedIds } from '../../../backend/seed/ids';
import { alerts, startSignedIn } from '../../../tests/support/app';
import type { Fault } from '../../../tests/support/world';
import { forgetUploads, reenqueueJob } from '../actions';
import { entityRemoteId, entitySyncStatus, hasPendingJobs, jobError } from '../selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await app.run(routines.fetchSingle(id));
  app.sent();
});

const id = seedId('routine', 1);
const definition = seedId('routineDefinition', 1);
const shown = (of = id) => routineById(app.state(), of)!;
const server = (of = id) => app.world.db.routines.get(of);
const findingsOf = (routine = id) =>
  app.world.db.findings.all().filter((one) => one.routine === routine);
const textsOf = (routine = id) => findingsOf(routine).map(({ situation }) => situation);
const answersOf = (routine = id) =>
  app.world.db.checklistResponses.get(server(routine).checklistResponse!).items;

const change = (changes: Given<Routine>, seen = shown()) =>
  app.store.dispatch(routines.update({ ...seen, ...changes }, seen));

/** The checklist as its screen hands it over, with this answer in it. */
function answered(routine: Read<Routine>, item: Id, response: string): Given<RoutineChecklist> {
  const blank = recordOf(routine.checklist)!;
  const { id: given, items } = recordOf(routine.checklistResponse) ?? {
    ...blank,
    id: 'local-answers',
  };
  const answer = (one: (typeof items)[number]) => (one.id === item ? { ...one, response } : one);
  return { ...blank, id: given, items: items.map(answer) };
}

async function takePhoto(name: string): Promise<string> {
  await writeText(documentsFolder + name, name);
  return documentsFolder + name;
}
const photoNames = (ids: Id[]) => ids.map((one) => app.world.db.media.get(one).originalFileName);

/** What Ben does on his own device. */
function ben<Answer>(method: string, path: string, body?: object): Promise<Answer> {
  app.world.db.sessions.set('ben', seedId('account', 2));
  return app.world.ask(method, `/organizations/${ALDER}/${path}`, 'ben', body) as Promise<Answer>;
}

const raise = (situation: string, own: object = {}) =>
  app.store.dispatch(
    findings.create({
      id: `local-${situation}`,
      routine: id,
      situation,
      dueDate: null,
      assignees: [],
      media: [],
      teskType: 'QuickAction',
      ...own,
    }),
  );

const editFinding = (finding: Id, changes: Given<Finding>) =>
  change({
    findings: recordsOf(shown().findings).map((one) =>
      one.id === finding ? { ...one, ...changes } : one,
    ),
  });

const goOnline = async () => {
  app.world.isOffline = false;
  await app.world.pass(15_000);
};

test('the work of two people comes together, and only what was taken away is gone', async () => {
  const [first, second, third, fourth] = seedIds('finding', 1, 2, 3, 4);
  const [tag, other] = seedIds('siteAttribute', 1, 2);
  server().media = seedIds('media', 28, 29);
  await app.run(routines.fetchSingle(id));

  app.world.isOffline = true;
  change({ notes: 'Oil everywhere' });
  const gone = `${documentsFolder}gone.jpg`;
  change({ media: [...shown().media.slice(1), gone, await takePhoto('mine.jpg')] });
  change({ checklistResponse: answered(shown(), 'item-2', 'A ladder') });
  change({ siteAttributes: [tag!] });
  raise('Mine');
  change({ findings: recordsOf(shown().findings).filter((one) => one.id !== first) });
  editFinding(second!, {
    assignees: [...seedIds('account', 1, 2, 3, 6, 14), seedId('account', 4)],
  });
  await app.world.pass(3 * 60 * 60_000);

  await ben('POST', 'findings', { routine: id, situation: 'His' });
  await ben('PATCH', `findings/${second}`, {
    situation: 'Put better',
    media: [seedId('media', 30)],
  });
  const { checklist } = server();
  const response = await ben<{ id: Id }>('POST', `checklists/${checklist}/responses`, {
    items: app.world.db.checklists
      .get(checklist!)
      .items.map((item) => (item.id === 'item-6' ? { ...item, response: 3 } : item)),
  });
  await ben('PATCH', `routines/${id}`, {
    status: 'completed',
    media: [...server().media, seedId('media', 30)],
    siteAttributes: [tag, other, seedId('siteAttribute', 3)],
    checklistResponse: response.id,
  });
  await goOnline();

  expect(hasPendingJobs(app.state())).toBe(false);
  expect(server()).toMatchObject({
    notes: 'Oil everywhere',
    status: 'completed',
    checklistResponse: response.id,
    siteAttributes: [tag, seedId('siteAttribute', 3)],
  });
  const [kept, mine, his] = server().media;
  expect(server().media).toHaveLength(3);
  expect([kept, his]).toEqual(seedIds('media', 29, 30));
  expect(photoNames([mine!])).toEqual(['mine.jpg']);
  expect(answersOf().flatMap((item) => item.response ?? [])).toEqual(['A ladder', 3]);
  expect(findingsOf().map((one) => one.id)).toEqual([
    second,
    third,
    fourth,
    expect.any(String),
    expect.any(String),
  ]);
  expect(textsOf().slice(3).sort()).toEqual(['His', 'Mine']);
  expect(app.world.db.findings.get(second!)).toMatchObject({
    situation: 'Put better',
    media: [seedId('media', 30)],
    assignees: seedIds('account', 1, 2, 3, 6, 14, 4),
  });
  expect(
    recordsOf(shown().findings)
      .map((one) => one.id)
      .sort(),
  ).toEqual(
    findingsOf()
      .map((one) => one.id)
      .sort(),
  );
});

test("a colleague's finding and photo, added while the answer to a change is awaited, stay", async () => {
  app.world.rule = ({ request }) => {
    if (!request.startsWith('PATCH')) return undefined;
    app.world.rule = () => undefined;
    return 'lostAnswer';
  };
  change({
    notes: 'Oil everywhere',
    media: [...shown().media, await takePhoto('mine.jpg')],
  });
  await app.world.pass(10_000);
  expect(server().notes).toBe('Oil everywhere');
  await ben('POST', 'findings', { routine: id, situation: 'His' });
  await ben('PATCH', `routines/${id}`, { media: [...server().media, seedId('media', 30)] });
  await app.world.pass(100_000);
  expect(hasPendingJobs(app.state())).toBe(false);
  expect(textsOf()).toContain('His');
  expect(server().media).toContain(seedId('media', 30));
});

test.each([
  ['a copy', [{ late: 20_000 }], 10_000],
  ['a second copy', [{ late: 20_000 }, { late: 15_000 }], 30_000],
])(
  '%s whose way took long is too old to be saved over what others did since',
  async (_, faults, ms) => {
    change({ notes: 'Oil' });
    app.world.faults.push(...faults);
    await app.world.pass(ms);
    await ben('POST', 'findings', { routine: id, situation: 'His' });
    await app.world.pass(40_000);
    expect(server().notes).toBe('Oil');
    expect(textsOf()).toContain('His');
  },
);

test("a colleague's answer, given while that to hers is awaited, stays", async () => {
  const { checklist } = server();
  const responses = `checklists/${checklist}/responses`;
  const { items } = app.world.db.checklists.get(checklist!);
  const { id: response } = await ben<{ id: Id }>('POST', responses, { items });
  await ben('PATCH', `routines/${id}`, { checklistResponse: response });
  await app.run(routines.fetchSingle(id));
  app.world.rule = ({ request }) => {
    if (!request.startsWith('PATCH')) return undefined;
    app.world.rule = () => undefined;
    return 'lostAnswer';
  };
  change({ checklistResponse: answered(shown(), 'item-2', 'A ladder') });
  await app.world.pass(10_000);
  const theirs = answersOf().map((item) =>
    item.id === 'item-6' ? { ...item, response: 3 } : item,
  );
  await ben('PATCH', `${responses}/${response}`, { items: theirs });
  await app.world.pass(100_000);
  expect(hasPendingJobs(app.state())).toBe(false);
  expect(answersOf().flatMap((item) => item.response ?? [])).toEqual(['A ladder', 3]);
});

test('what a colleague has answered since the round was opened stays beside her own answers', async () => {
  const { checklist } = server();
  const answerAll = (answers: Record<Id, ChecklistItem['response']>) =>
    app.world.db.checklists.get(checklist!).items.map((item) => ({
      ...item,
      response: answers[item.id] ?? null,
    }));
  const his = await ben<{ id: Id }>('POST', `checklists/${checklist}/responses`, {
    items: answerAll({ 'item-2': 'A ladder', 'item-4': ['option-1'], 'item-6': 3 }),
  });
  await ben('PATCH', `routines/${id}`, { status: 'completed', checklistResponse: his.id });
  const hers = { 'item-2': 'Two pallets', 'item-4': ['option-3'], 'item-6': 5, 'item-7': 8 };
  const items = answerAll(hers) as Given<ChecklistItem>[];
  change({ status: 'completed', checklistResponse: { id: 'local-hers', items } });
  await app.world.pass(8_000);
  expect(server().checklistResponse).toBe(his.id);
  expect(answersOf().flatMap(({ response }) => [response ?? []])).toEqual([
    [],
    'A ladder\nTwo pallets',
    [],
    ['option-3', 'option-1'],
    [],
    3,
    8,
  ]);
});

test('changes made offline go out as one, with the whole routine, related records as ids', async () => {
  const [tag, other] = seedIds('siteAttribute', 1, 2);
  app.world.isOffline = true;
  for (const notes of ['One', 'Two', 'Three']) change({ notes });
  change({ siteAttributes: [{ _id: other! }, tag!], selectedTeam: { id: seedId('team', 2) } });
  editFinding(seedId('finding', 2), { dueDate: null });
  const tasks = JSON.stringify(app.state().queue.jobs[id]!.tasks);
  expect(tasks.length).toBeLessThan(1_500);
  await goOnline();
  const nothing = { dueDate: null, media: [], assignees: [] };
  expect(app.sent().filter(({ request }) => request.startsWith('PATCH'))).toEqual([
    {
      request: `PATCH {o}/routines/${id}`,
      body: {
        id,
        name: '5S walk',
        notes: 'Three',
        status: 'inProgress',
        media: [],
        selectedTeam: seedId('team', 2),
        siteAttributes: [other, tag],
        checklistResponse: null,
        findings: [
          {
            id: seedId('finding', 1),
            situation: 'The emergency exit is blocked by a pallet',
            dueDate: app.world.db.findings.get(seedId('finding', 1)).dueDate,
            teskType: 'QuickAction',
            media: [seedId('media', 28)],
            assignees: [seedId('account', 1)],
          },
          {
            id: seedId('finding', 2),
            situation: 'Everybody sorts the screws differently',
            dueDate: null,
            teskType: 'ImprovementIdea',
            media: [],
            assignees: seedIds('account', 1, 2, 3, 6, 14),
          },
          {
            ...nothing,
            id: seedId('finding', 3),
            situation: 'The extinguisher cannot be reached',
            teskType: 'QuickAction',
          },
          {
            ...nothing,
            id: seedId('finding', 4),
            situation: 'The belt is frayed',
            teskType: 'QuickAction',
          },
        ],
      },
    },
  ]);
});

test('answers are sent once, even when the routine itself is refused at first', async () => {
  const before = app.world.db.checklistResponses.all().length;
  app.world.faults.push({ late: 0 }, { late: 0 }, { late: 0 }, { status: 400 });
  change({ checklistResponse: answered(shown(), 'item-2', 'A ladder') });
  await app.world.pass(8_000);
  expect(jobError(app.state(), id)).toContain('Refused');
  await app.run(reenqueueJob(id), 8_000);
  expect(app.world.db.checklistResponses.all()).toHaveLength(before + 1);
  expect(answersOf().flatMap((item) => item.response ?? [])).toEqual(['A ladder']);

  change({ checklistResponse: null });
  await app.world.pass(8_000);
  expect(answersOf().flatMap((item) => item.response ?? [])).toEqual([]);
});

test('answers get there on a line that is always slow', async () => {
  const { checklistResponse } = server();
  app.world.distance = 4_500;
  for (const response of ['Nothing', 'A ladder']) {
    change({ checklistResponse: answered(shown(), 'item-2', response) });
    await app.world.pass(4 * 60_000);
    expect(answersOf().find((one) => one.id === 'item-2')).toMatchObject({ response });
    expect(entitySyncStatus(app.state(), id)).toBe('synced');
  }
  expect(checklistResponse).toBeNull(); // the first ones make their sheet
});

test('the latest answer counts, whatever an earlier try has brought before the routine named them', async () => {
  const answer = async (response: string, fault?: Fault) => {
    app.world.rule = ({ request }) => {
      if (request.startsWith('PATCH {o}/routines')) return { status: 503 };
      return request.startsWith('PATCH {o}/checklists') ? fault : undefined;
    };
    change({ checklistResponse: answered(shown(), 'item-2', response) });
    await app.world.pass(20_000);
  };
  await answer('Nothing');
  await answer('A ladder', 'brokenOff');
  await answer('Nothing');
  app.world.rule = () => undefined;
  while (hasPendingJobs(app.state())) await app.world.pass(100);
  expect(answersOf().find((one) => one.id === 'item-2')).toMatchObject({ response: 'Nothing' });
});

test('what a colleague does while the answers are on their way stays', async () => {
  const { db } = app.world;
  app.world.rule = ({ request }) => {
    if (!/^POST .*responses$/.test(request) || server().checklistResponse) return undefined;
    db.findings.add({ ...findingsOf()[0]!, id: 'his', situation: 'His' });
    const sheet = db.checklists.get(server().checklist!);
    const items = sheet.items.map((item) =>
      item.id === 'item-6' ? { ...item, response: 3 } : item,
    );
    db.checklistResponses.add({ ...sheet, id: 'his-answers', items });
    server().checklistResponse = 'his-answers';
    return undefined;
  };
  change({ status: 'completed', checklistResponse: answered(shown(), 'item-2', 'A ladder') });
  await app.world.pass(15_000);
  expect(hasPendingJobs(app.state())).toBe(false);
  expect(textsOf()).toContain('His');
  expect(answersOf().flatMap((item) => item.response ?? [])).toEqual(['A ladder', 3]);
});

test('what a colleague does while a change is on its way in vain stays', async () => {
  change({ notes: 'Oil' });
  const faults = ['silence' as const];
  app.world.rule = ({ request }) => (request.startsWith('PATCH') ? faults.shift() : undefined);
  await app.world.pass(10_000);
  expect(faults).toEqual([]);
  await ben('POST', 'findings', { routine: id, situation: 'His' });
  await ben('PATCH', `routines/${id}`, { siteAttributes: [seedId('siteAttribute', 3)] });
  await app.world.pass(60_000);
  expect(hasPendingJobs(app.state())).toBe(false);
  expect(textsOf()).toContain('His');
  expect(server().siteAttributes).toEqual([seedId('siteAttribute', 3)]);
});

test('a finding that a colleague deletes meanwhile does not hold the others up', async () => {
  editFinding(seedId('finding', 2), { situation: 'Put better' });
  app.world.rule = ({ request }) => {
    const gone = findingsOf().find((one) => one.id === seedId('finding', 1));
    if (request.startsWith('PATCH') && gone) app.world.db.findings.remove(gone.id);
    return undefined;
  };
  await app.world.pass(10_000);
  expect(textsOf()).toContain('Put better');
  expect(jobError(app.state(), id)).toBeFalsy();
});

test('a copy that was not the one in hand takes nothing away', async () => {
  const old = shown();
  await ben('POST', 'findings', { routine: id, situation: 'His' });
  await ben('PATCH', `routines/${id}`, { status: 'completed', notes: 'His' });
  await app.run(routines.fetchSingle(id));
  await app.run(routines.update({ ...old, name: 'Evening walk' }), 8_000);
  expect(server()).toMatchObject({ name: 'Evening walk', status: 'completed', notes: 'His' });
  expect(textsOf()).toContain('His');

  // Here it is still listed, but by its id alone.
  const seen = shown();
  app.store.dispatch(findings.deleteSingle(seedId('finding', 1)));
  app.store.dispatch(routines.update({ ...shown(), name: 'Walk' }, seen));
  await app.world.pass(8_000);
  expect(findingsOf()).toHaveLength(5);

  change({ notes: '', selectedTeam: null });
  await app.world.pass(8_000);
  expect(server()).toMatchObject({ notes: '', selectedTeam: null });
});

describe('a routine that was started offline', () => {
  let local: Id;
  let seen: Read<Routine>;
  beforeEach(() => {
    app.world.isOffline = true;
    app.store.dispatch(routines.create({ routineDefinition: definition, name: 'Walk' }));
    local = app.state().appState.activeRoutineId;
    raise('Mine', { routine: local });
    seen = shown(local);
  });
  const remote = () => entityRemoteId(app.state(), local)!;

  test('is reached by a screen that still knows it by its old id', async () => {
    await goOnline();
    change({ notes: 'Late' }, seen);
    raise('Late', { routine: local });
    change(
      { findings: recordsOf(seen.findings).map((one) => ({ ...one, situation: 'Better' })) },
      seen,
    );
    expect(shown(remote())).toMatchObject({
      notes: 'Late',
      findings: [{ situation: 'Better' }, {}],
    });
    await app.world.pass(15_000);
    expect(server(remote()).notes).toBe('Late');
    expect(textsOf(remote())).toEqual(['Better', 'Late']);
    expect(Object.keys(app.state().data.routines).sort()).toEqual([id, remote()].sort());
    expect(entitySyncStatus(app.state(), local)).toBe('synced');
    expect(Object.keys(app.state().queue.jobs)).not.toContain(remote());
  });

  test('takes its findings along as they are by then', async () => {
    raise('Gone', { routine: local });
    const [mine] = recordsOf(shown(local).findings);
    change({ findings: [{ ...mine, situation: 'Better' }] }, shown(local));
    app.store.dispatch(findings.deleteSingle('local-Gone'));
    await goOnline();
    expect(textsOf(remote())).toEqual(['Better']);
    expect(app.sent().filter(({ request }) => request.startsWith('PATCH'))).toHaveLength(1);
  });

  test('loses a finding that she deletes on its way, though the answer names its photo by the id', async () => {
    app.world.isGrudging = true;
    raise('Gone', { routine: local, media: [await takePhoto('gone.jpg')] });
    const isSaving = () => [...app.world.underWay].some(({ request }) => /^PATCH/.test(request));
    app.world.rule = ({ request }) => (/^PATCH/.test(request) ? { late: 5_000 } : undefined);
    app.world.isOffline = false;
    while (!isSaving()) await app.world.pass(500);
    change({ findings: recordsOf(seen.findings) }, shown(remote()));
    await app.world.pass(60_000);
    expect(textsOf(remote())).toEqual(['Mine']);
  });

  test.each([
    ['the routine', ['POST {o}/routines']],
    [
      'the routine, and then its copy,',
      ['POST {o}/routines', ...Array(2).fill('GET {o}/routines/')],
    ],
    ['its changes', ['PATCH {o}/routines/']],
  ])('is there once when the answer to %s is lost', async (_, lost) => {
    raise('Mine', { id: 'local-again', routine: local });
    const before = app.world.db.routines.all().length;
    app.world.rule = ({ request }) => {
      if (!lost[0] || !request.startsWith(lost[0])) return undefined;
      lost.shift();
      return 'brokenOff';
    };
    await goOnline();
    await app.world.pass(60_000);
    expect(app.world.db.routines.all()).toHaveLength(before + 1);
    expect(textsOf(remote())).toEqual(['Mine', 'Mine']);
    expect(entitySyncStatus(app.state(), local)).toBe('synced');
  });

  test('is looked for in a list that ends, though the back end gives the same page each time', async () => {
    const { createdBy, name } = server();
    const createdAt = new Date(Date.now() + 3_600_000).toISOString();
    const results = [{ id: 'other', name, createdBy, createdAt }];
    const faults = ['silence' as const];
    app.world.rule = ({ request }) => {
      if (request.startsWith('POST {o}/routines')) return faults.shift();
      return request.includes('/routines?') ? { status: 200, body: { results } } : undefined;
    };
    await goOnline();
    await app.world.pass(60_000);
    expect(server(remote()).name).toBe('Walk');
    const pages = app.sent().filter(({ request }) => request.includes('/routines?'));
    expect(pages.map(({ request }) => /skip=(\d)/.exec(request)![1])).toEqual(['0', '1', '0', '1']);
  });

  test('knows what it has sent, whatever was done to it since', async () => {
    raise('Gone', { routine: local });
    app.world.faults.push({ late: 0 }, { late: 0 }, 'lostAnswer');
    await goOnline();
    expect(textsOf(remote())).toEqual(['Mine', 'Gone']);
    const [mine] = recordsOf(shown(remote()).findings);
    change({ findings: [{ ...mine, situation: 'Better' }] }, shown(remote()));
    await app.world.pass(200_000);
    expect(textsOf(remote())).toEqual(['Better']);
  });

  test('goes without a team that was deleted since, and so do later changes', async () => {
    const [first, second] = seedIds('team', 1, 4);
    change({ selectedTeam: { id: second! } }, shown(local));
    const withTeam = { routineDefinition: definition, name: 'Late walk', selectedTeam: first };
    app.store.dispatch(routines.create(withTeam));
    const late = app.state().appState.activeRoutineId;
    for (const team of [first!, second!]) app.world.db.teams.remove(team);
    await goOnline();
    expect(hasPendingJobs(app.state())).toBe(false);
    expect(textsOf(remote())).toEqual(['Mine']);
    expect(server(entityRemoteId(app.state(), late)!).selectedTeam).toBeNull();
  });

  test('shows no error once all is sent', async () => {
    app.world.faults.push({ late: 0 }, { status: 400 });
    await goOnline();
    expect(entitySyncStatus(app.state(), remote())).toBe('error');
    change({ notes: 'More' }, shown(remote()));
    await app.world.pass(15_000);
    expect([local, remote()].map((one) => entitySyncStatus(app.state(), one))).toEqual([
      'synced',
      'synced',
    ]);
  });
});

describe('a finding that waits on its own', () => {
  const edit = (changes: Given<Finding>) => editFinding('local-Mine', changes);
  const remove = () => {
    change({ findings: recordsOf(shown().findings).filter((one) => one.id !== 'local-Mine') });
    app.store.dispatch(findings.deleteSingle('local-Mine'));
  };
  const posts = () =>
    app.sent().flatMap(({ request, body }) => (request === 'POST {o}/findings' ? [body] : []));

  test('is sent with its edits', async () => {
    app.world.isOffline = true;
    raise('Mine', { media: [await takePhoto('gone.jpg')] });
    edit({ situation: 'Better', media: [await takePhoto('new.jpg')] });
    await goOnline();
    expect(posts()).toMatchObject([{ situation: 'Better', media: [expect.any(String)] }]);
    expect(photoNames(findingsOf().at(-1)!.media)).toEqual(['new.jpg']);
    expect(textsOf().slice(4)).toEqual(['Better']);
  });

  test('is never sent when it was removed before', async () => {
    app.world.isOffline = true;
    raise('Mine');
    remove();
    await goOnline();
    expect(posts()).toEqual([]);
    expect(recordsOf(shown().findings)).toHaveLength(4);
  });

  test.each([
    ['goes out as it was corrected', () => edit({ situation: 'Better' }), ['Better']],
    ['can still be removed', remove, []],
  ])('after a refusal it %s', async (_, act, expected) => {
    app.world.rule = ({ body }) =>
      Object(body).situation === 'Mine' ? { status: 400 } : undefined;
    raise('Mine');
    await app.world.pass(8_000);
    expect(jobError(app.state(), 'local-Mine')).toContain('Refused');
    app.sent();
    act();
    await app.world.pass(15_000);
    expect(textsOf().slice(4)).toEqual(expected);
    expect(recordsOf(shown().findings).slice(4)).toMatchObject(
      expected.map((situation) => ({ situation })),
    );
    expect(hasPendingJobs(app.state())).toBe(false);
    expect(app.sent().filter(({ request }) => request.startsWith('PATCH'))).toEqual([]);
  });

  test.each([
    ['is there once', () => undefined, ['Mine']],
    ['is there once, with the edits made since,', () => edit({ situation: 'Better' }), ['Better']],
    ['can still be removed', remove, []],
  ])('%s when the answer to it is lost', async (_, act, expected) => {
    app.world.faults.push('lostAnswer');
    raise('Mine');
    app.store.dispatch(setActiveFinding('local-Mine'));
    await app.world.pass(10_000);
    act();
    await app.world.pass(200_000);
    expect(textsOf().slice(4)).toEqual(expected);
    expect(shown().findings).toHaveLength(4 + expected.length);
    const [copy] = findingsOf().slice(4);
    if (copy) expect(app.state().appState.activeFindingId).toBe(copy.id);
  });

  test('keeps the order of its photos when the app ends before their ids are saved', async () => {
    const photos = [await takePhoto('first.jpg'), await takePhoto('second.jpg')];
    app.world.isOffline = true;
    raise('Mine', { media: photos.slice(0, 1) });
    edit({ media: photos });
    app.world.rule = ({ request }) => {
      if (request !== 'POST {o}/findings') return undefined;
      app.store.dispatch(forgetUploads(photos));
      return 'lostAnswer';
    };
    await goOnline();
    await app.world.pass(200_000);
    expect(
      findingsOf()
        .slice(4)
        .map(({ media }) => photoNames(media)),
    ).toEqual([['first.jpg', 'second.jpg']]);
  });

  test('keeps what was changed before and after its id was known', async () => {
    app.world.rule = ({ request }) => (request.startsWith('PATCH') ? { status: 500 } : undefined);
    app.world.faults.push('brokenOff');
    raise('Mine');
    await app.world.pass(6_000);
    edit({ situation: 'Better' });
    while (!entityRemoteId(app.state(), 'local-Mine')) await app.world.pass(1_000);
    editFinding(entityRemoteId(app.state(), 'local-Mine')!, {
      dueDate: '2031-01-01T00:00:00.000Z',
    });
    app.world.rule = () => undefined;
    await app.world.pass(200_000);
    expect(findingsOf().slice(4)).toMatchObject([
      { situation: 'Better', dueDate: '2031-01-01T00:00:00.000Z' },
    ]);
  });

  test.each([
    ['edited once more', () => edit({ situation: 'Best' }), ['Best']],
    ['removed', remove, []],
  ])('is %s while the back end is asked whether it has it', async (_, act, expected) => {
    app.world.faults.push('lostAnswer');
    raise('Mine');
    await app.world.pass(6_000);
    edit({ situation: 'Better' });
    let looks = 0;
    app.world.rule = ({ request }) => {
      // The first look is for the edit, the second for the finding.
      if (request.startsWith('GET') && ++looks === 2) act();
      return undefined;
    };
    await app.world.pass(200_000);
    expect(looks).toBeGreaterThan(1);
    expect(textsOf().slice(4)).toEqual(expected);
  });

  test.each([
    ['the queue', () => undefined, ['5S walk']],
    ['a screen', () => app.run(routines.fetchSingle(id)), []],
  ])(
    'goes with its routine when a colleague deletes that, which %s tells once',
    async (_, look, name) => {
      app.world.isOffline = true;
      raise('Mine');
      raise('Another');
      change({ notes: 'Oil' });
      await ben('DELETE', `routines/${id}`);
      app.world.isOffline = false;
      await look();
      await goOnline();
      expect(hasPendingJobs(app.state())).toBe(false);
      expect(app.state().data.routines[id]).toBeUndefined();
      expect(alerts()).toEqual([
        [
          'Routine deleted: It looks like this Routine has been deleted by someone in your Organization.',
          ...name,
          'These Findings could not be sent:',
          'Mine\nAnother',
        ].join('\n\n'),
      ]);
    },
  );
});

test('whoever has changed a finding that a colleague deletes is told', async () => {
  app.world.isOffline = true;
  const [gone, other] = seedIds('finding', 1, 2);
  editFinding(gone!, { situation: 'Put better' });
  editFinding(other!, { situation: 'Put better too' });
  app.world.db.findings.remove(gone!);
  await goOnline();
  expect(textsOf()).toContain('Put better too');
  expect(app.state().data.findings[gone!]).toBeUndefined();
  expect(alerts()).toEqual([
    'Finding deleted: It looks like this Finding has been deleted by someone in your Organization.\n\nPut better',
  ]);
});

test.each([
  ['had to be made', 0],
  ['has yet to be made', 6_000],
])(
  "a colleague's finding that %s once more takes the edits under its earlier id",
  async (_, ms) => {
    const his = { routine: id, situation: 'His' };
    const first = await ben<Finding>('POST', 'findings', his);
    await app.run(routines.fetchSingle(id));
    await ben('PATCH', `routines/${id}`, {
      findings: findingsOf().flatMap((one) => (one.id === first.id ? [] : { id: one.id })),
    });
    app.store.dispatch(setActiveFinding(first.id));
    const makeAgain = () => ben<Finding>('POST', 'findings', his);
    const made = ms === 0 ? await makeAgain() : undefined;
    editFinding(first.id, { dueDate: '2026-05-05T12:00:00.000Z' });
    await app.world.pass(ms);
    const again = made ?? (await makeAgain());
    await app.world.pass(15_000);

    expect(alerts()).toEqual([]);
    const dates = (all: readonly { situation: string; dueDate?: unknown }[]) =>
      all.flatMap(({ situation, dueDate }) => (situation === 'His' ? dueDate : []));
    expect(dates(findingsOf())).toEqual(['2026-05-05T12:00:00.000Z']);
    expect(dates(recordsOf(shown().findings))).toEqual(['2026-05-05T12:00:00.000Z']);
    expect(app.state().appState.activeFindingId).toBe(again.id);
  },
);

test('an edit that has become void takes nothing along that a colleague raised in that moment', async () => {
  const gone = seedId('finding', 1);
  editFinding(gone, { situation: 'Put better' });
  app.world.db.findings.remove(gone);
  app.world.rule = ({ request }) => {
    const copy = findingsOf()[0]!;
    if (request.startsWith('PATCH')) app.world.db.findings.add({ ...copy, id: 'his' });
    return undefined;
  };
  await app.world.pass(10_000);
  expect(alerts()).toHaveLength(1);
  expect(app.sent().filter(({ request }) => request.startsWith('PATCH'))).toEqual([]);
  expect([hasPendingJobs(app.state()), findingsOf().length]).toEqual([false, 3]);
  expect(recordsOf(shown().findings)).toHaveLength(3);
});

test('a routine that the person deletes while a change of it is under way does not come back', async () => {
  change({ notes: 'Too late' });
  app.world.rule = ({ request }) => (request.startsWith('PATCH') ? { late: 3_000 } : undefined);
  await app.world.pass(6_000);
  void app.store.dispatch(routines.deleteSingle(id));
  await app.world.pass(10_000);
  expect(app.state().data.routines[id]).toBeUndefined();
  expect(hasPendingJobs(app.state())).toBe(false);
});
