/** Of a touch, a click or a key, as the platform tells it. */
export interface Press {
  pageX?: number;
  pageY?: number;
  /** In browsers: how often in a row; 0 for one that has no place. */
  detail?: number;
  timeStamp?: number;
  timestamp?: number;
}

const QUICK_MS = 500;
/** Nobody sees what has come up, and presses it, in less. */
const BLIND_MS = 300;
const NEAR = 24;

/** An action that every row of a list offers: whoever has pressed one row expects the next row in its place. */
export type Deed = 'remove';

/** The last that counted, the last of all, and what the former has pressed and done. */
let meant = read({});
let last = meant;
let pressed: unknown;
let done: Deed | undefined;

/**
 * A second tap on the same spot can hit what the first one has only just brought there: a menu above
 * the tab that opens it, the arrow of the screen below, the next row of a list that one has left.
 * Nobody has seen that yet, so the tap isn't meant for it. `target` is the one thing that was hit,
 * `since` when it came up: on a slow device that can be long after the first tap.
 */
export function isMeant(
  press: Press | undefined,
  target: unknown,
  since = 0,
  deed?: Deed,
): boolean {
  const own = read(press ?? {});
  const isSurprise = !deed || deed !== done;
  const isSecond =
    Math.hypot(own.x - last.x, own.y - last.y) < NEAR &&
    (timeBetween(own, meant) < (isSurprise ? QUICK_MS : BLIND_MS) ||
      timeBetween(own, last) < BLIND_MS ||
      Math.abs(own.heard - since) < BLIND_MS);
  last = own;
  if (isSecond && target !== pressed) return false;
  meant = own;
  pressed = target;
  done = deed;
  return true;
}

export const lastPlace = () => ({ pageX: last.x, pageY: last.y });

/** The keyboard, screen readers and programs press no place. */
function read({ pageX = NaN, pageY = NaN, detail = 1, timeStamp, timestamp }: Press) {
  const [x, y] = detail > 0 ? [pageX, pageY] : [NaN, NaN];
  return { x, y, made: timeStamp ?? timestamp ?? NaN, heard: Date.now() };
}

type Read = ReturnType<typeof read>;

/**
 * A busy device hears of a press late, and not every part of it goes by the same clock; somebody may
 * set that back.
 */
function timeBetween(a: Read, b: Read): number {
  const heard = Math.abs(a.heard - b.heard);
  return Math.min(heard, Math.abs(a.made - b.made) || heard);
}
