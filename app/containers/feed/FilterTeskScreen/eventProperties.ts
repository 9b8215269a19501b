import type { Read } from 'app/data/framework';
import type { Group } from 'app/data/groups/types';
import { FILTERS } from 'app/data/tesks/constants';
import type { TeskLocalFilters } from 'app/state/appState/types';

const LEVELS = ['businessUnits', 'countries', 'sites', 'siteAttributes'] as const;

const FILTER_NAMES: Partial<Record<keyof TeskLocalFilters, string>> = {
  area: 'areas',
  category: 'category',
  status: 'status',
  type: 'teskType',
};

const COLLECTIONS = {
  [FILTERS.MY_TESKS]: 'myTesks',
  [FILTERS.COLLABORATING_TESKS]: 'iAmCollaborator',
  [FILTERS.COACHING_TESKS]: 'coachedByMe',
};

export const groupProperties = (group: Read<Group> | undefined) => ({
  view: 'explore',
  levels: LEVELS.filter((level) => group?.[level].length),
});

/** A filter counts when the record has it, whatever its value. */
export function filterProperties(filters: TeskLocalFilters) {
  const collection = filters.myRole && COLLECTIONS[filters.myRole];
  return {
    options: 'Explore',
    type: 'filter',
    sortBy: 'createdDescending',
    add: (Object.keys(filters) as (keyof TeskLocalFilters)[]).flatMap(
      (filter) => FILTER_NAMES[filter] ?? [],
    ),
    ...(collection && { collection }),
  };
}
