import type { HttpReply } from 'app/state/network/types';

/**
 * The record of an answer. A success that holds none was not the back end's: some page on the way to
 * it answered, and whatever was sent is still to be done.
 */
export function recordOf<Item>({ data }: HttpReply<Item>, idField: '_id' | 'id' = 'id'): Item {
  const id = (Object(data) as { _id?: unknown; id?: unknown })[idField];
  if (typeof id !== 'string' || !id) throw new Error('The server gave no proper answer.');
  return data;
}
