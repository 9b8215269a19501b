import * as quickActions from 'app/data/quickActions/actions';
import * as ideas from 'app/data/tesks/actions';
import { fetchTeskStream } from 'app/state/appState/actions';

import { seedId } from '../../backend/seed/ids';
import { alerts, startSignedIn } from '../../tests/support/app';
import { isWrite } from '../../tests/support/story/line';
import type { Fault } from '../../tests/support/world';
import { shareTesk } from './shareTesk';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await app.loadItems();
});

const idea = seedId('idea', 15);
const quickAction = seedId('quickAction', 3);
const writes = () => app.sent().filter(({ request }) => isWrite(request));
const read = (id: string) => {
  const { likedByMe, totalLikes, totalShares } = (app.state().data.tesks[id] ??
    app.state().data.quickActions[id])!;
  return { likedByMe, totalLikes, totalShares };
};

test.each([
  ['idea', idea, ideas, 'tesks'],
  ['quick action', quickAction, quickActions, 'quick-actions'],
])('a like of an %s shows at once and is undone by its opposite', async (_, id, actions, path) => {
  const { totalLikes = 0 } = read(id);
  app.world.faults.push({ late: 1000 });
  await app.run(actions.like(id));
  expect(read(id)).toMatchObject({ likedByMe: true, totalLikes: totalLikes + 1 });
  await app.world.pass(1000);
  expect(read(id)).toMatchObject({ likedByMe: true, totalLikes: totalLikes + 1 });

  app.world.faults.push({ status: 400 });
  await app.run(actions.unlike(id));
  expect(read(id)).toMatchObject({ likedByMe: true, totalLikes: totalLikes + 1 });
  await app.run(actions.unlike(id));
  expect(read(id)).toMatchObject({ likedByMe: false, totalLikes });

  expect(writes()).toEqual(
    ['like', 'unlike', 'unlike'].map((verb) => ({ request: `POST {o}/${path}/${id}/${verb}` })),
  );
  expect(alerts()).toEqual([]);
});

test.each([
  ['feed', fetchTeskStream({ tesksLocalFilters: { owner: seedId('account', 14), sites: 'all' } })],
  ['item itself', ideas.fetchSingle(seedId('idea', 16))],
])('a copy of the %s that is older than a like takes nothing back', async (_, fetch) => {
  const id = seedId('idea', 16);
  const { totalLikes = 0 } = read(id);
  app.world.db.ideas.get(id).name = 'New name';
  app.world.faults.push({ late: 2000 });
  await app.run(fetch);
  await app.run(ideas.like(id));
  await app.world.pass(3000);
  expect(read(id)).toMatchObject({ likedByMe: true, totalLikes: totalLikes + 1 });
  expect(app.state().data.tesks[id]!.name).toBe('New name');
});

test.each<Fault>([{ status: 504, hasActed: true }, 'brokenOff'])(
  'a like that has arrived shows, whatever became of its answer: %j',
  async (fault) => {
    app.world.rule = ({ request }) => (isWrite(request) ? fault : undefined);
    await app.run(ideas.like(idea), 100);
    expect(read(idea).likedByMe).toBe(true);
  },
);

test('each of two overlapping taps takes its own answer', async () => {
  const { totalLikes = 0 } = read(idea);
  app.world.faults.push({ late: 2000 }, { status: 500 });
  app.store.dispatch(ideas.like(idea));
  await app.run(ideas.unlike(idea), 3000);
  expect(read(idea)).toMatchObject({ likedByMe: true, totalLikes: totalLikes + 1 });
});

test.each([
  ['is still on its way', { slow: 2000 }],
  ['fails', { status: 500 }],
])('who thinks again while the like %s does not like it in the end', async (_, fault) => {
  const id = seedId('idea', 14);
  const { totalLikes = 0 } = read(id);
  app.world.faults.push(fault);
  app.store.dispatch(ideas.like(id));
  await app.run(ideas.unlike(id), 3000);
  expect(app.world.db.ideas.get(id).likedBy).not.toContain(seedId('account', 1));
  expect(read(id)).toMatchObject({ likedByMe: false, totalLikes });
});

test.each([
  ['ImprovementIdea', 'Tesk', idea, 'ideas'],
  ['QuickAction', 'QuickAction', quickAction, 'quickActions'],
] as const)('a shared %s counts its shares', async (sharedObjectType, sentType, teskId, table) => {
  const { totalShares = 0 } = read(teskId);
  const share = { teskId, sharedTo: [seedId('account', 2)], message: '', sharedObjectType };
  await app.run(shareTesk(share));
  expect(writes()).toEqual([
    {
      request: 'POST {o}/shares',
      body: {
        sharedBy: seedId('account', 1),
        sharedTo: share.sharedTo,
        sharedSource: 'mobile',
        sharedObjectId: teskId,
        message: '',
        sharedObjectType: sentType,
      },
    },
  ]);
  expect(read(teskId).totalShares).toBe(totalShares + 1);

  app.world.faults.push({ status: 500 });
  await app.run(shareTesk(share));
  expect(alerts()).toEqual(['Error: There was an error sharing this tesk, please try again.']);
  expect(read(teskId).totalShares).toBe(totalShares + 1);

  app.world.db[table].remove(teskId);
  await app.run(shareTesk(share));
  expect(alerts()).toEqual([expect.stringMatching(/^Tesk deleted: /)]);
});
