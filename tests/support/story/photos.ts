// The photos on a phone, by the names of their files.
import type { Given } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import type { QuickAction } from 'app/data/quickActions/types';
import type { Routine } from 'app/data/routines/types';
import type { ImprovementIdea } from 'app/data/tesks/types';

import { disk } from '../memoryFiles';
import type { Copy, Person } from './person';

/**
 * A string is the path of a file on the phone; an object is a photo as the app's data describe it.
 */
export type Photo = MediaObject | string;

export function takePhotos(person: Person, count: number): string[] {
  // The owner in the name is what photosForNothing later goes by to find a person's files.
  const names = Array.from({ length: count }, () => `photo-${person.owner}-${person.mark()}.jpg`);
  // The file's content is its own name, so no two photos hold the same bytes.
  for (const name of names) disk.files.set(pathOf(name), new TextEncoder().encode(name));
  return names;
}

export const pathOf = (photo: string) => `/documents/${photo}`;

export const nameOf = (photo: Photo) =>
  typeof photo === 'string' ? photo.replace('/documents/', '') : photo.originalFileName;

export const withPhotos = (names: string[]) =>
  names.length > 0 ? ` with ${names.join(', ')}` : '';

export function photosOf(copy: Copy): Photo[] {
  // The kind is told by its fields: beforePhase, then cycle, then a routine's own media.
  const { beforePhase, cycle, media } = copy as Given<QuickAction & ImprovementIdea & Routine>;
  return (beforePhase?.media ?? cycle?.relatePhotos ?? media ?? []) as Photo[];
}
