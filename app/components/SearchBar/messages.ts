import { messageScope } from 'app/utils/messages';

/** What screen readers say for the buttons. */
export const messages = messageScope('tovima.components.SearchBar', {
  clear: 'Clear search',
  filters: 'Filters',
});
