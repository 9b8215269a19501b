/*
 * Lets somebody page through, add, edit and delete the photos of one list, working on a copy until
 * it is saved. The route's params give the starting list and the callback; the images management
 * wrapper holds the working list and changes it. The selected index ties the pager, the thumbnails
 * and the header buttons together. Leaving compares the working list with the starting one to
 * decide whether to ask first.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagePager } from 'app/components/ImagePager/ImagePager';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import {
  withDiscardChangesConfirmation,
  type InjectedProps as Confirmation,
} from 'app/components/withDiscardChangesConfirmation/withDiscardChangesConfirmation';
import { isSameList, keyOf } from 'app/components/withImagesManagement/useImagesManagement';
import {
  withImagesManagement,
  type InjectedProps as ImagesManagement,
} from 'app/components/withImagesManagement/withImagesManagement';
import type { MediaRouteName } from 'app/services/navigation/routeParams';
import type { Navigation } from 'app/services/navigation/types';
import { AppValues } from 'app/utils/appValues';

import { ImageThumbnailStrip } from './ImageThumbnailStrip';
import { MediaEmptyState } from './MediaEmptyState';
import { MediaManagementHeader } from './MediaManagementHeader';
import { useImageUris } from './useImageUris';

type Props = { navigation: Navigation<MediaRouteName> };

/** Reviews the photos of one list. Whoever opened the screen gets the list by Save alone. */
export const MediaManagementScreen = withDiscardChangesConfirmation(
  withImagesManagement<Props & Confirmation>(Screen, { cameraRouteName: 'MediaManagementCamera' }),
);

function Screen({
  navigation,
  images,
  setImages,
  addImage,
  editImage,
  removeImage,
  showDiscardChangesConfirmation,
}: Props & Confirmation & ImagesManagement) {
  // Keeps the params of the first render, so the list to compare with and the callback stay the
  // same while the screen is open.
  const [params] = useState(navigation.state.params);
  const {
    images: initial = [],
    readOnly = false,
    maxImages = AppValues.limits.defaultMaxImages,
  } = params;
  // Without a given index the last photo is selected: 2 for three photos, and -1 for none, which
  // also switches off the edit and delete buttons.
  const [selected, select] = useState(params.selectedImageIndex ?? initial.length - 1);
  const [count, setCount] = useState(initial.length);
  // Guards the length check below. If the working list were still empty on the first render, three
  // starting photos would look like a deletion of all, and the index passed in the params would be
  // lost.
  const [isFilled, setFilled] = useState(false);
  const uris = useImageUris(images);
  useSystemBars('black', 'light');

  useEffect(() => {
    // Hands over a copy, so the array in the params stays as the reference for the comparison in
    // goBack.
    setImages([...initial]);
    setFilled(true);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the list is this screen's own from now on
  }, []);

  // A photo that was added is shown at once; after a deletion the last one is.
  if (isFilled && images.length !== count) {
    // Setting state during a render makes React render again at once; storing the new count ends
    // the loop, as the lengths then match. Going from 3 photos to 2 selects index 1. An edit that
    // keeps the length leaves the selection alone.
    setCount(images.length);
    select(images.length - 1);
  }

  function save() {
    // The caller gets the list before the screen closes; without a callback the screen just
    // closes.
    params.onSave?.(images);
    navigation.pop();
  }

  function goBack() {
    // An unchanged list closes without a question unless forceDiscardConfirmation is set, which
    // makes the dialog appear in either case.
    if (!params.forceDiscardConfirmation && isSameList(images, initial)) navigation.pop();
    else showDiscardChangesConfirmation({ onSave: save, onDiscard: () => navigation.pop() });
  }

  return (
    <SafeAreaContainer style={styles.screen}>
      <MediaManagementHeader
        canDelete={!readOnly && selected >= 0}
        canEdit={!readOnly && selected >= 0}
        canSave={!readOnly}
        onBack={goBack}
        onDelete={() => removeImage(selected)}
        onEdit={() => void editImage(selected)}
        onSave={save}
      />
      <View style={styles.pictures}>
        {images.length > 0 && (
          <ImagePager
            pages={images.map((image) => ({ key: keyOf(image), uri: uris[keyOf(image)] }))}
            index={selected}
            onIndexChange={select}
          />
        )}
        {isFilled && images.length === 0 && <MediaEmptyState maxImages={maxImages} />}
      </View>
      <ImageThumbnailStrip
        canAddImage={!readOnly && images.length < maxImages}
        images={images}
        selectedImageIndex={selected}
        onAddImage={addImage}
        onPressImage={select}
      />
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  pictures: { flex: 1, justifyContent: 'center' },
});
