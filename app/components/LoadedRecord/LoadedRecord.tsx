import { useEffect, useEffectEvent, useState, type ReactElement, type ReactNode } from 'react';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { NotLoaded } from 'app/components/NotLoaded/NotLoaded';
import { Spinner } from 'app/components/Spinner/Spinner';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { FetchOutcome } from 'app/state/network/types';

interface Props {
  fetch: (onEnd: (outcome: FetchOutcome) => void) => unknown;
  /** Says that there is no such record, which only the back end can know. */
  removed: ReactElement;
  /** What the screen shows while the record is on its way, if it isn't just a page under its bar. */
  loading?: ReactElement;
  /** The same when it could not be had. */
  notLoaded?: (retry: () => void) => ReactElement;
  /** The screen of the record; nothing while that isn't stored here. */
  children: ReactNode;
}

/** A screen whose record may have to come first. One that goes while it is shown was deleted. */
export function LoadedRecord({ fetch, removed, loading, notLoaded, children }: Props) {
  const offline = useShallowEqualSelector(isOffline);
  const isStored = Boolean(children);
  const [wasStored, setWasStored] = useState(isStored);
  if (isStored && !wasStored) setWasStored(true);
  const [outcome, setOutcome] = useState<FetchOutcome>();

  // It is asked for again as soon as there is a connection.
  if (offline && outcome === 'failed') setOutcome(undefined);
  const isAwaited = !wasStored && !offline;
  const ask = useEffectEvent(() => void fetch(setOutcome));
  useEffect(() => {
    if (isAwaited) ask();
  }, [isAwaited]);

  function askAgain() {
    setOutcome(undefined);
    fetch(setOutcome);
  }

  if (isStored) return children;
  if (wasStored || outcome === 'notFound') return removed;
  const isOutOfReach = offline || outcome === 'failed';
  if (isOutOfReach && notLoaded) return notLoaded(askAgain);
  if (!isOutOfReach && loading) return loading;
  return (
    <HeaderPage leftIconName="close">
      {isOutOfReach ? <NotLoaded onRetry={askAgain} /> : <Spinner />}
    </HeaderPage>
  );
}
