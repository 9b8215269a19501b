import { G, Path, Svg, type SvgProps } from 'react-native-svg';

import { wordmark } from './parts/wordmark';

/** The product's name for a dark ground; it fills the box of its parent. */
export function WordmarkLogo(props: SvgProps) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 92.439255 22.171192" fill="none" {...props}>
      <G fill="#fbfbfb" fillRule="evenodd" clipRule="evenodd">
        {wordmark.map((outline) => (
          <Path key={outline} transform="translate(-.56 -.914)" d={outline} />
        ))}
      </G>
    </Svg>
  );
}

WordmarkLogo.width = 92.439;
WordmarkLogo.height = 22.171;
WordmarkLogo.propTypes = {};
WordmarkLogo.defaultProps = {};
