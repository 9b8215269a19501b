import type { Sighting } from 'app/data/arrivals';
import type { RootState } from 'app/state/store';
import { readingOf } from 'app/utils/readsAs';
import type { Id } from 'app/utils/types';

import { OPERATIONS } from './constants';
import { pathsIn } from './listChanges';
import { queueSelector } from './selectors';
import type { QueueJob } from './types';

/**
 * Compares these things with all that waits: they may hold something that belongs to the capture `id`, or to
 * another one. A thing that fits several captures equally well may have come from any of them.
 */
export function withOwners<Thing>(
  state: RootState,
  id: Id,
  sightings: Sighting<Thing>[],
): Sighting<Thing>[] {
  const { [id]: own, ...jobs } = queueSelector(state).jobs;
  const others = Object.values(jobs).filter(({ tasks }) => tasks.length > 0);
  const data = others.flatMap(({ tasks }) => tasks.map((task) => task.data));
  const times = new Set(data.map(({ createdAt }) => createdAt));
  const texts = textsIn(data);
  const files = new Set(texts.map((text) => text.slice(text.lastIndexOf('/') + 1)));
  const words = new Set(texts.map((text) => text.trim()));
  const ownNotes = notesIn(own);
  const rivals = others
    .filter(({ entity, tasks }) => entity === own?.entity && tasks[0]?.op === OPERATIONS.CREATE)
    .map(notesIn);
  return sightings.map((one) => {
    const { createdAt = '', photos = [] } = one;
    const notes = (one.notes ?? []).map(readingOf);
    const ownParts = countShared(notes, ownNotes);
    return {
      ...one,
      ownParts,
      isAwaited: words.has(one.text?.trim() ?? ''),
      isAnothers:
        times.has(createdAt) ||
        photos.some(({ originalFileName }) => files.has(originalFileName)) ||
        rivals.some((rival) => countShared(notes, rival) > ownParts),
    };
  });
}

/** The notes that wait to be sent with a job. Findings with photos are left out: their photos identify them. */
const notesIn = (job?: QueueJob): string[] =>
  (job?.tasks ?? [])
    .filter(({ op }) => op === OPERATIONS.UPDATE)
    .flatMap(({ data: { findings, ...own } }) => [
      ...textsIn(own),
      ...textsIn(Object.values(Object(findings)).filter((one) => pathsIn(one).length === 0)),
    ])
    .map(readingOf);

/** How many of these notes are among the others, each of which counts once. */
function countShared(notes: string[], others: string[]): number {
  const left = [...others];
  return notes.filter((note) => left.includes(note) && left.splice(left.indexOf(note), 1)).length;
}

/** Every text in a record, however deep. */
const textsIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : Object.values(Object(value)).flatMap(textsIn);
