import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.AccountSelector', {
  noResults: 'No user found',
  searchTermNoResult: 'Sorry, we couldn’t find any result matching “{searchInputText}”.',
  inactiveUsersMessage:
    'You have selected at least one user who has not activated their Mendu account. Invite them to join.',
  inactiveUsersTitle: 'Inactive Users: ',
  inactiveUsersActionClose: 'Close',
  teamBannnerMessage:
    'Showing members from the "{teamName}" team. If you are looking for someone else, try using the search bar above.',
});
