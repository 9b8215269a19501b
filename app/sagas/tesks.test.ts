/*
 * Drives the signed-in app with dispatched actions on quick actions and ideas, then looks at the
 * item store, the stream cards, the job queue, the navigation, the alerts and the requests to a
 * simulated back end. The clock moves by `app.world.pass`, and `app.run` may take a time as well.
 * Troubles are pushed to `app.world.faults` before the request they are meant for. `app.sent()`
 * hands over the requests since its last call, so a bare call discards those of the preparation.
 */
import { createTask, setCurrentJob } from 'app/queue/actions';
import { entitySyncStatus } from 'app/queue/selectors';
import { fetchSingle as fetchChallenge } from 'app/data/challenges/actions';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import * as ideas from 'app/data/tesks/actions';
import { setActiveImprovementIdea, setActiveQuickAction } from 'app/state/appState/actions';

import { seedId, seedIds } from '../../backend/seed/ids';
import { alerts, startSignedIn } from '../../tests/support/app';
import { GONE, type SentRequest } from '../../tests/support/world';

jest.mock('app/platform/alert');
// Jest hoists mocks above the imports, so the factory loads its replacement itself rather than
// through an imported name.
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

const data = () => app.state().data;
const jobs = () => Object.values(app.state().queue.jobs);
/**
 * Quick action 4 and idea 14 of the seed are linked to this challenge, which later tests count on.
 */
const linked = seedId('challenge', 2);
const images = ['/documents/a.jpg', '/documents/b.jpg'];
const me = seedId('account', 1);
const tags = seedIds('siteAttribute', 1, 3);

/**
 * The expected reset puts the dashboard below the new view: index 1 makes the second route the
 * active one, and index 0 is where going back leads.
 */
const resetTo = (routeName: string) => ({
  type: 'reset',
  index: 1,
  actions: [
    { type: 'navigate', routeName: 'Main', action: { type: 'navigate', routeName: 'Dashboard' } },
    { type: 'navigate', routeName },
  ],
});

test('a new quick action is there at once: stored, shown, queued and listed', async () => {
  app.world.isOffline = true;
  app.store.dispatch(quickActions.create({ name: 'Oil', images, challenge: linked }));
  const id = app.state().appState.activeQuickActionId;
  expect(data().quickActions[id]).toMatchObject({
    author: me,
    challenge: linked,
    currentPhase: 'before',
    status: 'inProgress',
    location: { site: seedId('site', 1), tags },
    beforePhase: { situation: '', media: images },
    team: { coach: '', owner: me },
  });
  expect(jobs()).toMatchObject([{ id, entity: 'quickAction', tasks: [{ op: 'create' }] }]);
  // The key is the id made on the device; null shows that no other id belongs to it yet.
  expect(app.state().queue.idMapping).toEqual({ [id]: null });
  expect(entitySyncStatus(app.state(), id)).toBe('pending');
  expect(app.routes).toEqual([resetTo('QuickActionView')]);
  await app.world.pass(1);
  expect(data().streamItems[id]).toMatchObject({
    id,
    name: 'Oil',
    type: 'quickAction',
    createdAt: data().quickActions[id]!.createdAt,
    owner: me,
    image: images[0],
    status: 'inProgress',
    challengeId: linked,
  });
});

