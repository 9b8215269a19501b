import { TeskReview } from 'app/containers/items/TeskReview/TeskReview';
import { ideaPatches } from 'app/containers/items/TeskReview/patches';
import type { ReviewKind } from 'app/containers/items/TeskReview/types';
import type { Read } from 'app/data/framework';
import type { TeskUpdatePatch } from 'app/data/tesks/actions';
import { activeImprovementIdea } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { updateIdea } from 'app/services/updateIdea';

import { messages } from './messages';
import { ideaImpacts } from './selectors';

/** What an idea brought and cost. */
export function ReviewStageTab({ readOnly }: { readOnly: boolean }) {
  return <TeskReview kind={ideaReview} readOnly={readOnly} />;
}

const ideaReview: ReviewKind<Read<ImprovementIdea>, TeskUpdatePatch> = {
  item: activeImprovementIdea,
  impacts: ideaImpacts,
  save: (idea, patch, change) => updateIdea(idea, patch, change && { cycle: 'review', ...change }),
  patches: ideaPatches,
  isRounded: true,
  benefitsChange: 'changeBenefits',
  stage: [
    'costReduction',
    'estimationExplanation',
    'investment',
    'revenue',
    'timeReductionByMonth',
    'timeInvested',
  ],
  texts: {
    complete: messages.stageComplete,
    incomplete: messages.optionalStage,
    monthlySuffix: messages.monthlyMonetarySuffix,
    monthlyConversion: messages.monthlyMonetaryDescription,
  },
  cards: [
    [
      {
        impact: 'costReduction',
        question: messages.costReductionTitle,
        tile: messages.editCostReductionTitle,
        title: messages.editCostReductionTitle,
        label: messages.costReductionLabel,
        route: 'EditImprovementIdeaCostReductionProperty',
      },
      {
        impact: 'investment',
        question: messages.investmentTitle,
        tile: messages.editInvestmentTitle,
        title: messages.editInvestmentTitle,
        label: messages.editInvestmentLabel,
        route: 'EditImprovementIdeaInvestmentProperty',
      },
      {
        impact: 'timeReductionByMonth',
        question: messages.timeReductionLabel,
        tile: messages.timeReductionTitle,
        title: messages.timeReductionTitle,
        label: messages.timeReductionLabel,
        route: 'EditImprovementIdeaTimeReduction',
      },
      {
        impact: 'timeInvested',
        question: messages.timeInvestedLabel,
        tile: messages.timeInvestedTitle,
        title: messages.timeInvestedTitle,
        label: messages.timeInvestedLabel,
        route: 'EditImprovementIdeaTimeInvested',
      },
      {
        impact: 'estimationExplanation',
        question: messages.estimationExplanationTitle,
        title: messages.editEstimationExplanationTitle,
        placeholder: messages.editEstimationExplanationPlaceholder,
        route: 'EditImprovementIdeaTextProperty',
      },
      {
        impact: 'categories',
        question: messages.categoriesTitle,
        title: messages.editCategoriesTitle,
        route: 'EditImprovementIdeaCategoriesProperty',
      },
    ],
    [
      {
        impact: 'revenue',
        question: messages.revenueTitle,
        tile: messages.editRevenueTitle,
        title: messages.editRevenueTitle,
        label: messages.editRevenueLabel,
        route: 'EditImprovementIdeaRevenueProperty',
      },
    ],
  ],
};
