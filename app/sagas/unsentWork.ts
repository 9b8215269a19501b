import { unsentComments } from 'app/data/comments/outbox';
import { tableOf } from 'app/data/framework';
import { isQueueEmpty, presentId, waitingJobs } from 'app/queue/selectors';
import { begunWork } from 'app/services/openRounds';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

/** Work that would be lost with the state: changes that wait, and what was begun; with the item's id. */
const unsentWork = (state: RootState): { id: Id; value?: unknown }[] => [
  ...waitingJobs(state),
  ...unsentComments(state).map(({ commentable }) => ({ id: commentable })),
  ...begunWork(state),
];

export const hasUnsentWork = (state: RootState): boolean => unsentWork(state).length > 0;

/** Whether the state has to outlast the session: for unsent work, or to delete an item that may have arrived. */
export const hasWorkToKeep = (state: RootState): boolean =>
  hasUnsentWork(state) || !isQueueEmpty(state);

const TABLES = ['quickActions', 'tesks', 'routines', 'findings', 'challenges'] as const;

/** A finding has no name but its whole text. */
const inOneLine = (name: string) => name.replace(/\s+/g, ' ').replace(/^(.{40}).+$/u, '$1…');

/** The names of the items to which unsent work belongs, so that people find it. */
export function namesOfUnsentWork(state: RootState): string[] {
  const names = unsentWork(state).map(({ id, value }) => {
    const present = presentId(state, id);
    const record = TABLES.map((table) => tableOf(table)(state)[present]).find(Boolean);
    // An item that was only begun has no record yet.
    const { name, situation } = Object(record ?? value) as { name?: string; situation?: string };
    return inOneLine(name || situation || '');
  });
  return [...new Set(names)].filter(Boolean);
}