test('a new idea is sent just as the device made it', async () => {
  app.store.dispatch(ideas.create({ name: 'Trolley', challenge: null }));
  const id = app.state().appState.activeImprovementIdeaId;
  // The id and the cycle are taken out because the comparison with the sent body treats them
  // differently: the cycle is checked by itself, and an `_id` in the body would make the check
  // fail.
  const { _id, cycle, ...made } = data().tesks[id]!;
  expect(made).toMatchObject({
    teskCondition: 'inProgress',
    teskState: 'captured',
    private: false,
    siteAttributes: tags,
    financialMetadata: { currency: 'EUR', exchangeRateFromGlobal: 1 },
  });
  // The store holds three empty photo lists, whereas the experiment and expand lists go out as
  // null.
  expect(cycle).toMatchObject({ relatePhotos: [], experimentPhotos: [], expandPhotos: [] });
  expect(app.routes).toEqual([resetTo('TeskView')]);
  await app.world.pass(5_000);
  const [{ request, body }] = app.sent() as [SentRequest];
  expect(request).toBe('POST {o}/tesks');
  // Laying the body over the made idea finds a field that was sent with another value or that the
  // device didn't have. A field left out of the body goes unnoticed, because the made value stays
  // in its place.
  expect({ ...made, ...(body as object) }).toEqual({
    ...made,
    cycle: expect.objectContaining({
      relatePhotos: [],
      experimentPhotos: null,
      expandPhotos: null,
    }),
  });
});

// The columns are the name, the changes, the challenge the card should show and the fields the
// item should have. In the third row the last two differ: the item keeps 'unknown', but the card
// gets null, as no such challenge is in the store.
test.each<[string, object, string | null, object]>([
  ['unlinked', { challenge: null }, null, { challenge: null }],
  ['linked to a challenge known here', { challenge: linked }, linked, { challenge: linked }],
  ['linked to one unknown here', { challenge: 'unknown' }, null, { challenge: 'unknown' }],
  ['edited otherwise', { name: 'New' }, linked, { challenge: linked, name: 'New' }],
])('an item that is %s', async (_, changes, card, item) => {
  const [id, idea] = [seedId('quickAction', 4), seedId('idea', 14)];
  await app.loadItems();
  await app.run(quickActions.fetchSingle(id)); // brings the challenge along
  app.store.dispatch(setActiveQuickAction(id));
  app.store.dispatch(quickActions.updateSingle(changes));
  app.store.dispatch(setActiveImprovementIdea(idea));
  // The first argument doesn't pick the idea: the change lands on the active one, as the job for
  // `idea` below shows.
  app.store.dispatch(ideas.update('whatever', changes));

  expect(data().quickActions[id]).toMatchObject(item);
  expect(data().tesks[idea]).toMatchObject(item);
  for (const one of [id, idea]) expect(data().streamItems[one]!.challengeId).toBe(card);
  expect(jobs().map((job) => [job.id, job.tasks.map((task) => task.data)])).toEqual([
    [id, [changes]],
    [idea, [changes]],
  ]);
});

test('a renamed item is found by its new name at once', async () => {
  await app.loadItems();
  const id = seedId('idea', 14);
  app.store.dispatch(setActiveImprovementIdea(id));
  app.store.dispatch(ideas.update(id, { name: 'New' }));
  expect(data().streamItems[id]!.name).toBe('New');
});

test('a late save changes what the screen showed, not what is open by now', async () => {
  const [shown, open] = seedIds('quickAction', 1, 2) as [string, string];
  await app.loadItems();
  // Kept from before the other item is opened, and handed to the update to say which item it is
  // for.
  const seen = quickActionById(app.state(), shown);
  app.store.dispatch(setActiveQuickAction(open));
  app.store.dispatch(quickActions.updateSingle({ notes: 'Late' }, seen));
  expect(data().quickActions[shown]!.notes).toBe('Late');
  expect(jobs().map((job) => job.id)).toEqual([shown]);
});

