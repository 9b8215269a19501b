import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';

import type { BottomSheetMenuOption } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { Media } from 'app/media';
import { platformPath } from 'app/media/platformPath';
import { showAlert } from 'app/platform/alert';
import { copyFile, moveFile } from 'app/platform/files';
import { pickImage, type PickedImage } from 'app/platform/imageLibrary';
import { dismissKeyboard } from 'app/platform/keyboard';
import { newPhotoPath } from 'app/platform/newPhotoPath';
import { openPhotoEditor } from 'app/platform/photoEditor';
import { uploadedAs } from 'app/queue/selectors';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { CameraRouteName, MediaRouteName } from 'app/services/navigation/routeParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { getStore } from 'app/state/store';
import { AppValues } from 'app/utils/appValues';
import { FS } from 'app/utils/fs';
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

/** The sheet is gone then. Browsers open their file chooser only soon after a press. */
const SHEET_CLOSES_MS = 100;

const NO_IMAGES: ImageEntry[] = [];

/**
 * A list of photos with all that a person can do to it. `onChange` hears of what the person changed; a
 * new list from its owner takes the place of what there is.
 */
export function useImagesManagement(
  { cameraRouteName, mediaRouteName, maxImages }: ImageSettings,
  initialImages = NO_IMAGES,
  onChange?: (images: ImageEntry[]) => void,
) {
  const { formatMessage } = useIntl();
  const { navigate, isFocused } = useNavigation();
  const [images, setImages] = useState(initialImages);
  const [received, setReceived] = useState(initialImages);
  if (initialImages !== received) {
    setReceived(initialImages);
    setImages(initialImages);
  }
  const [isAdding, setAdding] = useState(false);
  const [isPicking, setPicking] = useState(false);
  // Cameras, editors and alerts answer later, when the list may be another one.
  const latest = useRef(images);
  useEffect(() => {
    latest.current = images;
  }, [images]);

  const edited = useRef<ImageEntry>(undefined);

  const alert = (title: MessageDescriptor, text: MessageDescriptor, values?: object) =>
    showAlert(formatMessage(title), formatMessage(text, { ...values }));

  function change(next: ImageEntry[]) {
    const isNews = !isSameList(next, latest.current);
    latest.current = next;
    setImages(next);
    if (isNews) onChange?.(next);
  }

  function add(path: string, before: ImageEntry[]) {
    const next = [...before, path];
    if (!mediaRouteName) return change(next);
    // By then a camera that hands over its photo has closed.
    setTimeout(() => {
      // Nobody who has gone on meanwhile is called back for a review.
      if (!isFocused()) return void FS.deleteFile(path);
      navigate(mediaRouteName, {
        forceDiscardConfirmation: true,
        images: next,
        maxImages: maxImages ?? defaultMaxImages,
        onSave: change,
        readOnly: false,
      });
    }, 0);
  }

  function takePhoto() {
    const before = latest.current;
    navigate(cameraRouteName ?? 'Camera', {
      async onSuccess(uri) {
        const path = newPath();
        await moveFile(uri, path);
        add(path, before);
      },
    });
  }

  async function selectFromGallery() {
    setPicking(true);
    const { didCancel, assets } = await pickImage({ quality: 0.5 });
    await keep(didCancel ? [] : assets);
    setPicking(false);
  }

  async function keep([asset]: PickedImage[]) {
    if (!asset) return;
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
      const path = newPath();
      await copyFile((asset.path ?? asset.uri)!, path);
      add(path, latest.current);
    } catch (error) {
      fail(error);
    }
  }

  async function editImage(index: number) {
    const image = latest.current[index];
    if (!image) return;
    edited.current = image;
    try {
      const file = await Media.fetchImage(image);
      // The photo may have come slowly: a later wish counts, and nobody who has left is called back.
      if (edited.current !== image || !isFocused()) return;
      if (!file) throw new Error('The photo is not on this device');
      const result = await openPhotoEditor(file);
      if (!result) return;
      const path = newPath();
      await moveFile(result.image, path);
      change(latest.current.map((one) => (isSamePhoto(one, image) ? path : one)));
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
    const remove = () => change(latest.current.filter((one) => !image || !isSamePhoto(one, image)));
    showAlert(
      formatMessage(messages.deleteConfirmationTitle),
      formatMessage(messages.deleteConfirmationMessage),
      [
        { text: formatMessage(messages.deleteButton), style: 'destructive', onPress: remove },
        { text: formatMessage(messages.cancelButton), style: 'cancel' },
      ],
    );
  }

  function closeSheetAnd(open: () => void) {
    setAdding(false);
    setTimeout(open, SHEET_CLOSES_MS);
  }

  const options: BottomSheetMenuOption[] = [
    {
      key: 'photo',
      text: formatMessage(messages.takePhoto),
      leftIconName: 'camera',
      onPress: () => closeSheetAnd(takePhoto),
    },
    {
      key: 'select',
      text: formatMessage(messages.selectFromGallery),
      leftIconName: 'add-to-photos',
      iconFamily: 'MaterialIcons',
      onPress: () => closeSheetAnd(() => void selectFromGallery()),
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
    /** From the choice in the library until its photo is here. */
    isPicking,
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

/** The path of a photo gives way to a record once the back end has it, also while a question is open. */
function isSamePhoto(one: ImageEntry, other: ImageEntry): boolean {
  const state = getStore().getState();
  const presentKey = (image: ImageEntry) => uploadedAs(state, keyOf(image)) ?? keyOf(image);
  return presentKey(one) === presentKey(other);
}

const newPath = () => platformPath(newPhotoPath());
