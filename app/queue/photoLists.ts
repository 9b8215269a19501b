import { idsOf } from 'app/data/framework';
import type { TeskType } from 'app/data/teskKinds';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { applyListChange, findListChange, isListChange } from './listChanges';
import { uploadedAs } from './selectors';
import type { TaskData } from './types';

/** A photo that the back end has (its record or its id), or the path of one that it may still lack. */
export type Photo = { id?: Id } | string;

type Path = [phase: string, field: string];

/** Where the items hold their photos. The first list is the one that a new item brings along. */
export const PHOTO_LISTS: Record<TeskType, [Path, ...Path[]]> = {
  quickAction: [
    ['beforePhase', 'media'],
    ['afterPhase', 'media'],
  ],
  improvementIdea: [
    ['cycle', 'relatePhotos'],
    ['cycle', 'experimentPhotos'],
    ['cycle', 'expandPhotos'],
  ],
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

/** The changes of an item with each list of photos in them replaced by what `replace` makes of it. */
export function mapPhotoLists(
  owner: TeskType,
  changes: TaskData,
  replace: (list: unknown, phase: string, field: string) => unknown,
): TaskData {
  let mapped = changes;
  for (const [phase, field] of PHOTO_LISTS[owner]) {
    const fields = mapped[phase] as TaskData | null | undefined;
    const list = fields?.[field];
    if (typeof list !== 'object' || list === null) continue;
    mapped = { ...mapped, [phase]: { ...fields, [field]: replace(list, phase, field) } };
  }
  return mapped;
}

export function fieldAt(
  item: object | undefined,
  phase: string,
  field: string,
): object | undefined {
  return (item as Record<string, Record<string, object> | undefined> | undefined)?.[phase]?.[field];
}
