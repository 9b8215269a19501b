/*
 * Drives the challenge actions through a signed-in app against a simulated back end: lists, items,
 * creating, changing and deleting. `app.run` dispatches an action and lets time pass, as much as
 * its second argument says if there is one. Queued `faults` are used up request by request, while
 * `world.rule` decides for whatever request it matches. `alerts()` and `app.sent()` hand out what
 * has gathered since they were last read, so a bare call clears them. Expectations compare the
 * store with the back end's database, the alerts and the routes.
 */
import * as challenges from 'app/data/challenges/actions';
import { NavigationService } from 'app/services/navigation/navigationService';
import { setChallengeId, setChallengesLastFetchedPage } from 'app/state/appState/actions';

import { seedId, seedIds } from '../../backend/seed/ids';
import { alerts, logged, startSignedIn } from '../../tests/support/app';
import { GONE } from '../../tests/support/world';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

/**
 * A function, because the store replaces its state: a table kept from earlier would not show later
 * changes.
 */
const table = () => app.state().data.challenges;
/**
 * The back end deletes `soon` without objection, but not `active`, which has items.
 */
const [soon, active] = seedIds('challenge', 1, 2) as [string, string];
const SORTED = 'sort[by]=createdAt&sort[order]=desc';
const home = `filters[site]=${seedId('site', 1)}&`;

// The columns are the name, the page count before, the query, the parameters expected and the page
// count after. A further page raises 3 to 4, a first page asked for again leaves 3, a fresh start
// goes back to 1 and ignores the index 20, and a search leaves the count at 0.
test.each<[string, number, challenges.ChallengeListQuery, string, number]>([
  ['my site', 0, {}, `${home}${SORTED}&limit=20&from=0`, 1],
  [
    'every site, active ones, in pages of 25',
    3,
    { challengeLocalFilters: { site: 'all', status: 'active' }, challengeLimit: 25 },
    `filters[status]=active&${SORTED}&limit=25&from=0`,
    3,
  ],
  [
    'a further page of another site',
    3,
    { challengeLocalFilters: { site: 'other' }, lastChallengeIndex: 20 },
    `filters[site]=other&${SORTED}&limit=20&from=20`,
    4,
  ],
  [
    'a fresh start',
    3,
    { resetCache: true, lastChallengeIndex: 20 },
    `${home}${SORTED}&limit=20&from=0`,
    1,
  ],
  ['a search', 0, { terms: ' Oil ' }, `terms=oil&${home}${SORTED}&limit=20&from=0`, 0],
])('the list asks for %s and counts its pages', async (_, before, query, sent, after) => {
  app.store.dispatch(setChallengesLastFetchedPage(before));
  await app.run(challenges.fetchList(query));
  // Compares the whole list, so a second request would fail the test as well.
  expect(app.sent()).toEqual([
    { request: `GET /stream/${seedId('organization', 1)}/challenges/?${sent}` },
  ]);
  expect(app.state().appState.lastFetchedPages.challenges).toBe(after);
});

test('the list that asked hears what came, or that nothing did', async () => {
  const onSuccess = jest.fn();
  // `totalResults` counts the page, hence 1 with a limit of 1.
  await app.run(challenges.fetchList({ challengeLimit: 1, onSuccess }));
  const page = { results: [expect.anything()], totalResults: 1 };
  expect(onSuccess).toHaveBeenCalledWith(expect.objectContaining(page));
  app.world.faults.push({ status: 500 });
  await app.run(challenges.fetchList({ onSuccess }));
  expect(onSuccess).toHaveBeenLastCalledWith(null, expect.any(Error));
});

test('a fresh start replaces the list once it is there', async () => {
  // The list of the own site won't contain this one, so its presence tells whether the table was
  // replaced.
  await app.run(challenges.fetchSingle(seedId('challenge', 4))); // only at another site
  app.world.faults.push({ status: 500 });
  await app.run(challenges.fetchList({ resetCache: true }));
  // A fresh start that fails must not have emptied the table beforehand.
  expect(Object.keys(table())).toEqual([seedId('challenge', 4)]);
  expect(logged()).toEqual([
    expect.stringContaining('Error fetch challenges from stream. Details'),
  ]);
  await app.run(challenges.fetchList({ resetCache: true }));
  expect(Object.keys(table())).toEqual(expect.arrayContaining([soon, active]));
  expect(table()[seedId('challenge', 4)]).toBeUndefined();
});

