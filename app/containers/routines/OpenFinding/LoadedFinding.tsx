import type { ReactElement, ReactNode } from 'react';

import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { fetchSingle } from 'app/data/findings/actions';
import { activeFindingId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

import { FindingNotFound } from './FindingNotFound';

interface Props {
  removed?: ReactElement;
  /** Nothing while the finding isn't stored here. */
  children: ReactNode;
}

/** A screen of the finding that is open. */
export function LoadedFinding({ removed = <FindingNotFound />, children }: Props) {
  const id = useShallowEqualSelector(activeFindingId);
  const fetchFinding = useActions(fetchSingle);
  return (
    <LoadedRecord fetch={(onEnd) => fetchFinding(id, onEnd)} removed={removed}>
      {children}
    </LoadedRecord>
  );
}
