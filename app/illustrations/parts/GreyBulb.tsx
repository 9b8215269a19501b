import { G } from 'react-native-svg';

import { bulbGlass } from './Bulb';
import { Shaded } from './Shaded';
import { line, ring } from './shapes';

interface Props {
  /** The light comes from the right instead of from above. */
  sideLit?: boolean;
  /** Places the bulb, which is 20 wide and 28.4 high, in the picture. */
  transform: string;
}

/** The glass of a giant grey light bulb and the filament in it. */
export function GreyGlass({ sideLit, transform }: Props) {
  return (
    <G transform={transform}>
      <Shaded
        shade="midTone"
        from={sideLit ? [0, 0] : [0, 18]}
        to={sideLit ? [20, 0] : [0, 0]}
        d={bulbGlass}
      />
      <Shaded shade="mist" from={[0, 9]} to={[0, 22]} opacity={0.64} d={filament} />
    </G>
  );
}

const filament =
  line(0.45, [7.8, 22], [6.2, 11.8]) +
  line(0.45, [12.2, 22], [13.8, 11.8]) +
  ring(7.6, 11, 1.6, 0.45) +
  ring(10, 11, 1.6, 0.45) +
  ring(12.4, 11, 1.6, 0.45);

/** Its screw base. */
export function GreyBase({ sideLit, transform }: Props) {
  return (
    <G transform={transform}>
      <Shaded
        shade={sideLit ? 'shadow' : 'backdrop'}
        from={sideLit ? [6, 0] : [0, 28.4]}
        to={sideLit ? [14, 0] : [0, 22]}
        d="M6 22h8v3.3c0 1.2-1 2.2-2.3 2.7-.9.4-2.5.4-3.4 0C7 27.5 6 26.5 6 25.3V22Z"
      />
      <Shaded
        shade="dark"
        from={[14.6, 0]}
        to={[5.4, 0]}
        d={
          'M5.8 21.5h8.4c.6 0 .6 1.2 0 1.2H5.8c-.6 0-.6-1.2 0-1.2Z' +
          line(0.45, [6.5, 24], [9.3, 24]) +
          line(0.45, [10.5, 24], [13.5, 24]) +
          line(0.45, [6.9, 25.4], [10, 25.4]) +
          line(0.45, [11.2, 25.4], [13.1, 25.4]) +
          line(0.45, [8, 26.8], [12, 26.8])
        }
      />
    </G>
  );
}
