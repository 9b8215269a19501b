import { createSelector } from 'reselect';

import type { Read } from 'app/data/framework';

import { activeQuickAction } from './selectors';
import { situationTypeKeys } from './situationTypes';
import type { QuickAction } from './types';

const HOUR = 60 * 60 * 1000;

/** What analytics events about the active quick action carry along. */
export const trackingData = createSelector(activeQuickAction, (quickAction) => {
  if (!quickAction) return null;
  const { beforePhase, categories, createdAt, reviewPhase } = quickAction;
  const durationInHours = Math.trunc((Date.now() - Date.parse(createdAt)) / HOUR);
  return {
    cycle: openStage(quickAction),
    metadata: {
      durationInDays: Math.trunc(durationInHours / 24),
      durationInHours,
      benefits: [...new Set(categories)],
      costReduction: reviewPhase.costReduction?.capturedValue ?? 0,
      revenueGenerated: reviewPhase.revenue?.capturedValue ?? 0,
      investmentMade: reviewPhase.investment?.capturedValue ?? 0,
      problemType: situationTypeKeys(beforePhase.situationTypes),
    },
  };
});

/** The first stage in which something is left to do. */
function openStage({ beforePhase, afterPhase, reviewPhase }: Read<QuickAction>) {
  if (!beforePhase.situation.trim()) return 'before';
  if (!afterPhase.solution.trim()) return 'after';
  // An amount is open if it is null. One that is missing altogether doesn't hold the item back.
  const isReviewOpen =
    reviewPhase.costReduction === null ||
    reviewPhase.investment === null ||
    reviewPhase.estimationExplanation === '';
  return isReviewOpen ? 'review' : 'complete';
}
