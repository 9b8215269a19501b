import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.hocs.withImagesManagement', {
  errorTitle: 'Error generating your photo',
  errorMessage: 'Please try again.',
  errorPickingImageTitle: 'Error selecting photo from your library',
  errorPickingImageMessage: 'Details: {errorMessage}',
  errorImageSizeMessage:
    'The image you chose is bigger than {maxImageSize}MB.\nPlease try with a different one.',
  deleteConfirmationTitle: 'Delete image?',
  deleteConfirmationMessage: 'Are you sure you want to delete this image?',
  deleteButton: 'Delete',
  cancelButton: 'Cancel',
  takePhoto: 'Take photo',
  selectFromGallery: 'Select from gallery',
});
