/*
 * Paints a still scene of 156 by 156 units from back to front. The disc lies at the bottom, the
 * larger bubble follows, and the smaller bubble covers the larger one's upper left corner. The
 * question mark and the three dots come after both bubbles, or the bubbles would hide them.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { Disc } from './parts/Disc';
import { Shaded } from './parts/Shaded';
import { dot, questionMark } from './parts/shapes';

/** Two speech bubbles: one waits, the other asks. */
export function NoCommentsIllustration(props: SvgProps) {
  // Caller props are spread after the defaults and win over them, even when a value is undefined.
  // A new width or height only rescales the drawing while the viewBox stays the same.
  return (
    <Svg width={156} height={156} viewBox="0 0 156 156" fill="none" {...props}>
      <Disc height={156} />
      <Shaded
        shade={[
          [0.1708, '#CCD5E0'],
          [0.878, '#A0AEC0'],
        ]}
        from={[0, 63.3]}
        to={[0, 119.8]}
        d="M60.2 63.3H118a8 8 0 0 1 8 8V101a8 8 0 0 1-8 8h-.8l.6 9.2c.1 1.5-1.3 2.1-2.4 1.1L103.5 109H60.2a8 8 0 0 1-8-8V71.3a8 8 0 0 1 8-8Z"
      />
      <Shaded
        shade={[
          [0.00176, '#CCD5E0'],
          [1, '#718096'],
        ]}
        from={[0, 45.6]}
        to={[0, 83.6]}
        d="M36 45.6h37.8a6 6 0 0 1 6 6v18.6a6 6 0 0 1-6 6H45.6l-7.9 6.9c-.9.8-2 .3-1.9-.9l.4-6H36a6 6 0 0 1-6-6V51.6a6 6 0 0 1 6-6Z"
      />
      <G transform="translate(82.3 73.7)">
        <Shaded shade="mist" from={[0, 0]} to={[0, 24.4]} opacity={0.8} d={questionMark} />
      </G>
      <Path
        fill="white"
        opacity={0.64}
        d={dot(47.8, 59.5, 1.87) + dot(54.9, 59.5, 1.87) + dot(62, 59.5, 1.87)}
      />
    </Svg>
  );
}
