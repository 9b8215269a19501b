import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { BoardPresenter } from './parts/BoardPresenter';
import { Bulb } from './parts/Bulb';
import { Veil } from './parts/Veil';

/** A worker approves the idea on a board: a light bulb amid what it takes. */
export function IdeaFromFindingIllustration(props: SvgProps) {
  return (
    <Svg width={147} height={128} viewBox="0 0 147 128" fill="none" {...props}>
      <Path
        fill="#DFF5FE"
        d="M0 66C0 36 18 30 36 20 54 9 66 1 90 1c32 0 56 24 56 56 0 36-24 66-64 68-24 1-42-1-58-9C8 108 0 90 0 66Z"
      />
      <Path
        fill="#B5E6FB"
        d="M3 84c12-10 22-22 38-20 20 2 26 20 46 20 22 0 38-12 58-18-4 34-26 57-63 59-24 1-42-1-58-9C12 110 5 98 3 84Z"
      />
      <G transform="translate(-3.4 -10.6) scale(1.06)">
        <Veil opacity={0.4} fill="#243747" d="M86.4 15.3 137 15.4 134.8 56.4 84.9 57.1Z" />
        <BoardPresenter isOpen beard={false} paper="white" ink="#20363B" />
        <Bulb transform="translate(106.3 26.4) scale(.52)" />
      </G>
    </Svg>
  );
}
