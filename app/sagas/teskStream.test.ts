/*
 * Runs the fetching of the stream in a whole app against a simulated back end, and checks the
 * query, the counting of pages and what becomes of the items on the device. A fresh app is signed
 * in for each test. Tests steer the back end through `app.world`: `db` holds its data, `faults`
 * and `rule` bend its replies, and `pass` lets time go by. Many tests depend on a reply that is
 * still under way while something else happens, so the order of the calls and the given times
 * matter.
 */
import { saveSingle as saveChallenge } from 'app/data/challenges/actions';
import { create, deleteSingle, fetchSingle, updateSingle } from 'app/data/quickActions/actions';
import { fetchList as fetchTeams } from 'app/data/teams/actions';
import { fetchList as fetchGroups } from 'app/data/groups/actions';
import {
  fetchTeskStream,
  fetchTesksForValidations,
  setActiveQuickAction,
  setTesksLastFetchedPage,
} from 'app/state/appState/actions';
import { tesksLastFetchedPage } from 'app/state/appState/selectors';
import type { TeskStreamParams } from 'app/state/appState/types';

import { seedId, seedIds } from '../../backend/seed/ids';
import { alerts, logged, startSignedIn } from '../../tests/support/app';
import { TESKS_INITIAL_LOCAL_FILTERS } from './teskStream';

// Jest moves these calls above the imports, so the app already loads with the replacements.
jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

const unfiltered: TeskStreamParams = { tesksLocalFilters: { ...TESKS_INITIAL_LOCAL_FILTERS } };
/**
 * Differs from the initial filters in that `sites: 'all'` sends no site at all. It therefore also
 * serves as a filtered list, whose pages are not counted.
 */
const everywhere = { type: 'all', sites: 'all' } as const;
const me = seedId('account', 1);
const BOTH = ['improvementIdea', 'quickAction'];
/**
 * Expected beside the filters in each of the cases below. The numbers are text in lists because
 * `query` reads them back from the URL.
 */
const SORTED = { 'sort[by]': ['createdAt'], 'sort[order]': ['desc'], limit: ['20'], from: ['0'] };

/** The query of the one request that went out, each name with its different values. */
function query() {
  // `app.sent()` gives what went out since it was last called, so requests made as preparation
  // have to be taken out first.
  const [{ request }, ...others] = app.sent() as [{ request: string }];
  expect(others).toEqual([]);
  const [path, text] = request.split('?');
  expect(path).toBe(`GET /stream/${seedId('organization', 1)}/tesks/`);
  const params = new URLSearchParams(text);
  // Drops repeated values but keeps their order, which `toEqual` then checks too.
  const valuesOf = (name: string) => [...new Set(params.getAll(name))];
  return Object.fromEntries([...params.keys()].map((name) => [name, valuesOf(name)]));
}

/**
 * Each row has a name, the params and the filters expected beside `types`. A role beats what was
 * picked by hand: with 'my_tesks' the owner 'somebody' gives way to `me`, and with
 * 'collaborating_tesks' site 'a' isn't sent. A group is sent as its business units, countries and
 * sites.
 */
const onlyFilters: [string, TeskStreamParams | undefined, object][] = [
  ['the home site', unfiltered, { sites: [seedId('site', 1)] }],
  ['no params', undefined, {}],
  [
    "a person's items at every site",
    { tesksLocalFilters: { ...everywhere, owner: 'somebody' } },
    { owner: ['somebody'] },
  ],
  ['my items', { tesksLocalFilters: { myRole: 'my_tesks', owner: 'somebody' } }, { owner: [me] }],
  [
    'items I help with',
    { tesksLocalFilters: { myRole: 'collaborating_tesks', sites: 'a' } },
    { collaborators: [me] },
  ],
  ['items I coach', { tesksLocalFilters: { myRole: 'coaching_tesks' } }, { coach: [me] }],
  [
    'every single filter',
    {
      tesksLocalFilters: {
        type: 'quickAction',
        area: 'hall',
        category: 'waste',
        status: 'completed',
        sites: ['a', 'b'],
      },
    },
    {
      types: ['quickAction'],
      siteAttributes: ['hall'],
      categories: ['waste'],
      status: ['completed'],
      sites: ['a', 'b'],
    },
  ],
  [
    'my teams',
    { tesksLocalFilters: { ...everywhere, myTeams: true } },
    { teams: [seedId('team', 2), seedId('team', 3), seedId('team', 1)] },
  ],
  [
    'a group',
    { tesksLocalGroups: seedId('group', 1) },
    {
      businessUnits: [seedId('businessUnit', 1)],
      countries: [seedId('country', 1)],
      sites: [seedId('site', 1)],
    },
  ],
];

