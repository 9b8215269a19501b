import { currentSession } from 'app/data/sessions/selectors';
import type { Hubs, RootState } from 'app/state/store';
import { AppConfig } from 'app/utils/config';

import { currentAccountOrganizationId } from './selectors';

/**
 * Calls below the signed-in account's organisation, for thunks that wait for the reply itself: they
 * leave no request status and dispatch no outcome actions. Each gives the body of the reply.
 */
export function organizationClient(state: RootState, { Utils }: Hubs) {
  const { HTTP } = Utils.Network;
  const root = `${AppConfig.apiURL}/organizations/${currentAccountOrganizationId(state)}`;
  const options = { headers: { Authorization: currentSession(state) } };
  return {
    get: async <Body>(path: string) => (await HTTP.get<Body>(root + path, options)).data,
    post: async <Body>(path: string, body: unknown) =>
      (await HTTP.post<Body>(root + path, body, options)).data,
    patch: async <Body>(path: string, body: unknown) =>
      (await HTTP.patch<Body>(root + path, body, options)).data,
    delete: async (path: string) => {
      await HTTP.delete(root + path, options);
    },
  };
}

export type OrganizationClient = ReturnType<typeof organizationClient>;
