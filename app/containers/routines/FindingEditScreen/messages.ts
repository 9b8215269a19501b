import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.FindingScreen.EditFindingScreen', {
  editFinding: 'Edit finding',
  situation: 'Finding name',
  selectOption: 'Select asignees',
  resolutionFlow: 'Resolution Flow',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
  findingNotFoundTitle: 'This finding has been updated',
  findingNotFoundMessage:
    'The finding you are looking for has been synced and its information is not available here.',
});
