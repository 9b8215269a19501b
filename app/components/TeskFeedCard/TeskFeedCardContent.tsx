import { StyleSheet, View } from 'react-native';

import { Image } from 'app/components/Image/Image';
import { PictureShade } from 'app/components/PictureShade/PictureShade';
import type { mediaObject } from 'app/components/propShapes';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { CoverPlaceholderIllustration } from 'app/illustrations/CoverPlaceholderIllustration';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { TeskStatusPill, type TeskStatusPillProps } from './TeskStatusPill';

export interface TeskFeedCardContentProps extends TeskStatusPillProps {
  title: string;
  teskTypeText: string;
  /** A media record, its id, or the path of a local file. */
  image?: mediaObject | string | null;
  /** Before the back end has the item, its status and points aren't settled. */
  isSyncPending?: boolean;
}

/** The picture of an item, and on it what it is. */
export function TeskFeedCardContent({
  title,
  teskTypeText,
  image,
  isSyncPending = false,
  ...pill
}: TeskFeedCardContentProps) {
  return (
    <View style={styles.box}>
      {image ? <Image image={image} size={IMAGE_SIZES.CARD} /> : <CoverPlaceholderIllustration />}
      <PictureShade style={styles.texts}>
        <Typography scale={SCALES.LABEL} color={Theming.color.white} style={styles.type}>
          {teskTypeText}
        </Typography>
        {!isSyncPending && <TeskStatusPill {...pill} />}
        <Typography scale={SCALES.SUBTITLE1} color={Theming.color.white} numberOfLines={2}>
          {title.trim()}
        </Typography>
      </PictureShade>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: Math.min(Layout.screenWidth, 720) / 1.6,
    backgroundColor: Theming.color.white,
  },
  texts: { padding: Layout.scalableHeight(16), paddingBottom: Layout.scalableHeight(12) },
  type: {
    marginBottom: Layout.scalableHeight(4),
    letterSpacing: 1.5,
    textTransform: 'uppercase',
  },
});
