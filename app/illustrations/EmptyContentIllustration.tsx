/*
 * Paints a desert from back to front: a fading sun, clouds, three layers of land and two cacti.
 * The small cactus goes in before the nearest dune and the large one after it, which gives the
 * depth. Both come from one component, whose transform places the foot of the plant; the far one
 * is mirrored and 26.4 high.
 */
import { G, type SvgProps } from 'react-native-svg';

import { DiscScene } from './parts/DiscScene';
import { limb } from './parts/limb';
import { Shaded } from './parts/Shaded';
import { dot, line } from './parts/shapes';

/** A desert without a soul. */
export function EmptyContentIllustration(props: SvgProps) {
  return (
    <DiscScene size={158} given={props}>
      <Shaded
        shade={[
          [0, '#757F94'],
          [1, '#B9BFC8', 0],
        ]}
        from={[0, 61]}
        to={[0, 87]}
        opacity={0.3}
        d={dot(62, 74, 13)}
      />
      <Shaded
        shade="mist"
        from={[0, 62]}
        to={[0, 104]}
        opacity={0.8}
        d="M0 72a10 10 0 0 1 15-5 13 13 0 0 1 24 5 9 9 0 0 1 13 6 8 8 0 0 1 13 2 10 10 0 0 1 17-1 9 9 0 0 1 15 0 8 8 0 0 1 12-4 13 13 0 0 1 23-7 12 12 0 0 1 26-3V106H0Z"
      />
      <Shaded
        shade={[
          [0, '#EEF2F6'],
          [1, '#CED4DF'],
        ]}
        from={[0, 86]}
        to={[0, 110]}
        d="M0 97c40-1 100-5 158-11v72H0Z"
      />
      <Shaded shade={dune} from={[0, 92]} to={[0, 150]} d="M0 106c46-18 108-18 158-4v56H0Z" />
      <Cactus transform="translate(37 110) scale(-.55 .55)" />
      <Shaded
        shade={dune}
        from={[128, 104]}
        to={[84, 168]}
        d="M0 137c40 2 62-8 88-20 22-10 44-13 70-12v53H0Z"
      />
      <Cactus transform="translate(110 133)" />
    </DiscScene>
  );
}

/**
 * Each stop is an offset and a colour, running between the from and to points. Both dunes use the
 * list, but the near one slants it from upper right to lower left.
 */
const dune = [
  [0, '#EEF2F6'],
  [1, '#A3ADBE'],
] as const;

const plant = [
  [0, '#A3ADBE'],
  [1, '#4F5667'],
] as const;

/**
 * Each entry is x, y of the flat underside, and radius. The x is also the React key, so no two may
 * be equal.
 */
const stones = [
  [-13, 4.5, 1.8],
  [8, 4, 1.5],
  [14, 1.5, 2.5],
] as const;

/** It stands at the origin, 48 high. */
function Cactus({ transform }: { transform: string }) {
  // Trunk and arms form one path, so a single gradient runs over the whole plant. The trunk's top
  // joint at -44 with radius 4 gives the height of 48. A stone is half an ellipse: 8, 4, 1.5
  // starts at 8 - 2.4 = 5.6, is 4.8 wide and rises 1.5.
  return (
    <G transform={transform}>
      <Shaded
        shade={plant}
        from={[0, -48]}
        to={[0, 2]}
        d={
          limb(
            [
              [0, -44, 4],
              [0, 2, 4],
            ],
            true,
          ) +
          line(5.6, [0, -14], [-11, -14], [-11, -26]) +
          line(5.6, [0, -21], [11, -21], [11, -35])
        }
      />
      {stones.map(([x, y, radius]) => (
        <Shaded
          key={x}
          shade={plant}
          from={[0, y - radius]}
          to={[0, y + radius]}
          d={`M${x - 1.6 * radius} ${y}a${1.6 * radius} ${radius} 0 0 1 ${3.2 * radius} 0Z`}
        />
      ))}
    </G>
  );
}