test.each(onlyFilters)('asks for %s', async (_, params, filters) => {
  // Groups and teams must be in the store first, since the cases for a group and for my teams turn
  // them into ids.
  await app.run(fetchGroups());
  await app.run(fetchTeams({}));
  // Takes out the two requests above, or `query` would find more than one.
  app.sent();
  await app.run(fetchTeskStream(params));
  // A row may replace `types`: 'every single filter' asks for quick actions only. A name such as
  // `sites` becomes `filters[sites]`.
  const named = Object.entries({ types: BOTH, ...filters }).map(([k, v]) => [`filters[${k}]`, v]);
  expect(query()).toEqual({ ...Object.fromEntries(named), ...SORTED });
});

test('a search goes out trimmed and in lower case; a query that is ready goes out as it is', async () => {
  await app.run(fetchTeskStream({ ...unfiltered, terms: ' Oil LEAK ' }));
  expect(query()).toMatchObject({ terms: ['oil leak'] });
  // Params without local filters get nothing added, not even the order or the limit, whereas
  // undefined params in the table above get both.
  await app.run(fetchTeskStream({}));
  expect(query()).toEqual({});
});

// The columns are the name, the count before, the params, the expected `from` and the count after.
// With `lastTeskIndex` 20 the request starts at 20 and the count goes from 1 to 2; with
// `resetCache` an index of 40 is ignored, so it starts at 0 and the count is 1. A blank search
// still counts as a search and leaves the count at 2.
test.each<[string, number, TeskStreamParams, string, number]>([
  ['the first page is counted', 0, unfiltered, '0', 1],
  ['a further page is counted', 1, { ...unfiltered, lastTeskIndex: 20 }, '20', 2],
  ['a refresh of the first page is no new page', 2, unfiltered, '0', 2],
  ['a fresh start counts anew', 2, { ...unfiltered, lastTeskIndex: 40, resetCache: true }, '0', 1],
  ['a search is not counted', 2, { ...unfiltered, terms: ' ', lastTeskIndex: 20 }, '20', 2],
  ['a filtered page is not counted', 2, { tesksLocalFilters: everywhere }, '0', 2],
])('%s', async (_, before, params, from, after) => {
  app.store.dispatch(setTesksLastFetchedPage(before));
  await app.run(fetchTeskStream(params));
  expect(query().from).toEqual([from]);
  expect(tesksLastFetchedPage(app.state())).toBe(after);
});

test('a fresh start drops old entries, but no work that the back end lacks', async () => {
  const [edited, old] = [seedId('quickAction', 2), seedId('idea', 1)];
  await app.loadItems();
  app.store.dispatch(setActiveQuickAction(edited));
  app.store.dispatch(updateSingle({ beforePhase: { situation: 'Changed offline' } }));
  app.store.dispatch(create({ name: 'Made offline', challenge: null }));
  // A new item becomes the active one, which is how the test learns its id.
  const made = app.state().appState.activeQuickActionId;

  const tesksLocalFilters = { ...everywhere, type: 'quickAction' } as const;
  await app.run(fetchTeskStream({ resetCache: true, tesksLocalFilters }));
  const { streamItems, quickActions, tesks } = app.state().data;
  const theirs = app.world.db.quickActions.of(seedId('organization', 1)).map(({ id }) => id);
  // Exactly the back end's quick actions and the one made here: ideas that were in the stream
  // before are gone from it.
  expect(Object.keys(streamItems).sort()).toEqual([made, ...theirs].sort());
  expect(quickActions[made]!.name).toBe('Made offline');
  expect(quickActions[edited]!.beforePhase.situation).toBe('Changed offline');
  // Only the entry in the stream was dropped; the idea itself is still kept.
  expect(tesks[old]).toBeDefined();
});

