import { View } from 'react-native';

import type { Props } from './HitArea';

/** Browsers know no `hitSlop`: an invisible child reaches out of the pressable in its place. */
export function HitArea({ hitSlop }: Props) {
  if (!hitSlop) return null;
  const slop =
    typeof hitSlop === 'number'
      ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop }
      : hitSlop;
  return (
    <View
      aria-hidden
      style={{
        position: 'absolute',
        top: -(slop.top ?? 0),
        bottom: -(slop.bottom ?? 0),
        left: -(slop.left ?? 0),
        right: -(slop.right ?? 0),
      }}
    />
  );
}
