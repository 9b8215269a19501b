/*
 * Runs the signed-in app against a simulated back end and checks that a finding is shown and
 * stored once, even if the answer to its creation is lost or late, or a colleague's finding was
 * made anew. Before each test the app starts afresh, fetches the round and notes in `first` how
 * many findings it has. A test then sets a fault through `app.world.rule`, raises findings here or
 * with another device, and lets time pass with `app.world.pass`. It compares what the store shows
 * with what the back end's database holds.
 */
import { doubt } from 'app/data/arrivals';
import * as findings from 'app/data/findings/actions';
import { findingsByRoutineId } from 'app/data/findings/selectors';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { documentsFolder, writeText } from 'app/platform/files';
import { deleteFinding, updateFinding, updateRoutine } from 'app/services/updateRoutine';
import { setActiveFinding } from 'app/state/appState/actions';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { ALDER, seedId } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const id = seedId('routine', 1);
const [ANNA, BEN] = [seedId('account', 1), seedId('account', 2)];

let app: Awaited<ReturnType<typeof startSignedIn>>;
let first: number;
beforeEach(async () => {
  app = await startSignedIn();
  // The fetch has to come before the count: `first` is where later tests cut the list, so that
  // `slice(first)` leaves just the findings they added.
  await app.run(routines.fetchSingle(id));
  first = shown().length;
});

const shown = () => findingsByRoutineId(app.state(), id);
const texts = () =>
  shown()
    .map(({ situation }) => situation)
    .slice(first);
/**
 * Reads the back end's records directly, so a finding stored twice is noticed even if the app
 * shows one.
 */
const there = () => app.world.db.findings.all().filter((one) => one.routine === id);

async function raise(situation: string, photo?: string) {
  const media = photo ? [documentsFolder + photo] : [];
  for (const path of media) await writeText(path, path);
  const own = { dueDate: null, assignees: [], media: media as never, teskType: 'QuickAction' };
  // Without a photo the key ends in "undefined": `raise('Oil')` gives `local-Oil-undefined`, which
  // a test below looks up in the id mapping. Raising the same words and photo twice in one test
  // would give the same id.
  const key = `local-${situation}-${photo}`;
  app.store.dispatch(findings.create({ id: key, routine: id, situation, ...own } as never));
}

/** The next findings that are sent meet with these faults. */
const troubled = (...faults: Fault[]) =>
  (app.world.rule = ({ request }) =>
    request === 'POST {o}/findings' ? faults.shift() : undefined);

/** What somebody raises with another device. */
const elsewhere = (who: Id, situation: string) => {
  // Each call gives the one session to `who`, so several people can take turns with it.
  app.world.db.sessions.set('other', who);
  const finding = { situation, routine: id, media: [], teskType: 'QuickAction' };
  return app.world.ask('POST', `/organizations/${ALDER}/findings`, 'other', finding);
};

const filters = { routineDefinition: seedId('routineDefinition', 1) };
/**
 * Functions, so that each action is made when its test runs, after the fault has struck.
 */
const roads: [string, () => AppAction][] = [
  ['a refresh of the round', () => routines.fetchSingle(id)],
  ['a list of rounds', () => routines.fetchList({ filters, sort: { limit: 50 } })],
  ['a list of findings', () => findings.fetchList({ filters, sort: { limit: 50 } })],
];

describe.each<[string, Fault]>([
  ['is lost', 'lostAnswer'],
  ['is late', { late: 25_000 }],
])('a new finding whose answer %s stands there once', (_, fault) => {
  test.each(roads)('after %s', async (__, look) => {
    // One fault is given, so the first finding sent, Oil, meets it and Dust goes through
    // untroubled.
    troubled(fault);
    await raise('Oil');
    await raise('Dust', 'dust.jpg');
    await app.world.pass(7_000);
    // Oil is stored though its answer has not come (7,000 is well short of the late 25,000). The
    // look that follows thus brings a copy of a finding that still waits here.
    expect(there().at(-1)).toMatchObject({ situation: 'Oil' });
    await app.run(look(), 1_000);
    expect(texts()).toEqual(['Oil', 'Dust']);
    expect(routineById(app.state(), id)!.findings).toHaveLength(first + 2);
    await app.world.pass(90_000);
    expect(texts()).toEqual(['Oil', 'Dust']);
    // By now a late answer has come and sending again has had its time; a second record of Oil
    // would make this `first + 3`.
    expect(there()).toHaveLength(first + 2);
  });

  test('after the round was looked at again, and after a change of it', async () => {
    updateRoutine(routineById(app.state(), id)!, { notes: 'Wet floor' });
    await app.world.pass(6_000);
    troubled(fault);
    await raise('Oil');
    // Collects every distinct list shown from here on. It starts after `raise`, so the empty list
    // before it does not count; a moment without the finding would add an empty string, a doubled
    // one "Oil,Oil".
    const seen = new Set<string>();
    const stop = app.store.subscribe(() => queueMicrotask(() => seen.add(texts().join())));
    await app.world.pass(15_000);
    updateRoutine(routineById(app.state(), id)!, { notes: 'Dry floor' });
    await app.world.pass(90_000);
    stop();
    expect([...seen]).toEqual(['Oil']);
  });
});

