/*
 * Drives the comment workflows through a signed-in app and a simulated back end, then compares
 * what the store, the back end's records, the alerts and the sent requests hold. Before each test
 * a fresh app makes one idea, one quick action and one challenge active, because the workflows
 * read their item from the state and not from the action. Tests push faults onto a queue to spoil
 * the requests that follow, so a fault has to be pushed right before the action it is meant for.
 * The recurring rule is that a comment is written once per intention and counted once on its own
 * item, whatever happens to an answer.
 */
import * as comments from 'app/data/comments/actions';
import {
  deleteComment,
  setActiveImprovementIdea,
  setActiveQuickAction,
  setChallengeId,
} from 'app/state/appState/actions';
import type { AppAction } from 'app/state/store';

import { seedId, seedIds } from '../../backend/seed/ids';
import { alerts, logged, startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';
import {
  createImprovementIdeaComment,
  createQuickActionComment,
  fetchImprovementIdeaComments,
  fetchQuickActionComments,
} from './comments';

jest.mock('app/platform/alert');
// Jest moves these mocks above the imports, so the factory has to load the in-memory files by
// itself instead of using an imported name.
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const [idea, quickAction, challenge] = [
  seedId('idea', 14),
  seedId('quickAction', 3),
  seedId('challenge', 2),
];
const draft = { content: 'Well done', accounts: [] };
/**
 * Belongs to none of the three active items, so fetching their threads must leave it alone.
 */
const other = { _id: 'of another item', commentable: 'another' };

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await app.loadItems();
  app.store.dispatch(setActiveImprovementIdea(idea));
  app.store.dispatch(setActiveQuickAction(quickAction));
  app.store.dispatch(setChallengeId(challenge));
});

/**
 * Ids of all stored comments, whichever item they belong to. They are sorted, so comparisons don't
 * depend on the order of storing.
 */
const thread = () => Object.keys(app.state().data.comments).sort();

// Each row gives a name, the fetch, the path it must ask for and the ids it must find. The quick
// action has no comments and so covers the empty thread.
test.each<[string, AppAction, string, string[]]>([
  [
    'idea',
    fetchImprovementIdeaComments(),
    `tesks/${idea}`,
    seedIds('comment', 1, 2, 3, 4, 5, 6, 7),
  ],
  ['quick action', fetchQuickActionComments(), `quick-actions/${quickAction}`, []],
  [
    'challenge',
    comments.fetchChallengeCommentsList(),
    `challenges/${challenge}`,
    seedIds('comment', 8, 9),
  ],
])(
  'the thread of an %s takes the place of its own, and of no other',
  async (_, fetch, path, found) => {
    const [, commentable] = path.split('/');
    // The first comment claims to be in the fetched thread, but the back end doesn't have it, so
    // it must vanish. The second is in another thread and must stay.
    app.store.dispatch(comments.saveNews([{ _id: 'deleted since', commentable }, other]));
    await app.run(fetch);
    expect(app.sent()).toEqual([{ request: `GET {o}/${path}/comments/` }]);
    expect(thread()).toEqual([...found, other._id]);

    // A failed fetch must leave the stored thread as it was. Only the threads with 7 and 2
    // comments raise an alert.
    app.world.faults.push({ status: 500 });
    await app.run(fetch);
    expect(thread()).toEqual([...found, other._id]);
    // An empty thread says it in the place of its comments.
    const told = 'Error: There was an error fetching the comments of this tesk, please try again.';
    expect(alerts()).toEqual(found.length > 0 ? [told] : []);
  },
);

test('so many threads stay, those that were fetched last', async () => {
  // Twelve threads of one comment each, with the fetched one, make 13. Ten may remain, among them
  // the last one saved and the one just fetched.
  const others = Array.from({ length: 12 }, (_, i) => ({ _id: `c${i}`, commentable: `item ${i}` }));
  app.store.dispatch(comments.saveNews(others));
  await app.run(comments.fetchChallengeCommentsList());
  const items = Object.values(app.state().data.comments).map(({ commentable }) => commentable);
  expect(new Set(items).size).toBe(10);
  expect(items).toEqual(expect.arrayContaining(['item 11', challenge]));
});

test('an older list takes away no comment made, and brings back none deleted, since it was asked for', async () => {
  await app.run(fetchImprovementIdeaComments());
  // The answer to this second fetch is held back for a second, so it describes the thread as it
  // was before the creation and the deletion below.
  app.world.faults.push({ late: 1000 });
  await app.run(fetchImprovementIdeaComments());
  await app.run(createImprovementIdeaComment(draft));
  await app.run(deleteComment(seedId('comment', 1)));
  const shown = thread();
  // Seven seeded comments, one more made and one deleted: 7 + 1 - 1 = 7.
  expect(shown).toHaveLength(7);
  await app.world.pass(1000);
  expect(thread()).toEqual(shown);
});

