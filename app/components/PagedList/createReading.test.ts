/*
 * Plays 300 repeatable histories against `createReading`: pages are read until no place is left,
 * while records are added at the top and deleted anywhere. Then it looks for original records that
 * were never handed in.
 */
import { range } from '../../../backend/seed/ids';
import { createReading } from './createReading';

/** Numbers below a limit, the same each time. */
function chance(seed: number) {
  let state = seed;
  return (limit: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % limit;
  };
}

it('misses nothing that was there at the beginning, whatever comes and goes between the pages', () => {
  for (const seed of range(1, 300)) {
    const upTo = chance(seed);
    const records = range(1, 30 + upTo(120));
    const reading = createReading(20);
    let newest = 0;
    for (let pages = 0; ; pages++) {
      const place = reading.nextPlace();
      if (!place) break;
      const page = records.slice(place.from, place.from + 20);
      reading.take(place, page.map(String), records.length);
      // After eleven pages the records stay as they are, so that the reading can catch up and the
      // loop ends.
      if (pages > 10) continue;
      if (upTo(3) === 0) records.unshift(...range(1, upTo(50)).map(() => --newest));
      if (upTo(3) === 0) records.splice(upTo(records.length), 1 + upTo(25));
    }
    const missed = records.filter((record) => record > 0 && !reading.has(String(record)));
    expect({ seed, missed }).toEqual({ seed, missed: [] });
  }
});