describe.each([
  ['quick action', seedId('quickAction', 4), quickActions, 'quick-actions', 'Quick Action'],
  ['idea', seedId('idea', 14), ideas, 'tesks', 'Improvement Idea'],
] as const)('a fetched %s', (kind, id, { fetchSingle, saveSingle }, path, words) => {
  // The queue names an idea `improvementIdea`, although its key in the store is `tesks`.
  const entity = kind === 'idea' ? 'improvementIdea' : 'quickAction';
  const item = () => data()[kind === 'idea' ? 'tesks' : 'quickActions'][id];
  const change = createTask({ id, entity, op: 'update', data: { name: 'Newer' } });
  beforeEach(() => app.loadItems());

  test('brings its challenge along, and keeps it when that fails', async () => {
    await app.run(fetchSingle(id));
    expect(app.sent().map(({ request }) => request)).toEqual([
      `GET {o}/${path}/${id}`,
      `GET {o}/${path}/${id}/challenges`,
    ]);
    expect(item()!.challenge).toBe(linked);
    expect(data().challenges[linked]).toBeDefined();
    app.store.dispatch(saveSingle({ ...item(), challenge: null })); // its entry still tells
    // Faults are used up in the order of the requests: the item is answered normally with a delay
    // of 0, its challenges fail with 404.
    app.world.faults.push({ late: 0 }, { status: 404 });
    await app.run(fetchSingle(id), 500);
    expect(item()!.challenge).toBe(linked);
    expect(data().streamItems[id]!.challengeId).toBe(linked);
  });

  test('takes nothing away from its challenge, of which it may know little', async () => {
    await app.run(fetchChallenge(linked));
    const { description } = data().challenges[linked]!;
    const copy = { _id: linked, id: linked, name: 'New' };
    // Answers just the challenge request with the short copy, which has no description; undefined
    // leaves other requests to the usual back end.
    app.world.rule = ({ request }) =>
      request.endsWith('/challenges') ? { status: 200, body: [copy] } : undefined;
    await app.run(fetchSingle(id));
    expect(data().challenges[linked]).toMatchObject({ name: 'New', description });
    expect(description).not.toBe('');
  });

  test('tells the lists what others have done to it', async () => {
    const record = app.world.db[kind === 'idea' ? 'ideas' : 'quickActions'].get(id);
    // Both status fields are set on either kind, to show which one counts: an idea's card takes
    // `teskCondition`, 'failed', and a quick action's card takes `status`, 'inProgress'.
    Object.assign(record, { name: 'Renamed', status: 'inProgress', teskCondition: 'failed' });
    record.validations.implementation.validatedAt = '2026-12-31T12:00:00.000Z';
    record.challenge = null;
    await app.run(fetchSingle(id));
    expect(data().streamItems[id]).toMatchObject({
      challengeId: null,
      name: 'Renamed',
      status: kind === 'idea' ? 'failed' : 'inProgress',
      hasImplementationValidation: true,
    });
  });

  test('is not asked for while changes wait, nor stored when some came meanwhile', async () => {
    const before = item();
    app.world.db[kind === 'idea' ? 'ideas' : 'quickActions'].get(id).name = 'By somebody else';
    // The answer with the foreign name is held back for 1000, so the local change is queued before
    // it arrives.
    app.world.faults.push({ late: 1000 });
    await app.run(fetchSingle(id));
    app.store.dispatch(change);
    app.store.dispatch(setCurrentJob('another')); // keeps the queue from sending it
    await app.world.pass(1000);
    // The same object, not just an equal one: the late answer wrote nothing to the item.
    expect(item()).toBe(before);
    app.sent();
    await app.run(fetchSingle(id));
    expect(app.sent()).toEqual([]);
  });

  test('goes with its card when the back end has it no more', async () => {
    // The four rounds below prove no deletion: an error 500, a 404 with an HTML page, two bare
    // 404s in a row and a single bare 404. The item must survive each of them without an alert.
    const [page, nothing] = [{ status: 404, body: '<html></html>' }, { status: 404 }];
    // Who doesn't even find the person's own account is not the back end, which may have come back since.
    for (const trouble of [[{ status: 500 }], [page], [nothing, nothing], [nothing]]) {
      app.world.faults.push(...trouble);
      await app.run(fetchSingle(id));
      expect(alerts()).toEqual([]);
      expect(item()).toBeDefined();
    }
    app.world.faults.push(...GONE);
    await app.run(fetchSingle(id));
    expect(alerts()).toEqual([
      `Tesk deleted: It looks like this ${words} has been deleted by someone in your Organization.`,
    ]);
    expect([item(), data().streamItems[id]]).toEqual([undefined, undefined]);
  });
});

