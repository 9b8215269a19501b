/*
 * Sends the actions for places, groups, categories, profiles, notifications and teams through the
 * running app and its simulated back end. Most tests run an action, compare the requests and look
 * at the tables in the store. Then they queue a fault and check that the stored data stays and
 * that the failure is logged or shown. `app.sent()` hands over the requests made since it was last
 * called, so a bare call to it clears the list before the next comparison.
 */
import { fetchList as fetchGroups, saveList as saveGroups } from 'app/data/groups/actions';
import {
  fetchList as fetchNotifications,
  markNotificationsAsRead,
} from 'app/data/notifications/actions';
import * as teams from 'app/data/teams/actions';
import {
  fetchCurrentTeskCategories,
  fetchOrganizationCategories,
  fetchOrganizationTree,
  fetchProfile,
} from 'app/state/appState/actions';
import { organizationCategoriesSelector } from 'app/state/appState/selectors';

import { seedId, seedIds } from '../../backend/seed/ids';
import { alerts, logged, startSignedIn } from '../../tests/support/app';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
// A new app for each test, so that no table or queued fault is carried into the next one.
beforeEach(async () => (app = await startSignedIn()));

/**
 * Functions rather than values, because the state is replaced with each change and `app` with each
 * test.
 */
const data = () => app.state().data;
const requests = () => app.sent().map(({ request }) => request);

test('the tree fills the tables of places; a failure leaves them', async () => {
  await app.run(fetchOrganizationTree());
  expect(requests()).toEqual(['GET {o}/tree/']);
  expect(Object.keys(data().sites)).toHaveLength(4);
  expect(data().organizations[seedId('organization', 1)]!.businessUnits).toHaveLength(3);
  const before = data();
  app.world.faults.push({ status: 500 });
  await app.run(fetchOrganizationTree());
  // The very same object, not just an equal one: the failed fetch may not have touched a single
  // table.
  expect(data()).toBe(before);
  expect(logged()).toEqual([
    expect.stringMatching(/^Error trying to send request to the URL .*\/tree\/\. Details: /),
  ]);
});

test('the groups are those of the back end, and no others', async () => {
  // A group that the back end doesn't have. It outlasts the failed fetch and is gone after the
  // successful one, which shows that the reply replaces the table instead of being merged into it.
  app.store.dispatch(saveGroups([{ id: 'deleted by somebody' }]));
  app.world.faults.push({ status: 500 });
  await app.run(fetchGroups());
  expect(Object.keys(data().groups)).toEqual(['deleted by somebody']);
  expect(logged()).toEqual([expect.stringContaining('Error fetching groups. Details: ')]);
  app.sent();
  await app.run(fetchGroups());
  expect(requests()).toEqual(['GET {o}/groups/?disablePagination=true']);
  expect(Object.keys(data().groups)).toEqual(seedIds('group', 1, 2));
});

test("the categories of an item's sites and of the organisation", async () => {
  await app.run(fetchOrganizationCategories());
  await app.run(fetchCurrentTeskCategories(seedIds('site', 1, 2)));
  expect(requests()).toEqual([
    'GET {o}/categories/',
    `GET {o}/categories/list/?sites=${seedId('site', 1)}&sites=${seedId('site', 2)}`,
  ]);
  const { currentTeskCategories: current } = app.state().appState;
  // `arrayContaining` is also content with an empty list, hence the check after it that there are
  // categories at all.
  expect(organizationCategoriesSelector(app.state())).toEqual(expect.arrayContaining(current));
  expect(current).not.toEqual([]);
  app.world.faults.push({ status: 500 });
  await app.run(fetchCurrentTeskCategories([]));
  expect(alerts()).toEqual([
    'Error: There was an error fetching the Categories, please try again.',
  ]);
  expect(app.state().appState.currentTeskCategories).toBe(current);
});

test("a person's profile is kept under their id, with their latest items", async () => {
  const carla = seedId('account', 3);
  await app.run(fetchProfile({ userId: carla }));
  expect(requests()).toEqual([`GET {o}/computed/profile/?device=mobile&accountId=${carla}`]);
  expect(data().accountProfiles[carla]).toMatchObject({ stats: { completedTesks: 25 } });
  expect(Object.keys(data().streamItems)).toHaveLength(5);
  app.world.faults.push({ status: 500 });
  await app.run(fetchProfile({ userId: carla }));
  expect(logged()).toEqual([expect.stringContaining('Error fetching profile information. Det')]);
});

test('a profile that names only the id of its account takes nothing away from what is known', async () => {
  const [anna, erika] = seedIds('account', 1, 5);
  const { accounts } = data();
  // Changed in the back end only, so the new position can reach the store only if the person is
  // fetched again.
  app.world.db.accounts.get(anna!).position = 'Changed with the tablet';
  app.world.isGrudging = true;
  // Nothing comes at the first try, neither the profile nor the person.
  for (const userId of [anna!, erika!, anna!, erika!, anna!, erika!])
    await app.run(fetchProfile({ userId }));
  // Comparing with the whole earlier record shows that no other field got lost on the way.
  expect(data().accounts[anna!]).toEqual({
    ...accounts[anna!],
    position: 'Changed with the tablet',
  });
  expect(data().accounts[erika!]).toMatchObject({ displayname: 'Erika' });
});

