import type { CurrentChallenge } from 'app/data/challenges/selectors';

export const CHALLENGE_STATUS = {
  ACTIVE: 'active',
  SOON: 'soon',
  COMPLETED: 'completed',
} as const;

type Period = Partial<Pick<CurrentChallenge, 'startAt' | 'endAt'>>;

/** Whether items can still be added. A date that is missing never stands in the way. */
export function calculateChallengeStatus({ startAt, endAt }: Period) {
  const now = Date.now();
  if (endAt && now > Date.parse(endAt)) return CHALLENGE_STATUS.COMPLETED;
  return startAt && now < Date.parse(startAt) ? CHALLENGE_STATUS.SOON : CHALLENGE_STATUS.ACTIVE;
}
