/*
 * Draws a grey panel with a picture sign in a white ring at its centre. The ring is inset by 1.5,
 * half its stroke, so it ends flush with the disc of 60, and the even-odd rule cuts the hills out
 * of the sign.
 */
import { Path, Rect, Svg, type SvgProps } from 'react-native-svg';

/** Takes the place of a picture that is missing or can't be loaded. */
export function ImagePlaceholderIllustration(props: SvgProps) {
  return (
    <Svg width={800} height={216} viewBox="0 0 800 216" fill="none" {...props}>
      <Rect width={800} height={216} fill="#E2E8F0" />
      <Rect x={370} y={78} width={60} height={60} rx={30} fill="#CBD5E0" />
      <Rect x={371.5} y={79.5} width={57} height={57} rx={28.5} stroke="white" strokeWidth={3} />
      <Path
        fill="white"
        fillRule="evenodd"
        d="M393 99h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14c0-1.1.9-2 2-2Zm0 15h14l-4.5-6-3.5 4.5-2.5-3-3.5 4.5Z"
      />
    </Svg>
  );
}
