import type { HttpError } from './types';

type Answer = HttpError['response'];

/** What the server answered, also to a request whose failure another error reports. */
export function answerOf(error: unknown): Answer {
  const { response, cause } = Object(error) as Partial<HttpError>;
  return response ?? (cause === undefined ? undefined : answerOf(cause));
}

/**
 * Pages of others, such as a guest network's or one that stands in while the back end starts anew,
 * say nothing about what was sent.
 */
export const isBackEnds = (answer: Answer) => typeof answer?.data === 'object';

/** Whether the back end has said anything to what failed. Else nobody knows whether it has acted. */
export const isAnswered = (error: unknown): boolean => isBackEnds(answerOf(error));

/** The back end has no such item. */
export function isMissing(error: unknown): boolean {
  const answer = answerOf(error);
  return answer?.status === 404 && isBackEnds(answer);
}
