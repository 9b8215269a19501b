import { G, Svg, type SvgProps } from 'react-native-svg';

import { BoardPresenter } from './parts/BoardPresenter';
import { Bulb } from './parts/Bulb';
import { FindingGround } from './parts/FindingGround';
import { Veil } from './parts/Veil';

/** A worker approves the idea on a board: a light bulb amid what it takes. */
export function IdeaFromFindingIllustration(props: SvgProps) {
  return (
    <Svg width={147} height={128} viewBox="0 0 147 128" fill="none" {...props}>
      <FindingGround />
      <G transform="translate(-3.4 -10.6) scale(1.06)">
        <Veil opacity={0.4} fill="#243747" d="M86.4 15.3 137 15.4 134.8 56.4 84.9 57.1Z" />
        <BoardPresenter isOpen beard={false} paper="white" ink="#20363B" />
        <Bulb transform="translate(106.3 26.4) scale(.52)" />
      </G>
    </Svg>
  );
}
