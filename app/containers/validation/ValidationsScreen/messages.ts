import { messageScope } from 'app/utils/messages';

/** The filters of the list use them too. */
export const messages = messageScope('tovima.containers.TesksValidationScreen', {
  title: 'Validations',
  validated: 'Validated',
  completed: 'Completed',
  viewTesk: 'View Tesk',
  validate: 'Validate',
  emptyStateTitle: 'No Tesks',
  emptyStateMessage: 'There are no Tesks matching your Validation filters.',
  implemented: 'Implemented',
  filtersTitle: 'Filters',
  applyButton: { id: 'apply', text: 'Apply' },
  type: { id: 'teskType', text: 'Tesk type' },
  typeImprovementIdea: { id: 'improvementIdea', text: 'Improvement Idea' },
  typeQuickAction: { id: 'quickAction', text: 'Quick Action' },
  typeAll: { id: 'all', text: 'All' },
  area: 'Area',
  validation: 'Validation',
  pendingImplementationValidation: 'Pending Implementation validation',
  implementationValidated: 'Implementation validated',
  pendingFinancialValidation: 'Pending Financial validation',
  financiallyValidated: 'Financially validated',
});
