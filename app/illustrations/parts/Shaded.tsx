/*
 * Paints one path with a linear gradient that it defines beside it, under an id of its own, so
 * shapes on one page do not take each other's colours. The shade is a key of the table of greys or
 * a list of stops, and both are drawn the same way.
 */
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { useDrawingId } from './Canvas';

/**
 * Offsets run from 0 to 1 and must differ within a list, as each is also the React key. A stop
 * without an opacity is opaque.
 */
type Stops = readonly (readonly [offset: number, color: string, opacity?: number])[];
type Point = readonly [x: number, y: number];

/** The greys of the empty states. */
const shades = {
  backdrop: [
    [0, '#EDF1F5'],
    [0.999, '#CFD5DF'],
  ],
  shadow: [
    [0, '#A4AEBF'],
    [0.1616, '#B0B9C8'],
    [0.7149, '#DBE0E8'],
    [0.9915, '#EEF2F7'],
  ],
  mist: [
    [0, '#EEF2F6'],
    [1, '#EEF2F6', 0],
  ],
  dark: [
    [0.0007, '#A0AEC0'],
    [1, '#4A5568'],
  ],
  clothing: [
    [0, '#718096'],
    [0.354, '#5E6B7F'],
    [0.736, '#505B6E'],
    [1, '#4A5568'],
  ],
  midTone: [
    [0, '#A0AEC0'],
    [0.2673, '#A6B4C5'],
    [0.654, '#B7C2D1'],
    [1, '#CCD5E0'],
  ],
  lightCloth: [
    [0, '#A0AEC0'],
    [0.2751, '#B1BCCB'],
    [0.8302, '#DEE4EB'],
    [0.9915, '#EEF2F7'],
  ],
} satisfies Record<string, Stops>;

interface Props {
  shade: keyof typeof shades | Stops;
  /** Where the shade begins and ends, in the drawing's own coordinates. */
  from: Point;
  to: Point;
  d: string;
  /**
   * Multiplies with the opacity of the stops: "mist" at 0.8 begins at 0.8 and still fades to 0.
   */
  opacity?: number;
}

/** A shape whose colour runs from one point to another. */
export function Shaded({ shade, from, to, d, opacity }: Props) {
  const id = useDrawingId('shade');
  const stops: Stops = typeof shade === 'string' ? shades[shade] : shade;
  return (
    <>
      <Defs>
        <LinearGradient
          id={id}
          x1={from[0]}
          y1={from[1]}
          x2={to[0]}
          y2={to[1]}
          gradientUnits="userSpaceOnUse"
        >
          {stops.map(([offset, color, alpha = 1]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={alpha} />
          ))}
        </LinearGradient>
      </Defs>
      <Path fill={`url(#${id})`} opacity={opacity} d={d} />
    </>
  );
}
