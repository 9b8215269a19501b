import { messageScope } from 'app/utils/messages';

/** What screen readers say. */
export const messages = messageScope('tovima.components.MediaStrip', {
  add: 'Add photo',
  photo: 'Photo {number}',
});
