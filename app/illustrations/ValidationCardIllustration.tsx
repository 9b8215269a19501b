/*
 * Puts a presenter with a board on a card's ground. The dark shape is painted before the board
 * within the same group, so it stays behind it and scales along with it.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { BoardPresenter } from './parts/BoardPresenter';
import { CardGround } from './parts/CardGround';
import { dot } from './parts/shapes';

/** A bearded worker presents a board with the product's symbol and five icons. */
export function ValidationCardIllustration(props: SvgProps) {
  // The container sets the size. Since the viewBox begins at x 20, content left of that is not in
  // view.
  return (
    <Svg width="100%" height="100%" viewBox="20 0 280 130" fill="none" {...props}>
      <CardGround large="#FFEDB2" small="#B2F5EA" />
      <G transform="translate(-3.7 11.5) scale(.81)">
        <Path fill="#243747" opacity={0.16} d="M87 14.5 85.3 56.5l50 0V50Z" />
        <BoardPresenter paper="#F7FAFC" />
      </G>
      <Path fill="#B6DAFD" d={dot(73, 17, 1.6)} />
      <Path fill="#E4344F" d={dot(99, 15, 1.2)} />
      <Path fill="#167DEC" d={dot(82, 66, 1.2)} />
      <Path fill="#FFB636" d={dot(101, 69, 1.8)} />
    </Svg>
  );
}
