import { createSelector } from 'reselect';

import { entity } from 'app/data/accounts/entity';
import { peopleSearch } from 'app/data/accounts/searchPeople';
import { accountsSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import {
  dataShownBy,
  idsOf,
  KEEP_SAME_LIST,
  readRecords,
  type Related,
  type Stored,
} from 'app/data/framework';
import { teamsSelector } from 'app/data/teams/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

type Arguments = [
  state: RootState,
  term?: string,
  blackList?: readonly (Pick<Account, '_id'> | Related<Account>)[],
  teamId?: Id,
  siteId?: Id,
];

/** With a term whoever matches it, the best first; without one the given team, or else everybody. */
const offeredIds = createSelector(
  [
    (...[state]: Arguments) => accountsSelector(state),
    (...[state]: Arguments) => teamsSelector(state),
    (...[, term = '']: Arguments) => term.trim(),
    (...[, , blackList]: Arguments) => blackList,
    (...[, , , teamId]: Arguments) => teamId,
    (...[, , , , siteId]: Arguments) => siteId,
  ],
  (accounts, teams, term, blackList, teamId, siteId) => {
    const refused = new Set(idsOf(blackList));
    const offered = (people: Stored<Account>[]) =>
      people.filter(({ _id, isDeleted }) => !isDeleted && !refused.has(_id));
    const everybody = Object.values(accounts);

    if (term) {
      const atSite = everybody.filter(({ site }) => !siteId || site === siteId);
      return peopleSearch.fuzzily(offered(atSite), term).map(({ _id }) => _id);
    }
    const team = teamId ? teams[teamId] : undefined;
    const people = team
      ? [...team.leaders, ...team.members].flatMap((id) => accounts[id] ?? [])
      : everybody;
    return offered(people)
      .sort((a, b) => a.displayname.localeCompare(b.displayname))
      .map(({ _id }) => _id);
  },
  KEEP_SAME_LIST,
);

/** Whom the selector offers. */
export const filteredAccounts = createSelector(
  [offeredIds, (...[state]: Arguments) => dataShownBy(entity)(state)],
  (ids, data) => readRecords(data, entity, ids),
  KEEP_SAME_LIST,
);
