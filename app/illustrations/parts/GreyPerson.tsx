import { Path } from 'react-native-svg';

import { Shaded } from './Shaded';

interface Props {
  /** Where the person begins at the left and ends at the right. */
  left: number;
  right: number;
  shoes: string;
  skin: string;
  trousers: string;
  hair: string;
  shirt: string;
  skinColor?: string;
}

/** A person of the empty states, lit from the side: outlines of the clothes and of what is bare. */
export function GreyPerson({
  left,
  right,
  shoes,
  skin,
  trousers,
  hair,
  shirt,
  skinColor = 'white',
}: Props) {
  const across = { from: [left, 0], to: [right, 0] } as const;
  return (
    <>
      <Path fill={skinColor} d={skin} />
      <Shaded shade="dark" {...across} d={shoes} />
      <Shaded shade="clothing" {...across} d={trousers + hair} />
      <Shaded shade="lightCloth" {...across} d={shirt} />
    </>
  );
}
