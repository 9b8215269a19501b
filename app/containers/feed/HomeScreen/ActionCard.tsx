import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { Card } from 'app/components/Card/Card';
import { Touchable } from 'app/components/Touchable/Touchable';
import { hasLargeTexts } from 'app/components/Typography/textSize';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  title: string;
  description: string;
  buttonText: string;
  onPress: () => void;
  /** Drawn behind the texts, with its scene at the left. */
  emptyStateImage: ComponentType<SvgProps>;
}

/** Invites to do something. */
export function ActionCard({
  title,
  description,
  buttonText,
  onPress,
  emptyStateImage: Illustration,
}: Props) {
  const isBelowPicture = hasLargeTexts(); // they would cover the scene
  return (
    <Card>
      <Touchable withDelay withFeedback style={styles.card} onPress={onPress}>
        <View style={isBelowPicture ? styles.picture : StyleSheet.absoluteFill}>
          <Illustration width="100%" height="100%" preserveAspectRatio="xMinYMid slice" />
        </View>
        <View style={[styles.texts, isBelowPicture && styles.wide]}>
          <Typography scale={SCALES.SUBTITLE1} style={styles.title}>
            {title}
          </Typography>
          <Typography scale={SCALES.LABEL} color={Theming.color.ui[700]} style={styles.description}>
            {description}
          </Typography>
          <Typography scale={SCALES.BUTTON} color={Theming.color.blue[300]}>
            {buttonText}
          </Typography>
        </View>
      </Touchable>
    </Card>
  );
}

// High enough for the whole scene where the card is wide, but no higher than a turned tablet bears.
export const cardHeight = Math.min(
  Math.max(Layout.scalableHeight(140), (Layout.screenWidth * 140) / 344),
  Layout.scalableHeight(180),
);

const styles = StyleSheet.create({
  card: {
    minHeight: cardHeight,
    alignItems: 'flex-end',
    borderRadius: Layout.scalableHeight(4),
    overflow: 'hidden',
  },
  picture: { width: '100%', height: cardHeight },
  texts: {
    width: '60%',
    flexGrow: 1,
    gap: Layout.scalableHeight(6),
    padding: Layout.scalableHeight(12),
  },
  wide: { width: '100%' },
  title: { ...typeface('Inter-Bold') },
  description: { flexGrow: 1 },
});
