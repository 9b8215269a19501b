import { View } from 'react-native';
import { useIntl } from 'react-intl';

import type { Commenter } from 'app/components/commentCard/CommentCard';
import { CommentThread, threadLayout } from 'app/components/CommentThread/CommentThread';
import { useThread } from 'app/components/CommentThread/useThread';
import { fetchChallengeCommentsList } from 'app/data/comments/actions';
import { FETCH_CHALLENGE_COMMENTS_REMOTE } from 'app/data/comments/constants';
import { commentsOn } from 'app/data/comments/selectors';
import { NoCommentsIllustration } from 'app/illustrations/NoCommentsIllustration';
import { commentsMessages } from 'app/sagas/comments';
import { challengeIdSelector } from 'app/state/appState/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

import { EmptyTab } from './EmptyTab';

const messages = messageScope('tovima.containers.ChallengeCommentsList', {
  noCommentsFoundTitle: 'This challenge has no comments',
});

interface Props {
  onReply: (commenter: Commenter) => void;
  onDelete: () => void;
}

export function ChallengeCommentsList({ onReply, onDelete }: Props) {
  const { formatMessage } = useIntl();
  const comments = useShallowEqualSelector((state) =>
    commentsOn(state, challengeIdSelector(state)),
  );
  const thread = useThread(fetchChallengeCommentsList, FETCH_CHALLENGE_COMMENTS_REMOTE);

  if (comments.length === 0) {
    return (
      <EmptyTab
        list={thread}
        offlineTexts={{ title: formatMessage(commentsMessages.offlineTitle) }}
        Picture={NoCommentsIllustration}
        title={formatMessage(messages.noCommentsFoundTitle)}
        barsHeight={barsHeight}
      />
    );
  }
  return (
    <View style={threadLayout}>
      <CommentThread comments={comments} onReply={onReply} onDelete={onDelete} />
    </View>
  );
}

const barsHeight = Layout.scalableHeight(265 + 48 + 48);
