import { StyleSheet } from 'react-native';

import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';

interface Props {
  images: ImageEntry[] | undefined;
  readOnly: boolean;
  onChange: (images: ImageEntry[]) => void;
}

/** The photos of one stage. */
export const StagePhotos = ({ images = NO_PHOTOS, ...strip }: Props) => (
  <MediaStrip
    {...strip}
    initialImages={images}
    cameraRouteName="QuickActionCamera"
    mediaRouteName="QuickActionMedia"
    style={styles.strip}
  />
);

const NO_PHOTOS: ImageEntry[] = [];

const styles = StyleSheet.create({
  // While the item is being sent nobody may add a photo: the page keeps its height all the same.
  strip: { minHeight: Layout.scalableHeight(72) },
});
