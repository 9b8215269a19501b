import { createSelector } from 'reselect';

import { recordOf } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { tagsByType, tagsOf } from 'app/data/siteAttributes/tags';

/** What the site of the quick action on the screen offers. */
export const siteAttributesSelector = createSelector(activeQuickAction, (quickAction) =>
  tagsByType(tagsOf(recordOf(quickAction?.location.site)?.siteAttributes)),
);

export const selectedSiteAttributesSelector = createSelector(activeQuickAction, (quickAction) =>
  tagsOf(quickAction?.location.tags),
);
