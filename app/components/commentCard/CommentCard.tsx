import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { messages as headerMessages } from 'app/components/Header/messages';
import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import { canTranslate } from 'app/data/accounts/canTranslate';
import type { Account, Person } from 'app/data/accounts/types';
import { fetchSingle, translateComment } from 'app/data/comments/actions';
import type { CommentListItem } from 'app/data/comments/types';
import type { Read } from 'app/data/framework';
import { runIfOnline } from 'app/services/guards';
import { useActions } from 'app/state/hooks';
import { languageName } from 'app/utils/languageName';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { CommentText } from './CommentText';
import { FlashingCard } from './FlashingCard';

const messages = messageScope('tovima.components.commentCard', {
  translateComment: 'Translate comment',
  seeOriginal: 'See Original ({lang})',
  replyButton: 'Reply',
});

export type Commenter = CommentListItem['commenter'];

interface Props {
  /** A mention in it is "@" and the account's id. */
  comment: string;
  commenter: Commenter;
  /** In words. */
  commentedAt: string;
  photo?: Commenter['photo'];
  /** Those whom the comment mentions. */
  accounts: Person[];
  lang?: string;
  isTranslated?: boolean;
  currentAccount: Partial<Read<Account>>;
  commentId: Id;
  canShowOptions: boolean;
  onShowCommentOptions?: () => void;
  onReply: (commenter: Commenter) => void;
  /** Flashes to draw the eye to it. */
  isHighlighted?: boolean;
}

/** One comment of a thread. */
export function CommentCard({
  comment,
  commenter,
  commentedAt,
  photo = null,
  accounts,
  lang = '',
  isTranslated = false,
  currentAccount,
  commentId,
  canShowOptions,
  onShowCommentOptions,
  onReply,
  isHighlighted = false,
}: Props) {
  const { formatMessage } = useIntl();
  return (
    <FlashingCard isFlashing={isHighlighted}>
      <View style={styles.top}>
        <UserPicture photo={photo} size={32} />
        <View style={styles.who}>
          <Typography scale={SCALES.SUBTITLE2}>{commenter.name}</Typography>
          <Typography scale={SCALES.LABEL} color={Theming.color.ui[700]}>
            {commentedAt}
          </Typography>
        </View>
        {canShowOptions && (
          <Touchable
            withFeedback
            hitSlop={Layout.touchableHitSlop}
            aria-label={formatMessage(headerMessages.options)}
            onPress={onShowCommentOptions}
          >
            <Icon name="more-vert" size={24} color={Theming.color.ui[600]} />
          </Touchable>
        )}
      </View>
      <CommentText text={comment} accounts={accounts} />
      <View style={styles.actions}>
        {canTranslate(lang, currentAccount) && (
          <TranslationToggle id={commentId} lang={lang} isTranslated={isTranslated} />
        )}
        <Action text={formatMessage(messages.replyButton)} onPress={() => onReply(commenter)} />
      </View>
    </FlashingCard>
  );
}

interface ToggleProps {
  id: Id;
  lang: string;
  isTranslated: boolean;
}

/** The stored comment itself is translated, so that all who show it follow. */
function TranslationToggle({ id, lang, isTranslated }: ToggleProps) {
  const intl = useIntl();
  const actions = useActions({ fetchComment: fetchSingle, translateComment });

  const toggle = () =>
    runIfOnline(() => {
      if (isTranslated) actions.fetchComment(id);
      else actions.translateComment(id);
    });

  const text = isTranslated
    ? intl.formatMessage(messages.seeOriginal, { lang: languageName(intl, lang) })
    : intl.formatMessage(messages.translateComment);
  return <Action text={text} onPress={toggle} />;
}

function Action({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable withFeedback hitSlop={Layout.touchableHitSlop} onPress={onPress}>
      <Typography scale={SCALES.CAPTION} color={Theming.color.blue[300]}>
        {text}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableHeight(12) },
  who: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: Layout.scalableHeight(16) },
});
