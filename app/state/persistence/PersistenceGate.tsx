import { useSyncExternalStore, type ReactNode } from 'react';
import { useStore } from 'react-redux';

import type { Persistor } from 'app/state/store';

interface Props {
  persistor: Persistor;
  loading: ReactNode;
  children: ReactNode;
}

/** Shows nothing of the app before the saved state is back. */
export function PersistenceGate({ persistor, loading, children }: Props) {
  const { subscribe } = useStore();
  return useSyncExternalStore(subscribe, persistor.isRestored, persistor.isRestored)
    ? children
    : loading;
}
