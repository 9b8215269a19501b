/*
 * Turns the collected changes into a new file: strokes are painted first, then the picture is
 * turned, mirrored and cropped. Strokes come first because their paths are in pixels of the photo
 * as it was opened.
 */
import { copyFile, moveFile, removeFile } from '../files';
import { ImageStep, transformImage } from '../imageManipulation';
import { newPhotoPath } from '../newPhotoPath';
import { Edit, isWhole, Size, toPixels, turnedSize } from './cropping';
import { type AskPage, paintPhoto } from './paintPhoto';
import type { Stroke } from './drawing';

const QUALITY = 0.9;

type Changes = { edit: Edit; strokes: Stroke[] };

/** Writes the edited photo as a new file and leaves the given one as it is. */
export async function savePhoto(
  path: string,
  size: Size,
  { edit, strokes }: Changes,
  ask: AskPage,
): Promise<string> {
  const edited = newPhotoPath();
  const painted = strokes.length > 0 ? await paintPhoto(path, size, strokes, ask) : null;
  // The painted copy may be smaller than the photo, so the crop has to be counted in its pixels.
  const steps = stepsOf(edit, painted ?? size);
  const source = painted?.path ?? path;
  try {
    // A transformed picture can be moved, but without steps the source may be the user's own
    // photo, which must stay, so it is copied.
    if (steps.length) await moveFile((await transformImage(source, steps, QUALITY)).path, edited);
    else await copyFile(source, edited);
  } finally {
    if (painted) await removeFile(painted.path);
  }
  return edited;
}

/**
 * The order matters: the box refers to the picture as shown, after turn and mirror, so the crop is
 * last and uses the turned size. For 4000 by 3000 turned once, a width of 0.5 means 1500 pixels.
 */
function stepsOf(edit: Edit, size: Size): ImageStep[] {
  const steps: ImageStep[] = [];
  if (edit.quarterTurns) steps.push({ rotate: edit.quarterTurns * 90 });
  if (edit.isMirrored) steps.push({ flip: 'horizontal' });
  if (!isWhole(edit.box)) steps.push({ crop: toPixels(edit.box, turnedSize(size, edit)) });
  return steps;
}
