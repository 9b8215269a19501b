import { dayjs, MINUTE } from 'app/utils/dates';
import type { Time } from 'app/utils/types';

interface Period {
  startAt: Time | Date;
  endAt: Time | Date;
}

/** Which date of a challenge comes next, or came last, and how far off it is. `now` begins the present minute. */
export function challengeDate({ startAt, endAt }: Period, now: number) {
  // Whoever has just made one sees it run.
  const isAhead = now + MINUTE <= Number(new Date(startAt));
  const isOver = Number(new Date(endAt)) <= now;
  const text = isAhead ? 'challengeStarts' : isOver ? 'challengeClosed' : 'challengeEnds';
  return [text, { formattedDate: dayjs(isAhead ? startAt : endAt).from(now) }] as const;
}
