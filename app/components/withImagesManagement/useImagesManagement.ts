import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';

import type { BottomSheetMenuOption } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { Media } from 'app/media';
import { showAlert } from 'app/platform/alert';
import { copyFile, moveFile } from 'app/platform/files';
import { pickImage } from 'app/platform/imageLibrary';
import { dismissKeyboard } from 'app/platform/keyboard';
import { newPhotoPath } from 'app/platform/newPhotoPath';
import { openPhotoEditor } from 'app/platform/photoEditor';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { CameraRouteName, MediaRouteName } from 'app/services/navigation/routeParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { AppValues } from 'app/utils/appValues';
import type { MessageDescriptor } from 'app/utils/messages';
import { Reporter } from 'app/utils/reporter';

import { messages } from './messages';

export interface ImageSettings {
  cameraRouteName?: CameraRouteName | null;
  /** Where additions are reviewed; without one they go straight into the list. */
  mediaRouteName?: MediaRouteName | null;
  maxImages?: number | null;
}

const { defaultMaxImages, maxImageSizeInMB } = AppValues.limits;

const NO_IMAGES: ImageEntry[] = [];

/** A list of photos with all that a person can do to it. `onChange` hears of what the person changed. */
export function useImagesManagement(
  { cameraRouteName, mediaRouteName, maxImages }: ImageSettings,
  initialImages = NO_IMAGES,
  onChange?: (images: ImageEntry[]) => void,
) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const [images, setImages] = useState(initialImages);
  const [isAdding, setAdding] = useState(false);
  // Cameras, editors and alerts answer later, when the list may be another one.
  const latest = useRef(images);
  useEffect(() => {
    latest.current = images;
  }, [images]);

  const alert = (title: MessageDescriptor, text: MessageDescriptor, values?: object) =>
    showAlert(formatMessage(title), formatMessage(text, { ...values }));

  function change(next: ImageEntry[]) {
    const isNews = !isSameList(next, latest.current);
    latest.current = next;
    setImages(next);
    if (isNews) onChange?.(next);
  }

  function deliver(next: ImageEntry[]) {
    if (!mediaRouteName) return change(next);
    // By then a camera that hands over its photo has closed.
    setTimeout(
      () =>
        navigate(mediaRouteName, {
          forceDiscardConfirmation: true,
          images: next,
          maxImages: maxImages ?? defaultMaxImages,
          onSave: change,
          readOnly: false,
        }),
      0,
    );
  }

  function takePhoto() {
    setAdding(false);
    const before = latest.current;
    navigate(cameraRouteName ?? 'Camera', {
      async onSuccess(uri) {
        const path = newPhotoPath();
        await moveFile(uri, path);
        deliver([...before, path]);
      },
    });
  }

  async function selectFromGallery() {
    setAdding(false);
    const { didCancel, assets } = await pickImage({ quality: 0.5 });
    const [asset] = assets;
    if (didCancel || !asset) return;
    const { errorMessage, fileSize = 0 } = asset;
    if (fileSize > maxImageSizeInMB * 1024 * 1024) {
      const values = { maxImageSize: maxImageSizeInMB };
      return alert(messages.errorPickingImageTitle, messages.errorImageSizeMessage, values);
    }
    if (errorMessage) {
      const values = { errorMessage };
      return alert(messages.errorPickingImageTitle, messages.errorPickingImageMessage, values);
    }
    try {
      const path = newPhotoPath();
      await copyFile((asset.path ?? asset.uri)!, path);
      deliver([...latest.current, path]);
    } catch (error) {
      fail(error);
    }
  }

  async function editImage(index: number) {
    const image = latest.current[index];
    if (!image) return;
    try {
      const file = typeof image === 'string' ? image : await Media.fetchImage(image);
      if (!file) throw new Error('The photo is not on this device');
      const edited = await openPhotoEditor(file);
      if (!edited) return;
      const path = newPhotoPath();
      await moveFile(edited.image, path);
      change(latest.current.map((one) => (one === image ? path : one)));
    } catch (error) {
      fail(error);
    }
  }

  function fail(error: unknown) {
    Reporter.warn(`A photo could not be kept. Details: ${error}`);
    alert(messages.errorTitle, messages.errorMessage);
  }

  function removeImage(index: number) {
    const image = latest.current[index];
    const remove = () => change(latest.current.filter((one) => one !== image));
    showAlert(
      formatMessage(messages.deleteConfirmationTitle),
      formatMessage(messages.deleteConfirmationMessage),
      [
        { text: formatMessage(messages.deleteButton), style: 'destructive', onPress: remove },
        { text: formatMessage(messages.cancelButton), style: 'cancel' },
      ],
    );
  }

  const options: BottomSheetMenuOption[] = [
    {
      key: 'photo',
      text: formatMessage(messages.takePhoto),
      leftIconName: 'camera',
      onPress: takePhoto,
    },
    {
      key: 'select',
      text: formatMessage(messages.selectFromGallery),
      leftIconName: 'add-to-photos',
      iconFamily: 'MaterialIcons',
      onPress: () => void selectFromGallery(),
    },
  ];

  return {
    images,
    setImages,
    addImage() {
      dismissKeyboard();
      setAdding(true);
    },
    editImage,
    removeImage,
    addSheet: { visible: isAdding, options, closeCallback: () => setAdding(false) },
  };
}

/** The same photos in the same order. */
export function isSameList(some: readonly ImageEntry[], others: readonly ImageEntry[]): boolean {
  return (
    some.length === others.length && some.every((image, i) => keyOf(image) === keyOf(others[i]!))
  );
}

export const keyOf = (image: ImageEntry): string => (typeof image === 'string' ? image : image.id);
