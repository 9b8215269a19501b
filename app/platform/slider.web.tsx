import { useRef, useState, type CSSProperties, type PointerEvent } from 'react';
import { View } from 'react-native';

import type * as Native from './slider';

/** From there on a finger slides or scrolls, in pixels. */
const SLOP = 8;

/**
 * The browser's own, which the keyboard moves too. It jumps to a finger at once, although that may be about
 * to scroll the page: what it says then counts once the finger has gone along the slider, or was lifted.
 */
export const Slider: typeof Native.Slider = ({
  minimum,
  maximum,
  step,
  color,
  value,
  onChange,
  accessibilityLabel,
}) => {
  const [touched, setTouched] = useState<number>();
  const touchedAt = useRef<{ x: number; y: number }>(undefined);
  const isScrolling = useRef(false);

  const begin = ({ pointerType, clientX: x, clientY: y }: PointerEvent) => {
    isScrolling.current = false;
    touchedAt.current = pointerType === 'touch' ? { x, y } : undefined;
  };
  const follow = (event: PointerEvent<HTMLInputElement>) => {
    const { x, y } = touchedAt.current ?? { x: event.clientX, y: event.clientY };
    const [across, along] = [Math.abs(event.clientY - y), Math.abs(event.clientX - x)];
    if (Math.max(across, along) < SLOP) return;
    // At the end of a page there is nothing to scroll, and the browser leaves the finger to the slider.
    isScrolling.current = across > along;
    decide(event);
  };
  const decide = ({ currentTarget }: PointerEvent<HTMLInputElement>) => {
    touchedAt.current = undefined;
    setTouched(undefined);
    if (!isScrolling.current) onChange(currentTarget.valueAsNumber);
  };

  return (
    // What the finger does here is no swipe to another page.
    <View onStartShouldSetResponder={always} onResponderTerminationRequest={never}>
      <input
        type="range"
        aria-label={accessibilityLabel}
        min={minimum}
        max={maximum}
        step={step || 'any'}
        value={touched ?? value}
        onChange={({ currentTarget: { valueAsNumber: next } }) => {
          if (touchedAt.current !== undefined) setTouched(next);
          else if (!isScrolling.current) onChange(next);
        }}
        onPointerDown={begin}
        onPointerMove={follow}
        // The value at which the thumb stands already can be chosen as well.
        onPointerUp={decide}
        onPointerCancel={(event) => {
          isScrolling.current = true;
          decide(event);
        }}
        onKeyDown={() => (isScrolling.current = false)}
        style={{ ...style, accentColor: color }}
      />
    </View>
  );
};

const always = () => true;
const never = () => false;

const style: CSSProperties = { width: '100%', height: 40, margin: 0, touchAction: 'pan-y' };
