import { unsentComments } from 'app/data/comments/outbox';
import { tableOf } from 'app/data/framework';
import { isQueueEmpty, presentId, waitingJobs } from 'app/queue/selectors';
import { begunWork } from 'app/services/openRounds';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** What somebody made or began here and that would be gone with the state, and what it is about. */
const unsentWork = (state: RootState): { id: Id; value?: unknown }[] => [
  ...waitingJobs(state),
  ...unsentComments(state).map(({ commentable }) => ({ id: commentable })),
  ...begunWork(state),
];

export const hasUnsentWork = (state: RootState): boolean => unsentWork(state).length > 0;

/** Whether anything has to outlast the session: besides that work, what she has deleted may have arrived. */
export const hasWorkToKeep = (state: RootState): boolean =>
  hasUnsentWork(state) || !isQueueEmpty(state);

const TABLES = ['quickActions', 'tesks', 'routines', 'findings', 'challenges'] as const;

/** Findings are called by all that was written of them. */
const inOneLine = (name: string) => name.replace(/\s+/g, ' ').replace(/^(.{40}).+$/u, '$1…');

/** What people call the items to which that work belongs, so that they find it. */
export function namesOfUnsentWork(state: RootState): string[] {
  const names = unsentWork(state).map(({ id, value }) => {
    const present = presentId(state, id);
    const record = TABLES.map((table) => tableOf(table)(state)[present]).find(Boolean);
    // Something new has no record yet.
    const { name, situation } = Object(record ?? value) as { name?: string; situation?: string };
    return inOneLine(name || situation || '');
  });
  return [...new Set(names)].filter(Boolean);
}
