import { isRecord } from 'app/utils/isRecord';

import type { Answer } from './types';

/*
 * The least that an answer has to be. Whatever else comes was not the back end's, but some page's on the
 * way to it: it counts as none.
 */

export const aRecord =
  <T extends object>(): Answer<T> =>
  (body) =>
    isRecord(body) ? (body as T) : noAnswer();

/** An empty one may come without a body. */
export const aList =
  <T>(): Answer<T[]> =>
  (body) =>
    Array.isArray(body) ? body : body === undefined ? [] : noAnswer();

export function noAnswer(): never {
  throw new Error('The server gave no proper answer.');
}
