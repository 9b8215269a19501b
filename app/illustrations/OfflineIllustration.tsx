import { Path, Svg, type SvgProps } from 'react-native-svg';

import { Disc } from './parts/Disc';

/** A crossed-out wireless signal. */
export function OfflineIllustration(props: SvgProps) {
  return (
    <Svg width={157} height={157} viewBox="0 0 157 157" fill="none" {...props}>
      <Disc height={157} />
      <Path
        fill="#4A5568"
        d=""
      />
    </Svg>
  );
}
