import { Path, Svg, type SvgProps } from 'react-native-svg';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { lowerArc, upperArc } from './parts/arcs';
import { wordmark } from './parts/wordmark';

/** The product's symbol and name for a dark ground, in a square box that grows with the device. */
export function AboutLogo(props: SvgProps) {
  const side = Layout.scalableHeight(140);
  const { blue, white } = Theming.color;
  return (
    <Svg width={side} height={side} viewBox="0 0 140 40" fill="none" {...props}>
      <Path fill={blue[300]} d={upperArc} />
      <Path fill={white} d={lowerArc} />
      {wordmark.map((letter) => (
        <Path key={letter} fill={white} fillRule="evenodd" transform="translate(47 8)" d={letter} />
      ))}
    </Svg>
  );
}

AboutLogo.propTypes = {};
AboutLogo.defaultProps = {};
