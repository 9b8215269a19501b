import { type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { isAndroid } from 'app/platform/device';
import { Pressable, type Props } from 'app/platform/pressable';
import { Theming } from 'app/utils/theming';

import { HitArea } from './HitArea';
import { spaceKey } from './spaceKey';

export interface TouchableProps extends Omit<Props, 'style' | 'children'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  withFeedback?: boolean;
  /** Keeps a row calm while a finger that rests on it scrolls the list. */
  withDelay?: boolean;
  rippleColor?: string;
  ref?: Ref<View>;
}

const DELAY_MS = 130;
const PRESSED = { opacity: 0.6 };

/**
 * Android's ripple lies over the content: a card or a picture would hide one in the background. Half
 * seen through, it leaves the content readable; newer systems take less for half as well.
 */
const RIPPLE = { borderless: false, foreground: true, alpha: 0.5 };

/**
 * Every pressable area of the app; a button to screen readers unless it says what else it is.
 * One that holds further touchables must be `accessible={false}`, or a screen reader can't reach them.
 */
export function Touchable({
  withFeedback = false,
  withDelay = false,
  rippleColor = Theming.color.ui[400],
  style,
  children,
  ...pressable
}: TouchableProps) {
  const ripple = withFeedback ? { ...RIPPLE, color: rippleColor } : undefined;
  const fades = withFeedback && !isAndroid;
  const clips = ripple && !fades && isRounded(style);
  const isControl = pressable.accessible !== false && !pressable.accessibilityRole;
  return (
    <Pressable
      role={isControl ? 'button' : undefined}
      {...pressable}
      {...spaceKey(pressable)}
      {...pressDelay(withDelay ? DELAY_MS : 0)}
      android_ripple={ripple}
      style={
        fades ? ({ pressed }) => [style, pressed && PRESSED] : [style, clips && styles.clipping]
      }
    >
      <HitArea hitSlop={pressable.hitSlop} />
      {children}
    </Pressable>
  );
}

/** A ripple is a rectangle that only a clipping view cuts at its round corners. */
const isRounded = (style: StyleProp<ViewStyle>) =>
  Object.keys(StyleSheet.flatten(style) ?? {}).some((name) => /^border\w*Radius$/.test(name));

const styles = StyleSheet.create({ clipping: { overflow: 'hidden' } });

/** The same setting bears another name in browsers. */
const pressDelay = (delay: number): PressableProps =>
  ({ unstable_pressDelay: delay, delayPressIn: delay }) as PressableProps;
