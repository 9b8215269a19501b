import { useId, useRef, useState } from 'react';
import {
  Pressable as PlainPressable,
  Switch as PlainSwitch,
  type PressableProps,
  type SwitchProps,
} from 'react-native';

import { isMeant, type Deed, type Press } from './presses';

export interface Props extends PressableProps {
  deed?: Deed;
}

/**
 * React Native's own, but for a second tap that can't mean it yet. It takes whatever has its `key` for
 * one thing: in a list that is the item's id, not its place.
 */
export function Pressable({ deed, onPress, onPressIn, ...pressable }: Props) {
  const isMeant = useIsMeant(deed);
  return (
    <PlainPressable
      {...pressable}
      onPress={onPress && ((event) => isMeant(event?.nativeEvent) && onPress(event))}
      onPressIn={onPressIn && ((event) => isMeant(event?.nativeEvent) && onPressIn(event))}
    />
  );
}

/** The same of the switch, which doesn't say where it was pressed. */
export function Switch({ onValueChange, ...control }: SwitchProps) {
  const view = useRef<PlainSwitch>(null);
  const isMeant = useIsMeant();
  const change = (value: boolean) => {
    const box = view.current?.getBoundingClientRect?.();
    const middle = box && { pageX: box.x + box.width / 2, pageY: box.y + box.height / 2 };
    if (isMeant(middle)) void onValueChange?.(value);
  };
  return <PlainSwitch {...control} ref={view} onValueChange={change} />;
}

/** For what else can be pressed: whether a press is meant for it. */
export function useIsMeant(deed?: Deed) {
  const target = useId();
  const [since] = useState(Date.now);
  return (press: Press | undefined) => isMeant(press, target, since, deed);
}
