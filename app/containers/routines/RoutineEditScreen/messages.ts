import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.RoutineExecutionStart', {
  startTitle: 'Start Routine Execution',
  editTitle: 'Edit Routine Execution',
  nameLabel: 'Execution name',
});
