/*
 * Checks filtering, sorting, searching and paging through real requests by anna. Instead of
 * listing expected ids, the feed tests fetch the whole feed once, pick the wanted items with a
 * predicate and demand the same ids in the same order from the filtered request. The other lists
 * are compared with counts and names from the sample data, so a change to that data can break
 * them.
 */
import type { StreamItem } from 'app/data/streamItems/types';

import { ALDER, seedId, seedIds } from './seed/ids';
import { testServer, type Client } from './testClient';

const { signIn } = testServer();
let anna: Client;
beforeEach(async () => {
  anna = await signIn('anna');
});

const FEED = `/stream/${ALDER}/tesks`;
const namesOf = async (path: string) =>
  (await anna('GET', path)).body.results.map(({ name }: { name: string }) => name);

/**
 * The limit is far above the default of 20, so that the sample items fit into one answer.
 */
const feed = async (query: string): Promise<StreamItem[]> =>
  (await anna('GET', `${FEED}?limit=1000&${query}`)).body.results;
/**
 * Records carry their id as `id` or as `_id`, depending on where they come from.
 */
const idOf = (record: unknown) => {
  const { id, _id } = record as { id?: string; _id?: string };
  return id ?? _id!;
};
const idsOf = (records: unknown[]) => records.map(idOf);

test('pages through the feed, newest first, until an answer is empty', async () => {
  const all = await feed('');
  const times = all.map(({ createdAt }) => createdAt);
  // Sorts a copy, as `sort` works in place and would otherwise change the list it is compared
  // with.
  expect(times).toEqual([...times].sort().reverse());

  const ids = [];
  for (let from = 0; ; from += 20) {
    const { body } = await anna('GET', `${FEED}/?limit=20&from=${from}`);
    // The total has to be the same on each page, also on the empty one past the end. With 45 items
    // the pages would hold 20, 20, 5 and 0.
    expect(body.totalRecordsInData).toBe(all.length);
    ids.push(...idsOf(body.results));
    if (body.totalResults === 0) break;
    expect(body.totalResults).toBe(Math.min(20, all.length - from));
  }
  expect(ids).toEqual(idsOf(all));
  // Page 2 at 20 a page skips (2 - 1) * 20 = 20 records, the same as the explicit skip.
  expect(await namesOf(`${FEED}?page=2&limit=20`)).toEqual(
    await namesOf(`${FEED}?sort[skip]=20&limit=20`),
  );
});

// The first three name both kinds of item and so filter nothing out; `%5B` and `%5D` are the
// encoded brackets. The last names a field without a rule, which is ignored.
test.each([
  'filters[types]=improvementIdea&filters[types]=quickAction',
  'filters%5Btypes%5D%5B%5D=improvementIdea&filters%5Btypes%5D%5B%5D=quickAction',
  'filters[types][0]=improvementIdea&filters[types][1]=quickAction',
  'filters[unheardOf]=1',
])('understands the list in %s', async (query) => {
  expect(idsOf(await feed(query))).toEqual(idsOf(await feed('')));
});

const has = (records: StreamItem['collaborators'], ...accounts: number[]) =>
  records!.some((record) => seedIds('account', ...accounts).includes(idOf(record)));
const isAt = ({ site }: StreamItem, ...sites: number[]) =>
  seedIds('site', ...sites).includes(idOf(site));

// Each row has a title, a query and the same condition written over the sent items. For the team
// the condition lists its people, since an item does not name its teams.
test.each<[string, string, (item: StreamItem) => unknown]>([
  ['one kind', 'filters[types]=quickAction', ({ type }) => type === 'quickAction'],
  ['an owner', `filters[owner]=${seedId('account', 3)}`, ({ owner }) => has([owner], 3)],
  ['a coach', `filters[coach]=${seedId('account', 8)}`, ({ coach }) => coach && has([coach], 8)],
  [
    'a collaborator',
    `filters[collaborators][]=${seedId('account', 1)}`,
    ({ collaborators }) => has(collaborators, 1),
  ],
  [
    'either of two sites',
    `filters[sites]=${seedId('site', 2)}&filters[sites]=${seedId('site', 3)}`,
    (item) => isAt(item, 2, 3),
  ],
  [
    'both of two filters',
    `filters[types]=improvementIdea&filters[sites]=${seedId('site', 3)}`,
    (item) => item.type === 'improvementIdea' && isAt(item, 3),
  ],
  [
    'a tag',
    `filters[siteAttributes]=${seedId('siteAttribute', 3)}`,
    ({ siteAttributes }) => siteAttributes!.some((tag) => idOf(tag) === seedId('siteAttribute', 3)),
  ],
  [
    'a team',
    `filters[teams]=${seedId('team', 4)}`,
    ({ owner, coach, collaborators }) =>
      has([owner, ...(coach ? [coach] : []), ...collaborators!], 3, 14, 15),
  ],
  [
    'what is completed, implemented ideas too',
    'filters[status]=completed',
    ({ implemented }) => implemented,
  ],
  [
    'what waits for a validation',
    'filters[implemented]=true&filters[hasImplementationValidation]=false',
    ({ implemented, hasImplementationValidation }) => implemented && !hasImplementationValidation,
  ],
  ['words in the stages', 'terms=HANDRAIL', ({ name }) => /handrail/i.test(name)],
])('finds items by %s', async (_, query, isWanted) => {
  const wanted = (await feed('')).filter(isWanted);
  // Without this, a filter that matches nothing would pass by comparing two empty lists.
  expect(wanted.length).toBeGreaterThan(0);
  expect(idsOf(await feed(query))).toEqual(idsOf(wanted));
});

test('finds people by site, state and words', async () => {
  // Uses the total before paging, so the default limit does not cut the count.
  const count = async (query: string) =>
    (await anna('GET', `/stream/${ALDER}/accounts/?${query}`)).body.totalRecordsInData;
  expect(await count(`filters[site]=${seedId('site', 2)}&filters[isDeleted]=false`)).toBe(6);
  expect(await count('filters[isDeleted]=true')).toBe(1);
  // The word `null` finds the records that have no value in this field.
  expect(await count('filters[site]=null')).toBe(2);
  expect(await count('terms=carla conti')).toBe(1);
  expect(await count('filters[isCoach]=true')).toBe(2);
});

test('filters by what is missing, and sorts by a rank of the caller', async () => {
  const legacy = await anna('GET', '{o}/routines?filters[routineDefinition]=null');
  // Arrays must agree in length here, so exactly one routine may come back.
  expect(legacy.body.results).toMatchObject([{ id: seedId('routine', 4) }]);
  // Values of one filter are alternatives: teams at site 1 or without a site.
  const sites = `filters[sites]=${seedId('site', 1)}&filters[sites]=null`;
  // No order is given, so it is descending and the higher rank leads.
  expect(await namesOf(`{o}/teams?${sites}&sort[by]=isLeader`)).toEqual([
    'Everywhere',
    'Assembly improvers',
    'Paint shop',
  ]);
  expect(await namesOf(`{o}/teams?filters[member]=${seedId('account', 1)}`)).toHaveLength(3);
});

test('categories are those of the named sites together', async () => {
  const categories = async (query: string) =>
    (await anna('GET', `{o}/categories/list/?${query}`)).body;
  const [leipzig, lviv] = [`sites=${seedId('site', 2)}`, `sites=${seedId('site', 3)}`];
  expect(await categories(leipzig)).toEqual(['waste', 'quality', 'cost']);
  // The second site adds only `security`, and no category comes twice.
  expect(await categories(`${leipzig}&${lviv}`)).toEqual(['waste', 'quality', 'cost', 'security']);
});
