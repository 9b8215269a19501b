import { createSelector, weakMapMemoize } from 'reselect';

import {
  accountsSelector,
  normalizedAccountListSelector,
  normalizedCurrentAccount,
} from 'app/data/accounts/selectors';
import type { Account, Load } from 'app/data/accounts/types';
import type { Stored } from 'app/data/framework';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { Id } from 'app/utils/types';

import { currentAccountTeamMates } from './selectors';

/** Somebody who may join the team of an idea or a quick action, as the team picker shows people. */
export interface TeamCandidate extends Pick<
  Stored<Account>,
  'displayname' | 'familyname' | 'email' | 'photo' | 'position' | 'isCoach' | 'status'
> {
  id: Id;
  name: string; // "" when unknown: the e-mail address is no name
  loadBalance: Partial<Load>;
}

const candidateOf = weakMapMemoize((account: Stored<Account>): TeamCandidate => {
  const { _id: id, displayname, familyname, email, photo, position, isCoach, status } = account;
  const name = getUserFullName(account, { fallbackToEmail: false });
  const loadBalance = account.loadBalance?.forCoach ?? {};
  const shown = { name, photo, position, isCoach, status, loadBalance };
  return { id, displayname, familyname, email, ...shown };
});

/**
 * The lists that the team picker chooses from, each by name and without the item's owner. The people
 * of the user's teams may belong to any site.
 */
export const teamCandidates = createSelector(
  [
    normalizedAccountListSelector,
    accountsSelector,
    currentAccountTeamMates,
    normalizedCurrentAccount,
    (_: RootState, owner: Id | undefined) => owner,
  ],
  (known, accounts, teamMateIds, me, owner) => {
    const teamMates = [...teamMateIds].flatMap((id) => accounts[id] ?? []);

    const listOf = (people: Iterable<Stored<Account>>) =>
      [...new Set(people)]
        .filter((account) => account._id !== owner)
        .map((account) => candidateOf(account))
        .sort(byName);
    const site = listOf(known.filter((account) => account.site === me?.site));
    const organization = listOf(
      known.filter((account) => account.organization === me?.organization),
    );
    const myTeams = listOf(teamMates);
    return {
      siteAvailableCoaches: site.filter(isCoach),
      siteAvailableCollaborators: site,
      organizationAvailableCoaches: organization.filter(isCoach),
      organizationAvailableCollaborators: organization,
      myTeamsAvailableCoaches: myTeams.filter(isCoach),
      myTeamsAvailableCollaborators: myTeams,
    };
  },
);

const isCoach = (candidate: TeamCandidate) => candidate.isCoach === true;

function byName(a: TeamCandidate, b: TeamCandidate): number {
  const [first, second] = [a.name.toLowerCase(), b.name.toLowerCase()];
  return first === second ? 0 : first < second ? -1 : 1;
}
