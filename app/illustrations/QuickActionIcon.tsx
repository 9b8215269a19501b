/*
 * Draws a down arrow and an up arrow side by side in one grey path.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function QuickActionIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path fill="#A0AEC0" d="M9 21 5 17h3v-7h2v7h3l-4 4Zm6-18 4 4h-3v7h-2V7h-3l4-4Z" />
    </Svg>
  );
}
