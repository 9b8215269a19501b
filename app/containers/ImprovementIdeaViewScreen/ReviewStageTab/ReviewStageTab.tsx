/*
 * Describes the review of an improvement idea to the shared TeskReview, which does the drawing.
 * The description says which selectors to read, which questions to put on cards and which route
 * edits each of them. The patch function of a card turns an edited value into a change of the
 * idea, and save passes such a change on to updateIdea.
 */
import { TeskReview } from 'app/containers/TeskReview/TeskReview';
import type { ReviewKind } from 'app/containers/TeskReview/types';
import type { Read } from 'app/data/framework';
import type { TeskUpdatePatch } from 'app/data/tesks/actions';
import { activeImprovementIdea as storedIdea } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { updateIdea } from 'app/services/updateIdea';
import type { Amount } from 'app/utils/types';

import type { StageTabProps } from '../types';
import { messages } from './messages';
import { activeImprovementIdea } from './selectors';

/** What an idea brought and cost. */
export function ReviewStageTab({ readOnly }: StageTabProps) {
  // ideaReview is defined further down, which works because it is read only when the component
  // renders, after the whole module has run.
  return <TeskReview kind={ideaReview} readOnly={readOnly} />;
}

/**
 * Limits captured to fields that the type knows, so a misspelt name does not compile.
 */
type Captured = keyof NonNullable<ImprovementIdea['cycle']['financialInformationCaptured']>;

/**
 * Called with a field while the cards are built, so it must be defined above them; the function it
 * returns takes the amount later. captured('reviewNewRevenuePerMonth')(amount) gives { cycle: {
 * financialInformationCaptured: { reviewNewRevenuePerMonth: { value: amount } } } }, which names
 * no other field.
 */
const captured =
  (field: Captured) =>
  (value: Amount): TeskUpdatePatch => ({
    cycle: { financialInformationCaptured: { [field]: { value } } },
  });

const ideaReview: ReviewKind<Read<ImprovementIdea>, TeskUpdatePatch> = {
  item: storedIdea,
  impacts: activeImprovementIdea,
  // Without a change to report, undefined is passed on. With one, 'review' is filled in as its
  // cycle, unless the change names a cycle itself, since it is spread last.
  save: (idea, patch, change) => updateIdea(idea, patch, change && { cycle: 'review', ...change }),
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
        patch: captured('reviewCostReductionPerMonth'),
      },
      {
        impact: 'investment',
        question: messages.investmentTitle,
        tile: messages.editInvestmentTitle,
        title: messages.editInvestmentTitle,
        label: messages.editInvestmentLabel,
        route: 'EditImprovementIdeaInvestmentProperty',
        patch: captured('reviewTotalInvestmentMade'),
      },
      {
        impact: 'timeReductionByMonth',
        question: messages.timeReductionLabel,
        tile: messages.timeReductionTitle,
        title: messages.timeReductionTitle,
        label: messages.timeReductionLabel,
        route: 'EditImprovementIdeaTimeReduction',
        // The parameter name is also the field that is written, so renaming it would change the
        // patch. Times lie directly in the cycle, without the { value } wrapper that the captured
        // amounts have.
        patch: (reviewTimeReductionByMonth) => ({ cycle: { reviewTimeReductionByMonth } }),
      },
      {
        impact: 'timeInvested',
        question: messages.timeInvestedLabel,
        tile: messages.timeInvestedTitle,
        title: messages.timeInvestedTitle,
        label: messages.timeInvestedLabel,
        route: 'EditImprovementIdeaTimeInvested',
        patch: (reviewTimeInvested) => ({ cycle: { reviewTimeInvested } }),
      },
      {
        impact: 'estimationExplanation',
        question: messages.estimationExplanationTitle,
        title: messages.editEstimationExplanationTitle,
        placeholder: messages.editEstimationExplanationPlaceholder,
        route: 'EditImprovementIdeaTextProperty',
        // The explanation is stored under another name than its impact: as reviewComments.
        patch: (reviewComments) => ({ cycle: { reviewComments } }),
      },
      {
        impact: 'categories',
        question: messages.categoriesTitle,
        title: messages.editCategoriesTitle,
        route: 'EditImprovementIdeaCategoriesProperty',
        // Categories belong to the idea itself, so this patch has no cycle around it.
        patch: (categories) => ({ categories }),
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
        patch: captured('reviewNewRevenuePerMonth'),
      },
    ],
  ],
};
