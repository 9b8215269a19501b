/*
 * Fetches the comments of the challenge that the app state names as the current one, and shows a
 * spinner, an empty state or the thread. The answer is not taken from the call: it arrives through
 * the store, where the selectors pick up both the comments and the progress of the request.
 */
import { useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import type { Commenter } from 'app/components/commentCard/CommentCard';
import { CommentThread, threadLayout } from 'app/components/CommentThread/CommentThread';
import { fetchChallengeCommentsList } from 'app/data/comments/actions';
import { FETCH_CHALLENGE_COMMENTS_REMOTE } from 'app/data/comments/constants';
import { commentsOn } from 'app/data/comments/selectors';
import { NoCommentsIllustration } from 'app/illustrations/NoCommentsIllustration';
import { challengeIdSelector } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { EmptyTab } from './EmptyTab';

const messages = messageScope('tovima.containers.ChallengeCommentsList', {
  noCommentsFoundTitle: 'This challenge has no comments',
});

/**
 * An `isPending` that is absent counts as not loading.
 */
const isLoadingSelector = (state: RootState) =>
  Boolean(getRequestById(state, FETCH_CHALLENGE_COMMENTS_REMOTE).isPending);

interface Props {
  onReply: (commenter: Commenter) => void;
  onDelete: () => void;
}

export function ChallengeCommentsList({ onReply, onDelete }: Props) {
  const { formatMessage } = useIntl();
  const { comments, isLoading } = useShallowEqualSelector({
    // The id is read from the same state as the comments, so both belong to the same moment.
    comments: (state) => commentsOn(state, challengeIdSelector(state)),
    isLoading: isLoadingSelector,
  });
  const fetchComments = useActions(fetchChallengeCommentsList);
  // Before the first picture, which then shows that something comes.
  useLayoutEffect(() => {
    // Runs on mount, and again if `useActions` gives a new function.
    fetchComments();
  }, [fetchComments]);

  // Comes before the check for an empty list, so that a list still on its way is not announced as
  // having no comments. Comments already in the store give way to the spinner as well.
  if (isLoading) {
    return (
      <ActivityIndicator size="large" color={Theming.color.blue[300]} style={styles.spinner} />
    );
  }
  if (comments.length === 0) {
    return (
      <EmptyTab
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

/**
 * Added up before scaling, so 361 is scaled and rounded, if at all, in one go.
 */
const barsHeight = Layout.scalableHeight(265 + 48 + 48);

const styles = StyleSheet.create({ spinner: { padding: Layout.scalableHeight(16) } });
