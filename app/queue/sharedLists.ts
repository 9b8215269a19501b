import { idOf, idsOf } from 'app/data/framework';
import { isPhotos } from 'app/data/framework/fields';
import { siteAttributes } from 'app/data/siteAttributes/selectors';
import { pathInItems, pathsInItems, type TeskType } from 'app/data/teskKinds';
import type { RootState } from 'app/state/store';
import { valueAt, valuesAt, withValues } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

import { applyListChange, findListChange, type ListChange } from './listChanges';
import { uploadedAs } from './selectors';
import { applyTextChange, findTextChange, isTextChange, type TextChange } from './textChanges';
import type { TaskData } from './types';

/** A photo that the back end has (its record or its id), or the path of a photo that may still have to be sent. */
export type Photo = { id?: Id } | string;

/** Where the items hold their photos. A new item brings along only the first of these lists. */
export const PHOTO_LISTS = pathsInItems(isPhotos) as Record<TeskType, [string, ...string[]]>;

/** Where the items hold lists and texts that several people change side by side. */
const SHARED = pathsInItems(({ isShared }) => isShared);

const SITE = pathInItems('site');
const TAGS = pathInItems('siteAttributes');

export const isPath = (photo: Photo): photo is string =>
  typeof photo === 'string' && photo.includes('/');

/** The present names of a list's entries: their ids, or the paths of photos that the back end lacks. */
export function presentNames(state: RootState, list: unknown): string[] {
  if (!Array.isArray(list)) return [];
  return [...new Set(idsOf(list as Photo[]).map((name) => uploadedAs(state, name) ?? name))];
}

/**
 * A list or a text as the queue keeps its change. Colleagues add to it too: only what the person took
 * away from what she had seen is removed.
 */
export const sharedChange = (
  state: RootState,
  seen: unknown,
  left: unknown,
): ListChange<string> | TextChange =>
  typeof left === 'string'
    ? findTextChange((seen ?? '') as string, left)
    : findListChange(presentNames(state, seen), presentNames(state, left));

/** What a queued change adds, such as photos. */
export const addedIn = (change: unknown): string[] =>
  (change as ListChange<string> | undefined)?.added ?? [];

/** A change of a list with present names. A photo that was added by its path may be removed by its id. */
export function presentChange(state: RootState, change: ListChange): ListChange<string> {
  const removed = presentNames(state, change.removed);
  const added = presentNames(state, change.added).filter((one) => !removed.includes(one));
  return { added, removed, order: presentNames(state, change.order) };
}

/** A list with a queued change laid over it. */
export const withSharedChange = (state: RootState, list: unknown, change: ListChange): string[] =>
  applyListChange(presentNames(state, list), presentChange(state, change));

/**
 * A shared list or text of an item as its queued changes leave it. Tags belong to a site: an item that moves to
 * another site loses its tags, also those that the person never saw, and those that she has chosen while a
 * colleague moved the item.
 */
export function sharedAfter(
  state: RootState,
  owner: TeskType,
  item: object,
  changes: TaskData,
  path: string,
): string[] | string {
  const change = valueAt(changes, path) as ListChange<Id> | TextChange;
  if (isTextChange(change)) return applyTextChange((valueAt(item, path) ?? '') as string, change);
  const present = idOf(valueAt(item, SITE[owner]) as Id | undefined);
  const site = idOf(valueAt(changes, SITE[owner]) as Id | undefined) ?? present;
  const isOfSite = path === TAGS[owner];
  const before = isOfSite && site !== present ? [] : valueAt(item, path);
  const after = withSharedChange(state, before, change);
  if (!isOfSite) return after;
  const tags = siteAttributes(state);
  return after.filter((id) => !change.added.includes(id) || (tags[id]?.site ?? site) === site);
}

/** Where a new item has its name and its place. */
const FIRST_WORDS = pathsInItems(
  ({ entry }) => entry && ['name', 'businessUnit', 'country', 'site'].includes(entry),
);

/**
 * A new item with the person's later changes of its name and its place: the back end may have refused the name,
 * or somebody has deleted the place.
 */
export function withCorrections(
  state: RootState,
  owner: TeskType,
  item: TaskData,
  changes: TaskData,
): TaskData {
  const paths = ['challenge', ...FIRST_WORDS[owner]];
  const corrected = paths.filter((path) => valueAt(changes, path) !== undefined);
  const tags = TAGS[owner];
  const chosen = { [tags]: valueAt(changes, tags) ?? findListChange([], []) };
  const left = sharedAfter(state, owner, item, withValues(changes, chosen), tags);
  return withValues(item, { ...valuesAt(changes, corrected), [tags]: left });
}

/** Where the changes of an item hold shared lists and texts. */
export const sharedIn = (owner: TeskType, changes: TaskData): string[] =>
  SHARED[owner].filter((path) => (valueAt(changes, path) ?? undefined) !== undefined);

/** The changes of an item, in which `replace` gives what takes the place of all that is shared. */
export function mapShared(
  owner: TeskType,
  changes: TaskData,
  replace: (shared: unknown, path: string) => unknown,
): TaskData {
  const replaced = sharedIn(owner, changes).map((path) => [
    path,
    replace(valueAt(changes, path), path),
  ]);
  return withValues(changes, Object.fromEntries(replaced));
}
