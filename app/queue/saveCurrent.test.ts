import * as ideas from 'app/data/tesks/actions';
import { fetchList as fetchPeople } from 'app/data/accounts/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { fetchSingle as fetchRoutine } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { updateMembers } from 'app/data/teams/actions';
import { createImprovementIdeaComment, fetchImprovementIdeaComments } from 'app/sagas/comments';
import { shareTesk } from 'app/sagas/shareTesk';
import { updateRoutine } from 'app/services/updateRoutine';
import {
  deleteComment,
  fetchProfile,
  fetchTesksForValidations,
  setActiveImprovementIdea,
  setTeskHighlight,
  setTeskValidation,
} from 'app/state/appState/actions';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await app.loadItems();
  app.store.dispatch(setActiveImprovementIdea(id));
  await app.run(fetchImprovementIdeaComments());
  await app.run(ideas.fetchSingle(id));
});

const id = seedId('idea', 14);
const judged = { teskType: 'improvementIdea', teskId: id } as const;
const item = () => app.state().data.tesks[id]!;

/** The next requests of this kind meet with the fault, one after the other. */
function fail(isMeant: (request: string) => boolean, ...faults: Fault[]) {
  app.world.rule = ({ request }) => (isMeant(request) ? faults.shift() : undefined);
}

const deeds: [string, AppAction, (keyof ReturnType<typeof item>)[]][] = [
  ['a like', ideas.like(id), ['likedByMe', 'totalLikes']],
  ['a comment', createImprovementIdeaComment({ content: 'Yes', accounts: [] }), ['commentsTotal']],
  ['a deleted comment', deleteComment(seedId('comment', 1)), ['commentsTotal']],
  [
    'a share',
    shareTesk({
      teskId: id,
      sharedTo: [seedId('account', 2)],
      message: '',
      sharedObjectType: 'ImprovementIdea',
    }),
    ['totalShares'],
  ],
  [
    'a highlight',
    setTeskHighlight({ ...judged, isHighlighted: true }),
    ['highlight__isHighlighted'],
  ],
  [
    'a validation',
    setTeskValidation({ ...judged, validationType: 'financial', isValidated: true }),
    ['validations__financial__isValidated'],
  ],
];

const copies: [string, AppAction, (request: string) => boolean][] = [
  ['the item', ideas.fetchSingle(id), (request) => request === `GET {o}/tesks/${id}`],
  [
    'a list',
    fetchTesksForValidations({ sort: { limit: 100 } }),
    (request) => request.startsWith('GET /stream'),
  ],
  [
    'the answer to an edit',
    ideas.update(id, { notes: 'Edited' }),
    (request) => /^(PUT|PATCH) /.test(request),
  ],
];

describe.each(deeds)('%s', (_, deed, fields) => {
  const shown = () => fields.map((field) => item()[field]);

  test.each(copies)('holds against an older copy: %s', async (__, ask, isCopy) => {
    const before = shown();
    app.world.db.ideas.get(id).name = 'By a colleague';
    fail(isCopy, { late: 10_000 });
    await app.run(ask, 6_000);
    expect(item().name).not.toBe('By a colleague');
    await app.run(deed, 1_000);
    const after = shown();
    expect(after).not.toEqual(before);
    await app.world.pass(10_000);
    expect([item().name, ...shown()]).toEqual(['By a colleague', ...after]);
  });

  test.each<[string, Fault]>([
    ['has it already', { late: 3_000 }],
    ['lacks it still', { slow: 3_000 }],
  ])('counts once when a copy comes meanwhile that %s', async (__, fault) => {
    fail((request) => !request.startsWith('GET'), fault);
    await app.run(deed);
    await app.run(ideas.fetchSingle(id), 5_000);
    const after = shown();
    await app.run(ideas.fetchSingle(id));
    expect(after).toEqual(shown());
  });
});

test('of several copies the one that was asked for last holds, in whichever order they come', async () => {
  for (const order of [
    [5_000, 3_000, 1_000],
    [3_000, 5_000, 1_000],
    [1_000, 5_000, 3_000],
    [1_000, 1_000, 1_000],
  ]) {
    for (const [i, late] of order.entries()) {
      app.world.faults.push({ late });
      app.world.db.ideas.get(id).name = `Copy ${i} of ${order}`;
      await app.run(ideas.fetchSingle(id), 100);
    }
    await app.world.pass(10_000);
    expect(item().name).toBe(`Copy 2 of ${order}`);
  }
});

test('a team keeps its new member, however late the answer to a change of its round comes', async () => {
  const [round, team] = [seedId('routine', 1), seedId('team', 1)];
  const members = () => app.state().data.teams[team]!.members;
  await app.run(fetchRoutine(round));
  fail((request) => request.startsWith('PATCH {o}/routines'), { late: 20_000 });
  updateRoutine(routineById(app.state(), round)!, { notes: 'Wet floor' });
  await app.world.pass(7_000);
  const changed = [...members(), seedId('account', 20)];
  await app.run(updateMembers({ id: team, members: changed }), 100);
  expect(members()).toEqual(changed);
  await app.world.pass(30_000);
  expect(app.state().data.routines[round]!.notes).toBe('Wet floor');
  expect(members()).toEqual(changed);
});

test("one's own account follows its profile, of other copies only how much the person coaches", async () => {
  const me = seedId('account', 1);
  const before = currentAccountSelector(app.state());
  Object.assign(app.world.db.accounts.get(me), { displayname: 'Old', language: 'ja' });
  app.world.db.accounts.get(seedId('account', 2)).displayname = 'New';
  await app.loadItems();
  expect(currentAccountSelector(app.state())).toEqual(before);
  expect(app.state().data.accounts[seedId('account', 2)]!.displayname).toBe('New');

  app.world.db.ideas.get(id).coach = me;
  await app.run(fetchPeople({ accountLocalFilters: { site: 'my_site' }, accountLimit: 100 }));
  const { loadBalance, ...others } = currentAccountSelector(app.state());
  expect(before).toMatchObject(others);
  expect(loadBalance!.currentLoad).toBe(before.loadBalance!.currentLoad + 1);

  await app.run(fetchProfile({ userId: me }));
  expect(currentAccountSelector(app.state())).toMatchObject({ displayname: 'Old', language: 'ja' });
});
