/*
 * Draws the symbol with the wordmark 49 to its right, one path for each letter, with the path data
 * as React key.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { ProductSymbol } from './parts/ProductSymbol';
import { wordmark } from './parts/wordmark';

export function HeaderLogo(props: SvgProps) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 142 40" fill="none" {...props}>
      <ProductSymbol upper="#167DEC" lower="#FBFBFB" />
      <G fill="#FBFBFB" fillRule="evenodd" clipRule="evenodd" transform="translate(49 8)">
        {wordmark.map((letter) => (
          <Path key={letter} d={letter} />
        ))}
      </G>
    </Svg>
  );
}

// The size in the drawing's own units, equal to the viewBox; the element itself asks for 100% of
// its parent.
HeaderLogo.width = 142;
HeaderLogo.height = 40;
HeaderLogo.propTypes = {};
HeaderLogo.defaultProps = {};