test('each list drops what is gone, and brings back nothing that was deleted here', async () => {
  const [gone, elsewhere] = seedIds('challenge', 3, 4) as [string, string];
  await app.run(challenges.fetchList({ challengeLocalFilters: { site: 'all' } }));
  // Removed in the database alone, as if a colleague had done it; the app still has it in its
  // table.
  app.world.db.challenges.remove(gone);
  app.store.dispatch(setChallengeId(soon));
  // The list is made up while `soon` still exists but arrives after `soon` has been deleted here.
  // That late answer must not bring it back.
  app.world.faults.push({ late: 3000 });
  await app.run(challenges.fetchList({}));
  await app.run(challenges.deleteChallenge(), 4000);
  const left = [soon, active, gone, elsewhere].map((id) => id in table());
  // `soon` was deleted here and `gone` is missing from the list of the own site. `elsewhere`
  // stays, because that list says nothing about other sites.
  expect(left).toEqual([false, true, false, true]);
  const everywhere = { challengeLocalFilters: { site: 'all' } };
  for (const resetCache of [false, true]) {
    // An empty answer alone is no proof. The challenges still exist at the back end, so they must
    // stay, with `resetCache` as well as without.
    app.world.faults.push({ status: 200, body: { results: [], totalRecordsInData: 0 } });
    await app.run(challenges.fetchList({ ...everywhere, resetCache }));
  }
  expect(Object.keys(table())).toEqual(expect.arrayContaining([active, elsewhere]));
  await app.run(challenges.fetchList(everywhere));
  // Now they really are gone, and the same kind of empty list clears the table, without an alert.
  for (const { id } of app.world.db.challenges.all()) app.world.db.challenges.remove(id);
  await app.run(challenges.fetchList(everywhere));
  expect([table(), alerts()]).toEqual([{}, []]);
});

test('a challenge that somebody deleted goes with a word to the user', async () => {
  await app.run(challenges.fetchSingle(active));
  // The page of a guest network knows no challenge either.
  app.world.faults.push({ status: 500 }, { status: 404, body: '<html>Not found</html>' });
  await app.run(challenges.fetchSingle(active));
  await app.run(challenges.fetchSingle(active));
  // Neither the 500 nor the 404 with a page of HTML counts as a deletion: the challenge stays and
  // nobody is told.
  expect([alerts(), Object.keys(table())]).toEqual([[], [active]]);
  // `GONE` is a list of faults and is spread, so that it covers several requests in a row.
  app.world.faults.push(...GONE);
  await app.run(challenges.fetchSingle(active));
  expect(alerts()).toEqual([
    'Challenge deleted: It looks like this Challenge has been deleted by someone in your Organization.',
  ]);
  expect(table()).toEqual({});
});

test('the items of the challenge are kept as its own, page by page', async () => {
  app.store.dispatch(setChallengeId(active));
  await app.run(challenges.fetchChallengeTesks({ page: 1, limit: 2 }));
  expect(app.sent()).toEqual([
    {
      request: `GET {o}/challenges/${active}/tesks?filters[type]=ImprovementIdea&filters[type]=QuickAction&page=1&limit=2`,
    },
  ]);
  const entries = Object.values(app.state().data.streamItems);
  // The entries carry the id of their challenge, which tells them apart from other items in the
  // same table.
  expect(entries.map(({ challengeId }) => challengeId)).toEqual([active, active]);
  // `totalResults` is the size of this page, `totalRecordsInData` the number of items the
  // challenge has altogether.
  expect(app.state().appState.challengeTesksResults).toEqual({
    totalResults: 2,
    totalRecordsInData: 5,
  });
  app.world.faults.push({ status: 500 });
  await app.run(challenges.fetchChallengeTesks({ page: 2, limit: 2 }));
  expect(alerts()).toEqual(['Error: There was an error fetching your Tesk, please try again.']);
});

