import { Svg, type SvgProps } from 'react-native-svg';

import { ProductSymbol } from './parts/ProductSymbol';

/** The name of the drawing language, which saved copies of the drawing need. */
const namespace = { xmlns: 'http://www.w3.org/2000/svg' };

/** The product's symbol for a dark ground; it fills the box of its parent. */
export function IsotypeLogo(props: SvgProps) {
  return (
    <Svg
      {...namespace}
      width="100%"
      height="100%"
      viewBox="0 0 39.490101 40"
      fill="none"
      {...props}
    >
      <ProductSymbol upper="#3279c7" lower="#fbfbfb" />
    </Svg>
  );
}

IsotypeLogo.width = 39.49;
IsotypeLogo.height = 40;
IsotypeLogo.propTypes = {};
IsotypeLogo.defaultProps = {};
