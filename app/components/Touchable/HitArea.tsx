import type { PressableProps } from 'react-native';

export interface Props {
  hitSlop: PressableProps['hitSlop'];
}

/** Phones widen the touch area of a pressable themselves. */
export function HitArea(_: Props) {
  return null;
}
