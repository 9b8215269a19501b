import { copyFile, moveFile } from '../files';
import { ImageStep, transformImage } from '../imageManipulation';
import { newPhotoPath } from '../newPhotoPath';
import { Edit, isWhole, Size, toPixels, turnedSize } from './cropping';

const QUALITY = 0.9;

/** Writes the edited photo as a new file and leaves the given one as it is. */
export async function savePhoto(path: string, size: Size, edit: Edit): Promise<string> {
  const edited = newPhotoPath();
  const steps = stepsOf(edit, size);
  if (steps.length) await moveFile((await transformImage(path, steps, QUALITY)).path, edited);
  else await copyFile(path, edited);
  return edited;
}

function stepsOf(edit: Edit, size: Size): ImageStep[] {
  const steps: ImageStep[] = [];
  if (edit.quarterTurns) steps.push({ rotate: edit.quarterTurns * 90 });
  if (edit.isMirrored) steps.push({ flip: 'horizontal' });
  if (!isWhole(edit.box)) steps.push({ crop: toPixels(edit.box, turnedSize(size, edit)) });
  return steps;
}
