import { fetchList as fetchAccounts } from 'app/data/accounts/actions';
import * as challenges from 'app/data/challenges/actions';
import { fetchList as fetchFindings } from 'app/data/findings/actions';
import { fetchList as fetchDefinitions } from 'app/data/routineDefinitions/actions';
import { fetchList as fetchRounds } from 'app/data/routines/actions';
import { fetchList as fetchTeams, fetchSingle, updateMembers } from 'app/data/teams/actions';
import { fetchTeskStream, setChallengeId } from 'app/state/appState/actions';
import type { AppAction } from 'app/state/store';

import { range, seedId } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';
import { dice } from '../../tests/support/story/dice';
import { fetchHomeFeed, fetchTeamFeed } from './teskStream';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

const [me, org] = [seedId('account', 1), seedId('organization', 1)];

test.each<[string, AppAction]>([
  ['challenges', challenges.fetchList({})],
  ['teams', fetchTeams({ filters: { member: me } })],
  ['rounds', fetchRounds({ filters: { createdBy: me, status: 'inProgress' } })],
  ['definitions of rounds', fetchDefinitions({ filters: { assignees: [me] } })],
  ['findings', fetchFindings({ filters: { assignees: [me], status: 'inProgress' } })],
  ['people', fetchAccounts({ accountLocalFilters: { site: 'my_site' }, accountLimit: 1000 })],
])('%s that a list leaves out for good are looked after once', async (_, list) => {
  const { run, sent, world } = await startSignedIn();
  await run(list, 5000);
  const nothing = { status: 200, body: { results: [], totalRecordsInData: 0 } };
  world.rule = ({ request }) => (/\?/.test(request) ? nothing : undefined);
  sent();
  await run(list, 5000);
  expect(sent().length).toBeGreaterThan(1);
  await run(list, 5000);
  sent();
  await run(list, 5000);
  expect(sent()).toHaveLength(1);
});

// `LIST_STORIES=200 npx jest sagas/lists` tells more of them.
test.each(range(1, Number(process.env.LIST_STORIES ?? 6)))(
  'whatever colleagues do while lists are read, only what they delete leaves the device: story %i',
  async (story) => {
    const app = await startSignedIn();
    const { world, store, state, run } = app;
    const { below, pick, happens } = dice(story);
    const { db } = world;
    const items = () => [...db.ideas.of(org), ...db.quickActions.of(org)];
    const someone = () => seedId('account', 1 + below(8));
    const somewhere = () => seedId('site', 1 + below(3));

    const deeds = [
      () => {
        const { id, type } = pick(items());
        db[type === 'quickAction' ? 'quickActions' : 'ideas'].remove(id);
      },
      () => Object.assign(pick(db.ideas.of(org)), { teskCondition: 'implemented' }),
      () => Object.assign(pick(db.ideas.of(org)), { owner: someone(), collaborators: [] }),
      () => Object.assign(pick(db.ideas.of(org)), { site: somewhere(), challenge: null }),
      () => Object.assign(pick(db.quickActions.of(org)).location, { site: somewhere() }),
      () => Object.assign(pick(db.quickActions.of(org)), { status: 'completed', categories: [] }),
      () => Object.assign(pick(db.teams.of(org)), { members: [someone()] }),
      () => Object.assign(pick(db.challenges.of(org)), { sites: [somewhere()] }),
    ];
    const teams = fetchTeams({ filters: { member: me } });
    const readHome = () =>
      [fetchHomeFeed, fetchTeamFeed].forEach((fetch) =>
        fetch((params) => store.dispatch(fetchTeskStream(params))),
      );
    const explorer = { type: 'all', myTeams: false } as const;
    const lists = [
      readHome,
      () => store.dispatch(teams),
      () => store.dispatch(fetchTeskStream({ tesksLocalFilters: explorer })),
      () => store.dispatch(fetchTeskStream({ tesksLocalFilters: explorer, lastTeskIndex: 20 })),
      () => store.dispatch(challenges.fetchList({})),
      () => store.dispatch(challenges.fetchChallengeTesks({ page: 1 + below(3), limit: 2 })),
    ];

    await run(teams);
    await app.loadItems();
    await run(challenges.fetchList({ challengeLocalFilters: { site: 'all' } }));
    store.dispatch(setChallengeId(seedId('challenge', 2)));
    const { streamItems, challenges: known } = state().data;
    world.rule = () => (happens(0.3) ? { late: below(3_000) } : undefined);
    for (let i = 0; i < 20; i++) {
      for (const deed of range(1, below(3)).map(() => pick(deeds))) deed();
      pick(lists)();
      await world.pass(pick([10, 5_000]));
    }
    await world.pass(30_000);

    const left = [...items(), ...db.challenges.of(org)].map(({ id }) => id);
    const lost = [streamItems, known].flatMap((table, i) =>
      Object.keys(table).filter(
        (id) =>
          left.includes(id) && !(id in [state().data.streamItems, state().data.challenges][i]!),
      ),
    );
    expect(lost).toEqual([]);

    await run(teams);
    readHome();
    await world.pass(30_000);
    const mine = Object.values(state().data.streamItems).filter(({ owner }) => owner === me);
    expect(left).toEqual(expect.arrayContaining(mine.map(({ id }) => id)));
  },
);

const team = seedId('team', 1);

test.each([
  ['of all teams', fetchTeams()],
  ['of the team', fetchSingle(team)],
])('a copy %s that comes late takes nobody off a team who has just joined', async (_, fetch) => {
  const { world, run, state } = await startSignedIn();
  await run(fetchTeams());
  const members = [...world.db.teams.get(team).members, seedId('account', 14)];
  world.faults.push({ late: 3_000 });
  await run(fetch);
  await run(updateMembers({ id: team, members }), 5_000);
  expect(state().data.teams[team]!.members).toContain(seedId('account', 14));
});
