import type { KeyboardEvent } from 'react';
import type { PressableProps } from 'react-native';

const ROLES = ['checkbox', 'radio', 'tab'];

/** The space bar presses these as well; a pressable knows that of buttons only. */
export function spaceKey({ role, disabled, onPress }: PressableProps): PressableProps {
  if (disabled || !role || !ROLES.includes(role)) return {};
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    onPress?.(event as never);
  };
  return { onKeyDown } as PressableProps;
}
