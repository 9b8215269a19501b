import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Svg, type SvgProps } from 'react-native-svg';

import { useDrawingId } from './Canvas';
import { Disc } from './Disc';

interface Props {
  size: number;
  /** What the caller of the picture gives; it wins over the picture's own values. */
  given: SvgProps;
  children: ReactNode;
}

/** The root of an empty state's picture: a scene that is cut at the edge of its disc. */
export function DiscScene({ size, given, children }: Props) {
  const id = useDrawingId('disc');
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none" {...given}>
      <Defs>
        <ClipPath id={id}>
          <Circle cx={size / 2} cy={size / 2} r={size / 2} />
        </ClipPath>
      </Defs>
      <Disc height={size} />
      <G clipPath={`url(#${id})`}>{children}</G>
    </Svg>
  );
}
