import { pageOf } from 'app/data/answers';
import { currentSession } from 'app/data/sessions/selectors';
import { entity as streamItem } from 'app/data/streamItems/entity';
import { unlessNotFound } from 'app/state/network/failures';
import { sendInsistently } from 'app/state/network/insistently';
import type { Answer } from 'app/state/network/types';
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
    get: async <Body>(path: string, answer: Answer<Body>) =>
      (await sendInsistently(() => HTTP.get(root + path, { ...options, answer }))).data,
    post: async <Body>(path: string, body: unknown, answer: Answer<Body>) =>
      (await HTTP.post(root + path, body, { ...options, answer })).data,
    patch: async <Body>(path: string, body: unknown, answer: Answer<Body>) =>
      (await sendInsistently(() => HTTP.patch(root + path, body, { ...options, answer }))).data,
    /** What somebody else has deleted first is gone all the same. */
    delete: async (path: string) => {
      await sendInsistently(() => HTTP.delete(root + path, options)).catch(unlessNotFound);
    },
    /** The latest ideas and quick actions that pass these filters, as the feed names them. */
    newestItems: async (filters: ListQuery['filters']) => {
      const url = `${AppConfig.apiURL}/stream/${organizationId}/tesks/`;
      const sort = { by: 'createdAt', order: 'desc', limit: 50 };
      const params = serializeQueryParams({ filters, sort });
      const { data } = await sendInsistently(() =>
        HTTP.request({ ...options, method: 'GET', url, params, answer: pageOf(streamItem) }),
      );
      return data.results;
    },
  };
}

export type OrganizationClient = ReturnType<typeof organizationClient>;
