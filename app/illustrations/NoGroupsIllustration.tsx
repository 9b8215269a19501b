/*
 * Sets a standing person in front of a bookcase on a disc scene. The caller's props go on whole as
 * `given`, so nothing is spread here. Ground, bookcase and person are painted in that order, which
 * puts the person in front wherever they overlap. The module constants work out the corners of the
 * shelf openings once, at load, and Bookcase turns them into paths.
 */
import { G, Path, type SvgProps } from 'react-native-svg';

import { DiscScene } from './parts/DiscScene';
import { GreyPerson } from './parts/GreyPerson';
import { Ground } from './parts/Landscape';
import { limb } from './parts/limb';
import { Shaded } from './parts/Shaded';
import { questionMark } from './parts/shapes';

/** A man looks at an empty set of shelves. */
export function NoGroupsIllustration(props: SvgProps) {
  // The shapes use scene coordinates, and left and right sit close to the figure's outer edges:
  // the left sleeve reaches about 45.6 and the shirt's right side 61.1. Move them together with
  // the shapes.
  return (
    <DiscScene size={156} given={props}>
      <Ground />
      <Bookcase />
      <GreyPerson
        left={45.5}
        right={61.6}
        skin={
          'M51 67.5h4.3v6H51ZM54 60.5l3.7-.4 1.2 2.9-.2 2.3c-.7 2-2.2 2.8-4.4 2.5Z' +
          limb([
            [47.8, 82, 1.3],
            [46.9, 88, 1.1],
            [47.6, 94, 1.1],
          ]) +
          limb([
            [59.4, 82, 1.3],
            [60.5, 88, 1.1],
            [60.2, 94, 1.1],
          ])
        }
        shoes="M47.8 107.8h4.7l.8 3.2h-6.6c-.1-1.3.3-2.5 1.1-3.2Zm7 0h4.2l2.3 1.7c.5.4.4 1.5-.2 1.5h-6.3Z"
        hair="M48.3 64.3c-.3-3.4 1.7-5.7 4.8-5.7 2.5 0 4.5 1.2 4.9 2.7-1.4.2-2.2.7-2.4 1.8-1.2-.4-2.1.7-1.6 1.8.3.5.7.7 1.1.7-.5 1.9-1.6 3-3.1 3-2.2 0-3.5-1.9-3.7-4.3Z"
        trousers="M48.6 89h9.9c.9 6.5 1.1 13.3.5 19.8h-4.2L53.3 95l-1.3 13.8h-4.4c-.6-6.5-.1-13.3 1-19.8Z"
        shirt="M50.5 72c1.7.8 3.5.8 5.2 0 2.5.3 4 1.9 4.4 4.4l1 7.2-3.1.6v6c-3.2.8-6.3.8-9.5 0l.1-6-3-.4.6-7.4c.4-2.5 1.9-4.1 4.3-4.4Z"
      />
    </DiscScene>
  );
}

/**
 * Each opening is 10.33 wide with a 2 wide upright after it: 2 + 10.33 + 2 = 14.33. The last one
 * ends at 37 and leaves 2 of the 39 wide front.
 */
const columns = [2, 14.33, 26.67];
/**
 * The same sum downwards with openings 16.17 high: 2 + 16.17 + 2 = 20.17. The last ends at 54.5
 * and leaves 2 of 56.5.
 */
const rows = [2, 20.17, 38.33];
/**
 * Holds nine bare moves such as "M14.33 20.17". Relative commands are appended to them, so one
 * corner serves both the opening and the wedge at its foot.
 */
const compartments = rows.flatMap((y) => columns.map((x) => `M${x} ${y}`));

/**
 * The matrix turns (x, y) into (x + 59, y + x / 2 + 43). The front's upper right corner (39, 0)
 * thus lands on (98, 62.5), just where the side panel starts, so a new matrix or width needs new
 * top and side paths. The question marks use x as their key, so no two may share an x.
 */
function Bookcase() {
  return (
    <>
      <Shaded shade="midTone" from={[59, 0]} to={[110, 0]} d="M59 43l12-6 39 19.5-12 6Z" />
      <Shaded
        shade={[
          [0, '#A0AEC0'],
          [0.2427, '#9AA8BA'],
          [0.5946, '#8997AB'],
          [1, '#718096'],
        ]}
        from={[0, 56]}
        to={[0, 119]}
        d="M98 62.5l12-6V113l-12 6Z"
      />
      {/* The front is drawn upright and slanted as a whole. */}
      <G transform="matrix(1 .5 0 1 59 43)">
        <Path fill="#C3C4DE" d="M0 0h39v56.5H0Z" />
        <Path fill="#D4DCE5" d="M12.33 0h2v56.5h-2Zm12.33 0h2v56.5h-2Z" />
        <Shaded
          shade="backdrop"
          from={[39, 40]}
          to={[0, 18]}
          d="M2 18.17h35v2H2Zm0 18.17h35v2H2Z"
        />
        <Shaded
          shade="dark"
          from={[0, 0]}
          to={[39, 0]}
          d={compartments.map((corner) => `${corner}h10.33v16.17h-10.33Z`).join('')}
        />
        <Shaded
          shade="midTone"
          from={[39, 0]}
          to={[0, 0]}
          d={compartments.map((corner) => `${corner}m0 16.17 6-6h4.33v6Z`).join('')}
        />
        {[
          [4.4, 4],
          [29, 4],
          [16.7, 22.2],
        ].map(([x, y]) => (
          <G key={x} transform={`translate(${x} ${y}) scale(.41)`}>
            <Shaded shade="mist" from={[0, 0]} to={[0, 24.4]} d={questionMark} />
          </G>
        ))}
      </G>
    </>
  );
}
