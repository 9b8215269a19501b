import { useState } from 'react';
import { useIntl } from 'react-intl';

import { CommentCoposer } from 'app/components/CommentCoposer/CommentCoposer';
import { CommentThread } from 'app/components/CommentThread/CommentThread';
import { useThread } from 'app/components/CommentThread/useThread';
import type { Commenter } from 'app/components/commentCard/CommentCard';
import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { NoRows } from 'app/components/NoRows/NoRows';
import { Spinner } from 'app/components/Spinner/Spinner';
import { KeyboardAvoidingScreen } from 'app/containers/frame/ConnectivityIndicator/KeyboardAvoidingScreen';
import { useOpenTesk } from 'app/containers/items/TeskView/useOpenTesk';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { CommentDraft } from 'app/data/comments/actions';
import * as requests from 'app/data/comments/constants';
import { draftsUnderWay } from 'app/data/comments/outbox';
import { commentsOn } from 'app/data/comments/selectors';
import { idOf } from 'app/data/framework';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import { NoCommentsIllustration } from 'app/illustrations/NoCommentsIllustration';
import * as workflows from 'app/sagas/comments';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isNotFound } from 'app/state/network/failures';
import { getRequestById, isAwaiting } from 'app/state/network/selectors';
import type { AppAction } from 'app/state/store';
import { ELEMENT_COMMENT, Reporter } from 'app/utils/reporter';

import { DraftsUnderWay } from './DraftsUnderWay';
import { ThreadScroll } from './ThreadScroll';
import { useNewestComments } from './useNewestComments';

const { commentsMessages: messages } = workflows;

interface Props {
  navigation: Navigation<'ImprovementIdeaComments' | 'QuickActionComments'>;
  kind: TeskKind;
  teskType: 'ImprovementIdea' | 'QuickAction';
  fetchComments: () => AppAction;
  createComment: (draft: CommentDraft) => AppAction;
}

export const ImprovementIdeaCommentsScreen = ({ navigation }: Pick<Props, 'navigation'>) => (
  <TeskCommentsScreen
    navigation={navigation}
    kind={improvementIdeaKind}
    teskType="ImprovementIdea"
    fetchComments={workflows.fetchImprovementIdeaComments}
    createComment={workflows.createImprovementIdeaComment}
  />
);

export const QuickActionCommentsScreen = ({ navigation }: Pick<Props, 'navigation'>) => (
  <TeskCommentsScreen
    navigation={navigation}
    kind={quickActionKind}
    teskType="QuickAction"
    fetchComments={workflows.fetchQuickActionComments}
    createComment={workflows.createQuickActionComment}
  />
);

const THREAD_REQUESTS = {
  ImprovementIdea: requests.FETCH_IMPROVEMENT_IDEA_COMMENTS_REMOTE,
  QuickAction: requests.FETCH_QUICK_ACTION_COMMENTS_REMOTE,
};

const isLoading = isAwaiting(
  ...Object.values(THREAD_REQUESTS),
  requests.CREATE_IMPROVEMENT_IDEA_COMMENT_REMOTE,
  requests.CREATE_QUICK_ACTION_COMMENT_REMOTE,
);

/** What people say about the active idea or quick action; about another one once that is opened above. */
const TeskCommentsScreen = (props: Props) => <Comments key={useOpenTesk(props.kind)} {...props} />;

function Comments({ navigation, kind, teskType, fetchComments, createComment }: Props) {
  const { formatMessage } = useIntl();
  const { comments, error, id, item, loading, me, underWay } = useShallowEqualSelector({
    comments: (state) => commentsOn(state, kind.activeId(state)),
    error: (state) => getRequestById(state, THREAD_REQUESTS[teskType]).error,
    id: kind.activeId,
    item: (state) => kind.byId(state, kind.activeId(state)),
    loading: isLoading,
    me: currentAccountSelector,
    underWay: (state) => draftsUnderWay(state, kind.activeId(state)),
  });
  const create = useActions(createComment);
  const thread = useThread(fetchComments, THREAD_REQUESTS[teskType]);
  const [highlightedId] = useState(() => navigation.getParam('highlightedCommentId'));
  const [highlightedPlace, setHighlightedPlace] = useState<number>();
  const [replyAccount, setReplyAccount] = useState<Commenter | null>(null);
  const [sent, setSent] = useState(0);
  const { shown, showOlder } = useNewestComments(comments, highlightedId);
  const isEmpty = comments.length === 0 && underWay.length === 0;

  const track = (option: 'create' | 'delete') =>
    void Reporter.track(ELEMENT_COMMENT, {
      type: teskType,
      stageOrStatus: item && kind.statusOf(item),
      option,
      isOwner: !!item && idOf(kind.ownerOf(item)) === me._id,
    });

  function send(draft: CommentDraft) {
    create(draft);
    setReplyAccount(null);
    setSent(sent + 1);
    track('create');
  }

  // Nobody writes about an item that was deleted.
  if (!item && isNotFound(error)) return <NotFoundComponent />;

  return (
    <HeaderPage title={formatMessage(messages.title)}>
      <KeyboardAvoidingScreen>
        <ThreadScroll sent={sent} shownPlace={highlightedPlace} onNearStart={showOlder}>
          {isEmpty ? (
            <NoRows
              list={thread}
              offlineTexts={{ title: formatMessage(messages.offlineTitle) }}
              emptyState={
                <EmptyState
                  Picture={NoCommentsIllustration}
                  title={formatMessage(messages.noCommentsFoundTitle)}
                  message={formatMessage(messages.noCommentsFoundText)}
                  messageWidth="75%"
                />
              }
            />
          ) : (
            <CommentThread
              comments={shown}
              highlightedId={highlightedId}
              onHighlightedLayout={(top) => setHighlightedPlace((place) => place ?? top)}
              onReply={setReplyAccount}
              onDelete={() => track('delete')}
            />
          )}
          <DraftsUnderWay drafts={underWay} />
          {loading && thread.state !== 'failed' && underWay.length === 0 && <Spinner />}
        </ThreadScroll>
        <CommentCoposer
          commentable={id}
          siteId={idOf(item && kind.siteOf(item))}
          replyAccount={replyAccount}
          onSend={send}
        />
      </KeyboardAvoidingScreen>
    </HeaderPage>
  );
}
