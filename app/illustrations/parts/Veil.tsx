import { Path } from 'react-native-svg';

/**
 * A translucent shape that shows at the square of its `opacity`: 0.4 shows at 0.16. Not a translucent
 * group around a translucent shape: a browser tints the whole rectangle around such a group.
 */
export function Veil({ opacity, fill, d }: { opacity: number; fill: string; d: string }) {
  return <Path fillOpacity={opacity ** 2} fill={fill} d={d} />;
}
