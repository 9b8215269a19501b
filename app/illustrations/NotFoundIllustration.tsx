/*
 * Shows a person with a long-handled roller before a bulb that is partly painted over. The bulb is
 * drawn first and two ragged patches then cover parts of it. The handle comes before the person,
 * so the hand lies over it, and the roller's head comes last and hides the end of the rod. All but
 * the landscape and the bulb use scene coordinates directly.
 */
import { G, Path, type SvgProps } from 'react-native-svg';

import { DiscScene } from './parts/DiscScene';
import { GreyBase, GreyGlass } from './parts/GreyBulb';
import { GreyPerson } from './parts/GreyPerson';
import { Clouds, Ground } from './parts/Landscape';
import { limb } from './parts/limb';
import { Shaded } from './parts/Shaded';
import { line } from './parts/shapes';

/** Somebody paints out an idea: a giant light bulb. */
export function NotFoundIllustration(props: SvgProps) {
  // The landscape is enlarged because this scene is wider: 156 * 1.058 is about 165. The handle
  // and the white rod share the point (65.5, 62.5), and the arm ends at (61.2, 73.5), where the
  // handle passes at x 61. Move one of them and the others must follow.
  return (
    <DiscScene size={165} given={props}>
      <G transform="scale(1.058)">
        <Ground />
        <Clouds />
      </G>
      <Shaded
        shade={[
          [0, '#A0AEC0'],
          [1, '#CCD5E0'],
        ]}
        from={[0, 112]}
        to={[0, 123]}
        opacity={0.5}
        d="M66 117.5c0-3.5 12-5.5 26-5.5s28 2 28 5.5-13 5.5-27 5.5-27-2-27-5.5Z"
      />
      <GreyGlass sideLit transform={bulb} />
      <GreyBase sideLit transform={bulb} />
      <Shaded
        shade="mist"
        from={[0, 48]}
        to={[0, 78]}
        d="m66.5 52 4.5-5.5 9-5.5 1.5 5 .5 14-1.5-3-1 11-2-7-1.5 9-1.5-8-2 5-1-7-2.5 6-1-8-2 1Z"
      />
      <Shaded
        shade="mist"
        from={[0, 44]}
        to={[0, 64]}
        d="m83.5 40 9-1.5 1 11-1.5-2-.5 8-1.5-5-1.5 9-1.5-8-1.5 4-1-7Z"
      />
      <Shaded
        shade="backdrop"
        from={[0, 132]}
        to={[0, 125]}
        opacity={0.5}
        d="M38 129.5c0-2 7-3 15-3s17 1 17 3-8 3-17 3-15-1-15-3Z"
      />
      <Shaded
        shade="clothing"
        from={[52, 95]}
        to={[66, 60]}
        d={line(1.1, [51.5, 97], [65.5, 62.5])}
      />
      <Path fill="white" d={line(0.8, [65.5, 62.5], [66.5, 59.5], [74.5, 57], [73.5, 52.5])} />
      <GreyPerson
        left={40}
        right={64}
        skin={
          limb([
            [57, 86, 2.2],
            [63.8, 81.5, 1.8],
            [61.2, 73.5, 1.4],
          ]) + 'M49 80h4.5v7H49Z'
        }
        shoes="M43.8 126.5h4.8v4h-6.3c-.2-1.7.4-3 1.5-4Zm10 0h4.8c1.1 1 1.7 2.3 1.5 4h-6.3Z"
        hair="M46.3 76.5c0-3.5 2-5.6 5-5.6s5 2.1 5 5.6c0 3.8-1.7 6.6-5 6.6s-5-2.8-5-6.6Z"
        trousers="M45 102h13.2c1 8.5 1 17 .4 25.5h-5l-1.8-16.5-2 16.5h-6.5c-.2-8.5.3-17 1.7-25.5Z"
        shirt="M48.5 84.5c2 1 4.3 1 6.3 0 2 0 3.5-.5 5-1.5l2.7-2 2.3 3.5-5.8 6-.4 13.5c-4.5 1-9.5 1-14 0l-.4-8.5-2.2.5c-1.2-6 1.5-11.2 6.5-11.5Z"
      />
      <Shaded
        shade="shadow"
        from={[80, 0]}
        to={[66, 0]}
        d="m67.5 51.5 11-4c2-.7 3.2 3 1.3 3.7l-11 4c-2 .7-3.3-3-1.3-3.7Z"
      />
    </DiscScene>
  );
}

/**
 * Glass and base take the same transform, or they would come apart. A point (10, 0) of the bulb
 * lands on (93, 38).
 */
const bulb = 'translate(65 38) scale(2.8)';
