import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.hocs.withImagePicking', {
  errorTitle: 'Error generating your photo',
  errorMessage: 'Please try again.',
  errorPickingImageTitle: 'Error selecting photo from your library',
  errorPickingImageMessage: 'Message: {errorMessage}',
  deleteConfirmationTitle: 'Delete image?',
  deleteConfirmationMessage: 'Are you sure you want to delete this image?',
  deleteButton: 'Delete',
  cancelButton: 'Cancel',
});
