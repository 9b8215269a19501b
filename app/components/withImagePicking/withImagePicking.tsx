import { useRef, useState, type ComponentType } from 'react';
import { useIntl } from 'react-intl';

import { showAlert } from 'app/platform/alert';
import { copyFile, moveFile } from 'app/platform/files';
import { pickImage } from 'app/platform/imageLibrary';
import { newPhotoPath } from 'app/platform/newPhotoPath';
import { openPhotoEditor } from 'app/platform/photoEditor';
import type { CameraRouteName } from 'app/services/navigation/routeParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { FS } from 'app/utils/fs';
import { Reporter } from 'app/utils/reporter';
import { wrapScreen } from 'app/utils/wrapScreen';

import { messages } from './messages';

export interface InjectedProps {
  takePhoto: (routeName?: CameraRouteName) => void;
  pickImageFromGallery: () => void;
  editImage: (path: string) => Promise<void>;
  /** From the choice in the library until its photo is edited. */
  isLoadingImage: boolean;
  /** Asks first. */
  removeImage: () => void;
  /** Where the editor has put the photo. */
  imagePath: string | null;
}

/** Gives a screen one photo, which always passes through the photo editor. */
export function withImagePicking<Props extends object>(
  Screen: ComponentType<Props & InjectedProps>,
) {
  function WithImagePicking(props: Props) {
    const { formatMessage } = useIntl();
    const { navigate, isFocused } = useNavigation();
    const [imagePath, setImagePath] = useState<string | null>(null);
    const [isLoadingImage, setLoadingImage] = useState(false);
    /** The photo as it was taken or picked, while the editor has it. */
    const original = useRef<string | null>(null);

    async function replaceOriginal(path: string | null) {
      const before = original.current;
      original.current = path;
      await FS.deleteFile(before);
    }

    async function editImage(path: string) {
      try {
        const edited = await openPhotoEditor(path);
        await replaceOriginal(null);
        if (edited) setImagePath(edited.image);
        setLoadingImage(false);
      } catch (error) {
        fail(error);
      }
    }

    function giveUp() {
      void replaceOriginal(null);
      void FS.deleteFile(imagePath);
      setImagePath(null);
      setLoadingImage(false);
    }

    function fail(error: unknown) {
      Reporter.warn(`A photo could not be edited. Details: ${error}`);
      giveUp();
      showAlert(formatMessage(messages.errorTitle), formatMessage(messages.errorMessage));
    }

    async function pickImageFromGallery() {
      setLoadingImage(true);
      const { didCancel, assets } = await pickImage({ quality: 0.5 });
      const [asset] = assets;
      // Large photos take a while, and who has left meanwhile wants no editor.
      if (didCancel || !asset || !isFocused()) return setLoadingImage(false);
      if (asset.errorMessage) {
        giveUp();
        return showAlert(
          formatMessage(messages.errorPickingImageTitle),
          formatMessage(messages.errorPickingImageMessage, { errorMessage: asset.errorMessage }),
        );
      }
      const path = newPhotoPath();
      try {
        await copyFile((asset.path ?? asset.uri)!, path);
      } catch (error) {
        return fail(error);
      }
      await replaceOriginal(path);
      await editImage(path);
    }

    const takePhoto = (routeName: CameraRouteName = 'Camera') =>
      navigate(routeName, {
        async onSuccess(uri) {
          const path = newPhotoPath();
          await moveFile(uri, path);
          await replaceOriginal(path);
          await editImage(path);
        },
      });

    function removeImage() {
      const remove = () => {
        void FS.deleteFile(imagePath);
        setImagePath(null);
        setLoadingImage(false);
      };
      showAlert(
        formatMessage(messages.deleteConfirmationTitle),
        formatMessage(messages.deleteConfirmationMessage),
        [
          { text: formatMessage(messages.deleteButton), style: 'destructive', onPress: remove },
          { text: formatMessage(messages.cancelButton), style: 'cancel' },
        ],
      );
    }

    return (
      <Screen
        {...props}
        takePhoto={takePhoto}
        pickImageFromGallery={() => void pickImageFromGallery()}
        editImage={editImage}
        isLoadingImage={isLoadingImage}
        imagePath={imagePath}
        removeImage={removeImage}
      />
    );
  }
  return wrapScreen(WithImagePicking, Screen);
}
