/*
 * Paints a night scene on a disc: stars, a shooting star, the moon, mist, dark ground and a
 * telescope, in that order, each over what came before. Shapes that touch the rim end in arcs of
 * radius 78.54 by 78, half the disc's 157.08 by 156, so they keep to its edge. If the disc changes
 * size, those arcs must change as well.
 */
import { G, Path, type SvgProps } from 'react-native-svg';

import { Canvas } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { Shaded } from './parts/Shaded';
import { dot, line } from './parts/shapes';

/** A telescope under a night sky. */
export function EmptyListIllustration(props: SvgProps) {
  return (
    <Canvas width={159} height={156} given={props}>
      <Disc width={157.08} height={156} />
      <Path fill="white" d={stars} />
      <Path fill="white" d="m58 52.5 35.3-19.8c.8-.4 1.5.7.7 1.2L58 52.5Z" />
      <Moon />
      <Shaded
        shade="mist"
        from={[0, 78]}
        to={[0, 125]}
        opacity={0.8}
        d="M.02 76.5C10 69 24 66 37 70c17 5 23 13 39 14 20 1 25-26 48-26 c15 0 24 5 32.15 8A78.54 78 0 1 1 .02 76.5Z"
      />
      <Shaded
        shade="dark"
        from={[0, 156]}
        to={[0, 122]}
        d="M7.85 112C24 112 38 119 56 124c27 7.5 56 4 83 4a78.54 78 0 0 1-131.15-16Z"
      />
      <Telescope />
    </Canvas>
  );
}

/**
 * Pairs of x and y, turned once, at load, into a single path of tiny circles. A pair gives the
 * left edge, not the centre: 1 104 becomes a circle of radius .5 around 1.5 104. The pattern wants
 * single spaces and an even count of numbers; a stray one would shift the pairs after it.
 */
const stars =
  '1 104 3 50 6 62 7 37 9 101 12 78 12 88 13 68 13 51 13 112 15 39 19 95 23 60 23 104 24 41 24 71 25 28 27 83 28 115 32 94 33 64 34 77 35 55 35 103 36 33 36 20 37 45 40 84 42 93 42 114 43 70 47 38 47 61 49 104 49 14 49 52 49 78 52 91 54 112 54 24 56 58 57 36 58 76 58 49 59 13 60 67 62 87 65 28 67 41 67 102 68 18 69 93 70 54 71 112 71 73 71 5 74 64 76 82 77 47 79 20 80 102 81 31 81 6 82 116 86 51 88 97 88 23 89 86 89 61 89 40 90 71 91 109 94 16 96 49 98 5 98 93 98 34 98 65 99 80 100 25 104 15 105 87 106 72 106 99 106 60 106 115 111 27 115 13 116 67 117 112 117 85 120 97 121 59 121 20 124 76 124 29 128 53 129 90 130 103 134 31 134 117 135 76 135 65 138 44 139 105 139 90 142 55 143 81 145 68 146 99 148 47 150 60 151 89 153 74 157.5 61'.replace(
    /(\S+) (\S+) ?/g,
    'M$1 $2a.5.5 0 1 1 1 0 .5.5 0 1 1-1 0Z',
  );

/**
 * A crescent is left where the second disc doesn't cover the first. The centres are about 2 apart,
 * so at the lower right 13.5 + 2 - 12.6 leaves 2.9, while at the upper left the cover reaches past
 * the edge. The cover's gradient spans the whole picture rather than the disc.
 */
function Moon() {
  return (
    <>
      <Shaded
        shade={[
          [0.5064, '#EEF2F6'],
          [1, '#EEF2F6', 0],
        ]}
        from={[123, 53]}
        to={[104, 34]}
        d={dot(113.5, 43, 13.5)}
      />
      <Shaded shade="backdrop" from={[58, 122]} to={[140, -8]} d={dot(112, 41.7, 12.6)} />
    </>
  );
}

/**
 * The three legs start at the joint 54 96. The tube is drawn lying flat and then turned by -36
 * degrees about 54 91, which lifts its right end: the point 31 0 lands near 79.1 72.8. Its
 * gradient is given in the same flat units and turns with it.
 */
function Telescope() {
  return (
    <>
      <Shaded
        shade="dark"
        from={[54, 80]}
        to={[54, 126]}
        d={
          dot(54, 96, 2.6) +
          line(1.8, [54, 96], [41, 121]) +
          line(1.8, [54, 96], [55, 126]) +
          line(1.8, [54, 96], [68, 127]) +
          line(1, [48.5, 106], [60, 109])
        }
      />
      <G transform="translate(54 91) rotate(-36)">
        <Shaded
          shade="dark"
          from={[31, 0]}
          to={[-20, 0]}
          d="M-14-3H8v-.7h18.5V-5h4.5V5h-4.5V3.7H8V3h-22V1.8h-6v.7h-2.5v-5h2.5v.7h6V-3Zm4-6.5H4v-.7h3v4H4V-6.5H1V-3.7h-2V-6.5h-5v2.8h-2V-6.5h-2v.4h-2v-3.8h2v.4Z"
        />
      </G>
    </>
  );
}
