import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.DueDatePicker', {
  clear: 'Clear due date',
  dueDate: 'Due date',
  expirationTime: 'Expiration time',
});
