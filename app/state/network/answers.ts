import { isRecord } from 'app/utils/isRecord';

import type { Answer } from './types';

/*
 * The least that an answer has to be. Anything else doesn't come from the back end but from something in
 * between, such as the page of a guest network, and counts as no answer.
 */

export const aRecord =
  <T extends object>(): Answer<T> =>
  (body) =>
    isRecord(body) ? (body as T) : noAnswer();

/** An empty list may come without a body. */
export const aList =
  <T>(): Answer<T[]> =>
  (body) =>
    Array.isArray(body) ? body : body === undefined ? [] : noAnswer();

export function noAnswer(): never {
  throw new Error('The server gave no proper answer.');
}
