import { messageScope } from 'app/utils/messages';

/** Of a team in any list. */
export const messages = messageScope('tovima.containers.TeamListScreen.TeamListItem', {
  members: '{number, plural, one {one member} other {# members}}',
  leader: 'Leading',
});
