import { ScrollView, StyleSheet, View } from 'react-native';

import { Image } from 'app/components/Image/Image';
import { RemoveMark } from 'app/components/MediaStrip/RemoveMark';
import { Touchable } from 'app/components/Touchable/Touchable';
import type { MediaObject } from 'app/data/photos/types';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
import { Layout } from 'app/utils/layout';

export interface PictureStripProps {
  /** Stored pictures, their ids or local files. */
  images?: (MediaObject | string)[];
  onRemoveImage?: ((index: number) => void) | null;
  onImagePress?: ((index: number) => void) | null;
}

/** The pictures of a new item, each nearly as wide as the screen. */
export function PictureStrip({ images = [], onRemoveImage, onImagePress }: PictureStripProps) {
  if (images.length === 0) return null;
  const isOnly = images.length === 1;
  return (
    <ScrollView
      horizontal
      bounces={!isOnly}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.strip}
    >
      {images.map((image, index) => {
        const id = typeof image === 'string' ? image : image.id;
        return (
          <View key={id} style={[styles.card, isOnly && styles.onlyCard]}>
            <Touchable
              withFeedback
              withDelay
              role="img"
              accessibilityLabel={`${index + 1} / ${images.length}`}
              disabled={!onImagePress}
              style={styles.fill}
              onPress={() => onImagePress?.(index)}
            >
              <Image image={id} size={IMAGE_SIZES.SQUARE} resizeMode="cover" style={styles.fill} />
            </Touchable>
            <RemoveMark
              index={index}
              size={28}
              iconSize={16}
              style={styles.corner}
              onPress={() => onRemoveImage?.(index)}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

const gap = Layout.scalableWidth(8);

const styles = StyleSheet.create({
  strip: { height: Layout.scalableHeight(300), gap, paddingHorizontal: gap },
  card: {
    width: Layout.vw(80),
    borderRadius: Layout.scalableHeight(8),
    overflow: 'hidden',
  },
  onlyCard: { width: Layout.screenWidth - 2 * gap },
  fill: { width: '100%', height: '100%' },
  corner: { top: gap, right: gap },
});
