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
  const file = asset.file as File;
  const smaller = file.type === 'image/jpeg' ? await compress(file, quality) : file;
  const kept = smaller.size < file.size ? smaller : file;
  URL.revokeObjectURL(asset.uri);
  const path = await toLocalFile(URL.createObjectURL(kept));
  // Whoever wants it copies it at once. No system empties the cache of a browser's app.
  setTimeout(() => void removeFile(path), 60_000);
  return { path, uri: path, fileSize: kept.size };
}

/** Phones compress what is picked; a browser hands over the photo as the camera wrote it. */
async function compress(file: File, quality: number): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  picture.close();
  return new Promise((resolve) => {
    canvas.toBlob((blob) => resolve(blob ?? file), 'image/jpeg', quality);
  });
}
