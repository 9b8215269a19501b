import { useState } from 'react';

import { fetchList } from 'app/data/accounts/actions';
import { FETCH_ACCOUNT_LIST_REMOTE, FILTERS } from 'app/data/accounts/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

import { ExplorerList } from '../ExplorerList';
import { filteredAccounts } from './selectors';
import { UserCard } from './UserCard';

/** The people of the user's site, and once the user has searched those of all sites. */
export function UsersTab({ searchTerm }: { searchTerm: string }) {
  const fetchAccounts = useActions(fetchList);
  const accounts = useShallowEqualSelector((state) => filteredAccounts(state, searchTerm));
  const [firstTerm] = useState(searchTerm);
  const [showsAllSites, setShowsAllSites] = useState(false);
  if (!showsAllSites && searchTerm !== firstTerm) setShowsAllSites(true);
  const site = showsAllSites ? FILTERS.ALL_SITES : FILTERS.MY_SITE;

  return (
    <ExplorerList
      data={accounts}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <UserCard id={item._id} />}
      isNarrowed={searchTerm !== ''}
      requestId={FETCH_ACCOUNT_LIST_REMOTE}
      scope={`${site} ${searchTerm}`}
      isPaged={searchTerm === ''}
      ask={({ from, isRefresh, onSuccess }) =>
        fetchAccounts({
          terms: isRefresh ? '' : searchTerm,
          accountLocalFilters: { site },
          lastUserIndex: from,
          onSuccess,
        })
      }
    />
  );
}
