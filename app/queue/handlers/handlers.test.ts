/*
 * Runs the signed-in app against a simulated back end and checks what the queue sends and what
 * both sides hold afterwards. A test dispatches edits, lets time go by with app.world.pass or
 * app.run, and then looks at the store, the database, the requests or the alerts. Edits of a quick
 * action name no id: they go to the active one, which is the one created last or the one set by
 * setActiveQuickAction. Trouble comes from app.world.faults, a list of outcomes, or from
 * app.world.rule, which is asked about a request.
 */
import { fetchSingle as fetchChallenge } from 'app/data/challenges/actions';
import { fetchSingle as fetchIdea, update as updateIdea } from 'app/data/tesks/actions';
import { idsOf } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import * as routines from 'app/data/routines/actions';
import { documentsFolder, removeFile, writeText } from 'app/platform/files';
import { setActiveImprovementIdea, setActiveQuickAction } from 'app/state/appState/actions';

import { seedId, seedIds } from '../../../backend/seed/ids';
import { alerts, startSignedIn } from '../../../tests/support/app';
import { reenqueueJob } from '../actions';
import { entityRemoteId, entitySyncStatus, uploadedAs } from '../selectors';

jest.mock('app/platform/alert');
// Replaces the module for the app and for this test alike, so the uploads find what takePhotos
// writes. Jest lifts this call above the imports, which is why the factory loads its module
// itself.
jest.mock('app/platform/files', () => jest.requireActual('../../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
// Runs after the describe blocks have been set up. Whatever reads app has to be a function, as
// data and server are; a plain constant would find it undefined.
beforeEach(async () => (app = await startSignedIn()));

const data = () => app.state().data;
/**
 * Expects the request to have gone out exactly once, so a test that reads a body here also fails
 * on a second sending.
 */
const bodyOf = (request: string) => {
  const found = app.world.sent.filter((one) => one.request === request);
  expect(found).toHaveLength(1);
  return found[0]!.body;
};

/**
 * Each file holds its own path as text, so no two have the same content. The return type promises
 * at least one path, which holds as long as a name is given.
 */
async function takePhotos(...names: string[]) {
  const paths = names.map((name) => documentsFolder + name);
  for (const path of paths) await writeText(path, path);
  return paths as [string, ...string[]];
}
/**
 * Uploaded photos get ids that a test can't foresee, so they are compared by the names of their
 * files.
 */
const namesOf = (ids: string[]) => ids.map((id) => app.world.db.media.get(id).originalFileName);

describe('a quick action', () => {
  const id = seedId('quickAction', 2);
  const server = (of = id) => app.world.db.quickActions.get(of);

  test('is created with the photos that are left, and keeps its waiting edits', async () => {
    const [first, gone, last] = await takePhotos('1.jpg', '2.jpg', '3.jpg');
    app.store.dispatch(
      quickActions.create({ name: 'Oil', images: [first, gone!, last!], challenge: null }),
    );
    const local = app.state().appState.activeQuickActionId;
    // Removed after the create was dispatched: the waiting task still names a file that is no
    // longer there.
    await removeFile(gone!);
    const shown = quickActionById(app.state(), local);
    app.store.dispatch(quickActions.updateSingle({ beforePhase: { media: [last!] } }, shown));
    app.store.dispatch(quickActions.updateSingle({ notes: 'Later' }));
    // Four outcomes without delay, then a refusal. The quick action gets its remote id, but an
    // edit of it is left waiting.
    app.world.faults.push({ late: 0 }, { late: 0 }, { late: 0 }, { late: 0 }, { status: 400 });
    await app.world.pass(8_000);

    const remote = entityRemoteId(app.state(), local)!;
    expect(namesOf(server(remote).beforePhase.media)).toEqual(['3.jpg']);
    // The device shows the edits that the back end still lacks.
    expect(data().quickActions[remote]).toMatchObject({
      notes: 'Later',
      beforePhase: { media: [uploadedAs(app.state(), last!)] },
    });
    // The active id has moved from the local to the remote one, and the card under the local id is
    // gone, so the item isn't listed twice.
    expect(app.state().appState.activeQuickActionId).toBe(remote);
    expect(data().streamItems[local]).toBeUndefined();

    // The job is found under the remote id now. Sending it again must neither double the photo nor
    // bring back the first list.
    await app.run(reenqueueJob(remote), 8_000);
    expect(namesOf(server(remote).beforePhase.media)).toEqual(['3.jpg']);
  });

  test('takes the finding that it was made of along, when it is done and when it is gone', async () => {
    // Puts the finding into the store; without it there would be nothing for the quick action to
    // take along.
    await app.run(routines.fetchSingle(seedId('routine', 1)));
    const finding = () => data().findings[seedId('finding', 3)];
    const made = seedId('quickAction', 8);
    await app.run(quickActions.fetchSingle(made));
    app.store.dispatch(setActiveQuickAction(made));
    expect(finding()).toMatchObject({ status: 'inProgress', teskId: made });
    const done = { beforePhase: { situation: 'Wet' }, afterPhase: { solution: 'Dry' } };
    await app.run(quickActions.updateSingle(done), 6_000);
    expect(finding()).toMatchObject({ status: 'completed', teskId: made });
    await app.run(quickActions.deleteSingle(made), 1_000);
    // Deletion undoes both: the finding goes from completed back to inProgress, and its link is
    // cleared.
    expect(finding()).toMatchObject({ status: 'inProgress', teskId: null });
  });

  test('that gets another name while it goes out is listed under that', async () => {
    app.world.rule = ({ request }) => (request.startsWith('POST') ? { late: 3_000 } : undefined);
    await app.run(quickActions.create({ name: 'Oil', images: [], challenge: null }));
    // Time moves in steps of 100 ms until a request is under way. As a POST takes 3,000 ms, the
    // new name falls between the sending of the old one and its answer.
    while (app.world.underWay.size === 0) await app.world.pass(100);
    await app.run(quickActions.updateSingle({ name: 'Water' }), 8_000);
    // For arrays toMatchObject also compares the length, so this allows a single card and no
    // leftover under the local id.
    expect(Object.values(data().streamItems)).toMatchObject([{ name: 'Water' }]);
  });

  test('goes out once a photo that was refused is taken away', async () => {
    const images = await takePhotos('broken.jpg', 'whole.jpg');
    app.world.rule = ({ file }) => (file === 'broken.jpg' ? { status: 400 } : undefined);
    await app.run(quickActions.create({ name: 'Oil', images, challenge: null }), 8_000);
    const local = app.state().appState.activeQuickActionId;
    // One refused photo holds back the whole create: there is no remote id yet.
    expect(entityRemoteId(app.state(), local)).toBeNull();
    const shown = quickActionById(app.state(), local);
    const media = [images[1]!];
    // The second argument says what she had before her. Measured against it, the list with
    // whole.jpg alone means that broken.jpg was taken away.
    await app.run(quickActions.updateSingle({ beforePhase: { media } }, shown), 8_000);
    const remote = entityRemoteId(app.state(), local)!;
    expect(namesOf(server(remote).beforePhase.media)).toEqual(['whole.jpg']);
  });

  test('without the photo that it had is still found when the answer was lost', async () => {
    // This path is never written, so the photo can't be uploaded. The next try must recognise the
    // quick action on the back end although it lacks a photo that the task names.
    const images = [`${documentsFolder}gone.jpg`];
    app.world.faults.push('brokenOff');
    await app.run(quickActions.create({ name: 'Oil', images, challenge: null }), 15_000);
    expect(app.world.db.quickActions.all().filter(({ name }) => name === 'Oil')).toHaveLength(1);
  });

  test('is edited with stored photos and new ones, whole times and its other fields', async () => {
    // Set on the back end alone. The edit below names only timeReductionByMonth, yet the body must
    // hold both times.
    app.world.db.quickActions.get(id).reviewPhase.timeTracking = { timeInvested: 5 };
    await app.run(quickActions.fetchSingle(id));
    app.store.dispatch(setActiveQuickAction(id));
    const [stored] = quickActionById(app.state(), id)!.beforePhase.media as MediaObject[];
    const [path] = await takePhotos('new.jpg');
    // The media come in three forms: a path on the device, a stored object and a bare id. They go
    // out as ids in the same order. The empty list of afterPhase must be sent too, not dropped as
    // if nothing had changed.
    app.store.dispatch(
      quickActions.updateSingle({
        beforePhase: { situation: 'Wet', media: [path, stored!, seedId('media', 3)] },
        afterPhase: { media: [] },
        reviewPhase: { timeTracking: { timeReductionByMonth: 7 } },
      }),
    );
    await app.world.pass(6_000);
    expect(bodyOf(`PATCH {o}/quick-actions/${id}`)).toEqual({
      beforePhase: {
        situation: 'Wet',
        media: [expect.stringMatching(/^[\da-f]{24}$/), stored!.id, seedId('media', 3)],
      },
      afterPhase: { media: [] },
      reviewPhase: { timeTracking: { timeInvested: 5, timeReductionByMonth: 7 } },
    });
  });

  test("an edit keeps a colleague's photos and times, and takes away only what was seen", async () => {
    // These are the objects of the database itself. Assigning to them further down acts as a
    // colleague's edit of which the device hears nothing.
    const { beforePhase, reviewPhase } = server();
    const [first, second, theirs] = seedIds('media', 1, 2, 3);
    beforePhase.media = [first!, second!];
    await app.run(quickActions.fetchSingle(id));
    app.store.dispatch(setActiveQuickAction(id));
    const seen = quickActionById(app.state(), id)!;
    beforePhase.media = [first!, theirs!, second!];
    reviewPhase.timeTracking = { timeInvested: 5 };
    const [path] = await takePhotos('new.jpg');
    const media = [path, seen.beforePhase.media[1]!];
    // She saw photos 1 and 2 and leaves a new one and 2, so 1 is what she took away. Photo 3 came
    // in between and was not seen.
    app.store.dispatch(quickActions.updateSingle({ beforePhase: { media } }, seen));
    app.store.dispatch(
      quickActions.updateSingle({ reviewPhase: { timeTracking: { timeReductionByMonth: 7 } } }),
    );
    await app.world.pass(6_000);
    // Her own order comes first and the colleague's photo after it: new, 2, 3. Had her list simply
    // replaced the other, 3 would be lost.
    expect(server().beforePhase.media).toEqual([expect.any(String), second, theirs]);
    expect(server().reviewPhase.timeTracking).toEqual({ timeInvested: 5, timeReductionByMonth: 7 });
  });

  test("a colleague's photo, added while the answer to a change is awaited, stays", async () => {
    await app.loadItems();
    app.store.dispatch(setActiveQuickAction(id));
    const seen = quickActionById(app.state(), id)!;
    // The rule replaces itself at the first PATCH, so just that one loses its answer and later
    // requests go through.
    app.world.rule = ({ request }) => {
      if (!request.startsWith('PATCH')) return undefined;
      app.world.rule = () => undefined;
      return 'lostAnswer';
    };
    const [path] = await takePhotos('new.jpg');
    const { media } = seen.beforePhase;
    app.store.dispatch(
      quickActions.updateSingle({ beforePhase: { media: [...media, path] } }, seen),
    );
    await app.world.pass(10_000);
    // One photo more: the change was applied although its answer was lost.
    expect(server().beforePhase.media).toHaveLength(media.length + 1);
    // Added before the change is tried again. If the retry sent the list as it was put together at
    // first, this photo would vanish.
    server().beforePhase.media = [...server().beforePhase.media, seedId('media', 30)];
    await app.world.pass(100_000);
    expect(server().beforePhase.media).toContain(seedId('media', 30));
  });

  test('leaves the tags of its old site behind, also those of which this phone knew nothing', async () => {
    await app.run(quickActions.fetchSingle(id));
    app.store.dispatch(setActiveQuickAction(id));
    const seen = quickActionById(app.state(), id)!;
    // Set after seen was read, so these tags are missing from it. An edit that removed just the
    // tags she saw would carry them over to the new site.
    server().location.tags = seedIds('siteAttribute', 1, 2);
    const location = { site: seedId('site', 3), tags: [] };
    await app.run(quickActions.updateSingle({ location }, seen), 6_000);
    expect(server().location).toMatchObject(location);
  });

  test('takes no tags along that were chosen while a colleague moved it to another site', async () => {
    await app.loadItems();
    app.store.dispatch(setActiveQuickAction(id));
    const seen = quickActionById(app.state(), id)!;
    // The colleague's move reaches the back end alone; the device still shows the former site.
    Object.assign(server().location, {
      site: seedId('site', 3),
      tags: seedIds('siteAttribute', 5),
    });
    const tags = [...idsOf(seen.location.tags), ...seedIds('siteAttribute', 2, 6)];
    await app.run(quickActions.updateSingle({ location: { tags } }, seen), 6_000);
    // Of the added tags 2 and 6, only 6 comes through, in front of the colleague's 5. The tags
    // seen at the former site stay out as well.
    expect(server().location.tags).toEqual(seedIds('siteAttribute', 6, 5));
  });

  test('is created without a challenge that was unlinked and deleted meanwhile', async () => {
    app.world.isOffline = true;
    const challenge = seedId('challenge', 1);
    app.store.dispatch(quickActions.create({ name: 'Alone', images: [], challenge }));
    // Both the create and the unlinking wait when the connection returns. The create must not fail
    // over a challenge that she has already taken off.
    app.store.dispatch(quickActions.updateSingle({ challenge: null }));
    app.world.db.challenges.remove(challenge);
    app.world.isOffline = false;
    await app.world.pass(8_000);
    // Looked up by the id that is active now, which the back end knows only once the create has
    // gone through.
    expect(server(app.state().appState.activeQuickActionId).challenge).toBeNull();
  });

  // The second value chooses the way: undefined creates a quick action with the challenge, an id
  // links an existing one to it.
  test.each([
    ['when it is created', undefined],
    ['when it is linked', id],
  ])('goes out without a challenge that a colleague has deleted, %s', async (_, linked) => {
    const challenge = seedId('challenge', 1);
    await app.loadItems();
    // Brings the challenge onto the device, so that the alert can give its name.
    await app.run(fetchChallenge(challenge));
    const { name } = app.world.db.challenges.get(challenge);
    app.world.isOffline = true;
    if (linked) {
      app.store.dispatch(setActiveQuickAction(linked));
      app.store.dispatch(quickActions.updateSingle({ challenge }));
    } else app.store.dispatch(quickActions.create({ name: 'Alone', images: [], challenge }));
    app.store.dispatch(quickActions.updateSingle({ notes: 'Later' }));
    app.world.db.challenges.remove(challenge);
    // The first GET for the challenge is answered with an empty body; after that pop gives
    // undefined and the back end answers as usual. The odd answer must not keep the item from
    // going out in the end.
    const strange = [{ status: 200, body: {} }];
    app.world.rule = ({ request }) =>
      request.startsWith('GET {o}/challenges/') ? strange.pop() : undefined;
    app.world.isOffline = false;
    await app.world.pass(8_000);
    const present = app.state().appState.activeQuickActionId;
    expect(server(present)).toMatchObject({ challenge: null, notes: 'Later' });
    expect(data().quickActions[present]!.challenge).toBeNull();
    // Exactly one alert, which ends with the name of the challenge. In the pattern [^]* also runs
    // across line breaks.
    expect(alerts()).toEqual([expect.stringMatching(`^Challenge deleted: [^]*\n\n${name}$`)]);
  });

  test('is one of several for a challenge that is gone, which is told once', async () => {
    const challenge = seedId('challenge', 1);
    app.world.isOffline = true;
    for (const name of ['One', 'Two', 'Three'])
      app.store.dispatch(quickActions.create({ name, images: [], challenge }));
    app.world.db.challenges.remove(challenge);
    app.world.isOffline = false;
    await app.world.pass(10_000);
    // The one created last is the active one, so its name on the back end shows that the queue got
    // as far as the third.
    expect(server(app.state().appState.activeQuickActionId).name).toBe('Three');
    expect(alerts()).toEqual([expect.stringContaining('Challenge deleted')]);
  });

  test('takes nobody else on a team that colleagues have filled, and holds nothing up', async () => {
    await app.loadItems();
    app.store.dispatch(setActiveQuickAction(id));
    const seen = quickActionById(app.state(), id)!;
    const team = seedIds('account', 14, 15, 16, 17);
    // Four colleagues are on the team by now, while seen shows the team as it was before. With a
    // limit of 5 one place is left: of accounts 20 and 21 the first joins, the other doesn't.
    server().team.collaborators = team;
    const collaborators = seedIds('account', 20, 21);
    app.store.dispatch(quickActions.updateSingle({ team: { collaborators } }, seen));
    await app.run(quickActions.updateSingle({ notes: 'Later' }), 8_000);
    expect(server()).toMatchObject({
      notes: 'Later',
      team: { collaborators: [...team, collaborators[0]] },
    });
    expect(alerts()).toEqual([`${server().name}: You can add only 5 collaborators`]);
    // Called for its effect: app.sent() gives what went out since it was last called, so the check
    // below starts from nothing.
    app.sent();
    await app.world.pass(60_000);
    // A minute without a write: the colleague who found no place is not tried again.
    expect(app.sent().filter(({ request }) => !request.startsWith('GET'))).toEqual([]);
  });

  test('is not sent again and again when all of a change is refused, the coach who was to go included', async () => {
    await app.run(quickActions.fetchSingle(id));
    app.store.dispatch(setActiveQuickAction(id));
    app.world.rule = ({ request }) => (request.startsWith('PATCH') ? { status: 400 } : undefined);
    await app.run(
      quickActions.updateSingle({ notes: 'Mine', team: { coach: '' } } as never),
      20_000,
    );
    expect(entitySyncStatus(app.state(), id)).toBe('error');
    // One PATCH within 20 seconds, and the item rests in the error state.
    expect(app.sent().filter(({ request }) => request.startsWith('PATCH'))).toHaveLength(1);
  });

  test('gets all else although the back end does not let its coach go', async () => {
    await app.run(quickActions.fetchSingle(id));
    const coach = seedId('account', 2);
    server().team.coach = coach;
    app.store.dispatch(setActiveQuickAction(id));
    // Refuses whatever body would take the coach away, which is written as an empty string, and
    // lets other changes pass.
    app.world.rule = ({ body }) =>
      JSON.stringify(body ?? '').includes('"coach":""') ? { status: 400 } : undefined;
    const team = { coach: '', collaborators: [seedId('account', 14)] };
    await app.run(quickActions.updateSingle({ notes: 'Mine', team }), 10_000);
    const others = { coach, collaborators: team.collaborators };
    // The notes and the new collaborator have arrived and the coach is still there. The status
    // stays at error because the removal is outstanding.
    expect(server()).toMatchObject({ notes: 'Mine', team: others });
    expect(entitySyncStatus(app.state(), id)).toBe('error');
    // From here the removal is allowed. The next edit names only the notes, but the waiting
    // removal goes along with it, and the coach becomes null.
    app.world.rule = () => undefined;
    await app.run(quickActions.updateSingle({ notes: 'Later' }), 10_000);
    expect(server()).toMatchObject({ notes: 'Later', team: { ...others, coach: null } });
    expect(entitySyncStatus(app.state(), id)).toBe('synced');
  });

  test('is linked and unlinked without a word about its other fields', async () => {
    const challenge = seedId('challenge', 3);
    await app.loadItems();
    app.store.dispatch(setActiveQuickAction(id));
    await app.run(quickActions.updateSingle({ challenge }), 6_000);
    // The list is compared as a whole, so linking takes this one request: no PATCH, and no body.
    expect(app.sent()).toEqual([
      { request: `POST {o}/quick-actions/${id}/challenges/${challenge}` },
    ]);
    expect(data().quickActions[id]!.challenge).toBe(challenge);
    // The card keeps the link in a field of its own, challengeId, which has to follow the quick
    // action both ways.
    expect(data().streamItems[id]!.challengeId).toBe(challenge);
    await app.run(quickActions.updateSingle({ challenge: null }), 6_000);
    expect(app.sent()).toEqual([{ request: `DELETE {o}/quick-actions/${id}/challenges` }]);
    expect(data().quickActions[id]!.challenge).toBeNull();
    expect(data().streamItems[id]!.challengeId).toBeNull();
  });
});

test('an idea is edited by PUT, its card follows', async () => {
  const id = seedId('idea', 4);
  await app.loadItems();
  await app.run(fetchIdea(id));
  app.store.dispatch(setActiveImprovementIdea(id));
  const changes = { cycle: { reviewImplemented: 2 as const } };
  await app.run(updateIdea(id, changes), 6_000);
  // The body equals the change itself: fields that she didn't touch are not sent.
  expect(bodyOf(`PUT {o}/tesks/${id}`)).toEqual(changes);
  expect(data().tesks[id]!.teskCondition).toBe('implemented');
  // The time is the back end's own, and the card must take it over instead of keeping an earlier
  // one.
  const { updatedAt } = app.world.db.ideas.get(id);
  expect(data().streamItems[id]).toMatchObject({ status: 'implemented', updatedAt });
});

it.each(['at once', 'after a retry'])('amounts that were taken back stay away, %s', async (way) => {
  const id = seedId('idea', 7);
  const { cycle } = app.world.db.ideas.get(id);
  const [cost, investment] = ['reviewCostReductionPerMonth', 'reviewTotalInvestmentMade'] as const;
  // Two amounts, of which only the first is entered again later. The second shows whether the
  // taking back was remembered.
  cycle.financialInformationCaptured = { [cost]: { value: '900' }, [investment]: { value: '500' } };
  await app.run(fetchIdea(id));
  app.store.dispatch(setActiveImprovementIdea(id));
  // Taken together, these must not shrink to verify true and a cost of 100: the null in the first
  // would be lost, and the investment of 500 would stay.
  const answers = [
    { verify: false, financialInformationCaptured: null },
    { verify: true },
    { financialInformationCaptured: { [cost]: { value: '100' } } },
  ];
  for (const answer of answers) app.store.dispatch(updateIdea(id, { cycle: answer }));
  // Enqueued again before any time has passed, while the three answers still wait.
  if (way === 'after a retry') app.store.dispatch(reenqueueJob(id));
  await app.world.pass(8_000);
  expect(app.world.db.ideas.get(id).cycle).toMatchObject({ verify: true });
  expect(app.world.db.ideas.get(id).cycle.financialInformationCaptured).toEqual({
    [cost]: { value: '100' },
  });
});

describe('an answer that takes amounts back', () => {
  const id = seedId('idea', 7);
  // The form's way of taking an amount back: the field stays, with an empty value.
  const emptied = { reviewCostReductionPerMonth: { value: '' } };
  const take = async (entered: object) => {
    const { cycle } = app.world.db.ideas.get(id);
    cycle.financialInformationCaptured = { reviewCostReductionPerMonth: { value: '900' } };
    await app.run(fetchIdea(id));
    app.store.dispatch(setActiveImprovementIdea(id));
    // Written into the database after the fetch, so the device doesn't know of these amounts when
    // she takes hers back.
    Object.assign(cycle.financialInformationCaptured, entered);
    app.sent();
    // A back end that insists on numbers.
    app.world.rule = ({ body }) =>
      JSON.stringify(body ?? {}).includes('"value":""') ? { status: 400 } : undefined;
    const change = { cycle: { verify: false, financialInformationCaptured: emptied } };
    await app.run(updateIdea(id, change), 8_000);
    expect(cycle.verify).toBe(false);
    // Gives the bodies of the PUTs in the order of sending; reads in between are left out.
    return app.sent().flatMap(({ request, body }) => (request.startsWith('PUT') ? [body] : []));
  };

  test('empties them all as one', async () => {
    // The empty value has turned into null for the whole group, which a back end that insists on
    // numbers accepts.
    expect(await take({})).toEqual([
      { cycle: { verify: false, financialInformationCaptured: null } },
    ]);
  });

  test('leaves those that a colleague has entered since', async () => {
    const entered = { reviewNewRevenuePerMonth: { value: '5' } };
    // The null clears the colleague's 5 along with the 900, so a second PUT has to enter the 5
    // again. The order matters: the other way round the 5 would be gone.
    expect(await take(entered)).toEqual([
      { cycle: { verify: false, financialInformationCaptured: null } },
      { cycle: { financialInformationCaptured: entered } },
    ]);
    expect(app.world.db.ideas.get(id).cycle.financialInformationCaptured).toEqual(entered);
    // The device shows the colleague's amount too, though it was not there when she made her
    // change.
    expect(app.state().data.tesks[id]!.cycle.financialInformationCaptured).toEqual(entered);
  });
});
