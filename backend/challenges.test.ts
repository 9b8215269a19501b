import { ALDER, inDays, seedId, seedIds } from './seed/ids';
import { testServer, type Client } from './testClient';

const { signIn } = testServer();
let anna: Client;
let bernd: Client;
beforeEach(async () => {
  [anna, bernd] = await Promise.all([signIn('anna'), signIn('bernd')]);
});

const challenge = (number: number) => `{o}/challenges/${seedId('challenge', number)}`;
const numbersOf = async (query: string) => {
  const { results } = (await anna('GET', `/stream/${ALDER}/challenges/?${query}`)).body;
  return results.map(({ _id }: { _id: string }) => Number(_id.slice(-2))).sort();
};

test('challenges are found by site and by their dates', async () => {
  const hamburg = `filters[site]=${seedId('site', 1)}`;
  expect(await numbersOf(hamburg)).toEqual([1, 2, 3, 5, 6]);
  expect(await numbersOf(`${hamburg}&filters[status]=soon`)).toEqual([1]);
  expect(await numbersOf('filters[status]=active')).toEqual([2, 3, 4, 6]);
  expect(await numbersOf('filters[status]=completed')).toEqual([5]);
});

test('a challenge is made for its owner, changed by anybody and does not change hands', async () => {
  const payload = {
    name: 'Less noise',
    description: 'Shh',
    KPIs: '',
    rewardsText: '',
    categories: ['health_and_safety'],
    businessUnit: seedId('businessUnit', 1),
    countries: seedIds('country', 1),
    sites: seedIds('site', 1),
    objectives: null,
    siteAttributes: null,
    owner: seedId('account', 1),
    organization: { _id: ALDER },
    startAt: inDays(0),
    endAt: inDays(9),
  };
  const { body } = await anna('POST', '{o}/challenges', payload);
  expect(body).toMatchObject({
    _id: body.id,
    photo: null,
    tesksCount: 0,
    objectives: [],
    account: { email: 'anna@example.com' },
    organization: ALDER,
    businessUnits: [{ name: 'Manufacturing' }],
    sites: [{ name: 'Hamburg' }],
  });
  expect((await bernd('GET', '{o}/notifications')).body[0].type).toBe('challengeCreated');
  const changed = await bernd('PATCH', `{o}/challenges/${body.id}`, {
    ...payload,
    owner: seedId('account', 2),
    name: 'No noise',
  });
  expect(changed.body).toMatchObject({ name: 'No noise', account: { email: 'anna@example.com' } });
});

test('a challenge with items cannot be deleted', async () => {
  expect(await anna('DELETE', `${challenge(2)}/`)).toMatchObject({
    status: 406,
    body: { code: 406 },
  });
  expect((await anna('DELETE', `${challenge(1)}/`)).status).toBe(200);
  expect((await anna('GET', challenge(1))).status).toBe(404);
});

test('the items of a challenge come page by page', async () => {
  const kinds = 'filters[type]=ImprovementIdea&filters[type]=QuickAction';
  const sizes = [];
  for (let page = 1; page <= 4; page++) {
    const path = `${challenge(2)}/tesks?${kinds}&page=${page}&limit=2`;
    sizes.push((await anna('GET', path)).body.totalResults);
  }
  expect(sizes).toEqual([2, 2, 1, 0]);
});

test('an item has one challenge at most', async () => {
  const links = `{o}/quick-actions/${seedId('quickAction', 4)}/challenges`;
  await anna('POST', `${links}/${seedId('challenge', 3)}`);
  expect((await anna('GET', links)).body).toMatchObject([{ id: seedId('challenge', 3) }]);
  await anna('DELETE', links);
  expect((await anna('GET', links)).body).toEqual([]);
});

test('a comment reaches those whom it concerns, once', async () => {
  const thread = `{o}/tesks/${seedId('idea', 14)}/comments/`;
  expect((await anna('GET', thread)).body).toHaveLength(7);
  const { body } = await anna('POST', thread, {
    content: `@${seedId('account', 2)} <b>look</b>`,
    accounts: [seedId('account', 2), seedId('account', 2)],
  });
  expect(body).toMatchObject({
    accounts: [{ email: 'bernd@example.com' }],
    createdBy: { email: 'anna@example.com' },
    lang: 'en',
    commentable: seedId('idea', 14),
  });
  const news = (await bernd('GET', '{o}/notifications')).body;
  expect(news).toHaveLength(2);
  expect(news[0].entities).toEqual([
    { type: 'improvementIdea', id: seedId('idea', 14) },
    { type: 'comment', id: body._id },
  ]);
  expect((await anna('GET', `{o}/tesks/${seedId('idea', 14)}`)).body.commentsTotal).toBe(8);
  await anna('DELETE', `{o}/comments/${body._id}`);
  expect((await anna('GET', `{o}/comments/${body._id}`)).status).toBe(404);
});

test('sharing counts, and its message is escaped', async () => {
  await anna('POST', '{o}/shares', {
    sharedBy: seedId('account', 1),
    sharedTo: seedIds('account', 2),
    sharedSource: 'mobile',
    sharedObjectId: seedId('idea', 1),
    sharedObjectType: 'Tesk',
    message: `Isn't it <"good" & cheap>?`,
  });
  expect((await anna('GET', `{o}/tesks/${seedId('idea', 1)}`)).body.totalShares).toBe(1);
  expect((await bernd('GET', '{o}/notifications')).body[0].message).toContain(
    'Isn&#39;t it &lt;&quot;good&quot; &amp; cheap&gt;?',
  );
});

test('reading notifications does not touch those of others', async () => {
  const ids = seedIds('notification', 1, 15);
  const { body } = await anna('POST', '{o}/notifications/read', { notificationIds: ids });
  expect(body).toMatchObject([{ _id: ids[0], read: true }]);
  expect((await bernd('GET', '{o}/notifications')).body).toMatchObject([{ read: false }]);
});
