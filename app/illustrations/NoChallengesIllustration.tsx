/*
 * Paints a man pushing a light bulb much larger than himself, over ground and clouds. The bulb
 * comes in two parts, the glass before the man and the base after him, so that he stands between
 * them. One transform serves both parts and keeps them together.
 */
import { G, type SvgProps } from 'react-native-svg';

import { DiscScene } from './parts/DiscScene';
import { GreyBase, GreyGlass } from './parts/GreyBulb';
import { GreyPerson } from './parts/GreyPerson';
import { Clouds, Ground, smallCloud } from './parts/Landscape';
import { limb } from './parts/limb';
import { Shaded } from './parts/Shaded';

/** A man pushes a giant light bulb. */
export function NoChallengesIllustration(props: SvgProps) {
  // The skin is a single path: for each arm a limb from the shoulder and a short one for the hand,
  // then the head. The joints taper, as from radius 2.4 at the shoulder 83 78 to 1.3 at 60.5 72.
  // The second limb starts near that end, at 61.2 72.8, so the hand stays joined; move them
  // together.
  return (
    <DiscScene size={156} given={props}>
      <Ground />
      <Clouds />
      <G transform="translate(68 36)">
        <Shaded shade="mist" from={[0, 0]} to={[0, 7]} opacity={0.8} d={smallCloud} />
      </G>
      <GreyGlass transform={bulb} />
      <Shaded
        shade="shadow"
        from={[0, 116]}
        to={[0, 122]}
        d="M76 118c6-2.5 38-3 45-.5 2 1.5-6 3.5-20 3.5s-26-1-25-3Z"
      />
      <GreyPerson
        left={57}
        right={116}
        skinColor="#FCFDF8"
        skin={
          limb([
            [83, 78, 2.4],
            [72, 78.5, 1.9],
            [60.5, 72, 1.3],
          ]) +
          limb([
            [61.2, 72.8, 1.5],
            [59.6, 67.8, 1],
          ]) +
          limb([
            [83, 80, 2.4],
            [72, 84.5, 2],
            [59, 78.5, 1.3],
          ]) +
          limb([
            [59.8, 79.3, 1.6],
            [57.3, 74.5, 1],
          ]) +
          'M75.2 62c.1-3 2-4.9 5-4.9 3.3 0 5.3 2.4 5.3 5.7 0 2.4-.8 4.3-1.9 5.7l2.9 5-5.6 2.6-2-4.9c-2.5.5-3.7-.6-3.6-2.8l-1.2-.5 1.1-2.5v-3.4Z'
        }
        shoes="M85.8 115.5h5.4l.3 5H81.5c0-2.7 2-3.3 4.3-5Zm23.7-1.3 4.2-2.2 3 5.6-1.5 2.9h-8.5c0-2.5 1.7-3 3.2-4.3Z"
        hair="M75 61.5c-1-3.7 1.5-6.2 5.3-6.2 4.3 0 6.9 3 6.7 7-.1 3-1.5 5.5-3.1 7.5-1.7-.3-2.7-1.3-2.9-3 .9-.9.8-2.3-.3-2.6-.6-1-.6-1.8-.5-2.7-1.8.4-3.7.4-5.2 0Z"
        trousers="M89.5 95 101 91.5c2 3 3 6 4 9.5l9.2 11.8-5 3.7L96.7 105l-2-3.5-3.2 4 .5 11.5-6.3.2-3-12.2c1-4 4-7 6.8-10Z"
        shirt="M80.5 74.5c4.2-3.3 8-3.5 11-.5 5.3 5.3 9 12 10.7 19.3-3.7 2.7-8.2 4-13 4L84.5 85.7l-7.3.6-.7-6.7Z"
      />
      <Shaded
        shade="backdrop"
        from={[0, 116]}
        to={[0, 108]}
        d="M27 113c10-5 37-4.5 45-1.5-4 2.5-31 3.8-45 1.5Z"
      />
      <GreyBase transform={bulb} />
    </DiscScene>
  );
}

/**
 * Scales first, then moves: a point 10 10 of the bulb lands at .5 + 30.5 = 31 and 26 + 30.5 =
 * 56.5. The shadows are in the scene's units and don't follow a change here.
 */
const bulb = 'translate(.5 26) scale(3.05)';
