import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.FindingScreen', {
  completedAlertText: 'This Finding has already been solved. Tap here to see the result.',
  inProgressAlertText:
    'This Finding is in process of being completed. Tap here to see how it is going.',
  creatingTesk: 'Creating your Tesk...',
});
