import type { Time } from 'app/utils/types';

interface Dated {
  createdAt?: Time;
}

/** What was made on the device and not stored by the back end yet has no date: it is the newest. */
const LATEST = '~';

export function newestFirst(a: Dated, b: Dated): number {
  return oldestFirst(b, a);
}

export function oldestFirst(a: Dated, b: Dated): number {
  const [first, second] = [a.createdAt ?? LATEST, b.createdAt ?? LATEST];
  return first === second ? 0 : first < second ? -1 : 1;
}
