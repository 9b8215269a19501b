import { FETCH_SINGLE } from 'app/data/findings/constants';
import { currentFinding } from 'app/data/findings/selectors';
import { routineById } from 'app/data/routines/selectors';
import { entityLocalId } from 'app/queue/selectors';
import { activeFindingId } from 'app/state/appState/selectors';
import { isAwaiting } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';

/** Whether a finding is being fetched by itself. */
export const isLoading = isAwaiting(FETCH_SINGLE);

/** The same while the back end gives the open finding its id; another for every other finding. */
export const findingKey = (state: RootState) => entityLocalId(state, activeFindingId(state));

/** Where the finding that is open was raised; nothing while that isn't stored here. */
export const routineOfFinding = (state: RootState) =>
  routineById(state, currentFinding(state)?.routine);
