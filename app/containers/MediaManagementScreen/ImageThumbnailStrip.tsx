/*
 * Shows the photos of a list as a horizontal row of thumbnails, followed by a button for adding
 * one when that is allowed. The list and the selection belong to the parent: a press only reports
 * an index or asks for a new photo, and the highlight moves once the parent passes a new
 * selectedImageIndex.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import { Touchable } from 'app/components/Touchable/Touchable';
import { keyOf } from 'app/components/withImagesManagement/useImagesManagement';
import { Media } from 'app/media';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  /**
   * When false, the add button is left out altogether instead of being shown disabled.
   */
  canAddImage: boolean;
  images: ImageEntry[];
  onAddImage: () => void;
  onPressImage: (index: number) => void;
  /**
   * Counts from 0. A value outside the list, such as -1 for an empty one, highlights nothing.
   */
  selectedImageIndex: number;
}

export function ImageThumbnailStrip({
  canAddImage,
  images,
  onAddImage,
  onPressImage,
  selectedImageIndex,
}: Props) {
  const { formatMessage } = useIntl();
  // Needed to scroll from the content size handler, which runs once the new width is known. It
  // jumps to the end after any change of width, so a deletion scrolls there just as an added photo
  // does.
  const strip = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.images}
      onContentSizeChange={() => strip.current?.scrollToEnd({ animated: true })}
    >
      {images.map((image, index) => {
        // Indexes count from 0 but the spoken labels from 1, so the photo at index 0 is announced
        // with number 1.
        const isSelected = index === selectedImageIndex;
        return (
          <Touchable
            key={keyOf(image)}
            accessibilityLabel={formatMessage(messages.photo, { number: index + 1 })}
            aria-selected={isSelected}
            style={[styles.box, isSelected ? styles.selected : styles.other]}
            onPress={() => onPressImage(index)}
          >
            <Image image={image} size={Media.IMAGE_SIZES.SQUARE} />
          </Touchable>
        );
      })}
      {canAddImage && (
        <Touchable
          withFeedback
          testID="media-management__add"
          accessibilityLabel={formatMessage(messages.addPhoto)}
          style={[styles.box, styles.add]}
          onPress={onAddImage}
        >
          <Icon name="add-a-photo" size={24} color={Theming.color.white} />
        </Touchable>
      )}
    </ScrollView>
  );
}

/**
 * Width and height both derive from the scaled height, which keeps the boxes square on every
 * screen.
 */
const size = Layout.scalableHeight(64);
const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  images: { gap, padding: gap },
  box: { width: size, height: size, borderRadius: Layout.scalableHeight(4), overflow: 'hidden' },
  selected: { borderWidth: 2, borderColor: Theming.color.blue[300] },
  other: { opacity: 0.6 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: Theming.color.white,
  },
});