test.each<[string, () => void, string[]]>([
  [
    'an edit',
    () => {
      const [finding] = shown().slice(first);
      updateFinding(finding!, { situation: 'Oil below press 4' });
    },
    ['Oil below press 4'],
  ],
  ['a removal', () => deleteFinding(shown()[first]!), []],
])('%s of a finding whose answer was lost reaches the one there is', async (_, deed, left) => {
  troubled('lostAnswer');
  await raise('Oil');
  await app.world.pass(7_000);
  await app.run(routines.fetchSingle(id), 1_000);
  deed();
  // This second look must not bring back the old words or the removed finding.
  await app.run(routines.fetchSingle(id), 1_000);
  expect(texts()).toEqual(left);
  await app.world.pass(120_000);
  await app.run(routines.fetchSingle(id));
  expect(texts()).toEqual(left);
  // One record is left after the edit, none after the removal. The next check accepts any list
  // when `left` is empty, so the removal rests on this count.
  expect(there()).toHaveLength(first + left.length);
  expect(there().map(({ situation }) => situation)).toEqual(expect.arrayContaining(left));
});

test('others with the same words stay beside it, whoever raised them', async () => {
  await elsewhere(ANNA, 'Oil');
  await app.run(routines.fetchSingle(id));
  troubled('lostAnswer');
  await raise('Oil');
  await app.world.pass(7_000);
  await elsewhere(BEN, 'Oil');
  await elsewhere(ANNA, 'Oil');
  await app.run(routines.fetchSingle(id), 1_000);
  // Four in all: Anna's from before, the one raised here, and two that came after its answer was
  // lost.
  expect(texts()).toEqual(['Oil', 'Oil', 'Oil', 'Oil']);
  await app.world.pass(90_000);
  expect(texts()).toEqual(['Oil', 'Oil', 'Oil', 'Oil']);
});

test('what is changed in the moment in which a new finding arrives shows at once', async () => {
  await raise('Oil');
  await raise('Dust', 'dust.jpg');
  doubt({ id: 'local-Dust-dust.jpg' }); // as after a start of the app
  const stop = app.store.subscribe(() => {
    if (!app.state().queue.idMapping['local-Oil-undefined']) return;
    // Unsubscribes before the edit, whose own dispatch would otherwise call this listener again.
    // The microtask lets the dispatch that brought the id finish first.
    stop();
    queueMicrotask(() => updateFinding(shown()[0]!, { situation: 'Newer words' }));
  });
  await app.world.pass(5_100);
  expect(texts()).toEqual(['Oil', 'Dust']);
  // Oil has arrived and Dust still waits, yet both are shown. The edit went to `shown()[0]`, a
  // finding the round had before, so `texts()` leaves it out.
  expect(there()).toHaveLength(first + 1);
  expect(shown()[0]!.situation).toBe('Newer words');
});

test("a colleague's finding that had to be made once more takes the place of the old one", async () => {
  const { id: old } = (await elsewhere(BEN, 'Oil')) as { id: Id };
  await app.run(routines.fetchSingle(id));
  app.store.dispatch(setActiveFinding(old));
  await app.world.pass(1_000);
  app.world.db.findings.remove(old);
  const { id: again } = (await elsewhere(BEN, 'Oil')) as { id: Id };
  // Requests for a single finding get no answer, so the app has to tell from the round alone that
  // the new finding replaces the old one.
  app.world.rule = ({ request }) => (request.includes('/findings/') ? 'silence' : undefined);
  await app.run(routines.fetchSingle(id));
  expect(shown().slice(first)).toMatchObject([{ id: again }]);
  expect(app.state().appState.activeFindingId).toBe(again);
});

test("edits of a colleague's finding reach the one there is, however often that was made once more", async () => {
  const { id: old } = (await elsewhere(BEN, 'Oil')) as { id: Id };
  await app.run(routines.fetchSingle(id));
  const makeAgain = async (lost: Id) => {
    await app.world.pass(1_000);
    app.world.db.findings.remove(lost);
    return ((await elsewhere(BEN, 'Oil')) as { id: Id }).id;
  };
  const second = await makeAgain(old);
  // Every PATCH fails for now, so the due date is still waiting when the second finding gives way
  // to the third.
  app.world.rule = ({ request }) => (request.startsWith('PATCH') ? { status: 503 } : undefined);
  const dueDate = '2026-05-10T12:00:00.000Z';
  updateFinding(shown()[first]!, { dueDate });
  await app.world.pass(20_000);
  const third = await makeAgain(second);
  const situation = 'Oil below press 4';
  app.world.rule = ({ request }) => {
    if (!request.startsWith('PATCH')) return undefined;
    // Lifts the rule first, so just one PATCH sets off the new edit. That edit is made while the
    // due date is on its way, and both must end up in the third finding.
    app.world.rule = () => undefined;
    updateFinding(shown()[first]!, { situation });
    return undefined;
  };
  await app.world.pass(60_000);
  expect(app.world.db.findings.get(third)).toMatchObject({ situation, dueDate });
  expect(shown().slice(first)).toMatchObject([{ id: third, situation, dueDate }]);
});
