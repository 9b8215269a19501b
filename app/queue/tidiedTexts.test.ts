// Back ends may keep a text a little differently from how it was typed. What people write is there once all
// the same, also after a lost answer, and goes out as it was typed.
import { create as createChallenge } from 'app/data/challenges/actions';
import { create as createFinding } from 'app/data/findings/actions';
import { create as createQuickAction } from 'app/data/quickActions/actions';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { createImprovementIdeaComment } from 'app/sagas/comments';
import { updateRoutine } from 'app/services/updateRoutine';
import { setActiveImprovementIdea } from 'app/state/appState/actions';
import type { Id } from 'app/utils/types';

import { tidied } from '../../backend/grudging';
import { seedId } from '../../backend/seed/ids';
import { alerts, startSignedIn } from '../../tests/support/app';
import { hasPendingJobs } from './selectors';

jest.mock('app/platform/alert');

const id = seedId('routine', 1);
/**
 * The sentence gives the ways below something to change: an umlaut, an ampersand, curly quotes, a
 * double blank, an emoji and a blank at the end. `Wasser` is plain ASCII and survives each of
 * them, so the tests count that word.
 */
const WORDS = 'Öl & “Wasser”  👍 it’s 5 °C ';

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await app.run(routines.fetchSingle(id));
  // Called to empty the list of requests, so that what a test finds there leaves out the start and
  // the first fetch. `saves` empties it as well.
  app.sent();
});

const shown = () => routineById(app.state(), id)!;
const saves = () => app.sent().filter(({ request }) => request.startsWith('PATCH'));

/**
 * The way `escaped` spares an ampersand that is escaped already, while the one after it escapes it
 * again, so that the text grows with each save. In plain letters the emoji becomes two question
 * marks, as a pattern without the `u` flag sees its two halves.
 */
const WAYS: [string, (text: string) => string][] = [
  ['as a grudging back end does', tidied],
  ['without blanks at its ends', (text) => text.trim()],
  ['escaped', (text) => text.replace(/&(?!amp;)/g, '&amp;').replace(/[“”]/g, '&quot;')],
  ['escaped once more each time', (text) => text.replaceAll('&', '&amp;')],
  ['with numbers for signs', (text) => text.replace(/[^ -~\n]/gu, (a) => `&#${a.codePointAt(0)};`)],
  ['without accents', (text) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '')],
  ['without emoji', (text) => text.replace(/[\u{10000}-\u{10FFFF}]/gu, '')],
  ['in plain letters', (text) => text.replace(/[^\x00-\x7f]/g, (a) => (a === 'Ö' ? 'O' : '?'))],
  ['on one line', (text) => text.replace(/\s+/g, ' ')],
  ['with other breaks', (text) => text.replaceAll('\n', '<br>')],
];

/** The round's checklist with this answer to its question for a text. */
function answered(response: string) {
  // Looked up afresh for each answer, since the sheet goes by `local-sheet` only until the back
  // end has made one with an id of its own.
  const { checklist, checklistResponse } = app.world.db.routines.get(id);
  const { items } = app.world.db.checklists.get(checklist!);
  return {
    id: checklistResponse ?? 'local-sheet',
    items: items.map((one) => ({ ...one, response: one.id === 'item-2' ? response : null })),
  } as never;
}

function answerThere() {
  const { checklistResponse } = app.world.db.routines.get(id);
  return app.world.db.checklistResponses.get(checklistResponse!).items[1]!.response;
}

test.each(WAYS)('notes and answers that are kept %s are there once', async (_, tidy) => {
  app.world.ways.tidy = tidy;
  const notes = `${WORDS}\n${WORDS}more `;
  updateRoutine(shown(), { notes, checklistResponse: answered(WORDS) });
  await app.world.pass(120_000);
  // `toMatchObject` also checks the length of the list: a second PATCH would mean that the altered
  // copy was taken for a change that got lost. The body still has the notes as typed.
  expect(saves()).toMatchObject([{ body: { notes } }]);
  // Words are counted and not lines, since some of the ways put both lines into one.
  expect(app.world.db.routines.get(id).notes.match(/Wasser/g)).toHaveLength(2);
  expect(String(answerThere()).match(/Wasser/g)).toHaveLength(1);
  expect(app.state().queue.sent).toEqual({});
});

test.each(WAYS)('what is kept %s is made once, though answers get lost', async (_, tidy) => {
  app.world.ways.tidy = tidy;
  const lost = new Set<string>();
  app.world.rule = ({ request }) => {
    // The left `size` is read before `add` runs, so the comparison holds just the first time a
    // request is seen: 0 < 1, then 1 < 1 for its repeat. Asking for POST first keeps other
    // requests out of `lost`.
    const isLost = request.startsWith('POST') && lost.size < lost.add(request).size;
    return isLost ? 'brokenOff' : undefined;
  };
  const { db } = app.world;
  const count = () =>
    [
      ...db.quickActions.all().map(({ name }) => name),
      ...db.findings.all().map(({ situation }) => situation),
      ...db.comments.all().map(({ content }) => content),
      ...db.challenges.all().map(({ name }) => name),
    ].filter((text) => text.includes('Wasser')).length;
  await app.run(createQuickAction({ name: WORDS, images: [], challenge: null }));
  const own = { dueDate: null, assignees: [], media: [], teskType: 'QuickAction' };
  await app.run(
    createFinding({ id: 'local-1', routine: id, situation: WORDS, ...own } as never),
    60_000,
  );
  expect(count()).toBe(2);
  await app.run(setActiveImprovementIdea(seedId('idea', 14)));
  await app.run(createImprovementIdeaComment({ content: WORDS, accounts: [] }), 20_000);
  const period = { startAt: '2026-03-01T00:00:00.000Z', endAt: '2036-04-01T00:00:00.000Z' };
  const businessUnit: Id = seedId('businessUnit', 1);
  await app.run(createChallenge({ name: WORDS, businessUnit, ...period }), 20_000);
  // One lost answer for each of the four kinds; with fewer, a single copy would prove nothing
  // about the second try.
  expect(lost.size).toBe(4);
  expect([count(), alerts()]).toEqual([4, []]);
});

