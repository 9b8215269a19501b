import { limb, short } from './limb';

/** Outlines of simple filled shapes, as path data that can be joined. */

export function dot(x: number, y: number, radius: number): string {
  return circle(x, y, radius, 1);
}

export function ring(x: number, y: number, radius: number, width: number): string {
  return circle(x, y, radius, 1) + circle(x, y, radius - width, 0);
}

function circle(x: number, y: number, radius: number, clockwise: 0 | 1) {
  const r = short(radius);
  const half = (across: number) => `a${r} ${r} 0 1 ${clockwise} ${across} 0`;
  return `M${short(x - r)} ${short(y)}${half(2 * r)}${half(-2 * r)}Z`;
}

/** A line through the points, with round ends. */
export function line(width: number, ...points: (readonly [x: number, y: number])[]): string {
  return limb(points.map(([x, y]) => [x, y, width / 2]));
}

/** 13.6 wide and 24.4 high. */
export const questionMark =
  'M0 6.8C.2 2.5 2.9 0 6.9 0c4 0 6.7 2.3 6.7 5.8 0 2.5-1.2 4-3.3 5.3-1.7 1.1-2.1 1.7-2.1 3.2v1.2H4.5v-1.6c0-2.6.9-4 3.1-5.3 1.6-1 2.1-1.6 2.1-2.7 0-1.5-1.1-2.4-2.9-2.4-1.9 0-3 1.1-3.1 3.3H0Zm6.3 17.6a2.4 2.4 0 1 1 0-4.8 2.4 2.4 0 0 1 0 4.8Z';
