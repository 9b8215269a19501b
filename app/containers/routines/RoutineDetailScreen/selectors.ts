import { idsOf, type Read } from 'app/data/framework';
import { FETCH_SINGLE } from 'app/data/routines/constants';
import type { Routine } from 'app/data/routines/types';
import { jobError, unsyncedIds } from 'app/queue/selectors';
import { isAwaiting } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** Whether a routine is being fetched by itself. */
export const isLoading = isAwaiting(FETCH_SINGLE);

/**
 * Of what the back end lacks, the routine itself or a finding raised in it: one that was refused, or
 * else the first. The routine's own id when nothing is missing.
 */
export function unsentPartOf(state: RootState, { id, findings }: Read<Routine>): Id {
  const unsent = [id, ...idsOf(findings)].filter((one) => unsyncedIds(state).has(one));
  return unsent.find((one) => jobError(state, one)) ?? unsent[0] ?? id;
}
