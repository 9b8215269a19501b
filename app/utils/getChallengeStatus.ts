import type { Time } from './types';

type ChallengeStatus = 'soon' | 'active' | 'completed';

interface Period {
  startAt?: Time | null;
  endAt?: Time | null;
}

/** Empty without a period that can be read. */
export function getChallengeStatus(challenge: Period | null | undefined): ChallengeStatus | '' {
  if (!challenge?.startAt || !challenge.endAt) return '';
  const now = Date.now();
  const start = Date.parse(challenge.startAt);
  const end = Date.parse(challenge.endAt);
  if (now < start) return 'soon';
  if (now >= start && now <= end) return 'active';
  return now > end ? 'completed' : '';
}
