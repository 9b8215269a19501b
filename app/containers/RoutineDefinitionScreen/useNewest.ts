import { useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import type { ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';
import { useOnOpen } from 'app/utils/useOnOpen';

/** Asks for the newest records of a definition when their list opens, and whenever it is told to. */
export function useNewest(requestId: string, id: Id | null, ask: (query: ListQuery) => unknown) {
  const { offline, isLoading } = useShallowEqualSelector({
    offline: isOffline,
    isLoading: (state: RootState) => getRequestById(state, requestId).isPending === true,
  });
  function fetch() {
    if (offline || isLoading) return;
    ask({
      // The back end knows those without a definition by the text "null".
      filters: { routineDefinition: String(id) },
      sort: { by: 'createdAt', order: 'desc', skip: 0, limit: 50 },
    });
  }
  useOnOpen(fetch);
  return { isLoading, fetch };
}
