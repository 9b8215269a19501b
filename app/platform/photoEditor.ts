import { Platform } from 'react-native';
import { PESDK } from 'react-native-photoeditorsdk';

import { BRUSH_SIZE } from './cropEditor/drawing';
import { editPhoto, EditedPhoto, PhotoEditorError } from './cropEditor/editPhoto';
import { copyFile, displayUri } from './files';
import { newPhotoPath } from './newPhotoPath';
import { serviceKeys } from './serviceKeys';

export { PhotoEditorHost } from './cropEditor/PhotoEditorHost';
export { PhotoEditorError } from './cropEditor/editPhoto';
export type { EditedPhoto } from './cropEditor/editPhoto';

let unlocking: Promise<void> | undefined;

/**
 * Lets the user edit a photo over everything else. Null when they leave without saving; fails with
 * a `PhotoEditorError` when the photo can't be opened or written. Without a licence for the full
 * editor the app's own one opens, which crops, turns and draws.
 */
export async function openPhotoEditor(path: string): Promise<EditedPhoto | null> {
  const licence = serviceKeys.photoEditorLicence;
  if (!licence) return editPhoto(path);
  try {
    await (unlocking ??= PESDK.unlockWithLicense(JSON.parse(licence)));
    const result = await PESDK.openEditor(await displayUri(path), {
      brush: { defaultSize: BRUSH_SIZE },
      export: Platform.OS === 'ios' ? { image: { quality: 0.5 } } : undefined,
    });
    if (!result) return null;
    // The editor writes into a folder that the system may empty.
    const image = newPhotoPath();
    await copyFile(result.image, image);
    return { image };
  } catch (error) {
    unlocking = undefined;
    throw new PhotoEditorError('The photo editor failed.', { cause: error });
  }
}
