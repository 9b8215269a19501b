import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.MediaManagementScreen', {
  emptyStateTitle: { id: 'title', text: 'Add media' },
  emptyStateDescription: {
    id: 'description',
    text: 'You can add {maxImages, plural, one {one image} other {up to # images}}.',
  },
  saveButton: 'Save',
});
