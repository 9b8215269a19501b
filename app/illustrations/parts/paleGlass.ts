import type { BulbColors } from './Bulb';

/** The bulb as it floats over the dark ground of the welcome screen. */
export const paleGlass: BulbColors = {
  glow: '#408FCD',
  glass: '#4479BD',
  core: '#72B3E2',
  wire: '#90B6E0',
  filament: '#1B4481',
  glint: '#ABDAF5',
  base: '#37465B',
  band: '#4A5A6B',
};
