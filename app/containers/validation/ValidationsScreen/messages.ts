import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.TesksValidationScreen', {
  title: 'Validations',
  validated: 'Validated',
  completed: 'Completed',
  viewTesk: 'View Tesk',
  validate: 'Validate',
  emptyStateTitle: 'No Tesks',
  emptyStateMessage: 'There are no Tesks matching your Validation filters.',
  implemented: 'Implemented',
});
