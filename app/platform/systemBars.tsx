import { useSyncExternalStore, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

import { isAndroid } from './device';
import { navigationBarBackground } from './navigationBar';
import { statusBarBackground } from './statusBar';

/**
 * Goes around the whole app. Android lets an app draw behind its bars and neither colours them nor
 * makes room for them or for the keyboard any more: this does. Elsewhere it adds nothing.
 */
export function SystemBars({ children }: { children: ReactNode }) {
  if (!isAndroid) return children;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PaintedBars>{children}</PaintedBars>
    </SafeAreaProvider>
  );
}

function PaintedBars({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const top = useSyncExternalStore(statusBarBackground.subscribe, statusBarBackground.get);
  const bottom = useSyncExternalStore(
    navigationBarBackground.subscribe,
    navigationBarBackground.get,
  );
  return (
    <>
      <KeyboardAvoidingView behavior="padding" style={styles.content}>
        {children}
      </KeyboardAvoidingView>
      <View style={{ height: insets.bottom, backgroundColor: bottom }} />
      <View style={[styles.statusBar, { height: insets.top, backgroundColor: top }]} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
