/*
 * Drives the item endpoints over HTTP and compares the answers with sample records found by kind
 * and number through `seedId`. Before each test anna and bernd are signed in together, and most
 * steps have one of them act and the other look. A change is usually checked twice: in the answer
 * to the request itself, and in a later read or in the other person's notifications. Within a test
 * the steps build on each other, so their order matters.
 */
import { ALDER, seedId, seedIds } from './seed/ids';
import { testServer, type Client } from './testClient';

const { signIn } = testServer();
let anna: Client;
let bernd: Client;
beforeEach(async () => {
  [anna, bernd] = await Promise.all([signIn('anna'), signIn('bernd')]);
});

const idea = (number: number) => `{o}/tesks/${seedId('idea', number)}`;
const quickAction = (number: number) => `{o}/quick-actions/${seedId('quickAction', number)}`;
/**
 * Looks at the first entry only, so the checks hold as long as the notification just caused stands
 * at the head of the list. With an empty list this gives undefined, and reading `type` from that
 * fails the test.
 */
const newsOf = async (client: Client) => {
  const { body } = await client('GET', '{o}/notifications');
  return body[0];
};

test('an idea that a device made gets whole records in place of its ids', async () => {
  // References go in as bare ids. `teskCondition` and `points` are sent on purpose with values
  // that the answer must not take over.
  const { status, body } = await anna('POST', '{o}/tesks', {
    name: 'New',
    owner: seedId('account', 1),
    challenge: seedId('challenge', 2),
    businessUnit: seedId('businessUnit', 1),
    country: seedId('country', 1),
    site: seedId('site', 1),
    siteAttributes: seedIds('siteAttribute', 1),
    cycle: { relatePhotos: seedIds('media', 10), relateProblem: '', experimentPhotos: null },
    teskCondition: 'completed',
    points: 99,
  });
  expect(status).toBe(200);
  // `[{}, {}]` asks for exactly two objects of whatever content. The challenge stays an id while
  // owner, site and tags become records. No stage is filled and nobody has liked the idea, hence 0
  // points.
  expect(body).toMatchObject({
    _id: body.id,
    owner: { email: 'anna@example.com', site: seedId('site', 1), organization: ALDER },
    site: { name: 'Hamburg', objectives: [{}, {}] },
    siteAttributes: [{ name: 'Assembly line 1' }],
    challenge: seedId('challenge', 2),
    collaborators: [],
    teskCondition: 'inProgress',
    points: 0,
    cycle: { relatePhoto: { id: seedId('media', 10) }, experimentDone: '' },
  });
  expect(body.id).toMatch(/^[0-9a-f]{24}$/);
  // The key has to be absent, because `finishedStages` counts every value of `verify` other than
  // undefined, even false, as a finished stage.
  expect(body.cycle).not.toHaveProperty('verify');
  expect((await bernd('GET', `{o}/tesks/${body.id}`)).body).toEqual(body);
});

test('changes merge at any depth; lists and null replace', async () => {
  // Has to be read before the change: the expected record is this one with a few fields replaced.
  const before = (await anna('GET', idea(7))).body;
  // The coach is sent as a record with a wrong email. The answer shows bernd's own email, so only
  // the id in it counts.
  const { body } = await anna('PUT', idea(7), {
    coach: { _id: seedId('account', 2), email: 'ignored@example.com' },
    cycle: {
      relatePhotos: [],
      financialInformationCaptured: { reviewCostReductionPerMonth: { value: '12' } },
      reviewTimeInvested: null,
    },
  });
  // `toEqual` covers the whole record, so a field that changes without being named here fails the
  // test. Emptying `relatePhotos` also turns the single `relatePhoto` into null.
  expect(body).toEqual({
    ...before,
    updatedAt: expect.any(String),
    coach: expect.objectContaining({ email: 'bernd@example.com' }),
    hasCoach: true,
    cycle: {
      ...before.cycle,
      relatePhotos: [],
      relatePhoto: null,
      financialInformationCaptured: {
        ...before.cycle.financialInformationCaptured,
        reviewCostReductionPerMonth: { value: '12' },
      },
      reviewTimeInvested: null,
    },
  });
  // Compares strings, which follows time as long as both are written in the same fixed-width form,
  // largest unit first. An unchanged time fails too.
  expect(body.updatedAt > before.updatedAt).toBe(true);
});

