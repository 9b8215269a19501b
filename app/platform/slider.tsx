import NativeSlider from '@react-native-community/slider';

import { isAndroid } from './device';
interface Props {
  value: number;
  minimum: number;
  maximum: number;
  /** Between two values that can be chosen. */
  step?: number;
  /** Hears of each value while the thumb moves, and of the one at which it is let go. */
  onChange: (value: number) => void;
  color: string;
  accessibilityLabel: string;
}

export function Slider({ minimum, maximum, step, color, onChange, ...slider }: Props) {
  const report = (value: number) => onChange(tidy(value));
  return (
    <NativeSlider
      {...slider}
      tapToSeek
      minimumValue={minimum}
      maximumValue={maximum}
      step={step}
      minimumTrackTintColor={color}
      thumbTintColor={isAndroid ? color : undefined}
      onValueChange={report}
      onSlidingComplete={report}
    />
  );
}

/** Phones count in single precision, where 0.3 is 0.30000001. */
const tidy = (value: number) => Number(value.toPrecision(6));
