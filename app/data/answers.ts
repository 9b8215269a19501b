import type { Id } from 'app/utils/types';

import { idOf } from './framework';

/**
 * The record of an answer. A success that holds none was not the back end's: some page on the way to
 * it answered, and whatever was sent is still to be done.
 */
export function recordIn<Item>(body: Item): Item {
  if (!idOf(Object(body) as { id?: Id })) throw noAnswer();
  return body;
}

/** The records of a list answer. */
export function recordsIn<Item>(body: { results: Item[] }): Item[] {
  if (!Array.isArray(Object(body).results)) throw noAnswer();
  return body.results;
}

const noAnswer = () => new Error('The server gave no proper answer.');
