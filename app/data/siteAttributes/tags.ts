import { createSelector } from 'reselect';

import { recordsOf, type Related, tableOf } from 'app/data/framework';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import type { SiteAttribute } from './types';

/** A site attribute as people see it: on a chip, or in the tag picker. */
export interface Tag {
  id: Id;
  name: string;
  type: SiteAttribute['type'];
}

/** A type without tags has no entry. */
export type TagsByType = Partial<Record<Tag['type'], Tag[]>>;

/** Of an item, an account or a group: `tagsOf(idea.siteAttributes)`. */
export const tagsOf = (attributes: Related<SiteAttribute>[] | null | undefined): Tag[] =>
  recordsOf(attributes).map(({ _id: id, name, type }) => ({ id, name, type }));

/** The areas among them, by name. */
export const areasOf = (attributes: Parameters<typeof tagsOf>[0]): Tag[] =>
  tagsOf(attributes)
    .filter(({ type }) => type === 'area')
    .sort((a, b) => a.name.localeCompare(b.name));

export function tagsByType(tags: Tag[]): TagsByType {
  const groups: TagsByType = {};
  for (const tag of tags) (groups[tag.type] ??= []).push(tag);
  return groups;
}

/** What a site, or several together, offers: `siteTagsByType(state, idOf(idea.site))`. */
export const siteTagsByType = createSelector(
  [
    tableOf('sites'),
    tableOf('siteAttributes'),
    (_: RootState, sites: Id | readonly Id[] | undefined) => sites,
  ],
  (table, attributes, wanted = []) => {
    const ids = [wanted].flat();
    const sites = Object.values(table).filter(({ _id }) => ids.includes(_id));
    const offered = sites.flatMap((site) => site.siteAttributes ?? []);
    return tagsByType(tagsOf(offered.flatMap((id) => attributes[id] ?? [])));
  },
);
