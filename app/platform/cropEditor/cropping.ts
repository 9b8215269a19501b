/** Pure arithmetic of the crop editor. Boxes are in fractions of the picture as it is shown. */

export type Size = { width: number; height: number };
export type Box = { x: number; y: number } & Size;

/** How the picture is shown: turned clockwise by quarters first, then mirrored. */
export type Edit = { quarterTurns: number; isMirrored: boolean; box: Box };

/** Which side a drag moves: -1 left or top, 1 right or bottom, 0 neither. Both 0 moves the box. */
export type Grip = { x: -1 | 0 | 1; y: -1 | 0 | 1 };

export const WHOLE: Box = { x: 0, y: 0, width: 1, height: 1 };
export const UNEDITED: Edit = { quarterTurns: 0, isMirrored: false, box: WHOLE };

export function turnLeft({ quarterTurns, isMirrored, box }: Edit): Edit {
  // A mirrored picture turns the other way round before it is mirrored.
  const turns = quarterTurns + (isMirrored ? 1 : 3);
  return {
    quarterTurns: turns % 4,
    isMirrored,
    box: { x: box.y, y: 1 - box.x - box.width, width: box.height, height: box.width },
  };
}

export function mirror({ quarterTurns, isMirrored, box }: Edit): Edit {
  return {
    quarterTurns,
    isMirrored: !isMirrored,
    box: { ...box, x: 1 - box.x - box.width },
  };
}

export function turnedSize(size: Size, { quarterTurns }: Edit): Size {
  return quarterTurns % 2 ? { width: size.height, height: size.width } : size;
}

/** The largest box in the middle whose width is `ratio` times its height. */
export function boxOfRatio(ratio: number): Box {
  const width = Math.min(1, ratio);
  const height = width / ratio;
  return { x: (1 - width) / 2, y: (1 - height) / 2, width, height };
}

/** What a finger at this point takes hold of; null outside of the box. */
export function gripAt(
  point: { x: number; y: number },
  box: Box,
  reach: Size,
  hasEdges: boolean,
): Grip | null {
  const x = side(point.x, box.x, box.width, reach.width);
  const y = side(point.y, box.y, box.height, reach.height);
  if (x === null || y === null) return null;
  return hasEdges || (x && y) ? { x, y } : { x: 0, y: 0 };
}

function side(at: number, start: number, length: number, reach: number): -1 | 0 | 1 | null {
  const end = start + length;
  if (at < start - reach || at > end + reach) return null;
  const [toStart, toEnd] = [Math.abs(at - start), Math.abs(at - end)];
  // In a small box a third of it must remain to move it by.
  const grip = Math.min(reach, length / 3);
  if (at < start || (toStart <= grip && toStart <= toEnd)) return -1;
  return at > end || toEnd <= grip ? 1 : 0;
}

/** The box after a drag; it never leaves the picture, gets too small or loses its ratio. */
export function drag(
  box: Box,
  grip: Grip,
  by: { x: number; y: number },
  least: Size,
  ratio: number | null,
): Box {
  if (!grip.x && !grip.y) {
    return {
      ...box,
      x: clamp(box.x + by.x, 0, 1 - box.width),
      y: clamp(box.y + by.y, 0, 1 - box.height),
    };
  }
  const roomX = grip.x < 0 ? box.x + box.width : 1 - box.x;
  const roomY = grip.y < 0 ? box.y + box.height : 1 - box.y;
  let width = clamp(box.width + grip.x * by.x, least.width, roomX);
  let height = clamp(box.height + grip.y * by.y, least.height, roomY);
  if (ratio) {
    width = Math.min(Math.max(width, height * ratio), roomX, roomY * ratio);
    height = width / ratio;
  }
  return {
    x: grip.x < 0 ? box.x + box.width - width : box.x,
    y: grip.y < 0 ? box.y + box.height - height : box.y,
    width,
    height,
  };
}

/** The box in whole pixels of a picture of this size. */
export function toPixels(box: Box, size: Size) {
  const originX = clamp(Math.round(box.x * size.width), 0, size.width - 1);
  const originY = clamp(Math.round(box.y * size.height), 0, size.height - 1);
  return {
    originX,
    originY,
    width: clamp(Math.round(box.width * size.width), 1, size.width - originX),
    height: clamp(Math.round(box.height * size.height), 1, size.height - originY),
  };
}

export function isWhole({ width, height }: Box): boolean {
  return width > 0.999 && height > 0.999;
}

function clamp(value: number, least: number, most: number): number {
  return Math.max(least, Math.min(value, most));
}