describe('a deleted quick action', () => {
  const [id, other] = [seedId('quickAction', 1), seedId('quickAction', 2)];
  beforeEach(async () => {
    await app.loadItems();
    app.store.dispatch(setActiveQuickAction(id));
    // Stands for the open view. `app.routes` also records navigation, so a length of 1 later means
    // that nothing was popped.
    app.routes.push({ routeName: 'QuickActionView' });
  });

  test('stays with its view when the back end refuses', async () => {
    app.world.faults.push({ status: 500 });
    await app.run(quickActions.deleteSingle(id));
    expect(alerts()).toEqual(['Error: There was an error deleting your Tesk, please try again.']);
    expect(data().quickActions[id]).toBeDefined();
    expect(app.routes).toHaveLength(1);
  });

  test('goes with its card and its view', async () => {
    await app.run(quickActions.deleteSingle(id), 500);
    expect(app.sent()).toEqual([{ request: `DELETE {o}/quick-actions/${id}` }]);
    expect([data().quickActions[id], data().streamItems[id]]).toEqual([undefined, undefined]);
    expect(app.routes.slice(1)).toEqual([{ type: 'pop', n: 1 }]);
    expect(app.state().appState.activeQuickActionId).toBe('');
  });

  test('goes without a complaint when a colleague has deleted it first', async () => {
    // A 404 to the deletion counts as success, since the item is gone either way.
    app.world.faults.push({ status: 404 });
    await app.run(quickActions.deleteSingle(id), 500);
    expect(alerts()).toEqual([]);
    expect(data().quickActions[id]).toBeUndefined();
  });

  test('leaves what was opened meanwhile', async () => {
    app.world.faults.push({ late: 1000 });
    await app.run(quickActions.deleteSingle(id));
    app.store.dispatch(setActiveQuickAction(other));
    // Passes the delay of 1000 with some to spare, so the deletion is through while the other item
    // is open.
    await app.world.pass(1500);
    expect(data().quickActions[id]).toBeUndefined();
    expect(app.routes).toHaveLength(1);
    expect(app.state().appState.activeQuickActionId).toBe(other);
  });
});

test.each([
  ['quick action', quickActions, 'activeQuickActionId', setActiveQuickAction],
  ['idea', ideas, 'activeImprovementIdeaId', setActiveImprovementIdea],
] as const)(
  'a view of the %s that was opened before the creation goes on',
  async (_, actions, active, open) => {
    app.store.dispatch(actions.create({ name: 'New', images: [], challenge: null }));
    // The id made on the device, which an already opened view goes on using.
    const old = app.state().appState[active];
    await app.world.pass(6_000);
    const id = app.state().appState[active];
    app.store.dispatch(open(old));
    await app.run(actions.fetchSingle(old));
    // Opening the old id leads to the id read after the creation, and the fetch raises no alert
    // about a deleted item.
    expect([alerts(), app.state().appState[active]]).toEqual([[], id]);
    app.sent();
    await app.run(actions.like(old));
    expect(app.sent()).toEqual([{ request: expect.stringContaining(`/${id}/like`) }]);
  },
);

test('a task names people and places, the store shows them', () => {
  const id = seedId('quickAction', 4);
  // Stores an item with nothing but its id, so the coach seen at the end can come only from the
  // update.
  app.store.dispatch(quickActions.saveSingle({ id }));
  app.store.dispatch(setActiveQuickAction(id));
  const coach = { _id: seedId('account', 2), displayname: 'Bernd' };
  app.store.dispatch(quickActions.updateSingle({ team: { coach } }));
  // The coach object is cut down to its id for the task, whereas the selector gives the person
  // with the name again.
  expect(jobs()[0]!.tasks[0]!.data).toEqual({ team: { coach: coach._id } });
  expect(quickActionById(app.state(), id)!.team.coach).toMatchObject(coach);
});
