import { hasUnsentComments } from 'app/data/comments/outbox';
import { hasPendingJobs, isQueueEmpty } from 'app/queue/selectors';
import { hasBegunWork } from 'app/services/openRounds';
import type { RootState } from 'app/state/store';

/** Whether something that somebody made or began here would be gone with the state. */
export const hasUnsentWork = (state: RootState): boolean =>
  hasPendingJobs(state) || hasUnsentComments(state) || hasBegunWork(state);

/** Whether anything has to outlast the session: besides that work, what she has deleted may have arrived. */
export const hasWorkToKeep = (state: RootState): boolean =>
  hasUnsentWork(state) || !isQueueEmpty(state);