test.each<[string, AppAction, () => number | undefined, number]>([
  [
    'idea',
    createImprovementIdeaComment(draft),
    () => app.state().data.tesks[idea]?.commentsTotal,
    1,
  ],
  [
    'quick action',
    createQuickActionComment(draft),
    () => app.state().data.quickActions[quickAction]?.totalComments,
    1,
  ],
  ['challenge', comments.createChallengeComment(draft), () => undefined, 0],
])('a comment on an %s is stored once it is accepted, and counted', async (_, create, count) => {
  // Undefined for the challenge, which keeps no count of its comments.
  const before = count();
  app.world.faults.push({ status: 400 });
  await app.run(create);
  expect(alerts()).toEqual([
    'Error: There was an error creating the comment for this tesk, please try again.',
  ]);
  expect([thread(), count()]).toEqual([[], before]);

  // Discards the requests of the refused try, whose body is the same draft, so that the next
  // reading shows the second try alone.
  app.sent();
  await app.run(create);
  expect(app.sent().flatMap(({ body }) => body ?? [])).toEqual([draft]);
  const said = Object.values(app.state().data.comments).map(({ content }) => content);
  // The thread is fetched once more after a creation, and that list holds the new comment too. It
  // must not be stored twice.
  expect(said.filter((content) => content === 'Well done')).toHaveLength(1);
  expect(count()).toBe(before === undefined ? undefined : before + 1);
});

// The faults meet the requests in this order, beginning with the creation. The last column holds
// the titles of the alerts: none when the workflow finds out by itself that the comment has
// arrived, one when the writer has to try again.
test.each<[string, Fault[], string[]]>([
  ['its answer gets lost', ['brokenOff'], []],
  ['the line is dead for a while', ['brokenOff', 'silence', 'silence'], ['Error']],
  ['a gateway answers in its place', [{ status: 502, body: '<html></html>' }], ['Error']],
  ['a guest network says yes to everything', [{ status: 200, body: {} }], ['Error']],
])('a comment arrives once when %s', async (_, faults, told) => {
  const written = () =>
    app.world.db.comments.all().filter(({ content }) => content === 'Well done');
  const { commentsTotal } = app.state().data.tesks[idea]!;
  // Fetched before the faults are queued, so that none of them is spent on this request.
  await app.run(fetchImprovementIdeaComments());
  app.world.faults.push(...faults);
  // The workflow repeats its requests for a while before it gives up, hence the 70 seconds of
  // simulated time.
  await app.run(createImprovementIdeaComment(draft), 70_000);
  expect(alerts().map((text) => text.split(':')[0])).toEqual(told);
  // A copy, as if the same words were typed again: the earlier try has to be recognised by its
  // text, not by the identity of the draft.
  if (told.length > 0) await app.run(createImprovementIdeaComment({ ...draft }));
  expect(written()).toHaveLength(1);
  expect(thread()).toContain(written()[0]!.id);
  expect(app.state().data.tesks[idea]!.commentsTotal).toBe(commentsTotal! + 1);

  // The same words need not mean the same thing.
  await app.run(createImprovementIdeaComment({ ...draft }));
  expect(written()).toHaveLength(2);
});

test.each([-1, 1])('a comment arrives once, though the clock is %i days off', async (days) => {
  // A whole day in milliseconds, ahead or behind. The time at which a comment was made helps to
  // recognise it, so a wrong device clock must not hide the one that arrived.
  app.world.clockLead = days * 24 * 3_600_000;
  await app.run(fetchImprovementIdeaComments());
  app.world.faults.push('brokenOff');
  await app.run(createImprovementIdeaComment({ ...draft, content: `After ${days}` }));
  expect(alerts()).toEqual([]);
});

test('a comment arrives once although the answers tell the time no more', async () => {
  app.world.ways.hideDates = true;
  await app.world.pass(10 * 60_000);
  app.world.faults.push('brokenOff', 'silence', 'silence');
  await app.run(createImprovementIdeaComment(draft), 70_000);
  await app.run(createImprovementIdeaComment({ ...draft }));
  const written = app.world.db.comments.all().filter(({ content }) => content === 'Well done');
  expect(written).toHaveLength(1);
});

test('the same words sent twice at once arrive twice, though the second got lost on its way', async () => {
  const written = () =>
    app.world.db.comments.all().filter(({ content }) => content === 'Well done');
  // The first creation arrives but is answered after a second, and the second is turned away by a
  // gateway after two.
  app.world.faults.push({ late: 1000 }, { status: 502, body: '<html></html>', slow: 2000 });
  app.store.dispatch(createImprovementIdeaComment(draft));
  await app.run(createImprovementIdeaComment({ ...draft }), 5000);
  // The one comment in the list belongs to the first sending. The second must not take it for its
  // own, or the writer would never learn of the loss.
  expect(written()).toHaveLength(1);
  expect(alerts()).toHaveLength(1); // she is told, and sends it again
  await app.run(createImprovementIdeaComment({ ...draft }), 10_000);
  expect(written()).toHaveLength(2);
});

