import { useId } from 'react';
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import type { ReactNode } from 'react';

interface Props {
  /** The colour of the blob at the upper right. */
  large: string;
  /** The colour of the blob in the lower left corner. */
  small: string;
  transform?: string;
  children?: ReactNode;
}

/** The ground of the home feed's cards: white, with two pale blobs cut at the rounded edge. */
export function CardGround({ large, small, transform, children }: Props) {
  const card = useId();
  return (
    <G transform={transform}>
      <Defs>
        <ClipPath id={card}>
          <Rect width={344} height={140} rx={4} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${card})`}>
        <Rect width={344} height={140} rx={4} fill="white" />
        <Path
          fill={large}
          opacity={0.2}
          d="M155-5c-8 22 4 38 27 42 24 4 28 12 40 30 16 25 47 34 74 24 20-8 38-2 53 8V-5H155Z"
        />
        <Path
          fill={small}
          opacity={0.6}
          d="M-5 78c18-6 33 0 38 14 4 11 13 12 25 16 17 5 27 20 24 37H-5V78Z"
        />
        {children}
      </G>
    </G>
  );
}
