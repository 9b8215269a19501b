import { File } from 'expo-file-system';
import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

import { isIOS } from './device';
import { documentsFolder, fileExists, removeFile, writeText } from './files';

export type PickedImage = {
  /** Where the file lies; absent when the picture couldn't be read. */
  path?: string;
  uri?: string;
  /** In bytes. */
  fileSize?: number;
  errorMessage?: string;
};
export type ImagePick = { didCancel: boolean; assets: PickedImage[] };

/** iOS answers while its library still slides away, and until that is gone no editor can open. */
const LEAVING_MS = 500;

/** Lies on the device while the user chooses: Android may end the app for memory meanwhile. */
const note = `${documentsFolder}picking`;

/**
 * Whether the app ended while the user chose a photo; says so once. That photo can't be had any more:
 * Android hands it to the new app before the library listens, whose own way to ask for it finds nothing.
 */
export async function hasLostPick(): Promise<boolean> {
  if (!(await fileExists(note))) return false;
  await removeFile(note);
  return true;
}

/** Lets the user choose one photo. Quality goes from 0 (smallest file) to 1. */
export async function pickImage({ quality }: { quality: number }): Promise<ImagePick> {
  await writeText(note, 'A photo is being picked').catch(() => undefined); // a full device may show one
  try {
    const { canceled, assets } = await launchImageLibraryAsync({
      mediaTypes: ['images'],
      quality,
      // iPhones would hand out their own format, at full size, which no browser and few others can show.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    });
    if (isIOS && !canceled) await new Promise((resolve) => setTimeout(resolve, LEAVING_MS));
    return {
      didCancel: canceled,
      // Android would tell the size that the photo had before it was compressed.
      assets: (assets ?? []).map(({ uri }) => ({
        path: uri,
        uri,
        fileSize: new File(uri).size ?? undefined,
      })),
    };
  } catch (error) {
    const errorMessage = error instanceof Error ? error.message : String(error);
    return { didCancel: false, assets: [{ errorMessage }] };
  } finally {
    await removeFile(note).catch(() => undefined); // at worst the next start tells of a photo too many
  }
}
