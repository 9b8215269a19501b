import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.NotLoaded', {
  title: 'This could not be loaded',
  offline: 'Connect your phone to the internet and try again.',
  retry: 'Try again',
});
