/*
 * Draws a grey crosshair with a solid centre as one path, where the even-odd rule leaves the band
 * between radius 7 and radius 3.5 empty.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function ChallengeIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        fill="#A0AEC0"
        fillRule="evenodd"
        d="M13 1v2.06A9 9 0 0 1 20.94 11H23v2h-2.06A9 9 0 0 1 13 20.94V23h-2v-2.06A9 9 0 0 1 3.06 13H1v-2h2.06A9 9 0 0 1 11 3.06V1h2Zm6 11a7 7 0 1 0-14 0 7 7 0 0 0 14 0Zm-3.5 0a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0Z"
      />
    </Svg>
  );
}
