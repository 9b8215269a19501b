import { cacheFolder, readBase64, writeBytes } from '../files';
import type { Size } from './cropping';
import { type Stroke, strokeWidth } from './drawing';

export type PaintedPhoto = Size & { path: string };

/** Runs a script in a page that nobody sees, and gives the first message that it posts. */
export type AskPage = (script: string) => Promise<string>;

/**
 * Writes a copy of the photo with the strokes in it, at full size. Phones can draw into a picture
 * only with the canvas of their web view, so a page does it, in browsers too.
 */
export async function paintPhoto(
  path: string,
  size: Size,
  strokes: Stroke[],
  ask: AskPage,
): Promise<PaintedPhoto> {
  const photo = `data:image/jpeg;base64,${await readBase64(path)}`;
  const answer = await ask(paintingScript({ photo, size, strokes, width: strokeWidth(size) }));
  const { image, width, height, error }: Size & { image: string; error?: string } =
    JSON.parse(answer);
  if (error) throw new Error(error);
  const painted = `${cacheFolder}painted.jpg`;
  await writeBytes(painted, bytesOf(image.slice(image.indexOf(',') + 1)));
  return { path: painted, width, height };
}

const paintingScript = (job: object) => `
const job = ${JSON.stringify(job).replaceAll('<', '\\u003c')};
const tell = (answer) => {
  const message = JSON.stringify(answer);
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(message);
  else parent.postMessage(message, '*');
};
const photo = new Image();
photo.onerror = () => tell({ error: 'The photo can not be read.' });
photo.onload = () => {
  // A canvas that is too large for the device stays empty, and so does its picture.
  for (let scale = 1; scale > 0.1; scale *= 0.8) {
    const canvas = document.createElement('canvas');
    const width = (canvas.width = Math.round(photo.naturalWidth * scale));
    const height = (canvas.height = Math.round(photo.naturalHeight * scale));
    const pen = canvas.getContext('2d');
    if (!pen) continue;
    pen.drawImage(photo, 0, 0, width, height);
    pen.scale(width / job.size.width, height / job.size.height);
    pen.lineCap = pen.lineJoin = 'round';
    pen.lineWidth = job.width;
    for (const { colour, path } of job.strokes) {
      pen.strokeStyle = colour;
      pen.stroke(new Path2D(path));
    }
    const image = canvas.toDataURL('image/jpeg', 0.95);
    if (image.length > 100) return tell({ image, width, height });
  }
  tell({ error: 'The photo is too large.' });
};
photo.src = job.photo;`;

function bytesOf(base64: string): Uint8Array {
  const binary = atob(base64);
  const bytes = new Uint8Array(binary.length);
  for (let i = 0; i < bytes.length; i++) bytes[i] = binary.charCodeAt(i);
  return bytes;
}
