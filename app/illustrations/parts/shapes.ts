import { limb } from './limb';

/** Outlines of simple filled shapes, as path data that can be joined. */

export function dot(x: number, y: number, radius: number): string {
  return `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0Z`;
}

export function ring(x: number, y: number, radius: number, width: number): string {
  const inner = radius - width;
  return `${dot(x, y, radius)}M${x - inner} ${y}a${inner} ${inner} 0 1 0 ${2 * inner} 0a${inner} ${inner} 0 1 0 ${-2 * inner} 0Z`;
}

/** A line through the points, with round ends. */
export function line(width: number, ...points: (readonly [x: number, y: number])[]): string {
  return limb(points.map(([x, y]) => [x, y, width / 2]));
}
