import { idsOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { jobError, unsyncedIds } from 'app/queue/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/**
 * Of what the back end lacks, the routine itself or a finding raised in it: one that was refused, or
 * else the first. The routine's own id when nothing is missing.
 */
export function unsentPartOf(state: RootState, { id, findings }: Read<Routine>): Id {
  const unsent = [id, ...idsOf(findings)].filter((one) => unsyncedIds(state).has(one));
  return unsent.find((one) => jobError(state, one)) ?? unsent[0] ?? id;
}
