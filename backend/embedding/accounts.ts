import type { Account } from 'app/data/accounts/types';
import type { Id } from 'app/utils/types';
import type { AccountRecord } from '../database';
import { isInProgress, itemsOf, pointsOf, teamOf } from '../items';
import type { View } from '../view';
import { embedMedia } from './media';
import {
  embedBusinessUnit,
  embedCountry,
  embedOrganization,
  embedSite,
  embedSiteAttribute,
} from './places';

const MOST_COACHED = 5;

/** An account inside another record: whole, but its places are ids. */
export function embedAccount(view: View, id: Id): Account {
  const { authenticationType, passwordHash, updatedAt, ...own } = view.db.accounts.get(id);
  const items = itemsOf(view.db, own.organization);
  const load = {
    enabled: own.isCoach,
    currentLoad: items.filter((item) => teamOf(item).coach === id && isInProgress(item)).length,
    maxLoad: MOST_COACHED,
  };
  return {
    _id: id,
    ...own,
    photo: own.photo ? embedMedia(view, own.photo) : null,
    teams: view.db.teams
      .of(own.organization)
      .filter(({ leaders, members }) => leaders.includes(id) || members.includes(id))
      .map((team) => team.id),
    loadBalance: { ...load, forCoach: load },
    tovima: items
      .filter((item) => teamOf(item).owner === id)
      .reduce((sum, item) => sum + pointsOf(item), 0),
  };
}

export const embedAccounts = (view: View, ids: Id[]): Account[] =>
  ids.map((id) => embedAccount(view, id));

/** An account as the answer itself: its places are records. */
export function embedListedAccount(view: View, record: AccountRecord): Account {
  const { id, businessUnit, country, site, siteAttributes } = record;
  return {
    ...embedAccount(view, id),
    businessUnit: businessUnit && embedBusinessUnit(view, businessUnit),
    country: country && embedCountry(view, country),
    site: site && embedSite(view, site),
    siteAttributes: siteAttributes.map((tag) => embedSiteAttribute(view, tag)),
  };
}

/** The signed-in person's own account: the only one that brings its organisation along. */
export function embedOwnAccount(view: View, record: AccountRecord): Account {
  return {
    ...embedListedAccount(view, record),
    organization: embedOrganization(view, record.organization),
  };
}
