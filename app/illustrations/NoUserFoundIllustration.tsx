/*
 * Builds a landscape from back to front and puts a person with binoculars in it. A tinted circle,
 * the clouds and a ridge come before the ground, and a further shade over the ground comes before
 * the person. The binoculars are painted last, over the face and the raised hand. The caller's
 * props pass through to the scene as `given`.
 */
import { G, Path, type SvgProps } from 'react-native-svg';

import { DiscScene } from './parts/DiscScene';
import { GreyPerson } from './parts/GreyPerson';
import { Clouds, Ground, smallCloud } from './parts/Landscape';
import { limb } from './parts/limb';
import { Shaded } from './parts/Shaded';
import { dot } from './parts/shapes';

/** Somebody looks through binoculars over an empty plain. */
export function NoUserFoundIllustration(props: SvgProps) {
  // The ridge's steps add up to the full width, 14 + 9 + 16 + ... + 19 = 157, so a changed step
  // needs another to make up for it or the right edge shows a gap. The three paths of the
  // binoculars use scene coordinates, not the person's: the arm ends at (57.5, 72.5), just under
  // the barrel. Whoever moves the person must move these paths, left and right by the same amount.
  return (
    <DiscScene size={157} given={props}>
      <Shaded
        shade={[
          [0, '#768095'],
          [1, '#B9BFC8', 0],
        ]}
        from={[0, 32]}
        to={[0, 61]}
        opacity={0.3}
        d={dot(102, 48, 16)}
      />
      <G transform="translate(62 38)">
        <Shaded shade="mist" from={[0, 0]} to={[0, 7]} opacity={0.8} d={smallCloud} />
      </G>
      <Clouds />
      <Shaded
        shade={[
          [0, '#A0AEC0'],
          [1, '#A0AEC0', 0],
        ]}
        from={[0, 70]}
        to={[0, 96]}
        opacity={0.3}
        d="M0 80l14-5 9 4 16-9 13 8 10-4 14 6 15-9 12 7 9-4 14 8 12-6 19 7v22H0Z"
      />
      <Ground />
      <Shaded
        shade={[
          [0, '#718096'],
          [0.857, '#718096', 0.1424],
          [1, '#718096', 0],
        ]}
        from={[0, 63]}
        to={[0, 151]}
        opacity={0.6}
        d="M0 118h104v39H0Z"
      />
      <GreyPerson
        left={34}
        right={60}
        skin={
          limb([
            [51, 81, 2.2],
            [60.5, 83, 1.9],
            [57.5, 72.5, 1.5],
          ]) + 'M44 72h5v7h-5ZM48 64.5h3.8l.9 3.5-.5 3.5c-.3 1.5-1.5 2.5-4 2.5Z'
        }
        shoes="M37.8 115.5h5.2l1.5 3.5h-8c-.2-1.5.3-2.7 1.3-3.5Zm10.7 0h5.2l3.8 2c.5.5.5 1.5 0 1.5h-9Z"
        hair="M40.3 68c0-4 2.2-6.5 5.8-6.5 3.5 0 5.9 2 6 4.5-1.5.8-2.3 1.2-2.3 2.5-1.5-.7-2.8.8-2 2.3.3.6.9.9 1.4.8-.3 2.1-1.5 3.2-3.5 3.2-3.5 0-5.4-2.8-5.4-6.8Z"
        trousers="M39 94.5h13.5c1.5 7.5 2 15 1.7 22h-5.5L46.3 102.5l-2.8 14h-6.2c-.4-7.5.2-15 1.7-22Z"
        shirt="M43 77c2.3 1 4.5 1 6.8 0 3.2 0 5.7 1.3 8.5 3.3l-1.6 5-4.2-.5.5 11.2c-4.7 1-9.7 1-14.3 0l.2-9-3.2.2c-.7-5.7 2.3-10 7.3-10.2Z"
      />
      <Path fill="#4A5568" d="m52.5 66.8 3-.8.8 3.8-3 .6Z" />
      <Shaded
        shade={[
          [0, '#A0AEC0'],
          [1, '#718096'],
        ]}
        from={[65, 65]}
        to={[55, 68]}
        d="m55 65.3 8.5-2.6 1.8 5.3-8.5 2.7c-.9.2-2.7-5.1-1.8-5.4Z"
      />
      <Path fill="#4A5568" d="m63 62.5 1.5-.4 2 6-1.5.5Z" />
    </DiscScene>
  );
}
