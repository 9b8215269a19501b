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

async function keep(
  { uri, fileName }: ImagePickerAsset,
  quality: number,
): Promise<Native.PickedImage> {
  const copy = await redraw(uri, quality).finally(() => URL.revokeObjectURL(uri));
  if (!copy) return { errorMessage: `${fileName} is not a picture.` };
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
async function redraw(uri: string, quality: number): Promise<Blob | null> {
  const picture = new Image();
  picture.src = uri;
  const isPicture = await picture.decode().then(
    () => true,
    () => false,
  );
  if (!isPicture) return null;
  const { naturalWidth: width, naturalHeight: height } = picture;
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (width * height)));
  const canvas = document.createElement('canvas');
  canvas.width = Math.floor(width * scale);
  canvas.height = Math.floor(height * scale);
  const context = canvas.getContext('2d')!;
  context.fillStyle = 'white'; // behind what is clear, which would turn black
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
}
