import { useId, type ReactNode } from 'react';
import { ClipPath, Defs, G, Rect, Svg, type SvgProps } from 'react-native-svg';

type Props = {
  width: number;
  height: number;
  /** Where the picture ends, when not at the foot of its canvas. */
  end?: number;
  /** What the caller of the picture gives; it wins over the picture's own values. */
  given: SvgProps;
  children: ReactNode;
};

/** The root of a picture that is as large as its canvas and never paints beyond it. */
export function Canvas({ width, height, end = height, given, children }: Props) {
  const id = useDrawingId('clip0');
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none" {...given}>
      <G clipPath={`url(#${id})`}>{children}</G>
      <Defs>
        <ClipPath id={id}>
          <Rect width={width} height={end} fill="white" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

/** A browser looks ids up in the whole page, so each drawn picture needs its own. */
export function useDrawingId(name: string): string {
  return name + useId().replace(/\W/g, '');
}
