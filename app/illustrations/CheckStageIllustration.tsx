/*
 * Draws a worker on a chair with a phone in one hand and the other thumb up, before a pale blue
 * shape and two bulbs. The figure has its own units, scaled by 1.6 from the point 66 52. The leg
 * helper bends each leg at the knee and drops the shin straight down to y 40, which lands at 52 +
 * 1.6 × 40 = 116 in a box 117 high.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { Bulb } from './parts/Bulb';
import { limb } from './parts/limb';
import { dot } from './parts/shapes';
import { ThumbsUp } from './parts/ThumbsUp';
import { WorkerArm, brightWorkerColors, WorkerHead, WorkerTorso, type Point } from './parts/Worker';

/**
 * Body parts and thumb must share one palette, or the raised hand would differ in tone from its
 * arm.
 */
const colors = brightWorkerColors;

/** Somebody on a chair, with a phone, is content with what was learned. */
export function CheckStageIllustration(props: SvgProps) {
  // The order of painting sets the depth: chair, far leg, near leg, torso, head, phone, arms. The
  // phone comes before the arm whose hand, at -3 16, lies on it. The thumb's origin, -21 6, is
  // close to the other hand at -21 7, so the two must be moved together.
  return (
    <Svg width={124} height={117} viewBox="0 0 124 117" fill="none" {...props}>
      <Path
        fill="#D9F6FF"
        d="M0 66C0 38 14 30 28 18 42 6 52 0 70 0c30 0 54 26 54 60 0 34-18 56-50 56H44C16 116 0 92 0 66Z"
      />
      <Path
        fill="#A9E7FF"
        d="M3 82c14 2 22 14 40 14 26 0 34-16 50-26 12-8 22-10 31-7-1 32-19 53-50 53H44C22 116 8 102 3 82Z"
      />
      <Bulb transform="translate(13 14) rotate(-14 10 14)" />
      <Bulb transform="translate(92 4) rotate(16 7 10) scale(.7)" />
      <G transform="translate(66 52) scale(1.6)">
        <Path fill="#A4A4A4" d="M-6 4H12q4 0 4.3 4L18 40H14.5L14 35.5H6V40H3V35.5H-6Z" />
        <Path fill="#8C8C8C" d="M13 5.5q2 .3 2.3 2.7L17 40H14.5L13 28ZM-6 33.7H13.9l.1 1.8H-6Z" />
        <Path fill={colors.trousersShade} d={leg([5, 26], [-6.5, 30])} />
        <Path fill={colors.trousers} d={leg([1, 25.5], [-15.5, 28.5])} />
        <WorkerTorso vest colors={colors} />
        <WorkerHead colors={colors} transform="scale(-1 1)" />
        <Path
          fill="#1B2B36"
          d="M-9 8.5l6-1q1-.2 1.2.8l2 10q.2 1-.8 1.2l-6 1q-1 .2-1.2-.8l-2-10q-.2-1 .8-1.2Z"
        />
        <WorkerArm colors={colors} shoulder={[8, 4]} elbow={[9, 18]} hand={[-3, 16]} />
        <WorkerArm colors={colors} shoulder={[-8, 4]} elbow={[-14, 15]} hand={[-21, 7]} />
        <ThumbsUp
          skin={colors.skin}
          shade={colors.skinShade}
          transform="translate(-21 6) scale(-.85 .85)"
        />
        <Path fill="#001B39" d={dot(-5.5, 10, 0.7)} />
      </G>
    </Svg>
  );
}

/** The leg of somebody who sits: the trousers end at the edge of the picture. */
const leg = (hip: Point, knee: Point) =>
  limb(
    [
      [...hip, 5],
      [...knee, 4.7],
      [knee[0], 40, 3.8],
    ],
    true,
  );
