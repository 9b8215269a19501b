import type { FetchOutcome, HttpError } from './types';

const TOO_LARGE = 413; // a gateway says so, and would say the same to every further try

/** The answer behind a failure, whoever has sent it. If the error wraps another one, the answer behind that. */
export function answerOf(error: unknown): HttpError['response'] {
  const { response, cause } = Object(error) as Partial<HttpError>;
  return response ?? (cause === undefined ? undefined : answerOf(cause));
}

/** The status with which the back end answered; without one nobody knows whether it has acted. */
export function statusOf(error: unknown): number | undefined {
  const { status, isOthers } = answerOf(error) ?? {};
  return isOthers && status !== TOO_LARGE ? undefined : status;
}

/** Whether the back end has said anything to what failed. */
export const hasAnswered = (error: unknown): boolean => statusOf(error) !== undefined;

/** The back end has no such item. */
export const isNotFound = (error: unknown): boolean => statusOf(error) === 404;

/** For requests to which "not found" is an answer like any other: `get(path).catch(unlessNotFound)`. */
export function unlessNotFound(error: unknown): undefined {
  if (!isNotFound(error)) throw error;
}

/** The outcome of a failed request for one item. */
export const outcomeOf = (error: unknown): FetchOutcome =>
  isNotFound(error) ? 'notFound' : 'failed';

/** Whether the back end has refused the request, and done nothing. After any other failure it may have acted. */
export function isRefused(error: unknown): boolean {
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500 && status !== 408;
}

/** Whether the back end would refuse the request each time it is sent. */
export const isRefusedForGood = (error: unknown): boolean =>
  isRefused(error) && ![401, 429].includes(statusOf(error)!);
