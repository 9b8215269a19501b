import type { Time } from 'app/utils/types';

/** Servers that answer in turns may differ a little. */
const MARGIN_MS = 60_000;

/** By the clock of the back end. */
let answeredAt: Time | undefined;

/** Where browsers hide that clock, the newest moment at which something was changed has to do. */
let changedAt: Time | undefined;

/** Reads the time from an answer of the back end. */
export function noteServerTime({ date = '' }: Record<string, string>, text: string): void {
  const time = Date.parse(date);
  if (!Number.isNaN(time)) {
    answeredAt = new Date(time - MARGIN_MS).toISOString();
    return;
  }
  for (const [, changed = ''] of text.matchAll(/"updatedAt":"(.*?)"/g)) {
    // What nobody has changed yet may still bear the time of the device that made it.
    const isNews = changed > (changedAt ?? '') && !text.includes(`"createdAt":"${changed}"`);
    if (isNews) changedAt = changed;
  }
}

/**
 * A moment that has surely passed by the clock of the back end. The device's own can be years off: it
 * counts only before anything was heard, in an earlier run of the app either, which has left `known`.
 */
export function passedMoment(known = ''): Time {
  if (answeredAt) return answeredAt;
  const newest = changedAt && changedAt > known ? changedAt : known;
  return newest || new Date(Date.now() - MARGIN_MS).toISOString();
}
