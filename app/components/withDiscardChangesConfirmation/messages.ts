import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.hocs.withDiscardChangesConfirmation', {
  saveChangesOptions: 'Save and close',
});
