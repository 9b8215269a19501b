import { DATA_ACTION_TYPES } from 'app/data/framework';
import { fetchList as fetchGroups } from 'app/data/groups/actions';
import { fetchList as fetchTeams } from 'app/data/teams/actions';
import { TESKS_INITIAL_LOCAL_FILTERS } from 'app/sagas/teskStream';
import { setChallengeId } from 'app/state/appState/actions';
import type { TeskLocalFilters } from 'app/state/appState/types';

import { seedId } from 'app/../backend/seed/ids';
import { startSignedIn } from '../../../../../tests/support/app';
import { filteredStreamItems } from './selectors';

const [me, teamMate, stranger] = [1, 2, 30].map((number) => seedId('account', number)) as [
  string,
  string,
  string,
];
const hamburg = {
  businessUnit: seedId('businessUnit', 1),
  country: seedId('country', 1),
  site: seedId('site', 1),
};
const ideas = { type: 'improvementIdea', owner: stranger, status: 'inProgress' };

const items = [
  {
    id: 'tagged',
    name: 'Oil (again)',
    ...ideas,
    ...hamburg,
    status: 'implemented',
    siteAttributes: [seedId('siteAttribute', 1)],
    categories: ['waste'],
  },
  { id: 'helped', name: 'Pallets', ...ideas, ...hamburg, collaborators: [teamMate] },
  {
    id: 'coached',
    name: 'A lamp for those who come in the dark, far away at the north gate',
    ...ideas,
    site: seedId('site', 2),
    coach: me,
  },
  { id: 'learned', name: 'Forklift lane', ...ideas, ...hamburg, status: 'learned' },
  { id: 'madeHere', name: 'North wall', type: 'quickAction', owner: me, status: 'inProgress' },
].map((item, i) => ({ ...item, createdAt: `2026-01-0${9 - i}` }));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeAll(async () => {
  app = await startSignedIn();
  await app.run(fetchTeams({}));
  await app.run(fetchGroups());
  const streamItems = Object.fromEntries([...items].reverse().map((item) => [item.id, item]));
  app.store.dispatch({ type: DATA_ACTION_TYPES.SET, payload: { streamItems } });
});

const none = TESKS_INITIAL_LOCAL_FILTERS;
const all = { type: 'all' } as const;
const coached = { ...all, myRole: 'coaching_tesks' } as const;
const HERE = 'tagged helped learned madeHere';

interface Wanted {
  filters?: TeskLocalFilters;
  term?: string;
  group?: number;
}

it.each<[string, Wanted, string]>([
  ['own site, newest first, and what has none yet', {}, HERE],
  ['blanks are no search', { term: '  ' }, HERE],
  ['no filter at all', { filters: {} }, HERE],
  ['a kind', { filters: { type: 'quickAction' } }, 'madeHere'],
  ['an area', { filters: { ...all, area: seedId('siteAttribute', 1) } }, 'tagged'],
  ['implemented is completed', { filters: { ...all, status: 'completed' } }, 'tagged'],
  ['learned is not failed', { filters: { ...all, status: 'failed' } }, ''],
  ['a category', { filters: { ...all, category: 'waste' } }, 'tagged'],
  ['a team mate helps', { filters: { ...all, myTeams: true } }, 'helped madeHere'],
  ['own items', { filters: { ...all, myRole: 'my_tesks' } }, 'madeHere'],
  ['a role counts at every site', { filters: coached }, 'coached'],
  ['words late in a title', { filters: coached, term: 'North Gate' }, 'coached'],
  ['signs and small letters', { term: 'oil (' }, 'tagged'],
  ['a typing error finds nothing', { term: 'forklfit' }, ''],
  ['a typing error in a group', { term: 'forklfit', group: 1 }, 'learned'],
  ['a group, whatever the filters', { filters: coached, group: 1 }, 'tagged helped learned'],
  ['tags of a group', { group: 2 }, 'tagged'],
  ['a group that is gone', { group: 9 }, ''],
])('%s', (_, { filters = none, term, group }, ids) => {
  const groupId = group ? seedId('group', group) : null;
  const found = filteredStreamItems(app.state(), filters, groupId, term);
  expect(found.map(({ id }) => id).join(' ')).toBe(ids);
});

it('gives the same list until what it depends on changes', () => {
  const before = filteredStreamItems(app.state(), none, null, '');
  app.store.dispatch(setChallengeId('another'));
  expect(filteredStreamItems(app.state(), none, null, ' ')).toBe(before);
});
