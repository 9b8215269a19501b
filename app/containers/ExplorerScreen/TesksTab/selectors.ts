/*
 * Selects which stored stream items the list shows, and in what order. A group, if given, replaces
 * the filters altogether; otherwise the filters are turned into a test that also knows the user's
 * id, site and team mates. The search term then ranks the items that passed, or they are sorted by
 * age.
 */
import { createSelector } from 'reselect';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import {
  idOf,
  idsOf,
  KEEP_SAME_LIST,
  newestFirst,
  type Read,
  type Stored,
} from 'app/data/framework';
import { groupsSelector } from 'app/data/groups/selectors';
import type { Group } from 'app/data/groups/types';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { currentAccountTeamMates } from 'app/data/teams/selectors';
import { FILTERS, TESK_TYPES } from 'app/data/tesks/constants';
import type { TeskLocalFilters } from 'app/state/appState/types';
import type { RootState } from 'app/state/store';
import { containsTerm, searchFuzzily } from 'app/utils/searchFuzzily';
import type { Id } from 'app/utils/types';

type Item = Stored<StreamItem>;
/**
 * The arguments after the state, by position. The selectors below each take one of them out, so
 * their order matters to callers.
 */
type Narrowing = [filters: TeskLocalFilters, group: Id | null, searchTerm?: string];

/**
 * The stored entries that a group or, without one, the filters leave, and the search in what they
 * leave: the best match first, or without a search the newest.
 */
export const filteredStreamItems = createSelector(
  [
    normalizedStreamItems,
    currentAccountSelector,
    groupsSelector,
    currentAccountTeamMates,
    (_: RootState, ...[filters]: Narrowing) => filters,
    (_: RootState, ...[, group]: Narrowing) => group,
    (_: RootState, ...[, , searchTerm = '']: Narrowing) => searchTerm.trim(),
  ],
  (table, account, groups, teamMates, filters, groupId, term) => {
    let isWanted: (item: Item) => boolean;
    if (groupId) {
      const group = groups.find(({ id }) => id === groupId);
      // A group id that is not among the known groups gives an empty list and does not fall back
      // to the filters.
      isWanted = group ? belongsTo(group) : () => false;
    } else {
      isWanted = passes(filters, term, { me: account._id, site: idOf(account.site), teamMates });
    }
    // Filtering makes a new array, so the sort in the next line, which works in place, leaves the
    // stored table as it is.
    const items = Object.values(table).filter(isWanted);
    return term ? searchFuzzily(items, term, ({ name }) => name ?? '') : items.sort(newestFirst);
  },
  KEEP_SAME_LIST,
);

/**
 * Within a level one match is enough, but each level that the group fills must match. A group with
 * sites A and B and no countries takes an item at B from whatever country, and refuses one without
 * a site. A group with four empty levels takes everything.
 */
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
  // Applies when filters are set: the name must pass this test before the fuzzy search ranks it.
  // With a group or no filters, the fuzzy search alone decides.
  const isNamed = containsTerm(term);
  // What was made on this device has no place until the back end's copy arrives.
  const isHere = (item: Item) => 'myRole' in filters || !item.site || item.site === site;
  // Without filters there is no type either, and the comparison of types below would then refuse
  // each item that has one.
  if (Object.keys(filters).length === 0) return isHere;

  const peopleOf = ({ owner, coach, collaborators = [] }: Item) => [owner, coach, ...collaborators];
  // The keys are the values that myRole can take; one that is not listed here finds no test, and
  // the item is refused.
  const roles = {
    [FILTERS.MY_TESKS]: ({ owner }: Item) => owner === me,
    [FILTERS.COACHING_TESKS]: ({ coach }: Item) => coach === me,
    [FILTERS.COLLABORATING_TESKS]: ({ collaborators }: Item) => collaborators?.includes(me!),
  };
  // The conditions are joined by 'and'. An unset filter lets the item pass, except for the type,
  // which must be ALL or equal the item's own.
  return (item) =>
    isHere(item) &&
    (!myTeams || peopleOf(item).some((person) => person && teamMates.has(person))) &&
    (type === TESK_TYPES.ALL || type === item.type) &&
    isNamed(item.name ?? '') &&
    (!area || Boolean(item.siteAttributes?.includes(area))) &&
    (!status || conditionsOf(status).includes(item.status)) &&
    (!category || Boolean(item.categories?.includes(category))) &&
    (!myRole || Boolean(roles[myRole]?.(item)));
}

/** To the user, what is implemented is completed. */
const conditionsOf = (status: string) =>
  status === 'completed' ? ['completed', 'implemented'] : [status];
