import { dayjs, MINUTE } from 'app/utils/dates';
import type { Time } from 'app/utils/types';

interface Period {
  startAt: Time | Date;
  endAt: Time | Date;
}

/** The next date of a challenge, or its last one, and how far off that is. `now` is the last full minute. */
export function challengeDate({ startAt, endAt }: Period, now: number) {
  // A challenge that begins in this minute counts as running: somebody may just have made it.
  const isAhead = now + MINUTE <= Number(new Date(startAt));
  const isOver = Number(new Date(endAt)) <= now;
  const text = isAhead ? 'challengeStarts' : isOver ? 'challengeClosed' : 'challengeEnds';
  return [text, { formattedDate: dayjs(isAhead ? startAt : endAt).from(now) }] as const;
}
