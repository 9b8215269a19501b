import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.hocs.withDiscardChangesConfirmation', {
  discardChanges: 'Discard changes',
  saveChangesOptions: 'Save and close',
});
