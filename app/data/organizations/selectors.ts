import { readRecord, type Read } from 'app/data/framework';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { entity } from './entity';
import type { Organization } from './types';

/** The organisation that the signed-in account belongs to: `{org}` of the request paths. */
export const currentAccountOrganizationId = (state: RootState): Id | undefined => {
  const { accounts, sessions } = state.data ?? {};
  const session = sessions?.[state.session?.current];
  return session && accounts?.[session.account]?.organization;
};

export const currentAccountOrganization = (state: RootState): Read<Organization> | undefined => {
  const id = currentAccountOrganizationId(state);
  if (!id || !state.data.organizations?.[id]) return undefined;
  return readRecord(state.data, entity, id) as Read<Organization>;
};

export const denormalizedCurrentAccountOrganizationSelector = currentAccountOrganization;

export const currentAccountOrganizationLogo = (state: RootState) =>
  currentAccountOrganization(state)?.mobileLogo;
