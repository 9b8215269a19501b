import type { ReactNode } from 'react';

import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOnline } from 'app/state/network/selectors';

import { height } from './ConnectivityIndicator';

/** Ends a screen above the keyboard, also while the strip that says "Offline" pushes it down. */
export function KeyboardAvoidingScreen({ children }: { children: ReactNode }) {
  const online = useShallowEqualSelector(isOnline);
  return (
    <KeyboardAvoidingContainer keyboardVerticalOffset={online ? 0 : height}>
      {children}
    </KeyboardAvoidingContainer>
  );
}
