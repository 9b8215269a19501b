import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.FindingScreen.AddressFindingScreen', {
  whatDidYouDo: 'What did you do?',
  addressFinding: 'Address Finding',
  markAsResolved: 'Mark as Resolved',
  syncPending: 'To mark this finding as resolved it should be synced first.',
  creatingTesk: 'Creating your Tesk...',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});
