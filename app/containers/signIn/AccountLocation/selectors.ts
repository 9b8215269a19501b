import { createSelector } from 'reselect';

import { UPDATE_REMOTE } from 'app/data/accounts/constants';
import { recordsOf, tableOf } from 'app/data/framework';
import { currentAccountOrganization } from 'app/data/organizations/selectors';
import { isAwaiting } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

export interface LocationOption {
  id: Id;
  name: string;
}

interface Place {
  _id: Id;
  name: string;
}

const toOptions = (places: (Place | undefined)[]): LocationOption[] =>
  places.flatMap((place) => (place?._id ? [{ id: place._id, name: place.name }] : []));

export const isLoading = isAwaiting(UPDATE_REMOTE);

export const businessUnits = createSelector(
  (state: RootState) => currentAccountOrganization(state)?.businessUnits,
  (units) => toOptions(recordsOf(units)),
);

const givenId = (_: RootState, id: Id | null) => id;

export const countries = createSelector(
  [tableOf('countries'), tableOf('businessUnits'), givenId],
  (table, units, id) => placesIn(table, id ? units[id]?.countries : undefined),
);

export const sites = createSelector(
  [tableOf('sites'), tableOf('countries'), givenId],
  (table, places, id) => placesIn(table, id ? places[id]?.sites : undefined),
);

/** In the order of the table, which is that of the organisation's tree. */
function placesIn(table: Record<Id, Place>, ids: Id[] = []): LocationOption[] {
  return toOptions(Object.values(table).filter((place) => ids.includes(place._id)));
}
