import { createSelector } from 'reselect';

import { KEEP_SAME_LIST } from 'app/data/framework';
import { sitesSelector } from 'app/data/sites/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { namedOf } from './challengeForm';

/** What these sites aim at. An objective that several of them share is there several times. */
export const objectivesOf = createSelector(
  [sitesSelector, (_: RootState, siteIds: readonly Id[]) => siteIds],
  (sites, siteIds) =>
    sites.filter(({ _id }) => siteIds.includes(_id)).flatMap((site) => namedOf(site.objectives)),
  KEEP_SAME_LIST,
);
