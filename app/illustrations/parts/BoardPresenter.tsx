/*
 * Composes a still picture from path data, painted from back to front: the sheet, then the symbol,
 * the icons and the captions on it, and the worker last, so that his thumb covers the edge of the
 * sheet. The outlines of the icons and of the captions are each joined into one string when the
 * module loads, so one Path and one colour paint each group. The result is a fragment in fixed
 * coordinates, so the surrounding drawing has to supply the view box.
 */
import { Path } from 'react-native-svg';

import { limb } from './limb';
import { ProductSymbol } from './ProductSymbol';
import { dot, line, ring } from './shapes';
import { ThumbsUp } from './ThumbsUp';
import { matteColors, WorkerHead } from './Worker';

interface Props {
  /** The sheet and the worker's shirt. */
  paper: string;
  /**
   * Paints the caption lines under the icons.
   */
  ink: string;
  icons: string;
}

/**
 * A bearded worker who gives a thumbs-up to a sheet with the product's symbol amid five icons:
 * within x 33 to 140 and y 13 to 131.
 */
export function BoardPresenter({ paper, ink, icons }: Props) {
  // At a scale of .266 the symbol's box of 39.49 by 40 shrinks to about 10.5 by 10.6, so it ends
  // near x 116.7 and y 39; the icons and captions are placed around that box.
  return (
    <>
      <Path
        fill={paper}
        d="M88 13.5c17 .4 34 .5 51.8.1-.6 13.7-1.7 27.3-3.4 41-16.6-.2-33.2 0-49.9.7.9-13.9 1.4-27.8 1.5-41.8Z"
      />
      <ProductSymbol
        upper="#1281C5"
        lower="#20363B"
        transform="translate(106.2 28.4) scale(.266)"
      />
      <Path fill={icons} d={icon} />
      <Path fill={ink} d={captions} />
      <Presenter shirt={paper} />
    </>
  );
}

/**
 * The pieces can be joined because each begins with an absolute M. They rely on the nonzero fill
 * rule: a ring's inner circle runs against its outer one and leaves a hole, while a handle that
 * overlaps its ring stays filled.
 */
const icon = [
  // Magnifying glass
  ring(111.6, 18.8, 2.2, 0.6),
  line(0.8, [110, 20.4], [108.6, 21.8]),
  // Test tube
  line(0.5, [123.2, 27.6], [126.8, 27.6]),
  line(0.5, [123.9, 27.6], [123.9, 31.2], [125, 32], [126.1, 31.2], [126.1, 27.6]),
  line(0.5, [123.9, 29.7], [126.1, 29.7]),
  dot(124.5, 26, 0.4),
  dot(125.6, 25, 0.5),
  dot(124.6, 23.9, 0.3),
  // Check mark
  'M121.36 42.95a2.6 2.6 0 1 1-1.67-2l-.17.48a2.1 2.1 0 1 0 1.35 1.6Z',
  line(0.6, [117.6, 43.3], [118.7, 44.5], [121.6, 40.9]),
  // Light bulb
  ring(104, 42.8, 1.9, 0.5),
  line(0.5, [103.3, 45.4], [104.7, 45.4]),
  line(0.5, [103.6, 46.2], [104.4, 46.2]),
  // Dollar
  line(0.5, [101.6, 29.3], [100.5, 28.7], [99.5, 29.3], [99.7, 30], [101.3, 30.8], [101.5, 31.5]),
  line(0.5, [101.5, 31.5], [100.5, 32.1], [99.4, 31.5]),
  line(0.5, [100.5, 28], [100.5, 32.8]),
  line(0.4, [97.2, 28.6], [96.5, 28.2]),
  line(0.4, [98.4, 27.1], [97.9, 26.4]),
  line(0.4, [100.5, 26.6], [100.5, 25.7]),
  line(0.4, [102.6, 27.1], [103.1, 26.4]),
  line(0.4, [103.8, 28.6], [104.5, 28.2]),
  dot(98.7, 34, 0.4) + dot(100.5, 34.3, 0.4) + dot(102.3, 34, 0.4),
].join('');

const captions = [
  caption(111, 23.6, 4.6, 3.4, 2.2),
  caption(125, 34, 4.4, 3.6, 2.4),
  caption(119, 47.6, 4.6, 3),
  caption(104, 48, 4.6, 3),
  caption(100.5, 36.2, 4.6, 3),
].join('');

/**
 * Stacks one line per width, each centred on x and 1.3 below the one before. The widths 4.6, 3.4
 * and 2.2 at (111, 23.6) give lines at y 23.6, 24.9 and 26.2, the first from x 108.7 to 113.3.
 */
function caption(x: number, y: number, ...widths: number[]) {
  return widths
    .map((width, i) => line(0.5, [x - width / 2, y + i * 1.3], [x + width / 2, y + i * 1.3]))
    .join('');
}

/**
 * The hanging arm and the head come before the shirt, whose outline then hides the shoulder and
 * the end of the neck. The raised forearm comes after it, as it crosses the chest; its joints run
 * from the wrist to the elbow because `limb` cuts only the last one straight.
 */
function Presenter({ shirt }: { shirt: string }) {
  const { skin, skinShade } = matteColors;
  return (
    <>
      <Path fill="#324664" d="M36 111h34.8l3.2 20H34.5Z" />
      <Path fill="#253F60" d="M36 113h8c.3 4.5-3 8-8.8 8.5Zm35.9 0h-7.4c-.3 4.5 2.5 8 8.3 8.5Z" />
      <Path
        fill="#F17A4C"
        d={limb([
          [72.5, 74, 4.6],
          [76.8, 92, 3.9],
          [77.5, 106, 2.9],
          [76, 111.5, 3.2],
          [75, 115, 2],
        ])}
      />
      <WorkerHead colors={matteColors} beard transform="translate(54.5 53) scale(1.83)" />
      <Path
        fill={shirt}
        d="M47.5 51.2c4 4.3 10 4.3 13.5 0 7.5 1.3 11.8 4.3 13 10l3.3 16.3c-2.5 1.8-5.3 2.8-8.3 3.1l1.8 32.6c-11.6 1.1-23.5 1.1-35.4 0L36.6 84 33 80.5c0-7 .6-13.2 2-18.5 1.6-6.3 5.8-9.6 12.5-10.8Z"
      />
      <ProductSymbol upper="#377DC0" lower="#243539" transform="translate(54 63.5) scale(.23)" />
      <Path fill={skinShade} opacity={0.2} d="m48.5 84.3 21-14.1.2 4.2L51.5 86.2Z" />
      <Path
        fill="#F17A4C"
        d={limb(
          [
            [83, 56.8, 2.9],
            [46.5, 80.3, 4.4],
          ],
          true,
        )}
      />
      <ThumbsUp skin="#F17A4C" shade={skin} transform="translate(83 56) rotate(-14) scale(1.2)" />
    </>
  );
}
