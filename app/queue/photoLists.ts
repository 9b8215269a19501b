import { idsOf } from 'app/data/framework';
import type { TeskType } from 'app/data/teskKinds';
import type { RootState } from 'app/state/store';
import { valueAt, withValues } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

import { applyListChange, findListChange, isListChange } from './listChanges';
import { uploadedAs } from './selectors';
import type { TaskData } from './types';

/** A photo that the back end has (its record or its id), or the path of one that it may still lack. */
export type Photo = { id?: Id } | string;

/** Where the items hold their photos. The first list is the one that a new item brings along. */
export const PHOTO_LISTS: Record<TeskType, [string, ...string[]]> = {
  quickAction: ['beforePhase.media', 'afterPhase.media'],
  improvementIdea: ['cycle.relatePhotos', 'cycle.experimentPhotos', 'cycle.expandPhotos'],
};

/** Also who helps is changed side by side by several people. */
const SHARED_LISTS: Record<TeskType, string[]> = {
  quickAction: [...PHOTO_LISTS.quickAction, 'team.collaborators'],
  improvementIdea: [...PHOTO_LISTS.improvementIdea, 'collaborators'],
};

export const isPath = (photo: Photo): photo is string =>
  typeof photo === 'string' && photo.includes('/');

/** The photos by what they are called now: their ids, or their paths while the back end lacks them. */
export function presentPhotos(state: RootState, photos: unknown): string[] {
  if (!Array.isArray(photos)) return [];
  return [...new Set(idsOf(photos as Photo[]).map((name) => uploadedAs(state, name) ?? name))];
}

/**
 * A list of photos as the queue keeps its change. Colleagues add photos too: only what the person
 * took away from the list that she had read is removed.
 */
export function photoChange(state: RootState, read: unknown, left: unknown) {
  return findListChange(presentPhotos(state, read), presentPhotos(state, left));
}

/** The photos that a queued change adds. Earlier versions queued the whole list as it was to be. */
export const addedPhotos = (change: unknown): Photo[] =>
  (isListChange(change) ? change.added : (change ?? [])) as Photo[];

/** A list of photos with a queued change laid over it. */
export function withPhotoChange(state: RootState, photos: unknown, change: unknown): string[] {
  const { added, removed, order } = isListChange(change)
    ? change
    : findListChange([], addedPhotos(change));
  return applyListChange(presentPhotos(state, photos), {
    added: presentPhotos(state, added),
    removed: presentPhotos(state, removed),
    order: presentPhotos(state, order),
  });
}

/** Where the changes of an item hold shared lists. */
export const sharedListsIn = (owner: TeskType, changes: TaskData): string[] =>
  SHARED_LISTS[owner].filter((path) => valueAt(changes, path));

/** The changes of an item, in which `replace` gives what takes the place of each shared list. */
export function mapSharedLists(
  owner: TeskType,
  changes: TaskData,
  replace: (list: unknown, path: string) => unknown,
): TaskData {
  const replaced = sharedListsIn(owner, changes).map((path) => [
    path,
    replace(valueAt(changes, path), path),
  ]);
  return withValues(changes, Object.fromEntries(replaced));
}
