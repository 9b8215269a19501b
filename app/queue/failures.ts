import { answerOf, isAnswered } from 'app/state/network/isMissing';

/** The status of the answer that refused a request; none when there was no answer. */
export const statusOf = (error: unknown): number | undefined => answerOf(error)?.status;

/** No later try would do better. */
export class Unsendable extends Error {}

const TOO_LARGE = 413; // whoever says so will say it again

/** The back end has looked at the change and does not want it: sent again, it would say the same. */
export function isRefusal(error: unknown): boolean {
  if (error instanceof Unsendable) return true;
  const status = statusOf(error) ?? 0;
  if (status < 400 || status >= 500 || [401, 408, 429].includes(status)) return false;
  return status === TOO_LARGE || isAnswered(error);
}
