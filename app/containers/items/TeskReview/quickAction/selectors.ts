import { createSelector } from 'reselect';

import { currenciesOf } from 'app/containers/items/TeskReview/currenciesOf';
import type { ReviewImpacts } from 'app/containers/items/TeskReview/types';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';

export const quickActionImpacts = createSelector(
  [activeQuickAction, currentAccountSelector],
  (quickAction, account): ReviewImpacts | undefined => {
    if (!quickAction) return undefined;
    const { afterPhase, currencyMetadata, location, reviewPhase } = quickAction;
    return {
      id: quickAction.id,
      site: idOf(location.site),
      ...currenciesOf(account, location.site, {
        ...currencyMetadata,
        currency: currencyMetadata?.currentCurrency,
      }),
      categories: quickAction.categories,
      isTranslated: quickAction.isTranslated === true,
      // A new one has an empty text, which nobody wrote.
      estimationExplanation: reviewPhase.estimationExplanation || null,
      costReduction: reviewPhase.costReduction?.capturedValue,
      investment: reviewPhase.investment?.capturedValue,
      timeInvested: reviewPhase.timeTracking?.timeInvested,
      timeReductionByMonth: reviewPhase.timeTracking?.timeReductionByMonth,
      previousPhaseCompleted: !!afterPhase.solution.trim(),
    };
  },
);