test('an item that was changed and sent while the page was under way keeps its change', async () => {
  const id = seedId('quickAction', 2);
  await app.run(fetchSingle(id));
  // Holds back the next request, the page, so that it is still under way when the change is made.
  app.world.faults.push({ late: 20_000 });
  await app.run(fetchTeskStream({ tesksLocalFilters: everywhere }));
  app.store.dispatch(setActiveQuickAction(id));
  // The 25 seconds outlast the 20 of the page, so the change has been sent and the page has come
  // before anything is checked.
  await app.run(updateSingle({ beforePhase: { situation: 'Newer' } }), 25_000);
  expect(app.world.db.quickActions.get(id).beforePhase.situation).toBe('Newer');
  expect(app.state().data.streamItems[id]).toBeDefined();
  expect(app.state().data.quickActions[id]!.beforePhase.situation).toBe('Newer');
});

test('entries of a kind that the app does not know are left out', async () => {
  await app.loadItems();
  const results = [
    { id: 'strange', type: 'problemSolving' },
    { id: 'new', type: 'quickAction' },
  ];
  app.world.faults.push({ status: 200, body: { results } });
  const onSuccess = jest.fn();
  await app.run(fetchTeskStream({ ...unfiltered, resetCache: true, onSuccess }));
  // The caller gets both entries as they were answered; only the store leaves the strange one out.
  expect(onSuccess).toHaveBeenCalledWith({
    results: results.map((one) => expect.objectContaining(one)),
  });
  expect(Object.keys(app.state().data.streamItems)).toEqual(['new']);
});

test.each([
  ['is refused', { status: 500 }],
  ['has no results', { status: 200, body: {} }],
])('an answer that %s changes nothing and is told to the caller', async (_, fault) => {
  await app.loadItems();
  const { data } = app.state();
  // Starts at 3 so that the 0 expected at the end shows that a fresh start resets the count even
  // if its request fails.
  app.store.dispatch(setTesksLastFetchedPage(3));
  app.world.faults.push(fault);
  const onSuccess = jest.fn();
  await app.run(fetchTeskStream({ ...unfiltered, resetCache: true, onSuccess }));
  // Compares all calls, so the caller must be told exactly once.
  expect(onSuccess.mock.calls).toEqual([[null, expect.any(Error)]]);
  expect(app.state().data).toEqual(data);
  expect(tesksLastFetchedPage(app.state())).toBe(0);
  // The last dot of the pattern demands that some details follow.
  expect(logged()).toEqual([
    expect.stringMatching(/^Error fetching Tesks from stream. Details: ./),
  ]);
});

test('a fresh start asked for before a new item was sent leaves the item in the feed', async () => {
  app.store.dispatch(create({ name: 'New', images: [], challenge: null }));
  await app.world.pass(4_000);
  app.world.faults.push({ late: 5_000 });
  await app.run(fetchTeskStream({ ...unfiltered, resetCache: true }), 8_000);
  const names = Object.values(app.state().data.streamItems).map(({ name }) => name);
  // Exactly one: the item is neither lost with the old entries nor shown a second time when the
  // back end knows it too.
  expect(names.filter((name) => name === 'New')).toHaveLength(1);
  // Nothing was loaded before, so other names prove that the page has really arrived.
  expect(names.length).toBeGreaterThan(1);
});

