import { useEffect, useEffectEvent, useState } from 'react';

import { entityLocalId } from 'app/queue/selectors';
import { currentAccountId } from 'app/state/appState/selectors';
import { getStore } from 'app/state/store';
import type { Id } from 'app/utils/types';

import type { FocusEvent } from './types';
import { useNavigation } from './useNavigation';

/** By the person, and what they were writing about. Nobody else gets it, nor the next start of the app. */
const kept = new Map<string, unknown>();

/**
 * `useState` for what somebody writes on a screen that asks nothing when it is left. Who goes back
 * drops it; whom a tapped push message or the end of their session takes away finds it again.
 * `initial` is the same value each time.
 */
export function useKeptInput<Value>(kind: string, id: Id | undefined, initial: Value) {
  const navigation = useNavigation();
  const [key] = useState(() => {
    const state = getStore().getState();
    return [currentAccountId(state), kind, entityLocalId(state, id ?? '')].join(' ');
  });
  const [value, setValue] = useState(() => (kept.has(key) ? (kept.get(key) as Value) : initial));

  const keep = useEffectEvent(({ action }: FocusEvent) => {
    const isTakenAway = action?.type === 'navigate' || action?.type === 'reset';
    if (isTakenAway && value !== initial) kept.set(key, value);
  });
  useEffect(() => {
    kept.delete(key); // it is in its writer's hands again
    const listener = navigation.addListener('didClose', (event) => keep(event));
    return () => listener.remove();
  }, [navigation, key]);

  return [value, setValue] as const;
}
