import { messageScope } from 'app/utils/messages';

/** Also those of the pickers that the screen opens. */
export const messages = messageScope('tovima.RoutineExecutionStart', {
  startTitle: 'Start Routine Execution',
  editTitle: 'Edit Routine Execution',
  nameLabel: 'Execution name',
  teamSelectTitle: 'Select a team',
  tagsSelectTitle: 'Select tags',
  teamsEmptyStateTitle: 'No Teams',
  teamsEmptyStateMessage:
    'There is no Team you can select yet. Go to the Web App to manage your Teams.',
  teamsEmptySearchTitle: 'No matches found',
  teamsEmptySearchMessage: 'Try searching with other keywords.',
});
