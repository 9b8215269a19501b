/*
 * Draws white line art without a ground of its own: a circle, whose 4-wide stroke at radius 76
 * just reaches the edge of the 156 box, and one path joined from three strings. That path has the
 * nonzero fill rule, so a hole stays open because it runs against its outline.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { ring } from './parts/shapes';

/** Two stacked photos in a ring, white on a dark ground. */
export function AddMediaIllustration(props: SvgProps) {
  return (
    <Svg width={156} height={156} viewBox="0 0 156 156" fill="none" {...props}>
      <G opacity={0.9}>
        <Path stroke="white" strokeWidth={4} d="M78 2a76 76 0 1 1 0 152a76 76 0 1 1 0-152Z" />
      </G>
      <Path fill="white" d={FRONT_FRAME + BACK_FRAME + HILLS} />
      <Path fill="white" d={ring(78.7, 76.4, 7, 3.7)} />
    </Svg>
  );
}

// An outline clockwise and its hole the other way round.
const FRONT_FRAME =
  'M52 61.2h43.5a7 7 0 0 1 7 7v32.2a7 7 0 0 1-7 7H52a7 7 0 0 1-7-7V68.2a7 7 0 0 1 7-7Z' +
  'M52 64.9a3.3 3.3 0 0 0-3.3 3.3v32.2a3.3 3.3 0 0 0 3.3 3.3h43.5a3.3 3.3 0 0 0 3.3-3.3V68.2a3.3 3.3 0 0 0-3.3-3.3Z';
/**
 * Begins on the front frame's top edge, y 61.2, and ends at its right edge, x 102.5, so just the
 * part that sticks out is drawn.
 */
const BACK_FRAME =
  'M54 61.2l.8-6.1a7 7 0 0 1 7.8-6.1l43 4.9a7 7 0 0 1 6.1 7.7l-3.6 32.3a7 7 0 0 1-5.6 6.1v-3.9a3.3 3.3 0 0 0 1.9-2.6l3.6-32.3a3.3 3.3 0 0 0-2.9-3.6l-43-4.9a3.3 3.3 0 0 0-3.6 2.9l-.6 5.6Z';
/**
 * Reaches from x 47 to 100.6, into both sides of the front frame, so that no gap shows.
 */
const HILLS =
  'M47 94.3l13.4-9.9a6 6 0 0 1 7.2.1l11 8.6a2.5 2.5 0 0 0 3 .1l19-12v4.4L84 96.2a6.2 6.2 0 0 1-7.6-.3L65.4 87.4a2.3 2.3 0 0 0-2.8 0L47 98.9Z';
