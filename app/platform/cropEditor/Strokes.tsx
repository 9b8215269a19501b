/*
 * Draws strokes as SVG paths. The viewBox has the photo's own size, so paths in photo pixels, and
 * their width with them, scale to the view without conversion.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { Size } from './cropping';
import { type Stroke, strokeWidth } from './drawing';

/** What was drawn, over the photo as it was opened. */
export function Strokes({ size, strokes }: { size: Size; strokes: Stroke[] }) {
  // The index can serve as key because the editor only adds or removes strokes at the end, or
  // clears them.
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox={`0 0 ${size.width} ${size.height}`}>
      {strokes.map(({ colour, path }, i) => (
        <Path
          key={i}
          d={path}
          fill="none"
          stroke={colour}
          strokeWidth={strokeWidth(size)}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}
