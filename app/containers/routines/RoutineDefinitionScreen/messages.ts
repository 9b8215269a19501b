import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.RoutineDefinitionScreen', {
  findingsEmptyStateMessage: 'No Findings have been created for this Routine.',
  executionsEmptyStateMessage: 'This Routine has not been executed yet.',
  inactiveRoutineTitle: 'Inactive Routine.',
  inactiveRoutineMessage: 'To activate it go to the Web platform.',
  checklistTitle: 'Checklist',
});
