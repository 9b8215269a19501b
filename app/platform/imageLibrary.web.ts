import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';

import { removeFile } from './files';
import type * as Native from './imageLibrary';
import { toLocalFile } from './localFile';

/** A browser's file chooser goes with the page. */
export const hasLostPick: typeof Native.hasLostPick = async () => false;

export const pickImage: typeof Native.pickImage = async ({ quality }) => {
  try {
    const { canceled, assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
    const picked = await Promise.all((assets ?? []).map((asset) => keep(asset, quality)));
    return { didCancel: canceled, assets: picked };
  } catch (error) {
    const errorMessage = error instanceof Error ? error.message : String(error);
    return { didCancel: false, assets: [{ errorMessage }] };
  }
};

async function keep(asset: ImagePickerAsset, quality: number): Promise<Native.PickedImage> {
  if (!asset.width) return { errorMessage: `${asset.fileName} is not a picture.` };
  const copy = await redraw(asset.file as File, quality);
  URL.revokeObjectURL(asset.uri);
  const path = await toLocalFile(URL.createObjectURL(copy));
  // Whoever wants it copies it at once. No system empties the cache of a browser's app.
  setTimeout(() => void removeFile(path), 60_000);
  return { path, uri: path, fileSize: copy.size };
}

/** The most that every browser draws. */
const MOST_PIXELS = 16_000_000;

/**
 * Phones compress what is picked; a browser hands over the photo as the camera wrote it, with the place
 * where it was taken. Only what can be seen goes into the copy.
 */
async function redraw(file: File, quality: number): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (picture.width * picture.height)));
  const canvas = document.createElement('canvas');
  canvas.width = Math.floor(picture.width * scale);
  canvas.height = Math.floor(picture.height * scale);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  const type = file.type === 'image/png' ? file.type : 'image/jpeg';
  const copy = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));
  if (!copy) throw new Error(`${file.name} can't be drawn.`);
  return copy;
}
