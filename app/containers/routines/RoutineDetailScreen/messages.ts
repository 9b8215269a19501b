import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.Profile.ControlScreen', {
  emptyStateTitle: 'No Findings yet',
  emptyStateMessage: 'There are no Findings to show.\nWrite yours in the box below.',
  inputPlaceholder: "What's going on?",
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
  checklistTabTitle: 'Checklist',
  findingsTabTitle: 'Findings',
  aboutTabTitle: 'About',
  executorLabel: 'Executed by',
  finishRoutineButton: 'Complete Routine',
  completeModalTitle: 'Well done',
  completeModalMessage: 'You have completed this routine',
  notFoundRoutineTitle: 'No Routine',
  notFoundRoutineMessage: 'The Routine you are looking for has been removed.',
});
