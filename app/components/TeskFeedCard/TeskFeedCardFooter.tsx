import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.TeskFeedCard', {
  like: 'Like, {total}',
  comments: 'Comments, {total}',
  share: 'Share, {total}',
});

export interface TeskFeedCardFooterProps {
  liked?: boolean;
  totalLikes?: number;
  totalComments?: number;
  totalShares?: number;
  /** A counter without an action isn't drawn. */
  onLikePress?: () => void;
  onCommentPress?: () => void;
  onSharePress?: () => void;
}

const { blue, ui, white } = Theming.color;

/** What others think of an item. */
export function TeskFeedCardFooter({
  liked = false,
  totalLikes = 0,
  totalComments = 0,
  totalShares = 0,
  onLikePress,
  onCommentPress,
  onSharePress,
}: TeskFeedCardFooterProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.footer}>
      {onLikePress && (
        <Counter
          label={formatMessage(messages.like, { total: totalLikes })}
          isOn={liked}
          icon={liked ? 'favorite' : 'favorite-border'}
          total={totalLikes}
          align="flex-start"
          onPress={onLikePress}
        />
      )}
      {onCommentPress && (
        <Counter
          label={formatMessage(messages.comments, { total: totalComments })}
          icon="chat-bubble-outline"
          total={totalComments}
          align="center"
          onPress={onCommentPress}
        />
      )}
      {onSharePress && (
        <Counter
          label={formatMessage(messages.share, { total: totalShares })}
          icon="share"
          total={totalShares}
          align="flex-end"
          onPress={onSharePress}
        />
      )}
    </View>
  );
}

interface CounterProps {
  label: string;
  icon: MaterialGlyph;
  total: number;
  align: 'flex-start' | 'center' | 'flex-end';
  isOn?: boolean;
  onPress: () => void;
}

function Counter({ label, icon, total, align, isOn, onPress }: CounterProps) {
  return (
    <Touchable
      withFeedback
      accessibilityLabel={label}
      aria-pressed={isOn}
      style={[styles.counter, { justifyContent: align }]}
      onPress={onPress}
    >
      <Icon name={icon} size={20} color={isOn ? blue[300] : ui[400]} />
      <Typography scale={SCALES.SUBTITLE2} color={ui[700]}>
        {total}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', minHeight: Layout.scalableHeight(44), backgroundColor: white },
  counter: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(8),
    paddingHorizontal: Layout.scalableHeight(16),
  },
});
