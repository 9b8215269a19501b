/*
 * Scatters three prints of falling size over a disc, the smallest on top. Print draws one of them
 * around the origin at a fixed size, then moves, turns and scales it into place. The set is
 * clipped to a rectangle whose id comes from a hook.
 */
import { ClipPath, Defs, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

import { useDrawingId } from './parts/Canvas';
import { Shaded } from './parts/Shaded';
import { dot, ring } from './parts/shapes';

/** Three prints that lie scattered on a disc. */
export function UploadMediaIllustration(props: SvgProps) {
  // Definition and reference must use this same id, or the clip is lost. It spans x 35 to 120 and
  // y 42 to 114, and the disc lies outside the clipped group.
  const id = useDrawingId('prints');
  return (
    <Svg width={156} height={156} viewBox="0 0 156 156" fill="none" {...props}>
      <Defs>
        <ClipPath id={id}>
          <Rect x={35} y={42} width={85} height={72} />
        </ClipPath>
      </Defs>
      <G opacity={0.9}>
        <Shaded shade="backdrop" from={[0, 0]} to={[0, 156]} d={dot(78, 78, 78)} />
      </G>
      <G clipPath={`url(#${id})`}>
        <Print x={65.2} y={72.2} size={50} turn={-18} shade="shadow" from={[0, 0]} to={[0, 1]} />
        <Print x={99} y={80} size={39} turn={0} shade="lightCloth" from={[0, 1]} to={[1, 0]} />
        <Print x={79} y={98} size={26} turn={-20} shade="clothing" from={[0, 0]} to={[1, 0]} />
      </G>
    </Svg>
  );
}

interface PrintProps {
  /** Its middle. */
  x: number;
  y: number;
  /**
   * Side of the mat in units of the drawing. It scales everything in the print, so 39 gives 0.78
   * and rounds the corners by 2.34 instead of 3.
   */
  size: number;
  /**
   * In degrees, clockwise when positive, about the print's middle.
   */
  turn: number;
  shade: 'shadow' | 'lightCloth' | 'clothing';
  /** Where the picture's colour begins and ends, as parts of its side. */
  from: [x: number, y: number];
  to: [x: number, y: number];
}

/** Drawn 50 wide around the origin: the mat, the picture, and the sign for an image in it. */
function Print({ x, y, size, turn, shade, from, to }: PrintProps) {
  // Maps 0 to 1 onto the picture's own span of -21 to 21, so [0, 1] becomes [-21, 21], the lower
  // left corner. The result is in local units and turns with the print.
  const at = ([across, down]: [number, number]) => [across * 42 - 21, down * 42 - 21] as const;
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${size / 50})`}>
      <Shaded
        shade="mist"
        from={[0, -25]}
        to={[0, 25]}
        opacity={0.8}
        d="M-22-25h44a3 3 0 0 1 3 3v44a3 3 0 0 1-3 3h-44a3 3 0 0 1-3-3v-44a3 3 0 0 1 3-3Z"
      />
      <Shaded shade={shade} from={at(from)} to={at(to)} d="M-21-21h42v42h-42Z" />
      <Path
        fill="white"
        opacity={0.47}
        d="M-17 16L-7 1.5a2 2 0 0 1 3.3 0L2 9.6l4.4-5a2 2 0 0 1 3 .1L17.5 16a1 1 0 0 1-.9 1.6h-32.8A1 1 0 0 1-17 16ZM-13.6 15.2h27L8 7.6 3.3 13a1.4 1.4 0 0 1-2.2-.1L-5.4 3.9Z"
      />
      <Path fill="white" opacity={0.47} d={ring(6.5, -9, 5, 2.2)} />
    </G>
  );
}
