import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import type { Listener } from 'app/state/network/types';
import type { ListQuery } from 'app/utils/queryParams';
import type { Id } from 'app/utils/types';

/** The newest records of a definition, asked for when their list opens and when it is pulled down. */
export function useNewest<Row>(
  rows: readonly Row[],
  requestId: string,
  id: Id | null,
  fetchList: (query: ListQuery & Listener) => unknown,
) {
  return useScopedPages({
    rows,
    requestId,
    scope: String(id),
    isPaged: false,
    ask: ({ from, onSuccess }) =>
      fetchList({
        // The back end knows those without a definition by the text "null".
        filters: { routineDefinition: String(id) },
        sort: { by: 'createdAt', order: 'desc', skip: from, limit: 50 },
        onSuccess,
      }),
  });
}
