import { File } from 'expo-file-system';
import { launchImageLibraryAsync } from 'expo-image-picker';

import { isIOS } from './device';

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

/** Lets the user choose one photo. Quality goes from 0 (smallest file) to 1. */
export async function pickImage({ quality }: { quality: number }): Promise<ImagePick> {
  try {
    const { canceled, assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality });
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
  }
}
