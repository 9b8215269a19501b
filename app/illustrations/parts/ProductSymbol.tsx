import { G, Path } from 'react-native-svg';

import { lowerArc, upperArc } from './arcs';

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
      <Path fill={upper} d={upperArc} />
      <Path fill={lower} d={lowerArc} />
    </G>
  );
}
