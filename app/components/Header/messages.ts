import { messageScope } from 'app/utils/messages';

/** What screen readers say for a header's icons. */
export const messages = messageScope('tovima.components.Header', {
  back: 'Back',
  filters: 'Filters',
  options: 'Options',
  refresh: 'Refresh',
});
