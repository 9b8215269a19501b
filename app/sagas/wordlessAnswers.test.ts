// A back end may say no more to a change than that it was made.
import { update as updateAccount } from 'app/data/accounts/actions';
import type { RoutineChecklist } from 'app/data/checklists/types';
import { recordOf, type DataState } from 'app/data/framework';
import * as challenges from 'app/data/challenges/actions';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import * as quickActions from 'app/data/quickActions/actions';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import * as teams from 'app/data/teams/actions';
import * as ideas from 'app/data/tesks/actions';
import { hasPendingJobs } from 'app/queue/selectors';
import {
  setActiveImprovementIdea,
  setActiveQuickAction,
  setChallengeId,
} from 'app/state/appState/actions';
import type { AppAction } from 'app/state/store';

import { seedId, seedIds } from '../../backend/seed/ids';
import { alerts, startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

type App = Awaited<ReturnType<typeof startSignedIn>>;

const anna = seedId('account', 1);
const idea = seedId('idea', 2);
const quickAction = seedId('quickAction', 2);
const team = seedId('team', 1);
const challenge = seedId('challenge', 2);
const round = seedId('routine', 2);
const members = seedIds('account', 1, 3);

const changeRound = (app: App) => {
  const shown = routineById(app.state(), round)!;
  const { items, ...answers } = recordOf(shown.checklistResponse) as RoutineChecklist;
  const changed = items.map((item) => ({ ...item, response: item.id === 'item-2' ? 'New' : null }));
  const changes = { notes: 'New', checklistResponse: { ...answers, items: changed } };
  return routines.update({ ...shown, ...changes }, shown);
};

test.each<[string, AppAction[], (app: App) => AppAction, keyof DataState, string, object]>([
  [
    'an idea',
    [ideas.fetchSingle(idea), setActiveImprovementIdea(idea)],
    () => ideas.update(idea, { name: 'New' }),
    'tesks',
    idea,
    { name: 'New' },
  ],
  [
    'a quick action',
    [quickActions.fetchSingle(quickAction), setActiveQuickAction(quickAction)],
    () => quickActions.updateSingle({ name: 'New' }),
    'quickActions',
    quickAction,
    { name: 'New' },
  ],
  [
    'a team',
    [teams.fetchSingle(team)],
    () => teams.updateMembers({ id: team, members }),
    'teams',
    team,
    { members },
  ],
  [
    'a challenge',
    [challenges.fetchSingle(challenge), setChallengeId(challenge)],
    ({ state }) => {
      const { organization } = currentAccountSelector(state());
      return challenges.update({ name: 'New', organization: organization as never });
    },
    'challenges',
    challenge,
    { name: 'New' },
  ],
  ['a round', [routines.fetchSingle(round)], changeRound, 'routines', round, { notes: 'New' }],
  [
    'the own account',
    [],
    () => updateAccount(anna, { position: 'New' }),
    'accounts',
    anna,
    { position: 'New', receiveEmailReports: true },
  ],
])('%s is changed once, and shows as it is then', async (_, open, change, key, id, expected) => {
  // A stranger may say "{}" too: the copy has to show what was sent.
  for (const answer of ['', 'OK', '{}']) {
    const app = await startSignedIn();
    for (const action of open) await app.run(action);
    app.sent();
    const isChange = (request: string) => /^(PUT|PATCH)/.test(request);
    app.world.rule = ({ request }) =>
      isChange(request) ? { status: 200, body: answer, hasActed: true } : undefined;
    await app.run(change(app), 30_000);
    const changes = app.sent().flatMap(({ request }) => (isChange(request) ? request : []));
    expect(changes).toEqual([...new Set(changes)]);
    expect(hasPendingJobs(app.state())).toBe(false);
    expect(app.state().data[key][id]).toMatchObject(expected);
    expect(alerts()).toEqual([]);
  }
});

test.each<Fault>(['brokenOff', { status: 429 }])(
  'a change that was made takes nothing back of what a colleague writes before its record can be had: %j',
  async (fault) => {
    const app = await startSignedIn();
    await app.run(ideas.fetchSingle(idea));
    app.store.dispatch(setActiveImprovementIdea(idea));
    const stored = app.world.db.ideas.get(idea);
    app.world.rule = ({ request }) => {
      if (request.startsWith('PUT')) return { status: 200, body: '', hasActed: true };
      return stored.name === 'New' ? fault : undefined;
    };
    await app.run(ideas.update(idea, { name: 'New' }), 20_000);
    expect(stored.name).toBe('New');
    stored.name = 'Newer';
    await app.world.pass(60_000);
    expect(stored.name).toBe('Newer');
    expect(hasPendingJobs(app.state())).toBe(false);
  },
);

test('answers that a stranger took in place of the back end go out once more, and never seem to be lost', async () => {
  const app = await startSignedIn();
  await app.run(routines.fetchSingle(round));
  const shown = () => {
    const { checklistResponse } = routineById(app.state(), round)!;
    return recordOf(checklistResponse)?.items.find(({ id }) => id === 'item-2')?.response;
  };
  let isTaken = false;
  app.world.rule = ({ request }) => {
    if (isTaken || !/^PATCH .*\/responses\//.test(request)) return undefined;
    isTaken = true;
    return { status: 200, body: '{}' };
  };
  app.store.dispatch(changeRound(app));
  for (let i = 0; i < 100; i++) {
    await app.world.pass(100);
    expect(shown()).toBe('New');
  }
  expect([isTaken, hasPendingJobs(app.state())]).toEqual([true, false]);
});

test('nor is anything taken back where the line is gone for minutes after the word', async () => {
  const app = await startSignedIn();
  await app.run(ideas.fetchSingle(idea));
  app.store.dispatch(setActiveImprovementIdea(idea));
  const stored = app.world.db.ideas.get(idea);
  app.world.rule = ({ request }) => {
    if (!request.startsWith('PUT')) return undefined;
    app.world.isOffline = true;
    return { status: 200, body: '', hasActed: true };
  };
  await app.run(ideas.update(idea, { name: 'New' }), 100_000);
  expect(stored.name).toBe('New');
  stored.name = 'Newer';
  await app.world.pass(200_000);
  app.world.isOffline = false;
  await app.world.pass(60_000);
  expect(stored.name).toBe('Newer');
  expect(hasPendingJobs(app.state())).toBe(false);
});
