/*
 * Draws four coloured tiles with just the outer corners rounded; two sides of 8.44 and a gap of
 * 1.12 make up the 18 of the box.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export function MicrosoftIcon(props: SvgProps) {
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" fill="none" {...props}>
      <Path fill="#F44336" d="M8.44 8.44H0V.56A.56.56 0 0 1 .56 0h7.88v8.44Z" />
      <Path fill="#4CAF50" d="M18 8.44H9.56V0h7.88a.56.56 0 0 1 .56.56v7.88Z" />
      <Path fill="#2196F3" d="M8.44 18H.56a.56.56 0 0 1-.56-.56V9.56h8.44V18Z" />
      <Path fill="#FFC107" d="M17.44 18H9.56V9.56H18v7.88a.56.56 0 0 1-.56.56Z" />
    </Svg>
  );
}
