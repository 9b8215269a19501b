/*
 * Draws three workers in mid-jump over a pale blue shape, with confetti painted first so that it
 * stays behind them. One component draws each worker from a pose, which is a neck point and the
 * joints of arms and legs, so the figures differ by data alone. Hair, beard and extra children
 * give them their own looks. The palette paints the vest's stripes in the vest's own colour, and
 * the leaper adds two upright white bands instead.
 */
import type { ReactNode } from 'react';
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { dot, ring } from './parts/shapes';
import {
  brightWorkerColors,
  WorkerArm,
  WorkerHead,
  WorkerLeg,
  WorkerTorso,
  type Point,
} from './parts/Worker';

/** The vest has no stripes across. */
const colors = { ...brightWorkerColors, stripes: brightWorkerColors.vest };

/** Three workers leap for joy amid confetti. */
export function CompletedCelebrationIllustration(props: SvgProps) {
  return (
    <Svg width={187} height={141} viewBox="0 0 187 141" fill="none" {...props}>
      <Path
        fill="#D2F7FF"
        d="M0 74C0 46 16 38 34 26 52 14 66 18 84 9 98 2 110 0 124 0c26 0 36 18 48 36 9 14 15 22 15 42 0 30-21 46-47 46-22 0-32-8-52-6-18 2-30 10-48 6C14 119 0 100 0 74Z"
      />
      <Confetti />
      <Leaper
        at={[150, 61.2]}
        arms={[
          [-12, -8, -10.5, -23],
          [12, -8, 10.5, -23],
        ]}
        legs={[
          { knee: [-11, 35], foot: [-8, 47], toe: -7 },
          { knee: [4.6, 41], foot: [5, 57], toe: 7 },
        ]}
      />
      <Leaper
        at={[92, 52]}
        arms={[
          [-13, -6, -11, -21],
          [16, -4, 21, -17],
        ]}
        legs={[
          { knee: [-11, 33], foot: [-5, 44], toe: -6 },
          { knee: [11, 33], foot: [6, 45], toe: 6 },
        ]}
        hair="M-5-15C-10-15-12-9-17-8c-4 .8-6-1-9 0 2 4 6 5 9 4.5-2 2.5-5 2-6 4C-15 3-8 1-4-4Z"
      >
        <Path
          fill={colors.hair}
          d={ring(-2.4, -10.2, 2, 0.6) + ring(2.4, -10.2, 2, 0.6) + 'M-.6-10.5h1.2v.6h-1.2Z'}
        />
      </Leaper>
      <Leaper
        beard
        at={[39, 58]}
        arms={[
          [-17, 2, -16, -11],
          [17, 2, 16, -11],
        ]}
        legs={[
          { knee: [-7, 40], foot: [-20, 43], toe: -6 },
          { knee: [6, 40], foot: [5, 55], toe: 7 },
        ]}
      />
    </Svg>
  );
}

/**
 * Joints, hair and children are in the worker's units, counted from the neck and enlarged by 1.33.
 * The foot at 5 57 of the worker at 150 61.2 lands at 156.65 137.01, just inside the box of 187 by
 * 141.
 */
interface LeaperProps {
  /** The pit of the neck. */
  at: Point;
  /** Elbow and hand, the left arm first. */
  arms: [x1: number, y1: number, x2: number, y2: number][];
  /**
   * Left leg first, as with the arms: the index, not the data, picks the hip and the trouser
   * colour. The left toes are negative here and the right ones positive.
   */
  legs: { knee: Point; foot: Point; toe: number }[];
  beard?: boolean;
  /**
   * Path data for hair that hangs out behind the figure; without it nothing extra is drawn.
   */
  hair?: string;
  /**
   * Painted last, over the face, as the glasses of the middle worker are.
   */
  children?: ReactNode;
}

/**
 * Index 0 gets the hip at -4.6, the shoulder at -8 and the shaded trousers, while a later index
 * gets the right side, so two legs and two arms are expected. Legs and loose hair go in before the
 * torso, which hides their upper ends. The arms come after the bands of the vest, and the head
 * covers the neck.
 */
function Leaper({ at, arms, legs, beard, hair, children }: LeaperProps) {
  return (
    <G transform={`translate(${at[0]} ${at[1]}) scale(1.33)`}>
      {legs.map((leg, i) => (
        <WorkerLeg
          key={i}
          {...leg}
          colors={colors}
          hip={[i === 0 ? -4.6 : 4.6, 25]}
          fill={i === 0 ? colors.trousersShade : colors.trousers}
        />
      ))}
      {hair && <Path fill={colors.hair} d={hair} />}
      <WorkerTorso vest colors={colors} />
      <Path fill="white" d="M-6.9 0h2v24.5h-2.2ZM4.9 0h2l.2 24.5h-2.2Z" />
      <Path fill={colors.hatShade} d="M-.25 9h.5v15.5h-.5Z" />
      <Path fill={colors.hair} d="M-4.2 16h3v3.5h-3Zm5.4 0h3v3.5h-3Z" />
      {arms.map(([x1, y1, x2, y2], i) => (
        <WorkerArm
          key={i}
          colors={colors}
          shoulder={[i === 0 ? -8 : 8, 3.5]}
          elbow={[x1, y1]}
          hand={[x2, y2]}
        />
      ))}
      <WorkerHead view="front" colors={colors} beard={beard} />
      {children}
    </G>
  );
}

/** Dots, squares and triangles with soft corners. */
const Confetti = () => (
  <>
    <Path
      fill="#F32A00"
      d={dot(20, 34, 1.8) + dot(121, 14, 2) + square(66, 34) + triangle(176, 88)}
    />
    <Path
      fill="#1683C6"
      d={dot(64, 108, 2) + square(12, 76) + triangle(118, 40) + dot(172, 34, 1.6)}
    />
    <Path
      fill="#234768"
      d={dot(70, 62, 1.5) + square(124, 100) + triangle(14, 100) + dot(92, 10, 1.5)}
    />
    <Path
      fill="#98E9FF"
      d={
        dot(10, 56, 2.2) + square(178, 58) + triangle(64, 88) + square(148, 10) + dot(112, 116, 2.4)
      }
    />
  </>
);

/**
 * The point given is where the top edge starts, not the centre, which lies 2.1 right and 1.6 down:
 * square(66, 34) is centred on 68.1 35.6. Confetti calls this while rendering, so it may stand
 * below; a call at module level further up would fail.
 */
const square = (x: number, y: number) =>
  `M${x} ${y}l2.6-1q.8-.3 1.1.5l1 2.6q.3.8-.5 1.1l-2.6 1q-.8.3-1.1-.5l-1-2.6q-.3-.8.5-1.1Z`;

/**
 * Three straight sides joined by three curves that round the corners. The steps add up to nothing,
 * so the outline ends where it began; a change to one step needs an equal and opposite one
 * elsewhere.
 */
const triangle = (x: number, y: number) =>
  `M${x} ${y}l3.8 1.8q.8.5.1 1.1l-3.3 2.6q-.8.5-.9-.4l-.6-4.5q0-.9.9-.6Z`;
