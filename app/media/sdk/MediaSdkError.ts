import type { HttpError } from 'app/state/network/types';

export class MediaSdkError extends Error {
  override readonly name = 'Mendu Media Error';
}

/** What went wrong below, in words, or that nothing is known of it. */
export function reasonOf(error: unknown, otherwise = 'No error details.'): string {
  return (error instanceof Error && error.message) || otherwise;
}

/**
 * What the back end answered, for callers to whom its status says more than the words. The request
 * itself holds the tokens, which go no further.
 */
export const answerIn = (error: unknown): ErrorOptions => ({
  cause: { response: (error as Partial<HttpError>).response },
});
