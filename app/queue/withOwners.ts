import type { Sighting } from 'app/data/arrivals';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { OPERATIONS } from './constants';
import { queueSelector } from './selectors';
import type { QueueTask } from './types';

/** Compares these things with all that waits: they may hold what belongs to this capture, or to others. */
export function withOwners<Thing>(
  state: RootState,
  id: Id,
  sightings: Sighting<Thing>[],
): Sighting<Thing>[] {
  const jobs = Object.values(queueSelector(state).jobs);
  const tasksOf = (isWanted: (jobId: Id) => boolean) =>
    jobs.flatMap((job) => (isWanted(job.id) ? job.tasks : []));
  const own = marksIn(tasksOf((jobId) => jobId === id));
  const others = marksIn(tasksOf((jobId) => jobId !== id));
  return sightings.map((one) => {
    const { createdAt = '', photos = [], notes = [] } = one;
    const isOwn = notes.some((note) => own.notes.has(note));
    return {
      ...one,
      isOwn,
      isAnothers:
        others.times.has(createdAt) ||
        photos.some(({ originalFileName }) => others.files.has(originalFileName)) ||
        (!isOwn && notes.some((note) => others.notes.has(note))),
    };
  });
}

function marksIn(tasks: QueueTask[]) {
  const edits = tasks.filter(({ op }) => op === OPERATIONS.UPDATE);
  return {
    times: new Set(tasks.map(({ data }) => data.createdAt)),
    files: new Set(textsIn(tasks).map((text) => text.slice(text.lastIndexOf('/') + 1))),
    notes: new Set(textsIn(edits.map(({ data }) => data))),
  };
}

/** Every text in a record, however deep. */
const textsIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : Object.values(Object(value)).flatMap(textsIn);
