import type { Id } from 'app/utils/types';

// A related record that isn't stored here is read as its bare id: `recordOf(idea.owner)?.displayname`,
// `idOf(idea.owner) === accountId`.

interface Known {
  _id?: Id;
  id?: Id;
}

/** The related record; nothing when only its id is known here. */
export const recordOf = <R extends object>(related: R | Id | null | undefined): R | undefined =>
  typeof related === 'object' && related !== null ? related : undefined;

/** The related records that are stored here. */
export const recordsOf = <R extends object>(list: readonly (R | Id)[] | null | undefined): R[] =>
  (list ?? []).flatMap((related) => recordOf(related) ?? []);

export function idOf(related: { _id: Id } | { id: Id } | Id): Id;
export function idOf(related: Known | Id | null | undefined): Id | undefined;
export function idOf(related: Known | Id | null | undefined) {
  return typeof related === 'object' ? (related?._id ?? related?.id) : related;
}

export const idsOf = (list: readonly (Known | Id)[] | null | undefined): Id[] =>
  (list ?? []).flatMap((related) => idOf(related) ?? []);

/** Whether both are known and the same: an item without an owner doesn't belong to everybody. */
export function isSameRecord(
  a: Known | Id | null | undefined,
  b: Known | Id | null | undefined,
): boolean {
  const id = idOf(a);
  return Boolean(id) && id === idOf(b);
}

/** What pickers and forms take of a place; nothing when only its id is known here. */
export function named(place: { _id: Id; name: string } | Id | null | undefined) {
  const record = recordOf(place);
  return record && { id: record._id, name: record.name };
}
