import type { HttpError } from 'app/state/network/types';

type Answer = HttpError['response'];

function answerOf(error: unknown): Answer {
  const { response, cause } = Object(error) as Partial<HttpError>;
  return response ?? (cause === undefined ? undefined : answerOf(cause));
}

/**
 * Pages of others, such as a guest network's or one that stands in while the back end starts anew,
 * say nothing about what was sent.
 */
const isBackEnds = (answer: Answer) => typeof answer?.data === 'object';

/** The status of the answer that refused a request; none when there was no answer. */
export const statusOf = (error: unknown): number | undefined => answerOf(error)?.status;

/** The back end has no such item. */
export const isMissing = (error: unknown): boolean =>
  statusOf(error) === 404 && isBackEnds(answerOf(error));

/** No later try would do better. */
export class Unsendable extends Error {}

const TOO_LARGE = 413; // whoever says so will say it again

/** The back end has looked at the change and does not want it: sent again, it would say the same. */
export function isRefusal(error: unknown): boolean {
  if (error instanceof Unsendable) return true;
  const status = statusOf(error) ?? 0;
  if (status < 400 || status >= 500 || [401, 408, 429].includes(status)) return false;
  return status === TOO_LARGE || isBackEnds(answerOf(error));
}
