import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.NotFoundComponent', {
  title: 'There is no content to show',
  content: 'The content you are looking for have been removed',
});