test('who says something hears what colleagues have said since; all else stays as it is shown', async () => {
  const read = seedId('comment', 5);
  await app.run(fetchImprovementIdeaComments());
  await app.run(comments.translateComment(read));
  const said = { ...app.world.db.comments.get(read), id: 'news', content: 'It works' };
  app.world.db.comments.add(said);
  // Lists now lag behind, so one fetched after a creation may lack the comment just made, which
  // has to stay all the same.
  app.world.ways.listsLag = 1000;
  await app.run(createImprovementIdeaComment(draft));
  await app.run(createImprovementIdeaComment({ ...draft, content: 'Thank you' }));
  const shown = Object.values(app.state().data.comments).map(({ content }) => content);
  expect(shown).toEqual(expect.arrayContaining(['It works', 'Well done', 'Thank you']));
  // The fetched list carries the original text of this comment, yet the translation on display
  // must survive.
  expect(app.state().data.comments[read]!.content).toMatch(/^\[en\]/);
  expect(app.state().data.tesks[idea]!.commentsTotal).toBe(shown.length);
});

test('a comment accepted after another idea was opened is counted where it belongs', async () => {
  const other = seedId('idea', 1);
  const counts = () => [idea, other].map((id) => app.state().data.tesks[id]!.commentsTotal);
  const [before, others] = counts();
  app.world.faults.push({ late: 1000 });
  await app.run(createImprovementIdeaComment(draft));
  app.store.dispatch(setActiveImprovementIdea(other));
  await app.world.pass(1000);
  expect(counts()).toEqual([before! + 1, others]);
  // Nothing else is stored: the search for news is skipped once another item is active, and no
  // thread was fetched before.
  expect(Object.values(app.state().data.comments)).toMatchObject([{ commentable: idea }]);
});

test('a comment goes when the back end has deleted it', async () => {
  await app.run(fetchImprovementIdeaComments());
  const id = seedId('comment', 1);
  const count = () => app.state().data.tesks[idea]!.commentsTotal;
  const before = count()!;
  // After a refused deletion both the comment and the count must be as before.
  app.world.faults.push({ status: 500 });
  await app.run(deleteComment(id));
  expect(thread()).toContain(id);
  expect(count()).toBe(before);
  expect(alerts()).toEqual([
    'Error: There was an error deleting your comment, please try again.\n\n Details: Refused \n\nLog id: log-1',
  ]);
  await app.run(deleteComment(id));
  expect(thread()).not.toContain(id);
  expect(count()).toBe(before - 1);
  // A colleague was first.
  app.world.faults.push({ status: 404 });
  const [next, ...others] = thread();
  await app.run(deleteComment(next!));
  // A comment that is already gone counts as deleted, so it leaves the thread without an alert.
  expect([alerts(), thread()]).toEqual([[], others]);
  // Another thread was opened before the answer came.
  const left = count()!;
  // The challenge's thread is fetched before this answer arrives. The idea must still lose one
  // from its count, so its id has to be known before the request goes out.
  app.world.faults.push({ late: 1000 });
  await app.run(deleteComment(others[0]!));
  await app.run(comments.fetchChallengeCommentsList());
  await app.world.pass(1000);
  expect(count()).toBe(left - 1);
});

test('a comment is translated, and its own text comes back', async () => {
  await app.run(fetchImprovementIdeaComments());
  const id = seedId('comment', 5);
  const text = () => app.state().data.comments[id]!.content;
  const own = text();
  app.world.faults.push({ status: 500 });
  await app.run(comments.translateComment(id), 500);
  expect(app.state().data.comments[id]).toMatchObject({ content: own });
  // The mark must be missing too, or the comment would pass for translated while showing its own
  // text.
  expect(app.state().data.comments[id]).not.toHaveProperty('isTranslated');
  expect(alerts()).toEqual([expect.stringContaining('error translating')]);
  await app.run(comments.translateComment(id));
  expect(app.state().data.comments[id]).toMatchObject({
    content: `[en] ${own}`,
    isTranslated: true,
  });

  // When the original can't be fetched, the translation stays and the failure is only logged,
  // without an alert.
  app.world.faults.push({ status: 500 });
  await app.run(comments.fetchSingle(id));
  expect(text()).toBe(`[en] ${own}`);
  expect(logged()).toEqual([expect.stringContaining(`Error fetching comment ${id}. Details: `)]);
  await app.run(comments.fetchSingle(id));
  expect(text()).toBe(own);
  expect(alerts()).toEqual([]);
});
