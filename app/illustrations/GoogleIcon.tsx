/*
 * Draws a letter G from four coloured pieces that share their seams: red and yellow meet between
 * 1.05 4.77 and 4.28 6.49, so moving a corner of one piece would open a gap unless its neighbour
 * follows.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function GoogleIcon(props: SvgProps) {
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" fill="none" {...props}>
      <Path
        fill="#F14336"
        d="M14.9 2.21A9 9 0 0 0 1.05 4.77l3.23 1.72A5.35 5.35 0 0 1 12.4 4.87l2.5-2.66Z"
      />
      <Path
        fill="#FBBB00"
        d="M1.05 4.77a9 9 0 0 0 0 8.46l3.23-1.72a5.35 5.35 0 0 1 0-5.02L1.05 4.77Z"
      />
      <Path
        fill="#28B446"
        d="M1.05 13.23A9 9 0 0 0 15 15.7l-2.83-2.3a5.35 5.35 0 0 1-7.89-1.89l-3.23 1.72Z"
      />
      <Path
        fill="#518EF8"
        d="M17.85 7.35H9.2v3.6h4.76a5.35 5.35 0 0 1-1.9 2.55L15 15.7a9 9 0 0 0 2.85-8.35Z"
      />
    </Svg>
  );
}
