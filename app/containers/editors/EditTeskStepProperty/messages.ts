import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.EditTeskStepProperty', {
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
  maxMatches: { id: 'matMatches', text: '+9' },
  // What screen readers say for the buttons.
  addImage: 'Add photo',
  similarItems:
    '{totalMatches, plural, one {One similar improvement idea} other {# similar improvement ideas}}',
});
