/*
 * Picks the people to suggest for a mention: first by status and by site or shared team, then by
 * keyword if there is one. The result is memoised, so unchanged inputs give back the same array.
 */
import { createSelector } from 'reselect';

import { peopleSearch } from 'app/data/accounts/searchPeople';
import { accountsSelector, normalizedCurrentAccount } from 'app/data/accounts/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

export const MOST_SUGGESTIONS = 6;

/** Whom somebody may want to mention: mates of their teams, and the people of the site. */
export const accountsBySearchTerm = createSelector(
  [
    accountsSelector,
    normalizedCurrentAccount,
    (_: RootState, siteId: Id | undefined) => siteId,
    (_: RootState, __: Id | undefined, terms = '') => terms.trim(),
  ],
  (accounts, me, siteId, terms) => {
    // An empty site id also falls back to one's own site.
    const site = siteId || me?.site;
    const people = Object.values(accounts).filter(
      (account) =>
        account.status === 'joined' &&
        !account.isDeleted &&
        (account.site === site || account.teams.some((team) => me?.teams.includes(team))),
    );
    const found = terms ? peopleSearch.fuzzily(people, terms) : people;
    // Cut last, so the limit cannot drop a match before the search has seen it.
    return found.slice(0, MOST_SUGGESTIONS);
  },
);
