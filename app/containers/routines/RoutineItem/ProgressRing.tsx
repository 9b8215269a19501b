import Svg, { Circle } from 'react-native-svg';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

const SIZE = 16;
const WIDTH = 3;
const RADIUS = (SIZE - WIDTH) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

const size = Layout.scalableHeight(SIZE);
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: WIDTH };

/** How much of something is done, as a ring that fills from its foot. */
export function ProgressRing({ percentage }: { percentage: number }) {
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${SIZE} ${SIZE}`} fill="none">
      <Circle {...ring} stroke={Theming.color.ui[300]} />
      <Circle
        {...ring}
        stroke={Theming.color.green[300]}
        strokeDasharray={[(LENGTH * percentage) / 100, LENGTH]}
        transform={`rotate(90 ${ring.cx} ${ring.cy})`}
      />
    </Svg>
  );
}
