import type { Time } from 'app/utils/types';

/** Servers that answer in turns may differ a little. */
const MARGIN_MS = 60_000;

/** When the last answer was given, by the clock of the back end. */
let answeredAt: number | undefined;

/** Browsers hide the time of an answer. There the newest time at which a record was made or changed is used. */
let changedAt: Time | undefined;

/** Reads the time from an answer of the back end. */
export function noteServerTime({ date = '' }: Record<string, string>, text: string): void {
  const time = Date.parse(date);
  if (!Number.isNaN(time)) {
    answeredAt = time;
    return;
  }
  // An earlier answer that told the time says nothing of the present.
  rememberTime(heardMoment());
  answeredAt = undefined;
  // The times of a new idea may be by the clock of the device that made it, until somebody changes it.
  const isSure = !text.includes('"cycle":');
  const times = text.matchAll(isSure ? /"(?:cre|upd)atedAt":"(.*?)"/g : /"updatedAt":"(.*?)"/g);
  for (const [, changed = ''] of times) {
    const isNews = changed > (changedAt ?? '');
    if (isNews && (isSure || !text.includes(`"createdAt":"${changed}"`))) changedAt = changed;
  }
}

/** Brings back what an earlier run of the app has heard. */
export function rememberTime(heard: Time | undefined): void {
  if (heard && heard > (changedAt ?? '')) changedAt = heard;
}

/** The latest moment that has surely passed by the clock of the back end; nothing before its first answer. */
export const heardMoment = (): Time | undefined =>
  answeredAt ? new Date(answeredAt - MARGIN_MS).toISOString() : changedAt;

/** Like `heardMoment`, but before the first answer a guess by the device's own clock, which can be years off. */
export const passedMoment = (): Time =>
  heardMoment() ?? new Date(Date.now() - MARGIN_MS).toISOString();

/** A moment that surely lies ahead by the clock of the back end: all that was sent so far was made before it. */
export const comingMoment = (): Time =>
  new Date((answeredAt ?? Date.now()) + MARGIN_MS).toISOString();

/** Whether a time lies in the back end's future: then it comes from the clock of some device. */
export const isAhead = (time: Time): boolean =>
  answeredAt !== undefined && Date.parse(time) > answeredAt + MARGIN_MS;
