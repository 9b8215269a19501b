/*
 * Builds a bell and its badge on a disc from shaded shapes and two bundled images. Each image is
 * painted right before the shape that belongs over it, because paint order alone decides what
 * covers what.
 */
import { Image, Path, Svg, type SvgProps } from 'react-native-svg';

import { Disc } from './parts/Disc';
import { Shaded } from './parts/Shaded';
import { dot } from './parts/shapes';

/** A bell with a badge. */
export function NoNotificationsIllustration(props: SvgProps) {
  // With preserveAspectRatio "none" an image fills its box exactly, stretched if need be, so the
  // box must follow when the bell or badge moves. The exclamation mark is centred on the badge by
  // its numbers: 92.575 + 1.85 / 2 = 93.5, the x of the dot.
  return (
    <Svg width={155} height={155} viewBox="0 0 155 155" fill="none" {...props}>
      <Disc height={155} />
      <Shaded
        shade="dark"
        from={[0, 106.7]}
        to={[0, 99.8]}
        d="M67.2 99.8h16.6a8.3 6.9 0 0 1-16.6 0Z"
      />
      <Image
        href={require('./images/bellShadow.png')}
        x={49.8008}
        y={46.9396}
        width={51.9689}
        height={55.3003}
        preserveAspectRatio="none"
      />
      <Shaded
        shade="dark"
        from={[0, 99.8]}
        to={[0, 48.3]}
        d="M75.7 48.3c2.4 0 4.2 1.8 4.2 4.1v1c8.1 2.2 13.4 9.2 13.4 17.8v15.5c0 1.2.4 2.2 1.3 3l4.1 4c2.2 2.2 1.2 6.1-2.4 6.1H55.1c-3.6 0-4.6-3.9-2.4-6.1l4.1-4c.9-.8 1.3-1.8 1.3-3V71.2c0-8.6 5.3-15.6 13.4-17.8v-1c0-2.3 1.8-4.1 4.2-4.1Z"
      />
      <Image
        href={require('./images/badgeShadow.png')}
        x={81.3374}
        y={50.4929}
        width={23.4304}
        height={23.4304}
        preserveAspectRatio="none"
      />
      <Shaded shade="shadow" from={[0, 51.8]} to={[0, 71.6]} d={dot(93.5, 61.7, 9.9)} />
      <Path fill="white" d="M92.575 56.8h1.85v7.1h-1.85Zm0 8.4h1.85V67h-1.85Z" />
    </Svg>
  );
}
