import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { CommentCard, type Commenter } from 'app/components/commentCard/CommentCard';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { isAdministrator } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { isFetchingComment, isTranslatingComment } from 'app/data/comments/selectors';
import type { CommentListItem } from 'app/data/comments/types';
import { stopTranslating } from 'app/sagas/translations';
import { DELETE_COMMENT_REMOTE } from 'app/state/appState/constants';
import { useActions, useNow, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting } from 'app/state/network/selectors';
import { getHumanizedDate } from 'app/utils/getHumanizedDate';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import { CommentOptions } from './CommentOptions';

interface Props {
  comments: CommentListItem[];
  /** Always gets a new object: whoever is answered twice is named twice. */
  onReply: (commenter: Commenter) => void;
  /** Told when somebody has confirmed a deletion. */
  onDelete?: () => void;
  highlightedId?: Id | null;
  /** Told how far below the thread's top the highlighted comment lies. */
  onHighlightedLayout?: (top: number) => void;
}

const isDeleting = isAwaiting(DELETE_COMMENT_REMOTE);

/**
 * The comments on an item, with all that can be done to each. They lie directly in the caller's
 * container, which has the layout of a thread: a list that scrolls keeps its place by its own rows.
 */
export function CommentThread({
  comments,
  onReply,
  onDelete,
  highlightedId,
  onHighlightedLayout,
}: Props) {
  const { formatMessage } = useIntl();
  const { deleting, fetching, translating } = useShallowEqualSelector({
    deleting: isDeleting,
    fetching: isFetchingComment,
    translating: isTranslatingComment,
  });
  const stop = useActions(stopTranslating);
  const [optionsOf, setOptionsOf] = useState<Id | null>(null);
  const [deleted, setDeleted] = useState<Id | null>(null);

  return (
    <>
      {comments.map((item) => (
        <View
          key={item.id}
          collapsable={false}
          style={deleting && item.id === deleted && styles.leaving}
          onLayout={
            item.id === highlightedId
              ? ({ nativeEvent }) => onHighlightedLayout?.(nativeEvent.layout.y)
              : undefined
          }
        >
          <ThreadComment
            item={item}
            isHighlighted={item.id === highlightedId}
            onReply={onReply}
            onShowOptions={setOptionsOf}
          />
        </View>
      ))}
      <CommentOptions
        commentId={optionsOf}
        onClose={() => setOptionsOf(null)}
        onDelete={(id) => {
          setDeleted(id);
          onDelete?.();
        }}
      />
      {/* Two, since each still bears its text while it fades away. */}
      <LoadingOverlay
        visible={translating}
        text={formatMessage(sharedMessages.translatingComment)}
        onStop={stop}
      />
      <LoadingOverlay visible={fetching} text={formatMessage(sharedMessages.loadingComment)} />
    </>
  );
}

interface ThreadCommentProps extends Pick<Props, 'onReply'> {
  item: CommentListItem;
  isHighlighted: boolean;
  onShowOptions: (id: Id) => void;
}

function ThreadComment({ item, isHighlighted, onReply, onShowOptions }: ThreadCommentProps) {
  const me = useShallowEqualSelector(currentAccountSelector);
  const now = useNow();
  const { id, commenter } = item;
  return (
    <CommentCard
      {...item}
      commentId={id}
      commentedAt={getHumanizedDate(item.commentedAt, now)}
      photo={commenter.photo}
      currentAccount={me}
      canShowOptions={isAdministrator(me) || commenter.id === me._id}
      onShowCommentOptions={() => onShowOptions(id)}
      onReply={(answered) => onReply({ ...answered })}
      isHighlighted={isHighlighted}
    />
  );
}

const gap = Layout.scalableHeight(12);

export const threadLayout = { gap, padding: gap };

const styles = StyleSheet.create({ leaving: { opacity: 0.5 } });
