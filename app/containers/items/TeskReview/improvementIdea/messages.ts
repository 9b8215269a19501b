import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.ImprovementIdeaViewScreen.review', {
  optionalStage: 'Optional',
  stageComplete: 'Stage complete',
  monthlyMonetaryDescription: '{amount} {currency} / Month',
  monthlyMonetarySuffix: '{currency} / Month',
  costReductionTitle: "What's the cost reduction?",
  costReductionLabel: "What's the cost reduction?",
  editCostReductionTitle: 'Cost reduction',
  revenueTitle: "What's the new revenue generated?",
  editRevenueLabel: "Approximately what's the revenue generated?",
  editRevenueTitle: 'Revenue',
  investmentTitle: "What's the investment?",
  editInvestmentLabel: "What's the investment?",
  editInvestmentTitle: 'Investment',
  estimationExplanationTitle: 'How did you estimate the benefits?',
  editEstimationExplanationPlaceholder:
    'For instance, you can describe here all the marvelous things that happened, or describe how things could’ve been even better.',
  editEstimationExplanationTitle: 'Estimated benefits',
  categoriesTitle: 'How will this benefit the company?',
  editCategoriesTitle: 'Benefits',
  timeReductionTitle: 'Time reduction',
  timeReductionLabel: 'How much time did you save?',
  timeInvestedTitle: 'Time invested',
  timeInvestedLabel: 'How much time did you invest?',
});
