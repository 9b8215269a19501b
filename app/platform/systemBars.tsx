import { useSyncExternalStore, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { Screen, ScreenContainer, type ScreenProps } from 'react-native-screens';

import { isAndroid } from './device';
import { navigationBarBackground } from './navigationBar';
import { statusBarBackground, statusBarStyle, type StatusBarStyle } from './statusBar';

/**
 * Goes around the whole app. Android lets an app draw behind its bars and neither colours them nor
 * makes room for them or for the keyboard any more: this does. iOS asks what it shows for the colour
 * of its clock; apps built for iOS 27 can't set it in any other way.
 */
export function SystemBars({ children }: { children: ReactNode }) {
  if (!isAndroid) return <UnderClock>{children}</UnderClock>;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PaintedBars>{children}</PaintedBars>
    </SafeAreaProvider>
  );
}

function UnderClock({ children }: { children: ReactNode }) {
  const style = useSyncExternalStore(statusBarStyle.subscribe, statusBarStyle.get);
  return (
    <ScreenContainer style={styles.content}>
      <Screen activityState={2} statusBarStyle={CLOCKS[style]} style={StyleSheet.absoluteFill}>
        {children}
      </Screen>
    </ScreenContainer>
  );
}

const CLOCKS: Record<StatusBarStyle, ScreenProps['statusBarStyle']> = {
  'light-content': 'light',
  'dark-content': 'dark',
  default: 'auto',
};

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
