import { G, Path } from 'react-native-svg';

interface Props {
  upper: string;
  lower: string;
  /** Places the symbol, which is 39.49 wide and 40 high, in the picture. */
  transform?: string;
}

/** The product's symbol: a ring cut into two arcs. */
export function ProductSymbol({ upper, lower, transform }: Props) {
  return (
    <G fillRule="evenodd" clipRule="evenodd" transform={transform}>
      <Path
        fill={upper}
        d="M.76 14.5a19.75 20 0 0 1 38.7 6.62L32 17.5a12.5 12.6 0 0 0-24.59.45L.76 14.5Z"
      />
      <Path
        fill={lower}
        d="M38.73 25.5a19.75 20 0 0 1-38.7-6.62l7.46 3.62a12.5 12.6 0 0 0 24.59-.45l6.65 3.45Z"
      />
    </G>
  );
}
