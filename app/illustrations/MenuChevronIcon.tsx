/*
 * Draws a chevron that points right, in a grade of the theme's ui colour, at the size of its
 * parent.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

import { Theming } from 'app/utils/theming';

export function MenuChevronIcon(props: SvgProps) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 8 13" fill="none" {...props}>
      <Path fill={Theming.color.ui[600]} d="M2 .75.59 2.16l4.58 4.59-4.58 4.59L2 12.75l6-6-6-6Z" />
    </Svg>
  );
}

// The viewBox's size, for keeping the proportions of 8 to 13.
MenuChevronIcon.width = 8;
MenuChevronIcon.height = 13;
MenuChevronIcon.propTypes = {};
MenuChevronIcon.defaultProps = {};
