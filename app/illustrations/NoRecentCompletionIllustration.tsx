/*
 * Draws three workers side by side in front of a pale backdrop, with a sheet held before them.
 * Worker supplies the legs and torso that they share, and its children add what differs, in the
 * same local coordinates. The outer two are painted first, then the middle one, then the report.
 * The arm and hands that must lie on top come last, outside their workers' groups.
 */
import type { ReactNode } from 'react';
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { ProductSymbol } from './parts/ProductSymbol';
import { dot, line, ring } from './parts/shapes';
import {
  WorkerArm,
  workerColors,
  WorkerHead,
  WorkerLeg,
  WorkerTorso,
  type Point,
} from './parts/Worker';

/**
 * The spread makes a copy, so the shared palette stays as it is for other pictures. The hat entry
 * has to follow the spread to take effect.
 */
const colors = { ...workerColors, hat: '#EC3024' }; // bareheaded: it colours the noses only

/** Three workers arm in arm, one of whom holds up a report. */
export function NoRecentCompletionIllustration(props: SvgProps) {
  // The right worker's second arm repeats place(RIGHT) so that it still meets the shoulder
  // although it is painted after the report. Inside the worker's own group it would fall behind
  // the sheet. The two short lines at the end mirror each other about the middle worker: 43.6 and
  // 67.4 both lie 11.9 from 55.5.
  return (
    <Svg width={111} height={114} viewBox="0 0 111 114" fill="none" {...props}>
      <Path fill="#EDEDED" d={bricks} />
      <Confetti />
      <G opacity={0.7}>
        <Path
          fill="#A9CCDF"
          d="M3 50C1 34 12 26 24 20 36 13 44 6 58 6c16 0 24 8 35 15 11 8 17 18 15 31-2 14-12 20-24 24-13 5-22 3-34 4C34 82 5 74 3 50ZM12 109.5c0-2.5 19.5-4.5 43.5-4.5S99 107 99 109.5s-19.5 4.5-43.5 4.5S12 112 12 109.5Z"
        />
      </G>
      <Worker at={LEFT} vest>
        <WorkerArm colors={colors} shoulder={[-8, 3.5]} elbow={[-11, 15]} hand={[-10, 26]} />
        <WorkerHead view="front" colors={colors} beard hat={false} />
        <Path fill={colors.hair} d={ring(-2.4, -10.5, 2, 0.6) + ring(2.4, -10.5, 2, 0.6)} />
      </Worker>
      <Worker at={RIGHT} vest>
        <WorkerHead view="front" colors={colors} hat={false} />
        <Path
          fill={colors.hair}
          d="M-5.5-14.5c-1.2-4.4.7-7 3.5-7.6 4.6-2.2 8.9.2 7.6 7.6-3.4-1-7.4-1-11.1 0ZM-3-7.4c1-1 2-1.1 3-.6 1-.5 2-.4 3 .6-1 .9-2 1-3 .4-1 .6-2 .5-3-.4Z"
        />
      </Worker>
      <Worker at={MIDDLE}>
        <WorkerHead view="front" colors={colors} hat={false} />
        <ProductSymbol upper="#0081C8" lower="#20353A" transform="translate(2.4 3.6) scale(.07)" />
      </Worker>
      <Report />
      <G transform={place(RIGHT)}>
        <WorkerArm colors={colors} shoulder={[8, 3.5]} elbow={[11.5, 15]} hand={[1.8, 13.5]} />
      </G>
      <Path
        fill={colors.skin}
        d={line(3.4, [43.6, 38.6], [46.4, 39.4]) + line(3.4, [67.4, 38.6], [64.6, 39.4])}
      />
    </Svg>
  );
}

/** The pits of their necks. */
const LEFT: Point = [26, 33];
/**
 * Halfway between the outer two, 29.5 from each, and 2 lower.
 */
const MIDDLE: Point = [55.5, 35];
/**
 * Read twice, for the body and for the arm drawn later, so both move together.
 */
const RIGHT: Point = [85, 33];

/**
 * The scale applies to the contents and not to the point itself. A hip at y 25 in the left worker
 * lands at 33 + 25 * 1.3 = 65.5.
 */
const place = ([x, y]: Point) => `translate(${x} ${y}) scale(1.3)`;

/**
 * Side -1 and 1 mirror one leg into two, and the negative side gets the darker trousers. The torso
 * receives the vest colour as its hat colour, which keeps the red meant for the noses away from
 * it. Children are painted last, over the torso.
 */
function Worker({ at, vest, children }: { at: Point; vest?: boolean; children: ReactNode }) {
  return (
    <G transform={place(at)}>
      {[-1, 1].map((side) => (
        <WorkerLeg
          key={side}
          colors={colors}
          hip={[4.6 * side, 25]}
          knee={[5 * side, 40]}
          foot={[5.4 * side, 54.5]}
          toe={6 * side}
          fill={side < 0 ? colors.trousersShade : colors.trousers}
        />
      ))}
      <WorkerTorso vest={vest} colors={{ ...colors, hat: colors.vest }} />
      {vest && <Path fill={colors.hair} d="M-8.8 16h17.6v2.4H-8.8Z" />}
      {children}
    </G>
  );
}

/** Two headings, a logo, three pictures, and texts in four columns. */
const Report = () => (
  <>
    <Path fill="#2B4765" opacity={0.2} d="M51.5 46.5h33v24h-33Z" />
    <Path fill="#243747" d="M50 44.5h33.5v24.5H50Z" />
    <Path fill="white" d="M50.4 44.9h32.7v23.7H50.4Z" />
    <Path
      fill="#28165C"
      d={`M52 46.5h11v1H52ZM52 48.5h7v.8H52Z${[0, 1, 2, 3]
        .flatMap((column) => [0, 1, 2, 3].map((row) => [52 + column * 7.6, 60 + row * 1.9]))
        .map(([x, y]) => `M${x} ${y}h6v.7h-6Z`)
        .join('')}`}
    />
    <Path fill="#CCCCCC" d="M52 51h9v7.2h-9ZM62.2 51h9v7.2h-9ZM72.4 51h9v7.2h-9Z" />
    <ProductSymbol upper="#1B91CE" lower="#021D40" transform="translate(78.2 46.2) scale(.08)" />
  </>
);

/**
 * Each brick is a 7 by 4 outline with a hole that leaves a rim of 0.6. After Z the pen is back at
 * the brick's corner, so the inner move counts from there. The inner rectangle runs the opposite
 * way round, which is what cuts the hole under the default fill rule.
 */
const bricks = [
  [6, 14],
  [13, 19],
  [1, 66],
  [8, 71],
  [2, 76],
  [99, 36],
  [103, 41],
]
  .map(([x, y]) => `M${x} ${y}h7v4h-7Zm.6.6v2.8h5.8v-2.8Z`)
  .join('');

/**
 * Dots of one colour share a path. They are painted before the backdrop and the workers, which
 * cover any dot they reach.
 */
const Confetti = () => (
  <>
    <Path fill="#FF5B44" d={dot(41, 9, 1.2) + dot(105, 66, 1.2)} />
    <Path fill="#38D39F" d={dot(71, 7, 1.2) + dot(4, 58, 1.2)} />
    <Path fill="#E4344F" d={dot(101, 20, 1.2) + dot(3, 28, 1.2)} />
    <Path fill="#014B7A" d={dot(108, 86, 1.2)} />
  </>
);
