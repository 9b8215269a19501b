/*
 * Runs eight kinds of change against the simulated back end while the first write ends as
 * 'brokenOff', and expects the change to be stored there without any alert. Two further groups
 * cover a share that gets no reply at all and a connection that goes down during a write. In each
 * test `world.rule` decides what happens to a request. It is set only after signing in and
 * loading, so that these preparations go through undisturbed.
 */
import * as accounts from 'app/data/accounts/actions';
import * as challenges from 'app/data/challenges/actions';
import * as quickActions from 'app/data/quickActions/actions';
import { updateMembers } from 'app/data/teams/actions';
import * as ideas from 'app/data/tesks/actions';
import {
  deleteComment,
  setActiveQuickAction,
  setChallengeId,
  setTeskHighlight,
} from 'app/state/appState/actions';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { alerts, startSignedIn } from '../../tests/support/app';
import { isWrite } from '../../tests/support/story/line';
import type { World } from '../../tests/support/world';
import { shareTesk } from './shareTesk';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const [me, idea, quickAction] = [
  seedId('account', 1),
  seedId('idea', 15),
  seedId('quickAction', 4),
];
const [team, challenge, comment] = [
  seedId('team', 1),
  seedId('challenge', 4),
  seedId('comment', 1),
];
/**
 * Both name the same quick action, but sharing and highlighting spell its type differently, so the
 * two can't stand in for each other.
 */
const shared = { teskId: quickAction, sharedObjectType: 'QuickAction' } as const;
const judged = { teskType: 'quickAction', teskId: quickAction } as const;

// The check in each row reads the tables of the back end, not the app's store. Its result need
// only be truthy: a time will do for the highlight, a count above 0 for the share.
test.each<[string, AppAction, (db: World['db']) => unknown]>([
  ['like', ideas.like(idea), (db) => db.ideas.get(idea).likedBy.includes(me)],
  [
    'highlight',
    setTeskHighlight({ ...judged, isHighlighted: true }),
    (db) => db.quickActions.get(quickAction).highlight.highlightedAt,
  ],
  [
    'share',
    shareTesk({ ...shared, sharedTo: [seedId('account', 2)], message: '' }),
    (db) => db.quickActions.get(quickAction).totalShares,
  ],
  [
    'new member',
    updateMembers({ id: team, members: [me] }, [[]]),
    (db) => db.teams.get(team).members.includes(me),
  ],
  [
    'new name of a challenge',
    challenges.update({ name: 'New' }),
    (db) => db.challenges.get(challenge).name === 'New',
  ],
  [
    'deletion of a challenge',
    challenges.deleteChallenge(),
    (db) => db.challenges.all().every(({ id }) => id !== challenge),
  ],
  [
    'deletion of a comment',
    deleteComment(comment),
    (db) => db.comments.all().every(({ id }) => id !== comment),
  ],
  [
    'deletion of a quick action',
    quickActions.deleteSingle(quickAction),
    (db) => db.quickActions.all().every(({ id }) => id !== quickAction),
  ],
])('nobody is told that a %s failed when only its answer got lost', async (_, change, isDone) => {
  const app = await startSignedIn();
  const { world, run } = app;
  await app.loadItems();
  // The rows that rename or delete a challenge carry no id, so the challenge must have been chosen
  // beforehand.
  await run(setChallengeId(challenge));
  await run(setActiveQuickAction(quickAction));
  let isLost = false;
  world.rule = ({ request }) => {
    // Only the first write is hit. Reads, and later writes such as a repetition, go through.
    if (isLost || !isWrite(request)) return undefined;
    isLost = true;
    return 'brokenOff';
  };
  await run(change, 2_000);
  // Without this, a row that sent no write at all would also show no alerts.
  expect(isLost).toBe(true);
  expect(alerts()).toEqual([]);
  expect(isDone(world.db)).toBeTruthy();
});

it("a share that never arrives isn't taken for one of a colleague", async () => {
  const app = await startSignedIn();
  const { world, run } = app;
  await app.loadItems();
  // Raised behind the app's back after loading: a count higher than the one it knows must not pass
  // as proof that its own share arrived.
  world.db.quickActions.get(quickAction).totalShares += 1;
  world.rule = ({ request }) => (isWrite(request) ? 'silence' : undefined);
  const onEnd = jest.fn();
  const sharedTo = [seedId('account', 2)];
  await run(shareTesk({ ...shared, sharedTo, message: '' }, onEnd), 40_000);
  expect(onEnd).toHaveBeenCalledWith(false);
  expect(alerts()).toHaveLength(1);
});

test.each<[string, AppAction]>([
  ['calls for ideas', challenges.create({ name: 'Less noise' })],
  ['changes a challenge', challenges.update({ name: 'New' })],
  ['chooses a language', accounts.update(me, { language: 'de' })],
])('who %s as the connection breaks off waits for that request alone', async (_, change) => {
  const app = await startSignedIn();
  const { world, run } = app;
  await app.loadItems();
  await run(setChallengeId(challenge));
  const line = jest.spyOn(global, 'fetch');
  world.rule = ({ request }) => {
    if (!isWrite(request)) return undefined;
    // Each write that gets here empties the list of calls, so what is compared at the end was
    // asked afterwards.
    line.mockClear();
    world.isOffline = true;
    return 'silence';
  };
  await run(change, 32_000);
  expect(alerts()).toHaveLength(1);
  // Taken before `mockRestore`, which also forgets the recorded calls.
  const asked = line.mock.calls.map(([url]) => new URL(String(url)).pathname);
  line.mockRestore();
  expect(asked.filter((path) => path !== '/')).toEqual([]); // but for a sign of life
});
