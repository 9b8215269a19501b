import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import {
  withDiscardChangesConfirmation,
  type InjectedProps,
} from 'app/components/withDiscardChangesConfirmation/withDiscardChangesConfirmation';
import {
  isSameList,
  keyOf,
  useImagesManagement,
} from 'app/components/withImagesManagement/useImagesManagement';
import { ImagePager } from 'app/containers/photos/ImagePager/ImagePager';
import { PictureScreen } from 'app/containers/photos/ImagePager/PictureScreen';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { MediaRouteName } from 'app/services/navigation/routeParams';
import type { Navigation } from 'app/services/navigation/types';
import { useWayBack } from 'app/services/navigation/useWayBack';
import { AppValues } from 'app/utils/appValues';

import { ImageThumbnailStrip } from './ImageThumbnailStrip';
import { MediaEmptyState } from './MediaEmptyState';
import { MediaManagementHeader } from './MediaManagementHeader';
import { useImageUris } from './useImageUris';

const NO_IMAGES: ImageEntry[] = [];

type Props = { navigation: Navigation<MediaRouteName> };

/** Reviews the photos of one list. Whoever opened the screen gets the list by Save alone. */
export const MediaManagementScreen = withDiscardChangesConfirmation(function MediaManagementScreen({
  navigation,
  showDiscardChangesConfirmation,
}: Props & InjectedProps) {
  // From now on the list is this screen's own.
  const [params] = useState(navigation.state.params);
  const {
    images: initial = NO_IMAGES,
    readOnly = false,
    maxImages = AppValues.limits.defaultMaxImages,
  } = params;
  const { images, addImage, editImage, removeImage, isPicking, addSheet } = useImagesManagement(
    { cameraRouteName: 'MediaManagementCamera', maxImages },
    initial,
  );
  const [selected, select] = useState(params.selectedImageIndex ?? initial.length - 1);
  const [count, setCount] = useState(initial.length);
  const uris = useImageUris(images);
  useSystemBars('black', 'light');

  // A photo that was added is shown at once; after a deletion the last one is.
  if (images.length !== count) {
    setCount(images.length);
    select(images.length - 1);
  }

  function save() {
    params.onSave?.(images);
    navigation.pop();
  }

  const isChanged = params.forceDiscardConfirmation || !isSameList(images, initial);

  function goBack() {
    if (!isChanged) navigation.pop();
    else showDiscardChangesConfirmation({ onSave: save, onDiscard: () => navigation.pop() });
  }
  // The phone's own way back asks nothing here.
  useWayBack(navigation, () => navigation.pop(), Boolean(isChanged), goBack);

  return (
    <PictureScreen
      pictures={
        images.length > 0 && (
          <ImagePager
            pages={images.map((image) => ({ key: keyOf(image), uri: uris[keyOf(image)] }))}
            index={selected}
            onIndexChange={select}
          />
        )
      }
    >
      <MediaManagementHeader
        canDelete={!readOnly && selected >= 0}
        canEdit={!readOnly && selected >= 0}
        canSave={!readOnly}
        onBack={goBack}
        onDelete={() => removeImage(selected)}
        onEdit={() => void editImage(selected)}
        onSave={save}
      />
      <View style={styles.middle}>
        {images.length === 0 && <MediaEmptyState maxImages={maxImages} />}
      </View>
      <ImageThumbnailStrip
        canAddImage={!readOnly && images.length < maxImages}
        images={images}
        isPicking={isPicking}
        selectedImageIndex={selected}
        onAddImage={addImage}
        onPressImage={select}
      />
      <BottomSheetMenu {...addSheet} />
    </PictureScreen>
  );
});

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
});