test('the state of an idea follows its answers', async () => {
  const change = async (body: object) => (await anna('PUT', idea(3), body)).body;
  const finishedAt = '2030-01-01T10:00:00.000Z';
  // The same `finishedAt` is sent twice, and `verify: false` is all that comes between. The first
  // time it is not kept; the second time it is, and the idea has failed.
  expect(await change({ finishedAt })).toMatchObject({
    teskCondition: 'inProgress',
    finishedAt: null,
  });
  await change({ cycle: { verify: false } });
  expect(await change({ finishedAt })).toMatchObject({ teskCondition: 'failed', finishedAt });
  expect(await change({ cycle: { verify: true, reviewImplemented: 2 } })).toMatchObject({
    teskCondition: 'implemented',
    implementedAt: expect.any(String),
  });
  // `notify` leaves out the one who acts, so anna's change has to be looked up with bernd.
  expect((await newsOf(bernd)).type).toBe('teskImplemented');
  // Only `reviewImplemented` is sent and `verify` keeps its value from the step before. The
  // negative answer takes back both dates, not just the state.
  expect(await change({ cycle: { reviewImplemented: -1 } })).toMatchObject({
    teskCondition: 'notImplemented',
    implementedAt: null,
    finishedAt: null,
  });
});

test('a quick action goes through its phases and keeps the rest of each record', async () => {
  const change = async (body: object) => (await anna('PATCH', quickAction(2), body)).body;
  expect((await anna('GET', quickAction(2))).body.currentPhase).toBe('after');
  // One request fills the after phase, names a coach and records time, so all three must work
  // together in a single change.
  const done = await change({
    afterPhase: { solution: 'Cleaned' },
    team: { coach: seedId('account', 2) },
    reviewPhase: { timeTracking: { timeInvested: '60000' } },
  });
  // The owner, the sample's situation types and media, and the null `capturedValue` were not sent.
  // They show that nested siblings survive.
  expect(done).toMatchObject({
    status: 'completed',
    currentPhase: 'review',
    completedAt: expect.any(String),
    team: { owner: { email: 'anna@example.com' }, coach: { email: 'bernd@example.com' } },
    beforePhase: { situationTypes: [{}, {}], media: [{}] },
    reviewPhase: {
      costReduction: { capturedValue: null },
      timeTracking: { timeInvested: '60000' },
    },
  });
  // Bernd became coach in the very request that completed the action, and is told all the same.
  expect((await newsOf(bernd)).type).toBe('teskImplemented');
  // An empty string removes the coach, which reads back as null. Emptying `situation` leads back
  // to the first phase although `solution` is left alone, and the completion date goes with it.
  expect(await change({ team: { coach: '' }, beforePhase: { situation: '' } })).toMatchObject({
    team: { coach: null },
    status: 'inProgress',
    currentPhase: 'before',
    completedAt: null,
  });
});

test('a new quick action takes what is missing from the caller', async () => {
  const dmytro = await signIn('dmytro');
  // `team` is sent but empty, so the owner has to be filled in within it. Site, language and
  // currency are not sent at all.
  expect(
    (await dmytro('POST', '{o}/quick-actions', { name: 'Short', team: {} })).body,
  ).toMatchObject({
    author: { email: 'dmytro@example.com' },
    team: { owner: { id: seedId('account', 4) }, coach: null, collaborators: [] },
    location: { organization: ALDER, site: { name: 'Lviv' }, tags: [] },
    lang: 'uk',
    currencyMetadata: { currentCurrency: 'UAH', globalCurrency: 'EUR', exchangeRate: 44 },
  });
  const iris = await signIn('iris');
  // Iris too sends nothing but a name, and gets a refusal instead of a record with gaps.
  expect((await iris('POST', '{o}/quick-actions', { name: 'Nowhere' })).status).toBe(400);
});

