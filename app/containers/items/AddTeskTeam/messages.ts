import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.AddTeskTeam', {
  coach: 'Coach',
  collaborator: 'Collaborator',
  title: 'Team',
  mainAction: 'Save',
  searchInputPlaceholder: 'Start typing name or email',
  coachLoadBalance:
    'Coaching {currentLoad} {maxLoad, plural, =0 {tesks} one {of # tesk} other {of # tesks}}',
  inactiveUsersMessage:
    'You have selected at least one user who has not activated their Mendu account. Invite them to join.',
  inactiveUsersTitle: 'Inactive Users: ',
  inactiveUsersActionClose: 'Close',
  showingTeamMembersMessage:
    'This list now shows your team members first. If you want to add someone else try searching for their name in the search bar.',
  showingTeamMembersActionClose: 'Ok',
});
