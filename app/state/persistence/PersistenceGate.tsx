import { useSyncExternalStore, type ReactNode } from 'react';
import { useStore } from 'react-redux';

import { isOpenElsewhere } from 'app/platform/onlyTab';
import type { Persistor } from 'app/state/store';

interface Props {
  persistor: Persistor;
  loading: ReactNode;
  /** In place of `loading` while another tab of the browser has the saved state. */
  elsewhere: ReactNode;
  children: ReactNode;
}

/** Shows nothing of the app before the saved state is back. */
export function PersistenceGate({ persistor, loading, elsewhere, children }: Props) {
  const { subscribe } = useStore();
  const isRestored = useSyncExternalStore(subscribe, persistor.isRestored, persistor.isRestored);
  const { get, subscribe: follow } = isOpenElsewhere;
  const isElsewhere = useSyncExternalStore(follow, get, get);
  if (isRestored) return children;
  return isElsewhere ? elsewhere : loading;
}
