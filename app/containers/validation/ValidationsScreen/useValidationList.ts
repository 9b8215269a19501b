import { useState } from 'react';

import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import type { ValidationFilters } from 'app/services/navigation/routeParams';
import { fetchTesksForValidations } from 'app/state/appState/actions';
import { FETCH_TESKS_FOR_VALIDATIONS } from 'app/state/appState/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { alertFailure } from 'app/state/network/alertFailure';
import { momentOf } from 'app/state/network/moments';
import type { RootState } from 'app/state/store';
import { messageScope } from 'app/utils/messages';

import { filteredTesks, initialFilters, validationQuery, type Brought } from './filters';

const messages = messageScope('tovima.sagas.fetchTesksForValidations', {
  errorTitle: 'Error',
  errorMessage: 'An error occurred trying to fetch the Tesks to validate, please try again.',
});

/** The items that wait for the signed-in person, page by page. */
export function useValidationList() {
  // Who opens the list is asked once: its scope holds as long as it is open.
  const [account] = useState(useShallowEqualSelector(currentAccountSelector));
  const [filters, setFilters] = useState(() => initialFilters(account));
  /** What the answers for these filters have brought; null until the first. */
  const [brought, setBrought] = useState<Brought | null>(null);
  const ids = useShallowEqualSelector((state: RootState) => filteredTesks(state, filters, brought));
  const fetchTesks = useActions(fetchTesksForValidations);

  const pages = useScopedPages({
    scope: JSON.stringify(validationQuery(account, filters, 0)),
    rows: ids,
    requestId: FETCH_TESKS_FOR_VALIDATIONS,
    ask: ({ from, isRefresh, onSuccess }) =>
      fetchTesks({
        ...validationQuery(account, filters, from),
        onSuccess(page, error) {
          if (!onSuccess(page, error)) return;
          if (!page) {
            // An empty list says so by itself.
            if (ids.length > 0) alertFailure(messages.errorTitle, messages.errorMessage);
            return;
          }
          const found = (page.results as StreamItem[]).map(({ id }) => id);
          setBrought((last) =>
            isRefresh || !last
              ? { ids: found, before: normalizedStreamItems(momentOf(page).state) }
              : { ...last, ids: [...new Set([...last.ids, ...found])] },
          );
        },
      }),
  });

  function narrow(next: ValidationFilters) {
    setFilters(next);
    setBrought(null);
  }
  return { filters, pages, setFilters: narrow };
}
