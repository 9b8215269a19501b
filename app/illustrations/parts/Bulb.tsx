/*
 * Draws a bulb from translucent paths laid over each other, so the tone of its glass depends on
 * the overlaps and on what lies behind it. The outline of the glass is exported on its own, which
 * lets another drawing fill the same shape differently. The opacities are fixed here, so a set of
 * colours changes the hues but not how strongly a layer shows.
 */
import { G, Path } from 'react-native-svg';

/** A light bulb standing on its base, 20 wide; the base adds 6.4 to the height of the glass. */
export const bulbGlass =
  'M10 0a10 10 0 0 1 7 17.1c-1.6 1.6-2.7 2.7-3 4.9H6c-.3-2.2-1.4-3.3-3-4.9A10 10 0 0 1 10 0Z';

export interface BulbColors {
  /**
   * Fills the glass at an opacity of only 0.04, so a change here hardly shows.
   */
  glow: string;
  glass: string;
  core: string;
  wire: string;
  filament: string;
  glint: string;
  base: string;
  band: string;
}

const vivid: BulbColors = {
  glow: '#0196F2',
  glass: '#0381FF',
  core: '#5FB7FF',
  wire: '#88B8FC',
  filament: '#004182',
  glint: '#A6DBFF',
  base: '#35455B',
  band: '#49596B',
};

interface Props {
  /**
   * Replaces the default set as a whole; the two are not merged.
   */
  colors?: BulbColors;
  /** Places the bulb, which is 20 wide and 28.4 high, in the picture. */
  transform?: string;
}

/** A coloured light bulb of translucent glass. */
export function Bulb({ colors = vivid, transform }: Props) {
  // The core lies over the filament and the tips of the wires and dims them. The base comes later,
  // from y 21.6, and hides the lower edge of the glass at y 22.
  return (
    <G transform={transform}>
      <Path fill={colors.glow} opacity={0.04} d={bulbGlass} />
      <Path fill={colors.glass} opacity={0.25} d={bulbGlass} />
      <Path
        fill={colors.glass}
        opacity={0.49}
        d="M17 2.9a10 10 0 0 1 0 14.2c-1.6 1.6-2.7 2.7-3 4.9H6c-.3-2.2-1.4-3.3-3-4.9A10 10 0 0 1 .9 14C8 17 17 12 17 2.9Z"
      />
      <Path fill={colors.wire} d="m7.4 22-1-9.4.9-.1 1 9.5h-.9Zm5.2 0 1-9.4-.9-.1-1 9.5h.9Z" />
      <Path
        fill={colors.filament}
        d="m6.3 13.1-.5-.9 2.4-2.4 1.7 1.8 1.8-1.8 2.5 2.4-.5.9-2-1.8-1.8 1.8-1.7-1.8-1.9 1.8Z"
      />
      <Path
        fill={colors.core}
        opacity={0.64}
        d="M10 1.4c4.8 0 8.4 3.6 8.4 8 0 4-3.6 5.6-8.4 5.6s-8.4-1.6-8.4-5.6c0-4.4 3.6-8 8.4-8Z"
      />
      <Path
        fill={colors.glint}
        d="M2.7 9.3c0-3.2 1.7-5.7 4.5-6.7l.5 1.2C5.5 4.7 4.2 6.7 4.1 9.3H2.7Z"
      />
      <Path fill={colors.glint} d="M2.9 10.8h1.4l.4 1.7-1.3.4-.5-2.1Z" />
      <Path
        fill={colors.base}
        d="M5.5 21.6h9c.5 0 .5 1 0 1v3c0 .6-.3 1-.8 1.2l-2 .7c-.3.6-.8.9-1.7.9s-1.4-.3-1.7-.9l-2-.7a1.3 1.3 0 0 1-.8-1.2v-3c-.5 0-.5-1 0-1Z"
      />
      <Path fill={colors.band} d="m5.5 23.5 9-.6v1l-9 .6v-1Zm0 2 9-.6v1l-8.5.6-.5-1Z" />
    </G>
  );
}
