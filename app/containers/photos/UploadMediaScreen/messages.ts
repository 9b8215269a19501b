import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.UploadMediaScreen', {
  title: 'Add media',
  description: 'You can only add one image per stage',
});
