import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.ValidateTeskScreen', {
  points: '{points, plural, one {# point} other {# points}}',
  viewTesk: 'View Tesk',
  markNotImplemented: 'Mark as not implemented',
  summary: 'Summary',
  problem: 'The Problem',
  solution: 'The Solution',
  category: 'Category',
  validate: 'Validate',
  highlight: 'Highlight',
  impacts: 'Impacts',
  saveAction: { id: 'save', text: 'Save' },
  costReduction: 'Monthly cost reduction',
  monthlyRevenue: 'Monthly revenues',
  investment: 'Investment',
  validatedBy: 'Validated By {name}',
  benefits: 'How did you estimate the benefits?',
  benefitsTitle: { id: 'benefits_title', text: 'Estimated benefits?' },
  notImplementedQuestion: 'Why is this Tesk not implemented?',
  finantialValidaitonNotAvailable:
    'This Tesk can be validated financially once the coach validates that the implementation is complete.',
  missingCoachPermissions:
    'In order to validate or highlight this Tesk, please assign it a coach first.',
  timeReduction: 'Time reduction',
  timeReductionLabel: 'How much time was saved?',
  timeInvested: 'Time invested',
  timeInvestedLabel: 'How much time was invested?',
});