test.each(['👍', '???', '漏れ', '“”'])('"%s" is said once, and stays a note', async (text) => {
  app.world.ways.tidy = tidied;
  const faults = ['brokenOff' as const, 'brokenOff' as const];
  app.world.rule = ({ request }) => (/^(POST|PATCH)/.test(request) ? faults.shift() : undefined);
  const said = () => app.world.db.comments.all().filter(({ id }) => !id.startsWith('5eed'));
  await app.run(setActiveImprovementIdea(seedId('idea', 14)));
  await app.run(createImprovementIdeaComment({ content: text, accounts: [] }), 20_000);
  expect([said().length, alerts()]).toEqual([1, []]);
  updateRoutine(shown(), { notes: text });
  await app.world.pass(60_000);
  // The new line holds the text twice, so `???` is followed by `??????`. It must neither pass for
  // the first line nor push it out.
  updateRoutine(shown(), { notes: `${shown().notes}\n${text}${text}` });
  await app.world.pass(60_000);
  expect(faults).toEqual([]);
  expect(app.world.db.routines.get(id).notes).toBe(tidied(`${text}\n${text}${text}`));
});

test.each([
  ['Pump 1-2', 'Pump 12'],
  ['Leak? ', 'Leak! '],
])('"%s" stays, though "%s" reads alike and arrives first without an answer', async (...names) => {
  app.world.ways.tidy = (text) => text.trim();
  // The first POST fails with a 500, and the second is carried out without an answer. When the
  // first name is tried again, the back end has its look-alike, which must not be taken for it.
  const faults = [{ status: 500 }, 'brokenOff' as const];
  app.world.rule = ({ request }) => (request.startsWith('POST') ? faults.shift() : undefined);
  for (const name of names)
    await app.run(createQuickAction({ name, images: [], challenge: null }), 0);
  await app.world.pass(60_000);
  const made = app.world.db.quickActions.all().filter(({ id }) => !id.startsWith('5eed'));
  expect(made.map(({ name }) => name).sort()).toEqual(names.map((name) => name.trim()).sort());
});

test('a changed sign goes out, also where its first request never arrives', async () => {
  app.world.ways.tidy = tidied;
  for (const sign of ['?', '!', '…', ' 👍', ' 👎 & 👍']) {
    const text = `Leak${sign}`;
    // A page of HTML is no answer from the back end, even with status 200, so the change must stay
    // in the queue. After the 503 the rule lets requests pass.
    const faults = [{ status: 200, body: '<html></html>' }, { status: 503 }];
    app.world.rule = ({ request }) =>
      /^PATCH .*routines/.test(request) ? faults.shift() : undefined;
    updateRoutine(shown(), { notes: text, checklistResponse: answered(text) });
    await app.world.pass(40_000);
    expect([app.world.db.routines.get(id).notes, answerThere()]).toEqual([
      tidied(text),
      tidied(text),
    ]);
  }
});

test('a tidied text arrives on a line that breaks off every second answer', async () => {
  app.world.ways.tidy = tidied;
  let count = 0;
  app.world.rule = ({ request }) => {
    if (!request.includes(id)) return undefined;
    // Reads count as well as writes: requests 2, 3, 4, 6 and 8 break off, while 1, 5 and 7 get
    // through.
    count += 1;
    // Nor can the copy be read after the first try.
    return count % 2 === 0 || count === 3 ? 'brokenOff' : undefined;
  };
  updateRoutine(shown(), { name: WORDS });
  await app.world.pass(5 * 60_000);
  // The kept name differs from the typed one, so sending until both are equal would never end;
  // here three saves are enough.
  expect([hasPendingJobs(app.state()), saves().length]).toEqual([false, 3]);
  expect(shown().name).toBe(tidied(WORDS));
});

test('answers get there on a line that is always slow, though their reply names pictures by id', async () => {
  app.world.ways.tidy = tidied;
  const usual = global.fetch;
  global.fetch = async (url, init) => {
    const reply = await usual(url, init);
    if (!String(url).includes('/responses')) return reply;
    // The replacer turns lists of picture objects into lists of ids at whatever depth they stand.
    // The new `Response` below takes over status and headers from the old one.
    const body = JSON.stringify(await reply.json(), (name, value) =>
      name === 'referenceMedia' ? value.map((one: { id: Id }) => one.id) : value,
    );
    return new Response(body, reply);
  };
  app.world.distance = 4_500;
  for (const text of [WORDS, 'Leak?', 'Leak!']) {
    updateRoutine(shown(), { checklistResponse: answered(text) });
    await app.world.pass(4 * 60_000);
    expect([answerThere(), hasPendingJobs(app.state())]).toEqual([tidied(text), false]);
    // One request for each answer: neither the slow line nor the ids in the reply may lead to
    // another send, even where `Leak!` differs from `Leak?` by a sign.
    expect(app.sent().filter(({ request }) => request.includes('/responses'))).toHaveLength(1);
  }
});
