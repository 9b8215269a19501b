import { useEffect, useEffectEvent } from 'react';

import { isLoading, routineOfFinding } from 'app/containers/routines/OpenFinding/selectors';
import { fetchSingle } from 'app/data/findings/actions';
import { currentFinding } from 'app/data/findings/selectors';
import { idOf, isLocal } from 'app/data/framework';
import { fetchSingle as fetchRoutine } from 'app/data/routines/actions';
import { fetchSingle as fetchTeam } from 'app/data/teams/actions';
import { isSyncPending } from 'app/queue/selectors';
import { activeFindingId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { retryNow } from 'app/state/network/retries';
import { isOffline } from 'app/state/network/selectors';
import { useOnOpen } from 'app/utils/useOnOpen';

/**
 * Refreshes the finding that is open, with its routine, which carries every change of it, and the
 * team, whose people are the first to be assigned. Gives the way to do so again, while there is one.
 */
export function useFindingFetches(): (() => void) | undefined {
  const { id, isStored, routineId, teamId, isPending, offline, loading } = useShallowEqualSelector({
    id: activeFindingId,
    isStored: (state) => currentFinding(state) !== null,
    routineId: (state) => currentFinding(state)?.routine,
    teamId: (state) => idOf(routineOfFinding(state)?.selectedTeam),
    isPending: (state) => isSyncPending(state, activeFindingId(state)),
    offline: isOffline,
    loading: isLoading,
  });
  const actions = useActions({ fetchSingle, fetchRoutine, fetchTeam });

  const canFetch = !offline && !isPending && Boolean(id) && !isLocal(id);
  // One that isn't stored is asked for by its screen.
  useOnOpen(() => {
    if (canFetch && isStored) actions.fetchSingle(id);
  });

  const refreshRoutine = useEffectEvent(() => {
    if (routineId && !offline) actions.fetchRoutine(routineId);
  });
  useEffect(() => refreshRoutine(), [routineId]);

  const refreshTeam = useEffectEvent(() => {
    if (teamId && !offline) actions.fetchTeam(teamId);
  });
  useEffect(() => refreshTeam(), [teamId]);

  if (!canFetch) return undefined;
  return () => {
    if (loading) return;
    actions.fetchSingle(id);
    if (routineId) actions.fetchRoutine(routineId);
    retryNow();
  };
}
