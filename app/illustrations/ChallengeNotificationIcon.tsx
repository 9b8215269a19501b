/*
 * Draws a white crosshair with an open middle; the inner circle runs against the outline, without
 * which the nonzero rule would fill the hole.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function ChallengeNotificationIcon(props: SvgProps) {
  return (
    <Svg width={22} height={22} viewBox="0 0 22 22" fill="none" {...props}>
      <Path
        fill="white"
        d="M12 0v2.81A8.25 8.25 0 0 1 19.19 10H22v2h-2.81A8.25 8.25 0 0 1 12 19.19V22h-2v-2.81A8.25 8.25 0 0 1 2.81 12H0v-2h2.81A8.25 8.25 0 0 1 10 2.81V0h2Zm5.25 11a6.25 6.25 0 1 0-12.5 0 6.25 6.25 0 0 0 12.5 0Z"
      />
    </Svg>
  );
}
