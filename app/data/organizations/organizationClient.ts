import { recordsIn } from 'app/data/answers';
import { currentSession } from 'app/data/sessions/selectors';
import type { StreamItem } from 'app/data/streamItems/types';
import { sendInsistently } from 'app/state/network/insistently';
import type { Hubs, RootState } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import { serializeQueryParams, type ListQuery } from 'app/utils/queryParams';

import { currentAccountOrganizationId } from './selectors';

/**
 * Calls below the signed-in account's organisation, for thunks that wait for the reply itself: they
 * leave no request status and dispatch no outcome actions. Each gives the body of the reply.
 */
export function organizationClient(state: RootState, { Utils }: Hubs) {
  const { HTTP } = Utils.Network;
  const organizationId = currentAccountOrganizationId(state);
  const root = `${AppConfig.apiURL}/organizations/${organizationId}`;
  const options = { headers: { Authorization: currentSession(state) } };
  return {
    get: async <Body>(path: string) =>
      (await sendInsistently(() => HTTP.get<Body>(root + path, options))).data,
    post: async <Body>(path: string, body: unknown) =>
      (await HTTP.post<Body>(root + path, body, options)).data,
    patch: async <Body>(path: string, body: unknown) =>
      (await sendInsistently(() => HTTP.patch<Body>(root + path, body, options))).data,
    delete: async (path: string) => {
      await sendInsistently(() => HTTP.delete(root + path, options));
    },
    /** The latest ideas and quick actions that pass these filters, as the feed names them. */
    newestItems: async <Item>(filters: ListQuery['filters']) => {
      const url = `${AppConfig.apiURL}/stream/${organizationId}/tesks/`;
      const sort = { by: 'createdAt', order: 'desc', limit: 50 };
      const params = serializeQueryParams({ filters, sort });
      const { data } = await sendInsistently(() =>
        HTTP.request<{ results: StreamItem<Item>[] }>({ ...options, method: 'GET', url, params }),
      );
      return recordsIn(data);
    },
  };
}

export type OrganizationClient = ReturnType<typeof organizationClient>;
