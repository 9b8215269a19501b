import NativeSlider from '@react-native-community/slider';
import { useRef } from 'react';
import { View, type GestureResponderEvent } from 'react-native';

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

/** From there on a finger moves, in points; by then a list has begun to scroll. */
const SLOP = 8;

export function Slider({ minimum, maximum, step, color, onChange, ...slider }: Props) {
  const start = useRef({ pageX: 0, pageY: 0 });
  const direction = useRef<'across' | 'along' | undefined>(undefined);
  // An iPhone reports the value of a thumb that is only scrolled away under the finger.
  const report = (value: number) => {
    if (direction.current !== 'across') onChange(tidy(value));
  };

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = nativeEvent;
    direction.current = undefined;
  };
  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const [x, y] = [pageX - start.current.pageX, pageY - start.current.pageY].map(Math.abs);
    if (Math.max(x!, y!) >= SLOP) direction.current ??= y! > x! ? 'across' : 'along';
  };

  return (
    <View
      onTouchStart={begin}
      onTouchMove={follow}
      // Screen readers move the thumb without a finger.
      onTouchEnd={begin}
    >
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
    </View>
  );
}

/** Phones count in single precision, where 0.3 is 0.30000001. */
const tidy = (value: number) => Number(value.toPrecision(6));
