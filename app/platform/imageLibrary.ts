import { File } from 'expo-file-system';
import { launchImageLibraryAsync } from 'expo-image-picker';

export type PickedImage = {
  /** Where the file lies; absent when the picture couldn't be read. */
  path?: string;
  uri?: string;
  /** In bytes. */
  fileSize?: number;
  errorMessage?: string;
};
export type ImagePick = { didCancel: boolean; assets: PickedImage[] };

/** Lets the user choose one photo. Quality goes from 0 (smallest file) to 1. */
export async function pickImage({ quality }: { quality: number }): Promise<ImagePick> {
  try {
    const { canceled, assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality });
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
