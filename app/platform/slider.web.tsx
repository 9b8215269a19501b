import type { CSSProperties } from 'react';
import { View } from 'react-native';

import type * as Native from './slider';

/** The browser's own, which the keyboard moves too. */
export const Slider: typeof Native.Slider = ({
  minimum,
  maximum,
  step,
  color,
  value,
  onChange,
  accessibilityLabel,
}) => (
  // What the finger does here is no swipe to another page.
  <View onStartShouldSetResponder={always} onResponderTerminationRequest={never}>
    <input
      type="range"
      aria-label={accessibilityLabel}
      min={minimum}
      max={maximum}
      step={step || 'any'}
      value={value}
      onChange={({ currentTarget }) => onChange(currentTarget.valueAsNumber)}
      // The value at which the thumb stands already can be chosen as well.
      onPointerUp={({ currentTarget }) => onChange(currentTarget.valueAsNumber)}
      style={{ ...style, accentColor: color }}
    />
  </View>
);

const always = () => true;
const never = () => false;

const style: CSSProperties = { width: '100%', height: 40, margin: 0, touchAction: 'none' };
