import { isRecord } from 'app/utils/isRecord';

/**
 * What a person did to a list that colleagues change too, such as an item's photos. The queue keeps this
 * in place of the list, which would take away what colleagues have added and she never saw.
 */
export interface ListChange<Item = unknown> {
  added: Item[];
  removed: Item[];
  /** The whole list as she left it, for the order. */
  order: Item[];
}

/** `seen` is the list as the screen had it; without `seen` nothing counts as removed. */
export function findListChange<Item>(
  seen: readonly Item[] | null | undefined,
  left: readonly Item[],
): ListChange<Item> {
  return {
    added: without(left, seen ?? []),
    removed: without(seen ?? [], left),
    order: [...left],
  };
}

/** Joins edits of which any may have arrived: `versions` are the list as found, then as each edit left it. */
export function listChangeOver<Item>(versions: readonly (readonly Item[])[]): ListChange<Item> {
  const changes = versions.slice(1).map((left, i) => findListChange(versions[i], left));
  return changes.reduce(joinListChanges);
}

/** Two changes, one after the other, as a single one. */
export function joinListChanges<Item>(
  earlier: ListChange<Item>,
  later: ListChange<Item>,
): ListChange<Item> {
  return {
    added: [...without(earlier.added, later.removed), ...without(later.added, earlier.added)],
    // Also what the earlier change has added: it may have arrived without an answer.
    removed: [...without(earlier.removed, later.added), ...without(later.removed, earlier.removed)],
    order: later.order,
  };
}

/** The list as the back end has it by now, with the change in it. */
export function applyListChange<Item>(
  list: readonly Item[],
  { added, removed, order }: ListChange<Item>,
): Item[] {
  const kept = without(list, removed);
  const ordered = order.filter((one) => kept.includes(one) || added.includes(one));
  return [...ordered, ...without(kept, ordered)];
}

/** A change in which `replace` gives what takes the place of each change of a list, however deep. */
export function mapLists<Change>(
  change: Change,
  replace: (list: ListChange) => ListChange,
): Change {
  if (isListChange(change)) return replace(change) as Change;
  if (!isRecord(change)) return change;
  const entries = Object.entries(change).map(([key, value]) => [key, mapLists(value, replace)]);
  return Object.fromEntries(entries) as Change;
}

export function isListChange(value: unknown): value is ListChange {
  const { added, removed, order } = Object(value) as Partial<ListChange>;
  return Array.isArray(added) && Array.isArray(removed) && Array.isArray(order);
}

function without<Item>(list: readonly Item[], gone: readonly Item[]): Item[] {
  return list.filter((one) => !gone.includes(one));
}

/** All that a queued change takes out of its lists, however deep they lie. */
export function removedIn(change: unknown): unknown[] {
  if (isListChange(change)) return change.removed;
  return typeof change === 'object' ? Object.values(change ?? {}).flatMap(removedIn) : [];
}

const PHOTO = /^(file:\/\/)?\/.*\.jpg$/;

/** The photos of this device that a queued change names, however deep. */
export function pathsIn(value: unknown): string[] {
  if (typeof value === 'string') return PHOTO.test(value) ? [value] : [];
  return typeof value === 'object' ? Object.values(value ?? {}).flatMap(pathsIn) : [];
}
