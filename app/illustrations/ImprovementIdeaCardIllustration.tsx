/*
 * Draws a worker with goggles and a raised thumb, between a sheet, a test tube and a bulb, on the
 * card's ground. The box starts at x 20 and is 280 wide, with the figures kept to its left part.
 * Sheet, TestTube and Worker are painted in that order, so the worker covers the others where they
 * meet. The last dots and the ringed tick use the card's units, not those of a figure.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { Bulb } from './parts/Bulb';
import { CardGround } from './parts/CardGround';
import { Shaded } from './parts/Shaded';
import { dot, line, ring } from './parts/shapes';
import { ThumbsUp } from './parts/ThumbsUp';
import { WorkerArm, workerColors, WorkerHead, WorkerTorso } from './parts/Worker';

/** A worker who has just had an idea. */
export function ImprovementIdeaCardIllustration(props: SvgProps) {
  return (
    <Svg width="100%" height="100%" viewBox="20 0 280 130" fill="none" {...props}>
      <CardGround large="#B6DAFD" small="#BBA4E9">
        <Path fill="#289E35" d={dot(93, 7, 1.2)} />
      </CardGround>
      <Sheet />
      <TestTube />
      <Worker />
      <Bulb transform="translate(69 15) rotate(24) scale(.8)" />
      <Path
        fill="#38D39F"
        d={ring(104, 101, 4.5, 1) + line(1.2, [102, 101], [103.5, 102.7], [106.5, 99])}
      />
      <Path fill="#E4344F" d={dot(107, 40, 1.6)} />
      <Path fill="#38D39F" d={dot(47, 33, 1)} />
    </Svg>
  );
}

/**
 * The coloured lines climb 1.3 over 5.7, nearly the slope of the sheet's top edge, 2.5 over 11.
 * Each starts .7 right of and 3.1 below the one before, which follows the slanting left side.
 */
function Sheet() {
  return (
    <>
      <Path fill="#EDEDED" d="m21.5 88 11-2.5 3 13.5-11 2.5Z" />
      <Path fill="#38D39F" d={line(0.9, [24.8, 90.5], [30.5, 89.2])} />
      <Path fill="#45AFE3" d={line(0.9, [25.5, 93.6], [31.2, 92.3])} />
      <Path fill="#E4344F" d={line(0.9, [26.2, 96.7], [30, 95.8])} />
    </>
  );
}

/**
 * Torso, arms and head all get this copy, so the pale shirt reaches the sleeves and the shared
 * palette stays unchanged.
 */
const colors = { ...workerColors, shirt: '#EDF2F7' };

/**
 * Arms come before the torso, which hides the shoulder ends; the goggles come after the head, and
 * the thumb after the arm. The right hand at 19 3.5 lands at 63 + 1.4 × 19 = 89.6 and 72 + 1.4 ×
 * 3.5 = 76.9. The thumb is placed beside it at 21 1 and must follow if the hand moves.
 */
function Worker() {
  return (
    <G transform="translate(63 72) scale(1.4)">
      <Path fill={colors.hair} d="M-9.2 24H9.2l.6 8.7H-9.8Z" />
      <WorkerArm colors={colors} shoulder={[-7.5, 4]} elbow={[-15.5, 13]} hand={[-16.5, 1]} />
      <WorkerArm colors={colors} shoulder={[7.5, 4]} elbow={[18, 13.5]} hand={[19, 3.5]} />
      <WorkerTorso colors={colors} vest />
      <Path fill={colors.hatShade} opacity={0.16} d="M-.6 9h1.2v15.5H-.6Z" />
      <WorkerHead colors={colors} beard view="front" />
      <Goggles />
      <ThumbsUp
        skin={colors.skin}
        shade={colors.skinShade}
        transform="translate(21 1) scale(-.62 .62)"
      />
      <Path
        fill="#FF5B44"
        d={
          line(0.6, [23.5, -5], [25.5, -6.5]) +
          line(0.6, [24, -2.5], [26.5, -3]) +
          line(0.6, [9.3, -7], [11.3, -6.5]) +
          line(0.6, [9, -4.8], [10.8, -3.7])
        }
      />
    </G>
  );
}

/**
 * The frame's hole and the veil have the same outline. After the frame closes, the pen is back at
 * -5.7 -12.3, so the relative step 1.3 .6 starts the hole at -4.4 -11.7, where the veil's path
 * starts too. Change both or a gap shows.
 */
function Goggles() {
  const lens = { from: [-2, -12], to: [0, -8.5] } as const;
  // White at both ends, with a last number of 0 that lets the far end fade out.
  const veil = [
    [0, 'white'],
    [1, 'white', 0],
  ] as const;
  return (
    <>
      <Path
        fill="white"
        fillRule="evenodd"
        d="M-5.7-12.3H5.7v.8h-.5c.2 1.8-.6 3.3-2.2 3.3-1.5 0-2-.9-3-.9s-1.5.9-3 .9c-1.6 0-2.4-1.5-2.2-3.3h-.5Zm1.3.6c-.2 1.5.3 2.9 1.5 2.9 1.4 0 1.7-1 2.9-1s1.5 1 2.9 1c1.2 0 1.7-1.4 1.5-2.9Z"
      />
      <Shaded
        shade={veil}
        {...lens}
        d="M-4.4-11.7h8.8c.2 1.5-.3 2.9-1.5 2.9-1.4 0-1.7-1-2.9-1s-1.5 1-2.9 1c-1.2 0-1.7-1.4-1.5-2.9Z"
      />
    </>
  );
}

/**
 * Glass, liquid, sheen, highlight and rim lie on top of each other in the tube's tilted units,
 * while the bubbles stand outside the group and use the card's. The sheen's gradient is far longer
 * than the tube: from y 18.8 to -72, the bottom at .5 is 20% along and the top at -14 is 36%, so
 * the white stays faint.
 */
function TestTube() {
  return (
    <>
      <G transform="translate(37 69) rotate(-14)">
        <Path fill="#38D39F" opacity={0.25} d="M-2.5-14h5V-2a2.5 2.5 0 0 1-5 0Z" />
        <Path fill="#38D39F" d="M-2.5-8.5l5-1V-2a2.5 2.5 0 0 1-5 0Z" />
        <Shaded
          shade={[
            [0, 'white', 0],
            [1, 'white'],
          ]}
          from={[0, 18.8]}
          to={[0, -72]}
          d="M-2.5-14h5V-2a2.5 2.5 0 0 1-5 0Z"
        />
        <Path fill="white" opacity={0.5} d={line(0.7, [-1.3, -12], [-1.3, -3])} />
        <Path fill="#38D39F" opacity={0.5} d={line(1, [-3.2, -14], [3.2, -14])} />
      </G>
      <Path fill="#38D39F" d={dot(34, 49, 1.3) + dot(31, 45, 1) + dot(34.5, 42, 0.8)} />
    </>
  );
}
