import { use } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';

import { NavigationContext } from 'app/services/navigation/useNavigation';

const QUICK_MS = 300;
const NEAR = 24;

let last = { time: 0, x: 0, y: 0, screen: '' };

/**
 * The second press of a quick pair can hit the screen that the first one has brought up: a back
 * arrow lies below a back arrow, and two screens would close. Nobody has seen that screen yet, so
 * the press isn't meant for it. Quick presses on one screen all count.
 */
export function useDoublePressGuard(onPress: PressableProps['onPress']): PressableProps['onPress'] {
  const screen = use(NavigationContext)?.state?.key ?? '';
  return (
    onPress &&
    ((event) => {
      const press = { time: timeOf(event), screen, ...placeOf(event) };
      const isMeantForLast =
        screen !== last.screen &&
        Math.abs(press.time - last.time) < QUICK_MS && // somebody may set the clock back
        Math.hypot(press.x - last.x, press.y - last.y) < NEAR;
      last = isMeantForLast ? { ...press, screen: last.screen } : press;
      if (!isMeantForLast) onPress(event);
    })
  );
}

/** A browser that is busy with closing the first screen hears of the second press late. */
function timeOf(event: GestureResponderEvent | undefined): number {
  const { timeStamp = Date.now() } = (event?.nativeEvent ?? {}) as Partial<MouseEvent>;
  return timeStamp;
}

/** The keyboard and screen readers press no place; browsers call that a click without a count. */
function placeOf(event: GestureResponderEvent | undefined): { x: number; y: number } {
  const { pageX, pageY, detail = 1 } = (event?.nativeEvent ?? {}) as Partial<MouseEvent>;
  return detail > 0 ? { x: pageX ?? NaN, y: pageY ?? NaN } : { x: NaN, y: NaN };
}
