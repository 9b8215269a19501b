/*
 * Draws a seated worker with a chart, two notes and a bulb over the card's ground. The box runs
 * from x 20 to 300, yet the pieces are placed between 23 and 97, which leaves the right side to
 * the ground. Thinker, Chart and Notes each draw in units of their own and are moved into place by
 * a transform. The drawing takes the size of its parent, unless props override that.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { Bulb } from './parts/Bulb';
import { CardGround } from './parts/CardGround';
import { limb } from './parts/limb';
import { dot, line, ring } from './parts/shapes';
import { WorkerArm, workerColors, WorkerHead, WorkerTorso } from './parts/Worker';

/** A worker sits cross-legged amid ideas. */
export function ChallengeCardIllustration(props: SvgProps) {
  return (
    <Svg width="100%" height="100%" viewBox="20 0 280 130" fill="none" {...props}>
      <CardGround large="#E6FFFA" small="#FFEDB2" />
      <Chart />
      <Notes />
      <Thinker />
      <Bulb transform="translate(84 25) rotate(20) scale(.85)" />
      <Path fill="#FF5B44" d={dot(29, 38, 1.6)} />
      <Path fill="#014B7A" d={dot(97, 60, 1.3) + dot(33, 103, 1.3)} />
    </Svg>
  );
}

/**
 * Depth comes from the painting order: the shaded leg, a shadow on it, then the bright leg across
 * it, then arms, torso and head. The legs mirror each other, each joint being x, y and radius. The
 * shaded one goes from the hip at x 4 out to the knee at 21 and back past the middle to -4. With
 * the transform that knee lands at 67 + 1.05 × 21 = 89.05 and 56 + 1.05 × 36 = 93.8. A boot is
 * painted before the leg that ends on it, so the trousers cover its top.
 */
function Thinker() {
  const { trousers, trousersShade, boots } = workerColors;
  return (
    <G transform="translate(67 56) scale(1.05)">
      <Path fill={trousersShade} d="M-14 29h28L8 40H-8Z" />
      <Path fill={boots} d="M-15 41.5c0-2.5 3-4 6.5-3.5l5 2.5v4H-13c-1.3 0-2-1.5-2-3Z" />
      <Path
        fill={trousersShade}
        d={limb(
          [
            [4, 27, 5.5],
            [21, 36, 4.6],
            [-4, 41.5, 3.2],
          ],
          true,
        )}
      />
      <Path fill="#071C2B" opacity={0.5} d="M3 39c2-3.5 9-3.8 13-.3l1.5 2.8L4 43Z" />
      <Path fill={boots} d="M15 41.5c0-2.5-3-4-6.5-3.5l-5 2.5v4H13c1.3 0 2-1.5 2-3Z" />
      <Path
        fill={trousers}
        d={limb(
          [
            [-4, 27, 5.5],
            [-21, 36, 4.6],
            [4, 41.5, 3.2],
          ],
          true,
        )}
      />
      <Path fill="#071C2B" opacity={0.25} d="M-10 25h20c.5 3.5-4 5.5-10 5.5s-10.5-2-10-5.5Z" />
      <WorkerArm shoulder={[-7.5, 4.5]} elbow={[-15, 17]} hand={[-17, 29]} />
      <WorkerArm shoulder={[7.5, 4.5]} elbow={[15, 17]} hand={[17, 29]} />
      <WorkerTorso vest />
      <Path fill="#071C2B" opacity={0.25} d="M-9.5 22.5h19l.1 3.5h-19.2Z" />
      <WorkerHead />
    </G>
  );
}

/**
 * The white sheet is inset by .5 on the grey one, which leaves a thin border. The curves are
 * filled bands, not strokes: each runs to the right, steps down 1.2 and comes back, as from 3.5 10
 * to 3.5 11.2, so a change to one edge needs the same change to the other.
 */
function Chart() {
  return (
    <G transform="translate(36 17) rotate(-10)">
      <Path fill="#DDDDDD" d="M0 0h21v16H0Z" />
      <Path fill="white" d="M.5.5h20v15H.5Z" />
      <Path
        fill="#F2F2F2"
        d="M3 4h15.5v.5H3Zm0 3h15.5v.5H3Zm0 3h15.5v.5H3ZM7 2.5h.5v10.5H7Zm4 0h.5v10.5h-.5Zm4 0h.5v10.5h-.5Z"
      />
      <Path fill="#DDDDDD" d="M2.8 2h.6v11h15.6v.6H2.8Z" />
      <Path
        fill="#8AD8FF"
        d="M3.5 10c3-.5 3.5-5 6.5-4.5s4 2.5 8.5-2v1.2c-4.5 4.3-6 2.3-8.7 1.9C7.5 6.2 7 10.7 3.5 11.2Z"
      />
      <Path
        fill="#CDBDFF"
        d="M3.5 6.5c3 0 4 4.5 7 4.5s4-3.5 8-3v1.2c-3.8-.5-5 3-8 3s-4.5-4.5-7-4.5Z"
      />
    </G>
  );
}

/**
 * A transform applies its last part first, so each note is turned about its own top left corner
 * and then moved. The symbols on a note are joined into one path, which works because they share a
 * colour.
 */
function Notes() {
  return (
    <>
      <G transform="translate(23 47) rotate(-4)">
        <Path fill="#20353A" opacity={0.3} d="M.5.5H12v11.5H.5Z" />
        <Path fill="#F9E662" d="M0 0h11.5v11.5H0Z" />
        <Path fill="#E0401B" d={ring(6.3, 5, 2.6, 0.7) + line(1, [4.3, 7.1], [2.7, 8.8])} />
      </G>
      <G transform="translate(27 63) rotate(5)">
        <Path fill="#38D39F" d="M0 0h11v11H0Z" />
        <Path
          fill="#20353A"
          d={
            line(0.8, [2.2, 3.2], [8.8, 3.2]) +
            line(0.8, [2.2, 5.5], [8.8, 5.5]) +
            line(0.8, [2.2, 7.8], [6.5, 7.8])
          }
        />
      </G>
    </>
  );
}
