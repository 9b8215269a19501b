/*
 * Checks the way from a finger on the shown picture to pixels of the photo as opened, and the path
 * text made from such points.
 */
import { smoothPath, toPhoto } from './drawing';

/**
 * Unequal sides, so that swapped axes would show in the results.
 */
const size = { width: 400, height: 200 };

it.each<[string, number, boolean, number, number]>([
  ['as it was opened', 0, false, 100, 20],
  ['turned to the right', 1, false, 40, 150],
  ['on its head', 2, false, 300, 180],
  ['turned to the left', 3, false, 360, 50],
  ['mirrored', 0, true, 300, 20],
  ['turned to the right and mirrored', 1, true, 40, 50],
])('finds the place under a finger in a photo %s', (_, quarterTurns, isMirrored, x, y) => {
  const edit = { quarterTurns, isMirrored, box: { x: 0, y: 0, width: 1, height: 1 } };
  // Turned right, 0.25, 0.1 becomes 0.1, 0.75 and so 40, 150. Mirrored as well, x first becomes
  // 0.75, which ends at 40, 50.
  const point = toPhoto({ x: 0.25, y: 0.1 }, size, edit);
  expect([point.x, point.y].map(Math.round)).toEqual([x, y]);
});

it('draws a tap as a dot, and a curve through all that a finger touched', () => {
  // A zigzag of heights 0, 10, 0, 10. The first curve ends at 15, 5, halfway between the second
  // and third points.
  const points = [0, 10, 20, 30].map((x) => ({ x, y: x % 20 }));
  expect(smoothPath(points.slice(0, 1))).toBe('M0.0 0.0h0.1');
  expect(smoothPath(points.slice(0, 2))).toBe('M0.0 0.0L10.0 10.0');
  expect(smoothPath(points)).toBe('M0.0 0.0Q10.0 10.0 15.0 5.0Q20.0 0.0 25.0 5.0L30.0 10.0');
});
