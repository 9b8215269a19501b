import { messageScope } from 'app/utils/messages';

/** Of a team's details and of the editor of its members. */
export const messages = messageScope('tovima.containers.TeamDetailsScreen', {
  editMembers: 'Edit members',
  addMembers: 'Add members',
  teamLeader: 'Leader',
  teamMembers: 'Team members',
  editTeamMembers: 'Edit team members',
  teamNotFoundTitle: 'Team not found.',
  teamNotFoundMessage:
    'The team you are looking for has been removed and its information is not available.',
  team: 'Team',
  addTeam: 'Add team members',
  save: 'Save',
  savingTeam: 'Saving your Team...',
});
