import { useEffect, useState, useSyncExternalStore } from 'react';
import {
  Animated,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useAnnouncement } from './announcement';
import { osName } from './device';
import { observable } from './observable';

export interface Toast {
  message: string;
  /** Distance from the top edge; a negative one counts up from the bottom edge. */
  position: number;
  /** Milliseconds. */
  duration: number;
  textStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
}

const shown = observable<Toast | null>(null);
let timer: ReturnType<typeof setTimeout> | undefined;

/** Shows a short message for a while, in place of one that is still there. */
export function showPlatformToast(toast: Toast): void {
  clearTimeout(timer);
  shown.set(toast);
  timer = setTimeout(() => shown.set(null), toast.duration);
}

/** Where toasts appear. Rendered once, after everything that a toast must cover. */
export function ToastHost() {
  const toast = useSyncExternalStore(shown.subscribe, shown.get);
  const edge =
    toast && (toast.position < 0 ? { bottom: -toast.position } : { top: toast.position });
  return (
    <View style={[styles.host, edge]} role="status">
      {toast && <ToastBox key={toast.message} {...toast} />}
    </View>
  );
}

function ToastBox({ message, textStyle, boxStyle }: Toast) {
  useAnnouncement(message);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: 150,
      useNativeDriver: osName !== 'web',
    }).start();
  }, [opacity]);
  return (
    <Animated.View style={[styles.box, boxStyle, { opacity }]}>
      <Text style={[styles.text, textStyle]}>{message}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  box: { backgroundColor: '#1A202C', borderRadius: 4, padding: 12, maxWidth: '90%' },
  text: { color: '#FFFFFF', fontSize: 14 },
});
