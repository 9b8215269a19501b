import { createSelector } from 'reselect';

import { KEEP_SAME_LIST, type StateWithData, type Stored, tableOf } from 'app/data/framework';
import type { Id } from 'app/utils/types';

import type { SiteAttribute } from './types';

export const siteAttributes = tableOf('siteAttributes');

export const normalizedSiteAttributes = createSelector(siteAttributes, (table) =>
  Object.values(table),
);

export const siteAttributesBySite = createSelector(
  [normalizedSiteAttributes, (_: StateWithData, site: Id | undefined) => site],
  (tags, site) => tags.filter((tag) => tag.site === site),
  KEEP_SAME_LIST,
);

/** By id, in the order asked for; those that are not stored are left out. */
export const siteAttributesByIds = createSelector(
  [siteAttributes, (_: StateWithData, ids: Id[]) => ids],
  (table, ids): Record<Id, Stored<SiteAttribute>> =>
    Object.fromEntries(ids.flatMap((id) => (table[id] ? [[id, table[id]]] : []))),
);
