import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.TeamDetailsScreen', {
  editMembers: 'Edit members',
  addMembers: 'Add members',
  teamLeader: 'Leader',
  teamMembers: 'Team members',
  teamNotFoundTitle: 'Team not found.',
  teamNotFoundMessage:
    'The team you are looking for has been removed and its information is not available.',
  team: 'Team',
  addTeam: 'Add team members',
});