test("a late page doesn't change the totals of the challenge opened since", async () => {
  app.store.dispatch(setChallengeId(active));
  // Hits the page of `active`, which is still on its way when `soon` is opened.
  app.world.faults.push({ late: 1000 });
  await app.run(challenges.fetchChallengeTesks({ page: 1, limit: 2 }));
  app.store.dispatch(setChallengeId(soon));
  await app.run(challenges.fetchChallengeTesks({ page: 1, limit: 2 }));
  const totals = app.state().appState.challengeTesksResults;
  await app.world.pass(1000);
  // `toBe` asks for the very same object, so even rewriting equal totals would fail. The items of
  // the late page are stored all the same, under their own challenge.
  expect(app.state().appState.challengeTesksResults).toBe(totals);
  expect(Object.values(app.state().data.streamItems)).toContainEqual(
    expect.objectContaining({ challengeId: active }),
  );
});

const payload = {
  name: 'No more leaks',
  businessUnit: seedId('businessUnit', 1),
  startAt: '2027-01-01T00:00:00.000Z',
  endAt: '2027-02-01T00:00:00.000Z',
};

test('a new challenge opens once the back end has it', async () => {
  app.world.faults.push({ status: 400 });
  // The alert is held back: at 400 there is none yet, at 500 it is there.
  await app.run(challenges.create(payload), 400);
  expect(alerts()).toEqual([]);
  await app.world.pass(100);
  expect(alerts()).toEqual(['Error: There was an error creating your challenge']);
  // A refused challenge leaves no record behind and opens no view.
  expect([table(), app.routes]).toEqual([{}, []]);

  app.sent();
  await app.run(challenges.create(payload));
  expect(app.sent()).toEqual([{ request: 'POST {o}/challenges', body: payload }]);
  // The id comes from the back end, so the test reads it from the state that the creation has set.
  const { challengeId } = app.state().appState;
  expect(table()[challengeId]).toMatchObject({ name: payload.name });
  expect(app.routes).toEqual([{ type: 'navigate', routeName: 'ChallengeView' }]);
});

test('a challenge whose answer gets lost is there once, as the form says by then', async () => {
  // Counts in the database, not in the app, since a duplicate would come about there.
  const made = () => app.world.db.challenges.all().filter(({ name }) => name === payload.name);
  // The creation arrives but its answer is lost, and the 503 hits the request after it. So the
  // user is told of a failure although the challenge exists.
  app.world.faults.push('brokenOff', { status: 503 });
  await app.run(challenges.create(payload), 500);
  expect([alerts().length, made().length]).toEqual([1, 1]);
  // `{ late: 0 }` does no harm to the request it hits. It moves the two broken answers on to the
  // requests that follow.
  app.world.faults.push({ late: 0 }, 'brokenOff', 'brokenOff');
  for (const description of ['Later', 'Last']) {
    await app.run(challenges.create({ ...payload, description }), 500);
  }
  // For arrays `toMatchObject` compares the length too. Both attempts must therefore have ended in
  // the one challenge, with the text of the last.
  expect(made()).toMatchObject([{ description: 'Last' }]);

  expect(alerts()).toHaveLength(1);
  // The earlier challenge is settled by now, so the same form sent again makes a second one. Its
  // lost answer is sorted out without an alert.
  app.world.faults.push('brokenOff');
  await app.run(challenges.create(payload), 500);
  expect([alerts(), made().length]).toEqual([[], 2]);
});

test('a challenge that came about without an answer stays beside another one of its name', async () => {
  // The long time lets the attempts to find out what happened run to their end.
  const call = (description: string) =>
    app.run(challenges.create({ ...payload, description }), 20_000);
  // Breaks off whatever request concerns challenges, so the app can't look up what became of the
  // creation either.
  app.world.rule = ({ request }) => (request.includes('/challenges') ? 'brokenOff' : undefined);
  await call('In the hall');
  app.world.rule = () => undefined;
  // Brings the first challenge into the app as one that exists. From then on a creation of the
  // same name must not be taken for a repetition of it.
  await app.run(challenges.fetchList({ challengeLocalFilters: { site: 'all' } }));
  await call('In the yard');
  const made = app.world.db.challenges.all().filter(({ name }) => name === payload.name);
  expect(made.map(({ description }) => description)).toEqual(['In the hall', 'In the yard']);
});

