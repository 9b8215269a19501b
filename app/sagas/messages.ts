import { messageScope } from 'app/utils/messages';

/** The texts that workflows of several families share. */
export const messages = messageScope('tovima.modules.AppState', {
  errorTitle: 'Error',
  fetchErrorMessage: 'There was an error fetching your Tesk, please try again.',
  updateErrorMessage: 'There was an error updating your Tesk, please try again.',
  deleteErrorMessage: 'There was an error deleting your Tesk, please try again.',
  deleteChallengeErrorMessage:
    'There was an error deleting your Challenge, please try again.\n\n Details: {details}',
  deleteChallengeContainTesks: "The challenge can't be deleted because it already has Tesks",
  categoriesError: 'There was an error fetching the Categories, please try again.',
  createChallengeError: 'There was an error creating your challenge',
  deleteCommentErrorMessage:
    'There was an error deleting your comment, please try again.\n\n Details: {details}',
  updateTeamMembersErrorMessage:
    'There was an error updating your team, please try again.\n\n Details: {details}',
});
