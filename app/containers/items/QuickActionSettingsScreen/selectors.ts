import { createSelector } from 'reselect';

import { aboutModel } from 'app/containers/items/TeskSettings/aboutModel';
import { FETCH_SINGLE_REMOTE } from 'app/data/quickActions/constants';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { isAwaiting } from 'app/state/network/selectors';

/** What the screen shows of the open quick action. */
export const currentQuickActionSelector = createSelector(
  activeQuickAction,
  (quickAction) =>
    quickAction && {
      ...aboutModel(quickAction, quickAction.location),
      completedAt: quickAction.completedAt,
    },
);

/** Whether the back end was asked for the quick action and hasn't answered yet. */
export const isLoading = isAwaiting(FETCH_SINGLE_REMOTE);
