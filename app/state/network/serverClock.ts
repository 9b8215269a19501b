import type { Time } from 'app/utils/types';

/** How far the back end's clock is ahead of the device's, which can be hours off. */
let lead = 0;

/** Reads the time from an answer of the back end. Browsers may hide it: there the clocks count as one. */
export function noteServerTime({ date = '' }: Record<string, string>): void {
  const time = Date.parse(date);
  if (!Number.isNaN(time)) lead = time - Date.now();
}

/** Browsers don't tell how far the clocks of the device and the back end differ. */
const MARGIN_MS = 5 * 60_000;

/** The earliest moment, by the back end's clock, at which something can be made that is sent now. */
export const earliestArrival = (): Time => inServerTime(Date.now() - MARGIN_MS);

/** What the back end's clock showed at a moment of the device's. */
export const inServerTime = (moment: number): Time => new Date(moment + lead).toISOString();
