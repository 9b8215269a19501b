/*
 * Assembles the picture from path strings that are built once, at load. The shapes are flat fills,
 * and the check mark is painted last, over the ring.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

import { dot, line } from './parts/shapes';

/** A check mark in an open ring, and two arrows that say: again next time. */
export function RoutineCompletedIllustration(props: SvgProps) {
  return (
    <Svg width={128} height={114} viewBox="0 0 128 114" fill="none" {...props}>
      <Path fill="#EDEDED" d={OPEN_RING} />
      <Path fill="#FFE0B2" d={UPPER_ARROW + LOWER_ARROW} />
      <Path fill="#1683C6" d="M1.2 58.2l2.3.7L2.4 63 0 62.3Z" />
      <Path fill="#98E9FF" d={DOTS} />
      <Path fill="#F32A00" d="M123.6 78l1.9 2.7-2.6 2L121 79.9Z" />
      <Path fill="#4DB6AC" d={CHECK} />
    </Svg>
  );
}

// Its ends leave room for the arrows.
const OPEN_RING =
  'M117.3 58.1A55.7 56.8 0 1 0 96.1 101.8A24.5 24.5 0 0 1 89.5 95.5A47 47.6 0 1 1 108.6 56.9A24.5 24.5 0 0 1 117.3 58.1Z';
/**
 * Shares its centre (109.6, 81.4) with the lower arrow.
 */
const UPPER_ARROW =
  'M128 81.4A18.4 18.6 0 0 0 92.3 75.1L91.6 75L95.5 83.7L103.8 78.4L99.3 77.6A11 11 0 0 1 120.6 81.4Z';
/**
 * The upper arrow turned by half: opposite points add up to (219.2, 162.8), as in 128 + 91.2.
 * Change both together.
 */
const LOWER_ARROW =
  'M91.2 81.4A18.4 18.6 0 0 0 126.9 87.7L127.6 87.8L123.7 79.1L115.4 84.4L119.9 85.2A11 11 0 0 1 98.6 81.4Z';
const DOTS =
  dot(106.55, 43.95, 2.1) +
  dot(3.65, 36.15, 1) +
  dot(107.45, 19.45, 1) +
  dot(28.15, 89.35, 2.7) +
  dot(109.85, 37.15, 1);
/**
 * The two strokes overlap near (61, 73), which closes the corner.
 */
const CHECK = line(12, [37, 49], [61, 73]) + line(13, [61, 72.7], [103, 22.7]);