test('a profile may name its account by the bare id, and tell of one’s own what was so yesterday', async () => {
  const [anna, erika] = seedIds('account', 1, 5);
  const { accounts } = data();
  // An old copy of the signed-in person. If it were saved, the accepted terms and the position
  // would fall back to these values.
  const yesterday = { ...accounts[anna!], tocsHasAccepted: false, position: 'Trainee' };
  for (const [userId, account] of [
    [erika!, erika],
    [anna!, yesterday],
  ] as const) {
    const body = { account, stats: { completedTesks: 7 }, activity: {} };
    // This answers one request only, the one for the profile. The person is then asked for at the
    // back end as usual, which is why Erika's name is known although the profile held just her id.
    app.world.faults.push({ status: 200, body });
    await app.run(fetchProfile({ userId }));
    expect(data().accountProfiles[userId]!.stats.completedTesks).toBe(7);
  }
  expect(data().accounts[erika!]).toMatchObject({ displayname: 'Erika' });
  expect(data().accounts[anna!]).toEqual(accounts[anna!]);
});

test('notifications are read when the back end says so', async () => {
  const unread = () => Object.values(data().notifications).filter(({ read }) => !read).length;
  await app.run(fetchNotifications());
  const before = unread();
  app.sent();
  const notificationIds = seedIds('notification', 1, 3);
  await app.run(markNotificationsAsRead(notificationIds));
  expect(app.sent()).toEqual([
    { request: 'POST {o}/notifications/read', body: { notificationIds } },
  ]);
  // Three ids are sent, yet the number of unread ones falls by two: what counts is the list in the
  // reply, not how many ids were named.
  expect(unread()).toBe(before - 2);
  // One fault for each of the next two requests, used up in the order of the runs below.
  app.world.faults.push({ status: 500 }, { status: 500 });
  await app.run(markNotificationsAsRead(seedIds('notification', 5)));
  await app.run(fetchNotifications());
  expect(unread()).toBe(before - 2);
  expect(logged()).toEqual([
    expect.stringContaining('Error marking notifications as read. Details: '),
    'Error fetching notifications',
  ]);
});

test('teams come page by page or alone', async () => {
  const member = seedId('account', 1);
  const sort = { by: 'isLeader', order: 'desc', skip: 0, limit: 50 };
  await app.run(teams.fetchList({ filters: { member }, sort }));
  expect(requests()).toEqual([
    `GET {o}/teams?filters[member]=${member}&sort[by]=isLeader&sort[order]=desc&skip=0&limit=50`,
  ]);
  const listed = Object.keys(data().teams);
  expect(listed.sort()).toEqual(seedIds('team', 1, 2, 3));
  await app.run(teams.fetchSingle(seedId('team', 4)));
  await app.run(teams.fetchList({ filters: { member: 'nobody' } }));
  // Three teams from the page and one fetched alone. The empty page for 'nobody' has removed none
  // of them, so unlike the groups, teams are added to what is stored.
  expect(Object.keys(data().teams)).toHaveLength(4);
  app.world.faults.push({ status: 500 }, { status: 500 });
  await app.run(teams.fetchList({}));
  await app.run(teams.fetchSingle('x'));
  expect(logged()).toEqual([
    expect.stringContaining('Error fetching work team list. Details: '),
    expect.stringContaining('Error fetching team x. Details: '),
  ]);
});

test('the members of a team change when the back end has accepted them', async () => {
  const id = seedId('team', 2);
  const members = seedIds('account', 2, 3);
  await app.run(teams.fetchSingle(id));
  app.sent();
  // Without members there is nothing to send. The cast lets the incomplete action past the type
  // check.
  await app.run(teams.updateMembers({ id } as never), 500);
  expect(app.sent()).toEqual([]);

  app.world.faults.push({ status: 500 });
  // The alert is still missing after 400 ms and there after 500, so the run above, with its 500
  // ms, was long enough for a request to show.
  await app.run(teams.updateMembers({ id, members }), 400);
  expect(alerts()).toEqual([]);
  await app.world.pass(100);
  expect(alerts()).toEqual([
    'Error: There was an error updating your team, please try again.\n\n Details: Refused \n\nLog id: log-1',
  ]);
  // The refused members don't appear in the store; the team keeps the empty list with which it was
  // fetched.
  expect(data().teams[id]!.members).toEqual([]);

  await app.run(teams.updateMembers({ id, members }));
  expect(app.sent().at(-1)).toEqual({
    request: `PATCH {o}/teams/${id}/members`,
    body: { members },
  });
  expect(data().teams[id]!.members).toEqual(members);
});
