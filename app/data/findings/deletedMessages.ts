import { messageScope } from 'app/utils/messages';

/** What those are told who still deal with a finding that somebody else has deleted. */
export const deletedMessages = messageScope('tovima.queue', {
  findingDeletedTitle: 'Finding deleted',
  findingDeletedMessage:
    'It looks like this Finding has been deleted by someone in your Organization.',
});
