import { createSelector } from 'reselect';

import { recordsOf } from 'app/data/framework';
import { currentAccountOrganization } from 'app/data/organizations/selectors';
import type { Named } from 'app/services/navigation/editorParams';
import type { Id } from 'app/utils/types';

interface CountryOption extends Named {
  sites: Named[];
}

interface BusinessUnitOption extends Named {
  countries: CountryOption[];
}

/** The organisation's places as far as they are known here, each level by name. */
export const businessUnitsSelector = createSelector(
  currentAccountOrganization,
  (organization): BusinessUnitOption[] =>
    byName(organization?.businessUnits, (unit) => ({
      countries: byName(unit.countries, (country) => ({ sites: byName(country.sites) })),
    })),
);

interface Place {
  _id: Id;
  name?: string;
}

function byName<P extends Place, Inner extends object>(
  places: readonly (P | Id)[] | null | undefined,
  inner?: (place: P) => Inner,
): (Named & Inner)[] {
  return recordsOf(places)
    .map((place) => ({ id: place._id, name: place.name ?? '', ...inner?.(place) }) as Named & Inner)
    .sort((a, b) => compare(a.name.toLowerCase(), b.name.toLowerCase()));
}

const compare = (a: string, b: string) => (a === b ? 0 : a < b ? -1 : 1);
