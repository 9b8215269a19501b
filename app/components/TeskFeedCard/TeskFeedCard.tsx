import { StyleSheet, View } from 'react-native';

import { Touchable } from 'app/components/Touchable/Touchable';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { TeskFeedCardContent, type TeskFeedCardContentProps } from './TeskFeedCardContent';
import { TeskFeedCardFooter, type TeskFeedCardFooterProps } from './TeskFeedCardFooter';
import { TeskFeedCardHeader, type TeskFeedCardHeaderProps } from './TeskFeedCardHeader';

export interface TeskCardProps
  extends TeskFeedCardHeaderProps, TeskFeedCardContentProps, TeskFeedCardFooterProps {
  id: Id;
  score: string | number;
  hideFooter?: boolean;
  onPress: () => void;
}

/** An improvement idea or a quick action in a list. */
export function TeskFeedCard(card: TeskCardProps) {
  return (
    <View style={styles.frame}>
      <Touchable
        withDelay
        withFeedback
        accessible={false}
        tabIndex={-1}
        style={styles.card}
        onPress={card.onPress}
      >
        <TeskFeedCardHeader
          id={card.id}
          ownerName={card.ownerName}
          ownerPhoto={card.ownerPhoto}
          creationDate={card.creationDate}
          onOwnerPress={card.onOwnerPress}
        />
        {/* For screen readers and keys, which can't take the whole card for one control. */}
        <Touchable withDelay withFeedback onPress={card.onPress}>
          <TeskFeedCardContent
            title={card.title}
            teskTypeText={card.teskTypeText}
            image={card.image}
            teskCondition={card.teskCondition}
            status={card.status}
            score={card.score}
            isValidated={card.isValidated}
            isFinanciallyValidated={card.isFinanciallyValidated}
            isHighlighted={card.isHighlighted}
            isSyncPending={card.isSyncPending}
          />
        </Touchable>
        {!card.hideFooter && (
          <TeskFeedCardFooter
            liked={card.liked}
            totalLikes={card.totalLikes}
            totalComments={card.totalComments}
            totalShares={card.totalShares}
            onLikePress={card.onLikePress}
            onCommentPress={card.onCommentPress}
            onSharePress={card.onSharePress}
          />
        )}
      </Touchable>
    </View>
  );
}

const borderRadius = Layout.scalableHeight(4);

const styles = StyleSheet.create({
  frame: {
    marginBottom: Layout.scalableHeight(8),
    borderRadius,
    backgroundColor: Theming.color.ui[200],
    boxShadow: '0 1px 1px rgba(0, 0, 0, 0.18)',
  },
  card: { borderRadius, overflow: 'hidden' },
});
