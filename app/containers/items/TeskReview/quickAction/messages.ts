import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.QuickActionViewScreenReviewTab', {
  optionalStage: 'Optional fields',
  stageComplete: 'Review completed',
  costReductionTitle: 'What’s the cost reduction?',
  costReduction: 'Cost reduction',
  costReductionLabel: 'Approximately what’s the cost reduction?',
  costReductionAccordionTitle: 'Monthly cost reduction',
  costReductionSuffix: '{currency} / Month',
  costReductionDescription: '{amount} {currency} / Month',
  investment: 'Investment',
  investmentTitle: 'What’s the investment?',
  investmentAccordionTitle: 'Investment',
  investmentLabel: 'What’s the investment?',
  timeReductionTitle: 'Time reduction',
  timeReductionLabel: 'How much time did you save?',
  timeInvestedTitle: 'Time invested',
  timeInvestedLabel: 'How much time did you invest?',
  impactTitle: 'How did you estimate the impact?',
  impactEditTextPropertyTitle: 'Estimated impact',
  impactEditTextPropertyPlaceholder:
    'Describe how you quantified the consequences of this problem happening and the larger impact avoided by solving it.',
  benefitsTitle: 'How will this benefit the company?',
  benefitsEditCategoriesPropertyTitle: 'Benefits',
});
