import { useState } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import {
  keyOf,
  useImagesManagement,
} from 'app/components/withImagesManagement/useImagesManagement';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { CameraRouteName, MediaRouteName } from 'app/services/navigation/routeParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { AppValues } from 'app/utils/appValues';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { MediaThumbnail } from './MediaThumbnail';
import { AddPhotoBox } from './PhotoBox';

interface Props {
  /** A new list takes the place of what the strip shows: hand over the same one while nothing changed. */
  initialImages: ImageEntry[];
  cameraRouteName: CameraRouteName;
  mediaRouteName: MediaRouteName;
  readOnly: boolean;
  maxImages?: number;
  /** Hears only of what the person changed. */
  onChange?: (images: ImageEntry[]) => void;
  style?: StyleProp<ViewStyle>;
}

/** The photos of an item in a row. */
export function MediaStrip({
  initialImages,
  cameraRouteName,
  mediaRouteName,
  readOnly,
  maxImages = AppValues.limits.defaultMaxImages,
  onChange,
  style,
}: Props) {
  const { navigate } = useNavigation();
  const settings = { cameraRouteName, mediaRouteName, maxImages };
  const { images, addImage, removeImage, isPicking, addSheet } = useImagesManagement(
    settings,
    initialImages,
    onChange,
  );
  // A hidden menu closes others as it comes: those of a page whose strips are drawn a little later.
  const [hasSheet, setHasSheet] = useState(false);
  if (addSheet.visible && !hasSheet) setHasSheet(true);

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={images.length > 0}
        style={[styles.strip, style]}
        contentContainerStyle={styles.images}
      >
        {images.map((image, index) => (
          <MediaThumbnail
            key={keyOf(image)}
            image={image}
            index={index}
            canRemove={!readOnly}
            onRemove={() => removeImage(index)}
            onPress={() =>
              navigate(mediaRouteName, {
                images,
                maxImages,
                onSave: onChange,
                readOnly,
                selectedImageIndex: index,
              })
            }
          />
        ))}
        {!readOnly && images.length < maxImages && (
          <AddPhotoBox
            withDelay
            testID="media-strip__add"
            iconColor={Theming.color.ui[500]}
            borderColor={Theming.color.ui[400]}
            isBusy={isPicking}
            onPress={addImage}
          />
        )}
      </ScrollView>
      {hasSheet && <BottomSheetMenu {...addSheet} />}
    </>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  // The remove buttons stand out above and at the right.
  images: {
    gap: Layout.scalableHeight(16),
    paddingTop: Layout.scalableHeight(8),
    paddingRight: Layout.scalableHeight(8),
  },
});
