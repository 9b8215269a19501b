import { ALDER, seedId } from './seed/ids';
import { testServer, type Client } from './testClient';

const { signIn } = testServer();
let anna: Client;
beforeEach(async () => {
  anna = await signIn('anna');
});

const FEED = `/stream/${ALDER}/tesks`;
const namesOf = async (path: string) =>
  (await anna('GET', path)).body.results.map(({ name }: { name: string }) => name);

test('pages through the feed, newest first, until an answer is empty', async () => {
  const first = (await anna('GET', FEED)).body;
  expect(first).toMatchObject({ totalResults: 20, totalRecordsInData: 50 });
  const ids = new Set<string>();
  for (let from = 0; ; from += 20) {
    const { results, totalResults } = (await anna('GET', `${FEED}/?limit=20&from=${from}`)).body;
    results.forEach(({ id }: { id: string }) => ids.add(id));
    if (totalResults === 0) break;
  }
  expect(ids.size).toBe(50);
  const times = first.results.map(({ createdAt }: { createdAt: string }) => createdAt);
  expect(times).toEqual([...times].sort().reverse());
  expect(await namesOf(`${FEED}?page=2&limit=20`)).toEqual(
    await namesOf(`${FEED}?sort[skip]=20&limit=20`),
  );
});

test.each([
  'filters[types]=improvementIdea&filters[types]=quickAction',
  'filters%5Btypes%5D%5B%5D=improvementIdea&filters%5Btypes%5D%5B%5D=quickAction',
  'filters[types][0]=improvementIdea&filters[types][1]=quickAction',
  'filters[unheardOf]=1',
])('understands the list in %s', async (query) => {
  expect((await anna('GET', `${FEED}?${query}`)).body.totalRecordsInData).toBe(50);
});

test.each<[string, string, number]>([
  ['one kind', 'filters[types]=quickAction', 9],
  ['an owner', `filters[owner]=${seedId('account', 3)}`, 25],
  ['a coach', `filters[coach]=${seedId('account', 8)}`, 5],
  ['a collaborator', `filters[collaborators][]=${seedId('account', 1)}`, 1],
  [
    'either of two sites',
    `filters[sites]=${seedId('site', 2)}&filters[sites]=${seedId('site', 3)}`,
    2,
  ],
  ['both of two filters', `filters[types]=improvementIdea&filters[sites]=${seedId('site', 3)}`, 1],
  ['a tag', `filters[siteAttributes]=${seedId('siteAttribute', 3)}`, 1],
  ['a team', `filters[teams]=${seedId('team', 4)}`, 27],
  ['what is completed, implemented ideas too', 'filters[status]=completed', 35],
  [
    'what waits for a validation',
    'filters[implemented]=true&filters[hasImplementationValidation]=false&sort[by]=completedAt',
    31,
  ],
  ['words in the stages', 'terms=HANDRAIL', 1],
])('finds items by %s', async (_, query, count) => {
  expect((await anna('GET', `${FEED}?${query}`)).body.totalRecordsInData).toBe(count);
});

test('finds people by site, state and words', async () => {
  const count = async (query: string) =>
    (await anna('GET', `/stream/${ALDER}/accounts/?${query}`)).body.totalRecordsInData;
  expect(await count(`filters[site]=${seedId('site', 2)}&filters[isDeleted]=false`)).toBe(6);
  expect(await count('filters[isDeleted]=true')).toBe(1);
  expect(await count('filters[site]=null')).toBe(1);
  expect(await count('terms=carla conti')).toBe(1);
  expect(await count('filters[isCoach]=true')).toBe(2);
});

test('filters by what is missing, and sorts by a rank of the caller', async () => {
  const legacy = await anna('GET', '{o}/routines?filters[routineDefinition]=null');
  expect(legacy.body.results).toMatchObject([{ id: seedId('routine', 4) }]);
  const sites = `filters[sites]=${seedId('site', 1)}&filters[sites]=null`;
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
  expect(await categories(`${leipzig}&${lviv}`)).toEqual(['waste', 'quality', 'cost', 'security']);
});
