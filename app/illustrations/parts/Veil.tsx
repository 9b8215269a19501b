import { G, Path } from 'react-native-svg';

/** A translucent shape that shows at the square of its `opacity`: 0.4 shows at 0.16. */
export function Veil({ opacity, fill, d }: { opacity: number; fill: string; d: string }) {
  return (
    <G opacity={opacity}>
      <Path opacity={opacity} fill={fill} d={d} />
    </G>
  );
}
