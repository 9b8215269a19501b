import { StyleSheet } from 'react-native';

import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import type { ImageEntry, TeskType } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';

interface Props {
  teskType: TeskType;
  images: ImageEntry[] | null | undefined;
  readOnly: boolean;
  onChange: (images: ImageEntry[]) => void;
}

/** The photos of one stage. */
export const StagePhotos = ({ teskType, images, ...strip }: Props) => (
  <MediaStrip
    {...strip}
    {...routes[teskType]}
    initialImages={images ?? NO_PHOTOS}
    style={styles.strip}
  />
);

const routes = {
  improvementIdea: {
    cameraRouteName: 'ImprovementIdeaCamera',
    mediaRouteName: 'ImprovementIdeaMedia',
  },
  quickAction: { cameraRouteName: 'QuickActionCamera', mediaRouteName: 'QuickActionMedia' },
} as const;

const NO_PHOTOS: ImageEntry[] = [];

const styles = StyleSheet.create({
  // While the item is being sent nobody may add a photo: the page keeps its height all the same.
  strip: { minHeight: Layout.scalableHeight(72) },
});
