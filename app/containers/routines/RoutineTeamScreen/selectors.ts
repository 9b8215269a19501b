import { createSelector } from 'reselect';

import { KEEP_SAME_LIST } from 'app/data/framework';
import { teamsSelector } from 'app/data/teams/selectors';
import type { RootState } from 'app/state/store';
import { nameSearch } from 'app/utils/searchFuzzily';
import type { Id } from 'app/utils/types';

/** The teams of a site and those of every site; with a search term the best match first. */
export const assignableTeamsBySite = createSelector(
  [
    teamsSelector,
    (_: RootState, siteId: Id | undefined) => siteId,
    (_: RootState, _siteId: Id | undefined, term: string) => term,
  ],
  (table, siteId, term) => {
    const teams = Object.values(table).filter(({ site }) => !site || site === siteId);
    return term.trim() ? nameSearch.fuzzily(teams, term) : teams;
  },
  KEEP_SAME_LIST,
);
