import type { Edit, Size } from './cropping';

export type Point = { x: number; y: number };

/** Its path is in pixels of the photo as it was opened, so it stays in place when the photo is turned. */
export type Stroke = { colour: string; path: string };

/** Of the photo's smaller side. */
export const BRUSH_SIZE = 0.01;

export const strokeWidth = ({ width, height }: Size): number =>
  BRUSH_SIZE * Math.min(width, height);

/** Where in the photo a point of the shown picture lies, whose sides count as 1. */
export function toPhoto({ x, y }: Point, size: Size, { quarterTurns, isMirrored }: Edit): Point {
  let point = { x: isMirrored ? 1 - x : x, y };
  for (let turn = 0; turn < quarterTurns; turn++) point = { x: point.y, y: 1 - point.x };
  return { x: point.x * size.width, y: point.y * size.height };
}

/** A line through the middle of each two points: fingers draw curves, screens report corners. */
export function smoothPath(points: Point[]): string {
  const [first, ...others] = points;
  if (!first) return '';
  const last = others.pop();
  const at = ({ x, y }: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  // A line without a length would not be drawn.
  if (!last) return `M${at(first)}h0.1`;
  const curves = others.map((point, i) => {
    const next = others[i + 1] ?? last;
    return `Q${at(point)} ${at({ x: (point.x + next.x) / 2, y: (point.y + next.y) / 2 })}`;
  });
  return `M${at(first)}${curves.join('')}L${at(last)}`;
}
