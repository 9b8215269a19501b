import { FlipType, ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import { displayUri, withRoom } from './files';
import { toLocalFile } from './localFile';

/** In pixels of the picture as the steps before have left it. */
export type PixelBox = { originX: number; originY: number; width: number; height: number };
export type ImageStep =
  | { rotate: number }
  | { flip: 'horizontal' | 'vertical' }
  | { crop: PixelBox }
  | { resize: { width?: number; height?: number } };

export class ImageError extends Error {}

/** Applies the steps in order and writes the result as a new JPEG file. */
export async function transformImage(
  path: string,
  steps: ImageStep[],
  quality: number,
): Promise<{ path: string; width: number; height: number }> {
  try {
    const context = ImageManipulator.manipulate(await displayUri(path));
    for (const step of steps) {
      if ('rotate' in step) context.rotate(step.rotate);
      else if ('flip' in step) context.flip(FLIPS[step.flip]);
      else if ('crop' in step) context.crop(step.crop);
      else context.resize(step.resize);
    }
    // Else Android keeps all pixels of the original until the engine happens to tidy up.
    const image = await context.renderAsync().finally(() => context.release());
    return await withRoom(async () => {
      const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
      return { path: await toLocalFile(saved.uri), width: saved.width, height: saved.height };
    });
  } catch (error) {
    throw new ImageError(`The image ${path} can't be changed.`, { cause: error });
  }
}

const FLIPS = { horizontal: FlipType.Horizontal, vertical: FlipType.Vertical };
