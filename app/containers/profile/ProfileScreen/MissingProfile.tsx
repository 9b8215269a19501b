import { NotLoaded } from 'app/components/NotLoaded/NotLoaded';
import { Spinner } from 'app/components/Spinner/Spinner';
import { useShallowEqualSelector } from 'app/state/hooks';

import { isProfileOutOfReach } from './selectors';

/** In place of what only somebody's profile tells, which was never loaded. */
export function MissingProfile({ onRetry }: { onRetry: () => unknown }) {
  const isOutOfReach = useShallowEqualSelector(isProfileOutOfReach);
  return isOutOfReach ? <NotLoaded onRetry={onRetry} /> : <Spinner />;
}
