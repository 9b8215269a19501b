import type { Time } from 'app/utils/types';

/** How far the back end's clock is ahead of the device's, which can be hours off. */
let lead = 0;

/** Reads the time from an answer of the back end. Browsers may hide it: there the clocks count as one. */
export function noteServerTime({ date = '' }: Record<string, string>): void {
  const time = Date.parse(date);
  if (!Number.isNaN(time)) lead = time - Date.now();
}

/** What the back end's clock showed at a moment of the device's. */
export const inServerTime = (moment: number): Time => new Date(moment + lead).toISOString();
