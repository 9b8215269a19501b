import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AddPhotoBox, PhotoBox } from 'app/components/MediaStrip/PhotoBox';
import { keyOf } from 'app/components/withImagesManagement/useImagesManagement';
import { Media } from 'app/media';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  canAddImage: boolean;
  images: ImageEntry[];
  isPicking: boolean;
  onAddImage: () => void;
  onPressImage: (index: number) => void;
  selectedImageIndex: number;
}

export function ImageThumbnailStrip({
  canAddImage,
  images,
  isPicking,
  onAddImage,
  onPressImage,
  selectedImageIndex,
}: Props) {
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
        const isSelected = index === selectedImageIndex;
        return (
          <PhotoBox
            key={keyOf(image)}
            image={image}
            index={index}
            size={Media.IMAGE_SIZES.SQUARE}
            aria-selected={isSelected}
            style={isSelected ? styles.selected : styles.other}
            onPress={() => onPressImage(index)}
          />
        );
      })}
      {canAddImage && (
        <AddPhotoBox
          testID="media-management__add"
          iconColor={Theming.color.white}
          borderColor={Theming.color.white}
          isBusy={isPicking}
          onPress={onAddImage}
        />
      )}
    </ScrollView>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  images: { gap, padding: gap },
  selected: { borderWidth: 2, borderColor: Theming.color.blue[300] },
  other: { opacity: 0.6 },
});
