import type { Sighting } from 'app/data/arrivals';
import type { RootState } from 'app/state/store';

import { queueSelector } from './selectors';

/** Notes which of these things belong to a capture that still waits, by its photos or its own time. */
export function withOwners<Thing>(
  state: RootState,
  sightings: Sighting<Thing>[],
): Sighting<Thing>[] {
  const jobs = Object.values(queueSelector(state).jobs);
  const waiting = JSON.stringify(jobs.flatMap(({ tasks }) => tasks.map(({ data }) => data)));
  return sightings.map((one) => ({
    ...one,
    isAnothers:
      waiting.includes(`"createdAt":"${one.createdAt}"`) ||
      one.photos?.some(({ originalFileName }) => waiting.includes(`/${originalFileName}"`)),
  }));
}