test('a page that comes while changes wait takes nothing from what is shown', async () => {
  const [id, challenge] = [seedId('quickAction', 2), seedId('challenge', 2)];
  await app.loadItems();
  app.store.dispatch(saveChallenge({ _id: challenge }));
  app.store.dispatch(setActiveQuickAction(id));
  // The page fetched next may still carry the old challenge, so both the entry and the item are
  // checked for the new one.
  app.store.dispatch(updateSingle({ challenge }));
  await app.run(fetchTeskStream(unfiltered));
  expect(app.state().data.streamItems[id]!.challengeId).toBe(challenge);
  expect(app.state().data.quickActions[id]!.challenge).toBe(challenge);
});

test('a fresh start leaves what another list has asked for since', async () => {
  await app.loadItems();
  const elsewhere = seedId('quickAction', 7);
  // Only the first list is late. The second overtakes it, and the pause of 5 seconds then lets the
  // first one finish.
  app.world.faults.push({ late: 5_000 });
  await app.run(fetchTeskStream({ ...unfiltered, resetCache: true }));
  await app.run(fetchTeskStream({ tesksLocalFilters: { ...everywhere, type: 'quickAction' } }));
  await app.world.pass(5_000);
  const { streamItems } = app.state().data;
  // The quick action stays because the second list asked for it after the fresh start. The idea
  // was in neither that list nor any later one, so it goes.
  expect([elsewhere in streamItems, seedId('idea', 7) in streamItems]).toEqual([true, false]);
});

test('what colleagues delete leaves the lists, what they finish, move or give away only those of before', async () => {
  const { ideas, quickActions } = app.world.db;
  const gone = seedId('quickAction', 1);
  const [finished, moved, given] = seedIds('idea', 15, 14, 16) as [string, string, string];
  await app.run(fetchTeams({}));
  await app.loadItems();
  // Changed directly in the back end's data, as colleagues would do, so the app can learn of it
  // only through its next requests.
  quickActions.remove(gone);
  ideas.get(finished).cycle.reviewImplemented = 2;
  ideas.get(finished).teskCondition = 'implemented';
  Object.assign(ideas.get(moved), { site: seedId('site', 2), categories: ['quality'] });
  Object.assign(ideas.get(given), { owner: seedId('account', 5), collaborators: [], coach: null });
  const inProgress = { type: 'all', status: 'inProgress' } as const;
  await app.run(fetchTeskStream({ tesksLocalFilters: inProgress }));
  const { streamItems } = app.state().data;
  expect(streamItems).not.toHaveProperty(gone);
  // These three are missing from the new page just like the deleted one, yet they stay, and with
  // their new values: being absent from a filtered list doesn't prove that an item is gone.
  expect([finished, moved, given].map((id) => streamItems[id])).toMatchObject([
    { status: 'implemented' },
    { site: seedId('site', 2), categories: ['quality'] },
    { owner: seedId('account', 5) },
  ]);
  // A deletion noticed through a list is not announced, as the user didn't ask for that item.
  expect(alerts()).toEqual([]);
});

test('what a colleague has finished and deletes later leaves the lists too', async () => {
  await app.loadItems();
  const id = seedId('quickAction', 1);
  const all = { type: 'all' } as const;
  app.world.db.quickActions.get(id).status = 'completed';
  // The item no longer fits this filter, so it stays on the device as completed.
  await app.run(fetchTeskStream({ tesksLocalFilters: { ...all, status: 'inProgress' } }));
  expect(app.state().data.streamItems[id]).toMatchObject({ status: 'completed' });
  app.world.db.quickActions.remove(id);
  // Without a status the list would hold completed items too, so now the absence of this one leads
  // to its removal.
  await app.run(fetchTeskStream({ tesksLocalFilters: all }));
  expect(app.state().data.streamItems).not.toHaveProperty(id);
});