test('the form of a new challenge, where it is still open, makes room for the challenge', async () => {
  // Puts the form on top. The view then takes its place instead of being opened above it, so going
  // back doesn't lead to the form.
  NavigationService.navigate({ routeName: 'CreateChallenge' });
  await app.run(challenges.create(payload));
  expect(app.routes.at(-1)).toEqual({ type: 'replace', routeName: 'ChallengeView' });
});

test('a changed challenge is shown as the back end has it', async () => {
  await app.run(challenges.fetchSingle(active));
  app.store.dispatch(setChallengeId(active));
  const { name } = table()[active]!;
  app.world.faults.push({ status: 500 });
  await app.run(challenges.update({ name: 'New' }), 400);
  expect(alerts()).toEqual([]);
  await app.world.pass(100);
  expect(alerts()).toEqual(['Error: There was an error updating your Tesk, please try again.']);
  // Unlike a nickname, the name is not shown ahead of the answer, so after a failure the old one
  // is simply still there.
  expect(table()[active]!.name).toBe(name);
  // `null` empties a list, and the store takes over the empty array with which the back end
  // answers.
  await app.run(challenges.update({ name: 'New', objectives: null }));
  expect(table()[active]).toMatchObject({ name: 'New', objectives: [] });

  // The fetch is answered with the old name but arrives after the change has gone through. The
  // older answer must lose.
  app.world.faults.push({ late: 3000 });
  await app.run(challenges.fetchSingle(active));
  await app.run(challenges.update({ name: 'Newer' }), 4000);
  expect(table()[active]!.name).toBe('Newer');

  // `slow` delays the handling of the change itself, `late` only the answer to the fetch. The
  // fetch therefore reads the old name and delivers it at about 3100, well after the change was
  // made at 1000.
  app.world.faults.push({ slow: 1000 }, { late: 3000 });
  await app.run(challenges.update({ name: 'Newest' }), 100);
  await app.run(challenges.fetchSingle(active), 5000); // the back end gives the name it still has
  expect(table()[active]!.name).toBe('Newest');
});

test('a change goes out with the whole challenge, as colleagues have made it meanwhile', async () => {
  await app.run(challenges.fetchSingle(active));
  app.store.dispatch(setChallengeId(active));
  // This is the record inside the database, so writing to it acts like a change by a colleague
  // that the app has not heard of.
  const there = app.world.db.challenges.get(active);
  there.rewardsText = 'A day off';
  const { KPIs, rewardsText, categories, sites, objectives, startAt } = there;
  app.sent();
  await app.run(challenges.update({ name: 'New' }));
  // `rewardsText` is the field that matters: the app's own copy lacks 'A day off', so the text can
  // only come from reading the challenge again before sending.
  const whole = { name: 'New', KPIs, rewardsText, categories, sites, objectives, startAt };
  // Looks at the last request, because others may go out before the change.
  expect(app.sent().at(-1)).toMatchObject({ body: whole });
  expect(app.world.db.challenges.get(active)).toMatchObject(whole);
});

test('what a colleague has added to the same list stays', async () => {
  const [shared, hers, his] = seedIds('siteAttribute', 1, 2, 3);
  const there = app.world.db.challenges.get(active);
  there.siteAttributes = [shared!];
  await app.run(challenges.fetchSingle(active));
  app.store.dispatch(setChallengeId(active));
  // The app learns of `his` before the change is made, so its stored copy no longer tells what the
  // user started from.
  there.siteAttributes = [shared!, his!];
  await app.run(challenges.fetchSingle(active));
  // The second argument holds what the user saw, `[shared]`. Compared with it, `[hers]` means that
  // `shared` was removed and `hers` added. Applied to `[shared, his]` this gives `[hers, his]`;
  // compared with the stored list, `his` would have looked removed.
  await app.run(challenges.update({ siteAttributes: [hers!] }, [{ siteAttributes: [shared!] }]));
  expect(app.world.db.challenges.get(active).siteAttributes).toEqual([hers, his]);
  // `null` without an earlier state clears the list completely, including what the colleague
  // added.
  await app.run(challenges.update({ siteAttributes: null }));
  expect(app.world.db.challenges.get(active).siteAttributes).toEqual([]);
});

