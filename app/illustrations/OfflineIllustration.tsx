/*
 * Draws a wireless sign with a slash through it as one flat path on a disc. The arcs are cut where
 * the slash passes, so the disc shows through the gaps without a mask.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

import { Disc } from './parts/Disc';

/** A crossed-out wireless signal. */
export function OfflineIllustration(props: SvgProps) {
  // Each arc band is 8 thick, as in 55.7 - 47.7. The slash runs at 45 degrees, and moving it means
  // cutting the arcs anew.
  return (
    <Svg width={157} height={157} viewBox="0 0 157 157" fill="none" {...props}>
      <Disc height={157} />
      <Path
        fill="#4A5568"
        d="M38.6 72.2A55.7 55.7 0 0 1 55.4 60.7L61.5 66.8A47.7 47.7 0 0 0 44.3 77.9ZM63.3 57.9A55.7 55.7 0 0 1 117.4 72.2L111.7 77.9A47.7 47.7 0 0 0 70 64.6ZM48.7 82.3A41.5 41.5 0 0 1 66.4 71.7L73.1 78.5A33.5 33.5 0 0 0 54.3 87.9ZM75.6 70.2A41.5 41.5 0 0 1 107.3 82.3L101.7 87.9A33.5 33.5 0 0 0 84.1 78.7ZM58.7 92.3A27.3 27.3 0 0 1 79 84.3L91.6 98A19.3 19.3 0 0 0 64.4 98ZM78 111.6L68.7 102.3A13.1 13.1 0 0 1 87.3 102.3ZM41.9 50.6L46.7 45.8L107.7 106.8L102.9 111.6Z"
      />
    </Svg>
  );
}