test('what has left several lists at once is asked for one by one, the newest first', async () => {
  await app.loadItems();
  // What an earlier list has missed is asked for again only after one has held it.
  await app.run(fetchTeskStream({ tesksLocalFilters: { type: 'all', status: 'inProgress' } }));
  const { ideas, quickActions } = app.world.db;
  const [first, third] = seedIds('idea', 1, 2) as [string, string];
  const [second, fourth] = seedIds('quickAction', 1, 2) as [string, string];
  // Each kind records its end in a field of its own.
  for (const id of [first, third]) ideas.get(id).teskCondition = 'implemented';
  for (const id of [second, fourth]) quickActions.get(id).status = 'completed';
  // Gives the id at the end of a request for one item and undefined for lists, so it serves both
  // to count and to collect.
  const itemIn = ({ request }: { request: string }) => /^GET \{o\}.*\/(\w{24})/.exec(request)?.[1];
  let beside = 0; // others that are under way as one goes out
  // Called as each request goes out. The delay of 100 keeps requests open long enough for an
  // overlap to show.
  app.world.rule = () => {
    beside = Math.max(beside, [...app.world.underWay].filter(itemIn).length);
    return { late: 100 };
  };
  app.sent();
  // Both lists are asked for without waiting in between, so that their follow-ups come at the same
  // time.
  for (const type of ['improvementIdea', 'quickAction'] as const)
    app.store.dispatch(fetchTeskStream({ tesksLocalFilters: { type, status: 'inProgress' } }));
  await app.world.pass(10_000);
  const asked = new Set(app.sent().flatMap((one) => itemIn(one) ?? []));
  // A `beside` of 0 means that no item was asked for while another was under way. Ideas and quick
  // actions alternate in the expected order, so it runs across both lists and not through one
  // after the other.
  expect([beside, ...asked]).toEqual([0, first, second, third, fourth]);
});

test('a list that the back end gives empty for a moment takes nothing off the device', async () => {
  await app.loadItems();
  const { streamItems } = app.state().data;
  for (const tesksLocalFilters of [
    { type: 'all', myRole: 'my_tesks' },
    unfiltered.tesksLocalFilters!,
  ] as const) {
    app.sent();
    // The list comes back empty twice in a row, so a repeated empty answer must not count as proof
    // of deletion either.
    for (let time = 0; time < 2; time++) {
      app.world.faults.push({ status: 200, body: { results: [], totalRecordsInData: 0 } });
      await app.run(fetchTeskStream({ tesksLocalFilters }));
    }
    const asked = app.sent().map(({ request }) => request);
    // Other requests are allowed as long as each differs. With the list twice and two items once,
    // 4 requests make 3 different ones; an item asked for again would make the difference 2.
    expect(new Set(asked).size).toBe(asked.length - 1); // nothing but the list a second time
  }
  expect(app.state().data.streamItems).toEqual(streamItems);
});

const deleted = seedId('quickAction', 4);

// Three ways in which a copy of the same quick action can reach the device, each of which must
// respect the deletion.
test.each([
  ['the feed', fetchTeskStream({ tesksLocalFilters: everywhere, resetCache: true })],
  ['what is to be judged', fetchTesksForValidations({ sort: { limit: 100 } })],
  ['the item itself', fetchSingle(deleted)],
])('a late copy of %s does not bring back what was deleted meanwhile', async (_, fetch) => {
  await app.loadItems();
  // Only reads are slow, so the deletion overtakes the copy that was asked for before it.
  app.world.rule = ({ request }) => (request.startsWith('GET') ? { late: 3000 } : undefined);
  await app.run(fetch);
  // Ten seconds let the late copy arrive after the deletion, which is the moment when it could
  // bring the item back.
  await app.run(deleteSingle(deleted), 10_000);
  const { quickActions, streamItems } = app.state().data;
  expect([quickActions[deleted], streamItems[deleted]]).toEqual([undefined, undefined]);
});
