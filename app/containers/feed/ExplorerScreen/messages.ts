import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.ExplorerScreen.ListEmptyState', {
  title: 'There is nothing to show yet',
  message: 'Start by creating a Tesk or participating in a Challenge',
  noMatchTitle: 'Sorry! No matches found',
  noMatchMessage: 'Try searching with other keywords',
  offlineTitle: 'Sorry! No matches found',
  offlineMessage:
    'No match found in local data.\nPlease connect your phone to Internet and try again.',
});
