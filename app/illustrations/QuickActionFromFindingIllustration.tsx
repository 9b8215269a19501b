/*
 * Lays a tinted panel and the board with its presenter over a background. Panel and board share
 * one group, so a change of its transform keeps them aligned.
 */
import { G, Svg, type SvgProps } from 'react-native-svg';

import { BoardPresenter } from './parts/BoardPresenter';
import { FindingGround } from './parts/FindingGround';
import { Veil } from './parts/Veil';

/** A bearded worker approves a board with the product's symbol amid five icons. */
export function QuickActionFromFindingIllustration(props: SvgProps) {
  // The background has its own transform and does not follow that group.
  return (
    <Svg width={161} height={132} viewBox="0 0 161 132" fill="none" {...props}>
      <FindingGround transform="translate(0 -1) scale(1.03 1.05)" />
      <G transform="translate(4.4 -14.7) scale(1.12)">
        <Veil opacity={0.4} fill="#243747" d="M86.4 15.3 137 15.4 135 57 84.9 57.1Z" />
        <BoardPresenter paper="white" />
      </G>
    </Svg>
  );
}
