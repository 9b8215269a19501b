import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.Picker', {
  doneLabel: 'Done',
  placeholder: 'Select an option...',
});
