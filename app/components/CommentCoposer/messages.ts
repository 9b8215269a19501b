import { messageScope } from 'app/utils/messages';

export const messages = {
  ...messageScope('tovima.components.CommentCoposer', {
    invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
    addCommentTextInputPlaceholder:
      'Add a comment. You can tag colleagues by typing “@” and selecting their name.',
    missingAccountOption: 'Can’t find a person? Learn more',
  }),
  ...messageScope('tovima.containers.ChallengeCommentsList', {
    notAvailableOffline: 'You can’t write comments while you are offline.',
  }),
};
