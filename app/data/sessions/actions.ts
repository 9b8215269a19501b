import { dataAction } from 'app/data/framework';

import { entityFactory } from './entity';
import type { SignInSession } from './types';

/** Stores who has signed in, and where in the organisation that person belongs. */
export const save = (session: SignInSession) =>
  dataAction('UPDATE', session, entityFactory(withOwnBranch));

/** Hangs the account's places into its organisation, so that the tree knows them from the start. */
function withOwnBranch(session: SignInSession) {
  if (!session.account) return session; // the back end knows the person, but sent no record
  const { organization, businessUnit, country, site } = session.account;
  const ownUnit = hang(businessUnit, 'countries', hang(country, 'sites', site));
  return {
    ...session,
    account: { ...session.account, organization: hang(organization, 'businessUnits', ownUnit) },
  };
}

/** Somebody without a place yet has nothing to hang in. */
function hang<Parent, Child>(parent: Parent, field: string, child: Child) {
  return parent && typeof parent === 'object' && child ? { ...parent, [field]: [child] } : parent;
}
