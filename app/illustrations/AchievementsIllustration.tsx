import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { limb } from './parts/limb';
import { dot, line } from './parts/shapes';

/** The framed portrait of a worker, a trophy above it and laurel on both sides. */
export function AchievementsIllustration(props: SvgProps) {
  return (
    <Svg width={94} height={84} viewBox="0 0 94 84" fill="none" {...props}>
      <G opacity={0.5} style={{ mixBlendMode: 'multiply' }}>
        <Path fill="#606060" d="M66 32l2.5 1.5V84H66Z" />
      </G>
      <Path fill="#FF6F43" d={laurel + trophy} />
      <Path fill="#3A3A3A" d="M25 23l41 7.5V84l-41-6Z" />
      <Path fill="white" d="M28 26.8l35 6.3v47.2l-35-5.1Z" />
      <Portrait />
      <Path fill="#289E35" d={dot(21, 11, 1.6)} />
      <Path fill="#43D7D7" d={dot(91, 17, 1.6)} />
      <Path fill="#5C3AA5" d={dot(84, 74, 1.6)} />
    </Svg>
  );
}

const SKIN = '#FF6F43';
const VEST = '#E0401B';
const NAVY = '#001B37';
const WHITE = '#FDFDFD';

/** From the front, with the hands at the hips. */
const Portrait = () => (
  <>
    <Path
      fill={SKIN}
      d={
        limb([
          [36, 58, 3],
          [31.5, 67, 2.4],
          [38, 74, 2],
        ]) +
        limb([
          [55, 59.5, 3],
          [60, 69, 2.4],
          [53.5, 76, 2],
        ])
      }
    />
    <Path
      fill={WHITE}
      d="M35 56c2-2.4 5-3 8-3.4h5c3 .6 6 1.4 8 4l1.5 5-4.5 1V79l-15-2.2V62l-4.5-1.5Z"
    />
    <Path fill={VEST} d="M38.5 54l4-1.2 3 6.5 3-6.3 4 1.6L54 79.1l-16.5-2.4Z" />
    <Path
      fill={WHITE}
      d="M39.6 53.7l1.9-.6v13h-2ZM49.8 53.6l1.9.6.3 12.8-2-.2ZM38 65.7l15.6 1.5v1.9L38 67.6ZM37.7 71.6l16 1.9v1.9l-16-2Z"
    />
    <Path fill={NAVY} d="M39 68.6l5 .5v2.6l-5-.6ZM47.5 69.5l5 .5v2.6l-5-.6Z" />
    <Path
      fill={SKIN}
      d="M42.5 48h6v5.5c-1.7 2-4.3 2-6 0ZM39.6 40h12v3.2c1.6-.1 1.5 3.4-.1 3.3-.5 4.2-2.8 6.8-5.9 6.8s-5.4-2.6-5.9-6.8c-1.6.1-1.7-3.4-.1-3.3Z"
    />
    <Path
      fill={NAVY}
      d="M39.6 44.5c1 2 2 2.8 3.3 3 1.7-.9 3.7-.9 5.4 0 1.3-.2 2.3-1 3.3-3 .3 6.2-2.2 10.8-6 10.8s-6.3-4.6-6-10.8Z"
    />
    <Path
      fill={VEST}
      d="M45 43h1.2l.7 2.6c-.7.7-1.9.7-2.6 0ZM38 40.5c0-5.8 3-9.2 7.6-9.2s7.6 3.4 7.6 9.2Z"
    />
    <Path
      fill="#A5210C"
      d="M37.2 39.8c5.4-1.1 11.4-1.1 16.8 0 1.4.3 1.4 2.2 0 2.1-5.5-.7-11.3-.7-16.8 0-1.4.1-1.4-1.8 0-2.1Z"
    />
    <G opacity={0.4}>
      <Path
        fill="#AD250E"
        opacity={0.4}
        d="M49 32c2 1.6 3 4.4 3 7.7h1.2c0-4.4-1.6-7.1-4.2-7.7ZM40 42h11.2v1.2H40ZM51.2 43.6h1.2v2.4h-1.2ZM45.1 60h.9v17.8h-.9Z"
      />
    </G>
    <G opacity={0.3}>
      <Path
        fill="#F23719"
        opacity={0.3}
        d={
          'M42.5 52.5c1.9 2 4.1 2 6 0v1.2c-1.8 1.6-4.2 1.6-6 0Z' +
          line(1.4, [32.5, 68], [37, 73.5]) +
          line(1.4, [59, 70], [54.5, 75])
        }
      />
    </G>
  </>
);

const trophy =
  'M40 3h14v6c0 4.4-2.6 7.5-5.8 8.2v2.3h2.6v2H43.2v-2h2.6v-2.3C42.6 16.5 40 13.4 40 9Zm1.6 1.6V9c0 3.6 2.2 6.7 5.4 6.7s5.4-3.1 5.4-6.7V4.6Z' +
  'M40 4.5h-4.5c0 5 1.8 8 5.6 8.6l-.5-1.6c-2.2-.6-3.4-2.4-3.6-5.5h3ZM54 4.5h4.5c0 5-1.8 8-5.6 8.6l.5-1.6c2.2-.6 3.4-2.4 3.6-5.5h-3Z';

/** A stem with nine leaves: one at its end, the others in pairs. */
function branch(points: [x: number, y: number][], side: 1 | -1): string {
  const leaves = points.slice(1).flatMap(([x, y], i) => {
    const [fromX, fromY] = points[i]!;
    const along = Math.atan2(y - fromY, x - fromX);
    const isLast = i === points.length - 2;
    return (isLast ? [0] : [-0.8, 0.8]).map((turn) => leaf(x, y, along + turn * side));
  });
  return line(0.8, ...points) + leaves.join('');
}

function leaf(x: number, y: number, angle: number): string {
  const at = (length: number, turn: number) =>
    `${(x + length * Math.cos(angle + turn)).toFixed(1)} ${(y + length * Math.sin(angle + turn)).toFixed(1)}`;
  return `M${x} ${y}Q${at(4, 0.6)} ${at(6.5, 0)}Q${at(4, -0.6)} ${x} ${y}Z`;
}

const laurel =
  branch(
    [
      [22, 46],
      [17.5, 42],
      [14, 37],
      [11.5, 31.5],
      [10.5, 26],
      [11, 21.5],
    ],
    1,
  ) +
  branch(
    [
      [69, 58],
      [74, 54.5],
      [78, 49.5],
      [81, 44],
      [82.5, 38],
      [82.5, 33],
    ],
    -1,
  );