// Ideas are read under one path and validated under another, while quick actions use one path for
// both. That is why each row carries two.
test.each([
  ['idea', idea(8), `{o}/improvement-ideas/${seedId('idea', 8)}`, 10],
  ['quick action', quickAction(5), quickAction(5), 11],
])('validations and highlight of an %s do not touch each other', async (_, path, answers) => {
  const feed = `/stream/${ALDER}/tesks?limit=50`;
  // Reads the three flags from the feed, not from the item's own endpoint. The id is the last
  // segment of the path, and an item outside the first 50 would make this throw.
  const standing = async () => {
    const id = path.split('/').pop();
    const { results } = (await anna('GET', feed)).body;
    const item = results.find((one: { id: string }) => one.id === id);
    return [item.hasImplementationValidation, item.hasFinancialValidation, item.isHighlighted];
  };
  expect(await standing()).toEqual([true, false, true]);
  await anna('POST', `${answers}/validations`, { isValidated: true, type: 'financial' });
  expect(await standing()).toEqual([true, true, true]);
  await bernd('DELETE', `${answers}/validations/implementation?type=implementation`);
  expect(await standing()).toEqual([false, true, true]);
  // Anna gave no order here: bernd withdrew the validation, so she is the one who hears of it.
  expect((await newsOf(anna)).type).toBe('teskMarkedNotValid');
  await anna('DELETE', `${answers}/highlights`);
  // Removing a highlight that is already gone still answers 200.
  expect((await anna('DELETE', `${answers}/highlights`)).status).toBe(200);
  expect(await standing()).toEqual([false, true, false]);
});

test('a quick action gives up a validation by its id', async () => {
  const { validations } = (await anna('GET', quickAction(6))).body;
  expect(validations.financial.auditor.email).toBe('farid@example.com');
  // The last segment is the validation's own id here, where the test above puts its type.
  await anna('DELETE', `${quickAction(6)}/validations/${validations.financial.id}`);
  expect((await anna('GET', quickAction(6))).body).toMatchObject({
    hasFinancialValidation: false,
    hasImplementationValidation: true,
  });
});

test('a second like changes nothing, and each person sees the own one', async () => {
  await bernd('POST', `${idea(1)}/like`);
  await bernd('POST', `${idea(1)}/like`);
  // Two likes by one person count once. The single point is that like, so no stage of this idea is
  // finished.
  expect((await bernd('GET', idea(1))).body).toMatchObject({
    totalLikes: 1,
    likedByMe: true,
    points: 1,
  });
  expect((await anna('GET', idea(1))).body).toMatchObject({ totalLikes: 1, likedByMe: false });
  expect(await newsOf(anna)).toMatchObject({
    type: 'teskLiked',
    entities: [{ type: 'improvementIdea', id: seedId('idea', 1) }],
    read: false,
  });
  await bernd('POST', `${idea(1)}/unlike`);
  expect((await anna('GET', idea(1))).body.totalLikes).toBe(0);
});

test('a deleted item is gone, and the finding that it came from is open again', async () => {
  expect((await anna('DELETE', `${quickAction(9)}/`)).status).toBe(200);
  // The client hands back a 404 as an ordinary answer and does not throw, so status and body can
  // be compared.
  expect(await anna('GET', quickAction(9))).toMatchObject({
    status: 404,
    body: { message: expect.any(String) },
  });
  expect((await anna('GET', `{o}/findings/${seedId('finding', 4)}`)).body).toMatchObject({
    teskId: null,
    status: 'inProgress',
  });
});

test('similar ideas share words with the term', async () => {
  const search = async (name: string) =>
    (await anna('POST', '{o}/ml/search-implement-tesk', { tesk: { name } })).body.results;
  // The term shares "marking" and "floor" with the expected name, in another order and case, among
  // many words that do not fit.
  const results = await search('Marking on the floor; labels, tools, lamps and doors of the shop');
  expect(results[0].name).toBe('Floor marking for the pallets at gate 2');
  expect(results[0].totalPoints).toBe(results[0].points);
  expect(await search('')).toEqual([]);
});

test('the profile counts what a person owns', async () => {
  // With `accountId` the profile is that of the named person; the later call without it answers
  // for the caller.
  const carla = (await anna('GET', `{o}/computed/profile/?accountId=${seedId('account', 3)}`)).body;
  expect(carla.stats).toEqual({ highlightedTesks: 0, completedTesks: 25, inProgressTesks: 0 });
  // All 25 completed items are counted above, but the list holds five.
  expect(carla.activity.lastCompletedTesks).toHaveLength(5);
  expect(carla.activity.lastCompletedTesks[0].id).toBe(seedId('idea', 17));
  const { account, activity } = (await anna('GET', '{o}/computed/profile/')).body;
  expect(account.email).toBe('anna@example.com');
  expect(activity.currentCollaborators).toHaveLength(5);
});
