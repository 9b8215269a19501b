import type { ComponentProps, ReactElement } from 'react';

import { NotLoaded } from 'app/components/NotLoaded/NotLoaded';
import { Spinner } from 'app/components/Spinner/Spinner';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';

import type { KnownList } from './listState';
import { useShownState } from './useShownState';

interface Props extends Pick<ComponentProps<typeof NotLoaded>, 'offlineTexts'> {
  list: KnownList;
  /**
   * Says that there is nothing, which only the back end can know. What it knew is not enough for a screen
   * that has its own words for being offline.
   */
  emptyState: ReactElement;
  /** Whether nothing else on the screen says that the list is on its way. */
  showsLoading?: boolean;
}

/** In place of the rows that a list doesn't have: what is known of them. */
export function NoRows({ list, emptyState, offlineTexts, showsLoading = false }: Props) {
  const isOld = useShallowEqualSelector(isOffline) && offlineTexts !== undefined;
  const shown = useShownState(offlineTexts ? { ...list, name: undefined } : list);
  const isAsked = list.state === 'asked';
  if (shown === 'failed' || isOld) {
    return <NotLoaded isBusy={isAsked} onRetry={list.retry} offlineTexts={offlineTexts} />;
  }
  if (isAsked && showsLoading) return <Spinner />;
  return shown === 'answered' ? emptyState : null;
}
