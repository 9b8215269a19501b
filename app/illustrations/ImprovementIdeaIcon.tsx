/*
 * Draws a grey zigzag arrow that climbs to the upper right, as one filled outline.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function ImprovementIdeaIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        fill="#A0AEC0"
        d="m16 6 2.29 2.29-4.88 4.88-4-4L2 16.59 3.41 18l6-6 4 4 6.3-6.29L22 12V6h-6Z"
      />
    </Svg>
  );
}
