import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Image } from 'app/components/Image/Image';
import { PictureShade } from 'app/components/PictureShade/PictureShade';
import type { mediaObject } from 'app/components/propShapes';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { CoverPlaceholderIllustration } from 'app/illustrations/CoverPlaceholderIllustration';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
import { useWindowSize } from 'app/platform/device';
import { Layout } from 'app/utils/layout';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.componets.ProfileTeskCard', {
  improvementIdea: 'Improvement idea',
  quickAction: 'Quick action',
});

const MAX_WIDTH = 720;

interface Props {
  name: string;
  type: string;
  image?: mediaObject | string | null;
  onPress: () => void;
}

export function ProfileTeskCard({ name, type, image, onPress }: Props) {
  const { formatMessage } = useIntl();
  const width = Math.min(useWindowSize().width, MAX_WIDTH);
  const typeText = (messages as Partial<Record<string, MessageDescriptor>>)[type];
  return (
    <Card style={[styles.frame, { width: width * 0.7 }]}>
      <Touchable withDelay withFeedback style={styles.card} onPress={onPress}>
        <View style={{ height: width / 2.3 }}>
          {image ? (
            <Image
              image={image}
              size={IMAGE_SIZES.CARD}
              fallbackRender={<CoverPlaceholderIllustration />}
            />
          ) : (
            <CoverPlaceholderIllustration />
          )}
          <PictureShade />
        </View>
        <View style={styles.texts}>
          <Typography scale={SCALES.OVERLINE} color={Theming.color.ui[500]} style={styles.type}>
            {typeText ? formatMessage(typeText) : ''}
          </Typography>
          <Typography scale={SCALES.BODY2} color={Theming.color.black} numberOfLines={2}>
            {name.trim()}
          </Typography>
        </View>
      </Touchable>
    </Card>
  );
}

const radius = Layout.scalableHeight(6);

const styles = StyleSheet.create({
  frame: { borderRadius: radius },
  card: { flex: 1, borderRadius: radius, overflow: 'hidden' },
  texts: { gap: Layout.scalableHeight(4), padding: Layout.scalableHeight(12) },
  type: { textTransform: 'uppercase', letterSpacing: 1.5 },
});
