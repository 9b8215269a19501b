import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { SYMBOL } from './parts/ProductSymbol';

/** The product's symbol for a dark ground; it fills the box of its parent. */
export function IsotypeLogo(props: SvgProps) {
  return (
    <Svg
      xmlns="http://www.w3.org/2000/svg"
      width="100%"
      height="100%"
      viewBox="0 0 39.490101 40"
      fill="none"
      {...props}
    >
      <G fillRule="evenodd" clipRule="evenodd">
        <Path fill="#3279c7" d={SYMBOL.upper} />
        <Path fill="#fbfbfb" d={SYMBOL.lower} />
      </G>
    </Svg>
  );
}

IsotypeLogo.width = 39.49;
IsotypeLogo.height = 40;
IsotypeLogo.propTypes = {};
IsotypeLogo.defaultProps = {};
