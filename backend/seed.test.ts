/*
 * Reads the sample data back through the API and checks what a signed-in person gets. Most of it
 * runs as anna: what a list returns must also open by its id, the tree must show its empty lists,
 * and coaches must show their load. The last test signs in to other organisations, which have no
 * such records. Several expected numbers are written by hand, so a change to a sample record can
 * require a change here.
 */
import { Database } from './database';
import { seed } from './seed';
import { ALDER, seedId } from './seed/ids';
import { testServer } from './testClient';

const { ask, signIn } = testServer();

test('every sample record can be listed and opened', async () => {
  const anna = await signIn('anna');
  const lists = {
    [`/stream/${ALDER}/accounts`]: '{o}/accounts',
    [`/stream/${ALDER}/tesks?filters[types]=improvementIdea&`]: '{o}/tesks',
    [`/stream/${ALDER}/tesks?filters[types]=quickAction&`]: '{o}/quick-actions',
    [`/stream/${ALDER}/challenges`]: '{o}/challenges',
    '{o}/routine-definitions': '{o}/routine-definitions',
    '{o}/routines': '{o}/routines',
    '{o}/findings': '{o}/findings',
    '{o}/teams': '{o}/teams',
  };
  const counts: Record<string, number> = {};
  for (const [list, single] of Object.entries(lists)) {
    // A path that already has a query ends in '&', so `limit` can follow directly; the others get
    // their '?' here.
    const { results } = (await anna('GET', `${list}${list.includes('?') ? '' : '?'}limit=1000`))
      .body;
    // Cutting the four characters '{o}/' leaves a name such as 'quick-actions', which must equal a
    // key of `tables` below.
    counts[single.slice(4)] = results.length;
    for (const { id } of results) {
      expect(await anna('GET', `${single}/${id}`)).toMatchObject({ status: 200, body: { id } });
    }
  }
  // A second, freshly seeded database says how many records to expect. Without this comparison an
  // empty list would pass, because the loop above would have nothing to open.
  const db = new Database();
  seed(db, '');
  const tables = {
    accounts: db.accounts,
    tesks: db.ideas,
    'quick-actions': db.quickActions,
    challenges: db.challenges,
    'routine-definitions': db.routineDefinitions,
    routines: db.routines,
    findings: db.findings,
    teams: db.teams,
  };
  expect(counts).toEqual(
    Object.fromEntries(
      Object.entries(tables).map(([name, table]) => [name, table.of(ALDER).length]),
    ),
  );
  expect((await anna('GET', '{o}/groups/?disablePagination=true')).body).toHaveLength(2);
  expect((await anna('GET', '{o}/notifications')).body).toHaveLength(15);
});

test('the tree of an organisation has every list, empty ones too', async () => {
  const { body } = await (await signIn('anna'))('GET', '{o}/tree/');
  const [manufacturing, logistics, ventures] = body.businessUnits;
  // `toMatchObject` compares the length of arrays, so `[{}, {}]` demands exactly two entries,
  // whatever they contain.
  expect(manufacturing).toMatchObject({ areas: [{}, {}], products: [{}], others: [{}] });
  expect(manufacturing.countries[0].sites).toMatchObject([
    { name: 'Hamburg', siteAttributes: { areas: [{}, {}], products: [{}], others: [{}] } },
    { name: 'Leipzig', objectives: [], siteAttributes: { areas: [], products: [], others: [] } },
  ]);
  expect(logistics).toMatchObject({ areas: [], products: [], others: [], countries: [{}] });
  expect(ventures.countries).toEqual([]);
});

test('coaches carry the load of what they coach in progress', async () => {
  const anna = await signIn('anna');
  const loadOf = async (number: number) =>
    (await anna('GET', `{o}/accounts/${seedId('account', number)}`)).body.loadBalance.forCoach;
  expect(await loadOf(8)).toEqual({ enabled: true, currentLoad: 5, maxLoad: 5 });
  // Idea 3 is the one in ideas.ts that names account 2 as its coach.
  expect(await loadOf(2)).toEqual({ enabled: true, currentLoad: 1, maxLoad: 5 });
  expect(await loadOf(1)).toMatchObject({ enabled: false, currentLoad: 0 });
});

test.each(['nomsa', 'olga'])('%s of another organisation starts with empty lists', async (name) => {
  const token = `test:${name}@example.com`;
  const { _id, account } = (await ask('POST', '/api/v1/auth/google', { token })).body;
  const org = account.organization._id;
  // The `_id` from the sign-in response serves as the Authorization header.
  const get = (path: string) => ask('GET', `/api/v1${path}`, undefined, { Authorization: _id });
  expect((await get(`/stream/${org}/tesks`)).body.totalRecordsInData).toBe(0);
  expect((await get(`/organizations/${org}/groups`)).body).toEqual([]);
  expect((await get(`/organizations/${org}/tree`)).body.businessUnits).toHaveLength(1);
});
