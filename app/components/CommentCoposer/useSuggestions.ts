import { useEffect, useEffectEvent, useState } from 'react';

import { fetchList } from 'app/data/accounts/actions';
import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import type { Stored } from 'app/data/framework';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { Id } from 'app/utils/types';
import { useDebounced } from 'app/utils/useDebounced';

import { accountsBySearchTerm, MOST_SUGGESTIONS } from './accountsBySearchTerm';

const NOBODY: Stored<Account>[] = [];

/**
 * The people whom a keyword may mean, once nothing has been typed for a moment. Those known here show
 * at once; the back end's join them. Without a keyword nobody is looked for.
 */
export function useSuggestions(keyword: string | undefined, siteId?: Id): Stored<Account>[] {
  const [terms, setTerms] = useState('');
  const settle = useEffectEvent(useDebounced(setTerms));
  useEffect(() => {
    if (keyword !== undefined) settle(keyword);
  }, [keyword]);

  const { me, offline, people } = useShallowEqualSelector({
    me: normalizedCurrentAccount,
    offline: isOffline,
    people: (state) =>
      keyword === undefined ? NOBODY : accountsBySearchTerm(state, siteId, terms),
  });
  const fetchAccounts = useActions(fetchList);

  const search = useEffectEvent(() => {
    if (offline || terms === '') return;
    for (const place of [{ teams: me?.teams }, { site: siteId || (me?.site ?? undefined) }]) {
      fetchAccounts({
        terms,
        accountLocalFilters: { ...place, status: 'joined', isDeleted: false },
        accountLimit: MOST_SUGGESTIONS,
      });
    }
  });
  useEffect(() => search(), [terms]);

  return people;
}
