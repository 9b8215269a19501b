import { createSelector } from 'reselect';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, idsOf, type Read, type Stored } from 'app/data/framework';
import { groupsSelector } from 'app/data/groups/selectors';
import type { Group } from 'app/data/groups/types';
import { currentAccountTeamMates } from 'app/data/teams/selectors';
import { FILTERS, TESK_TYPES } from 'app/data/tesks/constants';
import type { TeskLocalFilters } from 'app/state/appState/types';
import { nameSearch } from 'app/utils/searchFuzzily';
import type { Id } from 'app/utils/types';

import type { StreamItem } from './types';

type Item = Stored<StreamItem>;

/** What it depends on, beside the filters, which entries they leave. */
export const narrowingContext = createSelector(
  [currentAccountSelector, groupsSelector, currentAccountTeamMates],
  (account, groups, teamMates) => ({ account, groups, teamMates }),
);

/** Tells which entries of the feed a group of places or, without one, the filters leave. */
export function narrowedTo(
  { account, groups, teamMates }: ReturnType<typeof narrowingContext>,
  filters: TeskLocalFilters,
  groupId: Id | null,
  term = '',
): (item: Item) => boolean {
  if (!groupId) {
    return passes(filters, term, { me: account._id, site: idOf(account.site), teamMates });
  }
  const group = groups.find(({ id }) => id === groupId);
  return group ? belongsTo(group) : () => false;
}

function belongsTo(group: Read<Group>): (item: Item) => boolean {
  const levels = (['businessUnits', 'countries', 'sites', 'siteAttributes'] as const).map(
    (level) => new Set(idsOf(group[level])),
  );
  return ({ businessUnit, country, site, siteAttributes }) =>
    [[businessUnit], [country], [site], siteAttributes ?? []].every(
      (ids, i) => levels[i]!.size === 0 || ids.some((id) => id !== undefined && levels[i]!.has(id)),
    );
}

interface Person {
  me?: Id;
  site?: Id;
  teamMates: Set<Id>;
}

function passes(
  filters: TeskLocalFilters,
  term: string,
  { me, site, teamMates }: Person,
): (item: Item) => boolean {
  const { myTeams, type, area, status, category, myRole } = filters;
  const isNamed = nameSearch.containing(term);
  // What was made on this device has no place until the back end's copy arrives.
  const isHere = (item: Item) => 'myRole' in filters || !item.site || item.site === site;
  if (Object.keys(filters).length === 0) return isHere;

  const peopleOf = ({ owner, coach, collaborators = [] }: Item) => [owner, coach, ...collaborators];
  const roles = {
    [FILTERS.MY_TESKS]: ({ owner }: Item) => owner === me,
    [FILTERS.COACHING_TESKS]: ({ coach }: Item) => coach === me,
    [FILTERS.COLLABORATING_TESKS]: ({ collaborators }: Item) => collaborators?.includes(me!),
  };
  return (item) =>
    isHere(item) &&
    (!myTeams || peopleOf(item).some((person) => person && teamMates.has(person))) &&
    (type === TESK_TYPES.ALL || type === item.type) &&
    isNamed(item) &&
    (!area || Boolean(item.siteAttributes?.includes(area))) &&
    (!status || conditionsOf(status).includes(item.status)) &&
    (!category || Boolean(item.categories?.includes(category))) &&
    (!myRole || Boolean(roles[myRole]?.(item)));
}

/** To the user, what is implemented is completed. */
const conditionsOf = (status: string) =>
  status === 'completed' ? ['completed', 'implemented'] : [status];
