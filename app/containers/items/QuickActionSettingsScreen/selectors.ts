import { createSelector } from 'reselect';

import { aboutModel } from 'app/containers/items/TeskSettings/aboutModel';
import { recordOf } from 'app/data/framework';
import { FETCH_SINGLE_REMOTE } from 'app/data/quickActions/constants';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { tagsByType, tagsOf } from 'app/data/siteAttributes/tags';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

/** What the site of the quick action on the screen offers. */
export const siteAttributesSelector = createSelector(activeQuickAction, (quickAction) =>
  tagsByType(tagsOf(recordOf(quickAction?.location?.site)?.siteAttributes)),
);

export const selectedSiteAttributesSelector = createSelector(activeQuickAction, (quickAction) =>
  tagsOf(quickAction?.location?.tags),
);

/** What its About screen shows. */
export const currentQuickActionSelector = createSelector(
  activeQuickAction,
  (quickAction) =>
    quickAction && {
      ...aboutModel(quickAction, quickAction.location ?? {}),
      completedAt: quickAction.completedAt,
    },
);

/** Whether the back end was asked for the quick action and hasn't answered yet. */
export const isLoading = (state: RootState) =>
  Boolean(getRequestById(state, FETCH_SINGLE_REMOTE).isPending);
