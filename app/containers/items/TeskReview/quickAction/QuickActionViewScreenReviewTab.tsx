import { TeskReview } from 'app/containers/items/TeskReview/TeskReview';
import { quickActionPatches } from 'app/containers/items/TeskReview/patches';
import type { ReviewKind } from 'app/containers/items/TeskReview/types';
import type { Given, Read } from 'app/data/framework';
import { updateSingle } from 'app/data/quickActions/actions';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { trackingData } from 'app/data/quickActions/trackingData';
import type { QuickAction } from 'app/data/quickActions/types';
import { trackQuickActionUpdate } from 'app/services/trackTeskUpdate';
import { getStore } from 'app/state/store';

import { messages } from './messages';
import { quickActionImpacts } from './selectors';

/** What solving the problem brought and cost. */
export function QuickActionViewScreenReviewTab({ readOnly }: { readOnly: boolean }) {
  return <TeskReview kind={quickActionReview} readOnly={readOnly} />;
}

const quickActionReview: ReviewKind<Read<QuickAction>, Given<QuickAction>> = {
  item: activeQuickAction,
  impacts: quickActionImpacts,
  save(quickAction, patch, change) {
    const { dispatch, getState } = getStore();
    // Asked now: "Next" leads through several changes, and each is reported with what was before it.
    if (change) trackQuickActionUpdate(quickAction.id, trackingData(getState()) ?? {}, change);
    dispatch(updateSingle(patch, quickAction));
  },
  patches: quickActionPatches,
  isRounded: false,
  benefitsChange: 'reviewCategories',
  reportsBenefitsOnLeaving: true,
  stage: [
    'estimationExplanation',
    'investment',
    'timeReductionByMonth',
    'timeInvested',
    'costReduction',
    'categories',
  ],
  texts: {
    complete: messages.stageComplete,
    incomplete: messages.optionalStage,
    monthlySuffix: messages.costReductionSuffix,
    monthlyConversion: messages.costReductionDescription,
  },
  cards: [
    [
      {
        impact: 'costReduction',
        question: messages.costReductionTitle,
        tile: messages.costReductionAccordionTitle,
        title: messages.costReduction,
        label: messages.costReductionLabel,
        route: 'EditQuickActionCostReductionProperty',
      },
      {
        impact: 'investment',
        question: messages.investmentTitle,
        tile: messages.investmentAccordionTitle,
        title: messages.investment,
        label: messages.investmentLabel,
        route: 'EditQuickActionInvestmentProperty',
      },
      {
        impact: 'timeReductionByMonth',
        question: messages.timeReductionTitle,
        tile: messages.timeReductionTitle,
        title: messages.timeReductionTitle,
        label: messages.timeReductionLabel,
        route: 'EditQuickActionTimeReduction',
      },
      {
        impact: 'timeInvested',
        question: messages.timeInvestedTitle,
        tile: messages.timeInvestedTitle,
        title: messages.timeInvestedTitle,
        label: messages.timeInvestedLabel,
        route: 'EditQuickActionTimeInvested',
      },
      {
        impact: 'estimationExplanation',
        question: messages.impactTitle,
        title: messages.impactEditTextPropertyTitle,
        placeholder: messages.impactEditTextPropertyPlaceholder,
        route: 'EditQuickActionTextProperty',
      },
      {
        impact: 'categories',
        question: messages.benefitsTitle,
        title: messages.benefitsEditCategoriesPropertyTitle,
        route: 'EditQuickActionCategoriesProperty',
      },
    ],
  ],
};
