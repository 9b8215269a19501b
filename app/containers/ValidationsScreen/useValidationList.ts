import { useEffect, useEffectEvent, useState } from 'react';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import type { ValidationFilters } from 'app/services/navigation/routeParams';
import { fetchTesksForValidations } from 'app/state/appState/actions';
import { FETCH_TESKS_FOR_VALIDATIONS } from 'app/state/appState/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { filteredTesks, initialFilters, validationQuery } from './filters';

interface Query {
  filters: ValidationFilters;
  /** What the answers to this query have brought so far; null until the first. */
  brought: Id[] | null;
  hasMore: boolean;
  hasFailed: boolean;
}

const newQuery = (filters: ValidationFilters): Query => ({
  filters,
  brought: null,
  hasMore: false,
  hasFailed: false,
});

/** So few cards may not fill the screen: nobody could scroll to their end. */
const FEW = 5;

const isLoadingTesks = (state: RootState) =>
  getRequestById(state, FETCH_TESKS_FOR_VALIDATIONS).isPending === true;

/** The items that wait for the signed-in person, page by page. */
export function useValidationList() {
  // Who opens the list is asked once: its scope holds as long as it is open.
  const [account] = useState(useShallowEqualSelector(currentAccountSelector));
  const [query, setQuery] = useState(() => newQuery(initialFilters(account)));
  const { filters, brought, hasMore } = query;
  const { ids, isLoading, offline } = useShallowEqualSelector({
    ids: (state: RootState) => filteredTesks(state, filters, brought),
    isLoading: isLoadingTesks,
    offline: isOffline,
  });
  const fetchTesks = useActions(fetchTesksForValidations);

  function fetch(asked: ValidationFilters, from: number, known: Id[]) {
    fetchTesks({
      ...validationQuery(account, asked, from),
      onSuccess(page) {
        const found = (page?.results as StreamItem[] | undefined)?.map(({ id }) => id);
        setQuery((last) => {
          if (last.filters !== asked) return last;
          if (!page || !found) return { ...last, hasFailed: true };
          const all = [...new Set([...known, ...found])];
          return {
            filters: asked,
            brought: all,
            // An answer without anything new would be followed by the same one.
            hasMore:
              all.length > known.length && from + found.length < (page.totalRecordsInData ?? 0),
            hasFailed: false,
          };
        });
      },
    });
  }

  const start = (asked = filters) => fetch(asked, 0, []);
  const open = useEffectEvent(() => start());
  useEffect(() => open(), []);

  // Whoever is done with an item takes it off the list, here and in the answers of the back end: the
  // next page begins behind those that are left.
  const canFetchMore = hasMore && !isLoading && !offline;
  const fetchMore = () => {
    if (canFetchMore) fetch(filters, ids.length, brought ?? []);
  };
  const isShort = canFetchMore && !query.hasFailed && ids.length < FEW;
  const fillUp = useEffectEvent(fetchMore);
  useEffect(() => {
    if (isShort) fillUp();
  }, [isShort]);

  return {
    filters,
    ids,
    // The answer to the filters of before says nothing about these.
    isLoading: isLoading || (brought === null && !query.hasFailed),
    fetchMore,
    refresh: offline ? null : () => start(),
    setFilters(next: ValidationFilters) {
      setQuery(newQuery(next));
      start(next);
    },
  };
}
