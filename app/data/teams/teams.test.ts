import { save as saveAccounts } from 'app/data/accounts/actions';
import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { saveSingle as saveFinding } from 'app/data/findings/actions';
import { findingsToAddress } from 'app/data/findings/selectors';
import { saveList as saveGroups } from 'app/data/groups/actions';
import { groupsSelector } from 'app/data/groups/selectors';
import type { Group } from 'app/data/groups/types';
import { saveList as saveNotifications } from 'app/data/notifications/actions';
import { notificationsListSelector } from 'app/data/notifications/selectors';
import type { Notification } from 'app/data/notifications/types';
import { saveTree } from 'app/data/organizations/actions';
import type { OrganizationTree } from 'app/data/organizations/types';
import { saveList as saveDefinitions } from 'app/data/routineDefinitions/actions';
import { routinesAssignedToCurrentUser } from 'app/data/routineDefinitions/selectors';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import { saveList, setSingle } from './actions';
import { currentAccountTeams, teamById, teamSelector } from './selectors';
import { teamCandidates } from './teamCandidates';
import type { Team } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

async function start() {
  const app = createDataStore(backend);
  await app.signIn('anna@example.com');
  return app;
}

test("the person's teams come with their people, those led first", async () => {
  const { ask, dispatch, getState } = await start();
  const { results } = await ask<{ results: Team[] }>('GET', '{o}/teams?sort[order]=asc');
  dispatch(saveList(results));
  expect(teamSelector(getState())).toHaveLength(4);
  const teams = currentAccountTeams(getState());
  expect(teams.map(({ isLeader }) => isLeader)).toEqual([true, true, false]);
  expect(teams[2]!.leaders?.[0]).toHaveProperty('displayname', 'Bernd');

  const changed = { ...results[0]!, members: ['unknown'] };
  dispatch(setSingle({ ...changed, leaders: [] }));
  expect(teamById(getState(), changed.id)).toMatchObject({ leaders: [], members: ['unknown'] });
  expect(teamById(getState(), 'unknown')).toBeUndefined();
});

test("the picker offers the people of the site, the organisation and one's teams, but not the owner", async () => {
  const { ask, dispatch, getState } = await start();
  const people = await ask<{ results: Account[] }>('GET', '/stream/{org}/accounts/?limit=1000');
  dispatch(saveAccounts(people));
  const noTeam = teamCandidates(getState(), undefined);
  expect(noTeam.myTeamsAvailableCollaborators).toEqual([]);
  dispatch(saveList((await ask<{ results: Team[] }>('GET', '{o}/teams')).results));

  const names = (owner?: string) =>
    Object.fromEntries(
      Object.entries(teamCandidates(getState(), owner)).map(([list, candidates]) => [
        list,
        candidates.map(({ name }) => name),
      ]),
    );
  const all = names();
  expect(all.siteAvailableCoaches).toEqual(['Bernd Becker', 'Hugo Hansen']);
  expect(all.organizationAvailableCoaches).toEqual(['Bernd Becker', 'Hugo Hansen']);
  expect(all.myTeamsAvailableCoaches).toEqual(['Bernd Becker']);
  expect(all.myTeamsAvailableCollaborators).toHaveLength(10);
  const { siteAvailableCollaborators: site, organizationAvailableCollaborators: everybody } = all;
  expect(site!.length).toBeLessThan(everybody!.length);
  expect(site).toEqual([...site!].sort());

  const bernd = people.results.find(({ displayname }) => displayname === 'Bernd')!;
  for (const list of Object.values(names(bernd._id))) expect(list).not.toContain('Bernd Becker');
});

test('a record without its list of people counts as one with an empty list', async () => {
  const { dispatch, getState } = await start();
  dispatch(saveList([{ id: 'bare' }]));
  dispatch(saveFinding({ id: 'bare', status: 'inProgress' }));
  dispatch(saveDefinitions([{ id: 'bare', site: normalizedCurrentAccount(getState())!.site! }]));
  expect(currentAccountTeams(getState())).toEqual([]);
  expect(findingsToAddress(getState())).toEqual([]);
  expect(routinesAssignedToCurrentUser(getState())).toEqual([]);
});

test('the groups of a reply replace all others; their places come from the tree', async () => {
  const { ask, dispatch, getState } = await start();
  dispatch(saveTree(await ask<OrganizationTree>('GET', '{o}/tree/')));
  const groups = await ask<Group[]>('GET', '{o}/groups/?disablePagination=true');
  const { sites } = getState().data;
  dispatch(saveGroups([...groups, { id: 'old' }]));
  dispatch(saveGroups(groups));
  expect(groupsSelector(getState())).toHaveLength(2);
  expect(groupsSelector(getState())[0]!.sites[0]).toHaveProperty('name', 'Hamburg');
  expect(getState().data.sites).toBe(sites);
  dispatch(saveGroups(undefined));
  expect(groupsSelector(getState())).toEqual([]);
});

test('notifications are listed newest first, and read ones replace the unread', async () => {
  const { ask, dispatch, getState } = await start();
  dispatch(saveNotifications(await ask<Notification[]>('GET', '{o}/notifications')));
  const list = notificationsListSelector(getState());
  const dates = list.map(({ createdAt }) => createdAt);
  expect(dates).toEqual([...dates].sort().reverse());

  const { _id } = list.find(({ read }) => !read)!;
  const read = await ask<Notification[]>('POST', '{o}/notifications/read', {
    notificationIds: [_id],
  });
  dispatch(saveNotifications(read));
  const now = notificationsListSelector(getState());
  expect(now).toHaveLength(list.length);
  expect(now.find((one) => one._id === _id)!.read).toBe(true);
  dispatch(saveNotifications(await ask<Notification[]>('GET', '{o}/notifications')));
  expect(notificationsListSelector(getState())).toBe(now);
});
