import { useSyncExternalStore, type ReactNode } from 'react';
import { useStore } from 'react-redux';

import { isOpenElsewhere } from 'app/platform/onlyTab';
import type { Persistor } from 'app/state/store';

interface Props {
  persistor: Persistor;
  loading: ReactNode;
  /** In place of `loading` while another tab of the browser has the saved state. */
  elsewhere: ReactNode;
  /** In place of all for good: this version of the app can't read the saved state. */
  outdated: ReactNode;
  children: ReactNode;
}

/** Shows nothing of the app before the saved state is back. */
export function PersistenceGate({ persistor, loading, elsewhere, outdated, children }: Props) {
  const { subscribe } = useStore();
  const isRestored = useSyncExternalStore(subscribe, persistor.isRestored, persistor.isRestored);
  const { get, subscribe: follow } = isOpenElsewhere;
  const isElsewhere = useSyncExternalStore(follow, get, get);
  const isOutdated = useSyncExternalStore(subscribe, persistor.isOutdated, persistor.isOutdated);
  if (isRestored) return children;
  if (isOutdated) return outdated;
  return isElsewhere ? elsewhere : loading;
}
