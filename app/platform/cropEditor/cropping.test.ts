/*
 * Checks the box arithmetic with numbers that can be followed by hand: drags, what a finger takes
 * hold of, turns, ratios and the step to whole pixels. Boxes are in fractions of the picture, so 1
 * is its far border.
 */
import {
  type Box,
  boxOfRatio,
  drag,
  type Edit,
  type Grip,
  gripAt,
  mirror,
  toPixels,
  turnLeft,
  UNEDITED,
} from './cropping';

/**
 * Spans 0.2 to 0.6 both ways, which leaves room of 0.2 to the left and top, and 0.4 to the right
 * and bottom.
 */
const box: Box = { x: 0.2, y: 0.2, width: 0.4, height: 0.4 };
const least = { width: 0.1, height: 0.1 };

/**
 * Compares approximately, since sums of such fractions are seldom exact in floating point.
 */
function expectBox(actual: Box, [x, y, width, height]: number[]) {
  expect(actual.x).toBeCloseTo(x!);
  expect(actual.y).toBeCloseTo(y!);
  expect(actual.width).toBeCloseTo(width!);
  expect(actual.height).toBeCloseTo(height!);
}

describe('a drag', () => {
  it.each<[string, Grip, [number, number], number | null, number[]]>([
    ['moves the box', { x: 0, y: 0 }, [0.1, -0.1], null, [0.3, 0.1, 0.4, 0.4]],
    ['stops the box at the border', { x: 0, y: 0 }, [5, 5], null, [0.6, 0.6, 0.4, 0.4]],
    ['moves one edge', { x: 1, y: 0 }, [0.1, 0.3], null, [0.2, 0.2, 0.5, 0.4]],
    ['moves a corner beyond the picture', { x: -1, y: -1 }, [-5, -5], null, [0, 0, 0.6, 0.6]],
    ['can’t turn the box inside out', { x: -1, y: 1 }, [5, -5], null, [0.5, 0.2, 0.1, 0.1]],
    ['keeps the ratio', { x: 1, y: 1 }, [0.2, 0], 1, [0.2, 0.2, 0.6, 0.6]],
    ['keeps the ratio at the border', { x: 1, y: 1 }, [0.8, 0], 2, [0.2, 0.2, 0.8, 0.4]],
    ['keeps the opposite corner in place', { x: -1, y: -1 }, [0.1, 0.1], 1, [0.3, 0.3, 0.3, 0.3]],
  ])('%s', (_, grip, [x, y], ratio, expected) => {
    // For the ratio of 2 at the border, the width 0.4 + 0.8 is cut to the 0.8 between the left
    // side and the border, and the height becomes 0.8 / 2 = 0.4. For the box that would turn
    // inside out, both sides stop at 0.1 and the right side stays at 0.6, so x is 0.5.
    expectBox(drag(box, grip, { x, y }, least, ratio), expected);
  });
});

describe('a finger', () => {
  // The point 0.17, 0.18 is outside of the box but within 0.05 of its corner. The point at 0.9 is
  // beyond 0.6 + 0.05 and takes nothing.
  const reach = { width: 0.05, height: 0.05 };
  it.each<[string, [number, number], boolean, Grip | null]>([
    ['just outside of a corner takes the corner', [0.17, 0.18], true, { x: -1, y: -1 }],
    ['on an edge takes the edge', [0.6, 0.4], true, { x: 1, y: 0 }],
    ['on an edge moves a box of fixed ratio', [0.6, 0.4], false, { x: 0, y: 0 }],
    ['in the middle moves the box', [0.4, 0.4], true, { x: 0, y: 0 }],
    ['far away takes nothing', [0.9, 0.4], true, null],
  ])('%s', (_, [x, y], hasEdges, expected) => {
    expect(gripAt({ x, y }, box, reach, hasEdges)).toEqual(expected);
  });

  it('can still move a box that is smaller than the reach of its corners', () => {
    // A side's grip shrinks to a third of the box, 0.02 here. The middle is 0.03 from each side,
    // so it moves the box; with the full reach of 0.05 it would take a corner.
    const small = { x: 0.4, y: 0.4, width: 0.06, height: 0.06 };
    expect(gripAt({ x: 0.43, y: 0.43 }, small, reach, true)).toEqual({ x: 0, y: 0 });
  });
});

it('turns all the way round to where it began, mirrored or not', () => {
  for (const start of [UNEDITED, mirror(UNEDITED)]) {
    const edit: Edit = { ...start, box };
    // The numbers only count the turns, as turnLeft reads just its first argument. The quarters go
    // 3, 2, 1, 0 for a plain picture and 1, 2, 3, 0 for a mirrored one.
    const turned = [1, 2, 3, 4].reduce(turnLeft, edit);
    expect(turned).toMatchObject({ quarterTurns: start.quarterTurns });
    expectBox(turned.box, [0.2, 0.2, 0.4, 0.4]);
  }
});

it('turns a mirrored picture to the left as the user sees it', () => {
  // Mirroring, then turning left is turning right, then mirroring.
  expect(turnLeft(mirror(UNEDITED))).toMatchObject({ quarterTurns: 1, isMirrored: true });
});

it('fits a ratio into the picture', () => {
  // A ratio of 2 fills the width, so the height is 0.5 and the rest is split into 0.25 above and
  // below.
  expectBox(boxOfRatio(2), [0, 0.25, 1, 0.5]);
  expectBox(boxOfRatio(0.5), [0.25, 0, 0.5, 1]);
});

it('never asks for pixels that the picture lacks', () => {
  const size = { width: 3, height: 101 };
  // On 3 pixels, 0.999 rounds to 3 and is cut to 2, the last column, while the width rounds to 0
  // and is raised to 1. Downwards 33.8 gives 34 and 67.2 gives 67, which together end exactly at
  // 101.
  const edge = { x: 0.999, y: 0.335, width: 0.001, height: 0.665 };
  expect(toPixels(edge, size)).toEqual({ originX: 2, originY: 34, width: 1, height: 67 });
});
