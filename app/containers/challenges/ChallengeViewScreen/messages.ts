import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.ChallengeViewScreen', {
  edit: 'Edit',
  tesks: 'Tesks',
  comments: 'Comments',
  info: 'Info',
  delete: 'Delete',
  cancel: 'Cancel',
  addNewTesk: 'Add new Tesk',
  isDeleting: 'Your challenge is being deleted',
  deleteConfirmationTitle: 'Delete Challenge?',
  deleteConfirmationMessage: 'Are you sure you want to delete this Challenge?',
  noChallenge: 'There are no challenges here.',
  challengeHasBeenRemoved: 'The challenge you are looking for has been removed.',
});