test('what a colleague has written into the same description stays', async () => {
  const seen = { description: 'Tell us where you slipped.\nAnd where you stumbled.' };
  app.store.dispatch(setChallengeId(active));
  app.world.db.challenges.get(active).description = `${seen.description}\nIt costs nothing.`;
  const own = 'Tell us where you slipped or fell.\nAnd where you stumbled.';
  // The user rewrote the first line and the colleague added a third. Measured against `seen` the
  // two don't touch, so both end up in the text.
  await app.run(challenges.update({ description: own }, [seen]));
  expect(table()[active]!.description).toBe(`${own}\nIt costs nothing.`);
});

test('only a challenge without items can be deleted', async () => {
  app.store.dispatch(setChallengeId(active));
  await app.run(challenges.deleteChallenge(), 500);
  expect(alerts()).toEqual(["Error: The challenge can't be deleted because it already has Tesks"]);
  // A failure of another kind gets the general message, with the details and the log id of the
  // answer.
  app.world.faults.push({ status: 500 });
  await app.run(challenges.deleteChallenge(), 500);
  expect(alerts()).toEqual([
    'Error: There was an error deleting your Challenge, please try again.\n\n Details: Refused \n\nLog id: log-1',
  ]);
  // After a failed deletion the view stays open.
  expect(app.routes).toEqual([]);

  await app.run(challenges.fetchSingle(soon));
  app.store.dispatch(setChallengeId(soon));
  // The view of the challenge has to be on top for the deletion to close it.
  NavigationService.navigate({ routeName: 'ChallengeView' });
  app.sent();
  await app.run(challenges.deleteChallenge());
  expect(app.sent()).toEqual([{ request: `DELETE {o}/challenges/${soon}/` }]);
  expect(app.routes.at(-1)).toEqual({ type: 'pop', n: 1 });
  // The view that slides away still shows it.
  expect(Object.keys(table())).toEqual([soon]);
  await app.world.pass(500);
  // The record and the chosen id are cleared together, once the view has had time to slide away.
  expect([app.state().appState.challengeId, table()]).toEqual(['', {}]);
});

test('what a colleague deleted first is deleted without a complaint', async () => {
  await app.run(challenges.fetchSingle(soon));
  app.store.dispatch(setChallengeId(soon));
  // A 404 for a deletion means that its aim is already reached, so it ends like a successful one.
  app.world.faults.push({ status: 404 });
  await app.run(challenges.deleteChallenge(), 500);
  expect([alerts(), table()]).toEqual([[], {}]);
});

test.each([
  ['another screen', 'Help', soon],
  ['another challenge', 'ChallengeView', active],
] as const)('a deleted challenge leaves %s open', async (_, routeName, shown) => {
  await app.run(challenges.fetchSingle(soon));
  app.store.dispatch(setChallengeId(soon));
  // Keeps the deletion waiting while the user moves on to something else.
  app.world.faults.push({ late: 1000 });
  await app.run(challenges.deleteChallenge());
  app.store.dispatch(setChallengeId(shown));
  NavigationService.navigate({ routeName });
  await app.world.pass(1000);
  // No `pop` follows, since it would close a screen that has nothing to do with the deleted
  // challenge.
  expect(app.routes.at(-1)).toMatchObject({ routeName });
  // The chosen id is left as the user set it last. The table is empty in both cases because
  // `active` was never loaded here.
  expect([app.state().appState.challengeId, table()]).toEqual([shown, {}]);
});

test('a change that gets a 404 failed, unless the challenge itself is gone', async () => {
  await app.run(challenges.fetchSingle(active));
  app.store.dispatch(setChallengeId(active));
  // Answers changes with a 404 but lets the challenge still be read. A look at the challenge
  // itself therefore decides which of the two messages is right.
  app.world.rule = ({ request }) => (request.startsWith('PATCH') ? { status: 404 } : undefined);
  await app.run(challenges.update({ name: 'New' }), 4000);
  expect(alerts()).toEqual([expect.stringMatching(/^Error/)]);
  // From here on reading it fails as well, and the same 404 is reported as a deletion.
  app.world.db.challenges.remove(active);
  await app.run(challenges.update({ name: 'New' }), 4000);
  expect(alerts()).toEqual([expect.stringContaining('deleted')]);
});
