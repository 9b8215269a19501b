// What a new record takes from the person who makes it.
import type { Id } from 'app/utils/types';
import { refuse } from './errors';
import type { View } from './view';

export function languageOf({ db, caller }: View): string {
  return (caller.language ?? db.organizations.get(caller.organization).language).slice(0, 2);
}

interface Place {
  businessUnit: Id;
  country: Id;
  site: Id;
}

/** The place that a body names, or else the caller's own. */
export function placeFor({ caller }: View, sent: Partial<Place>): Place {
  const { businessUnit, country, site } = sent.site ? sent : { ...caller, ...sent };
  return {
    businessUnit: businessUnit ?? refuse(400, 'businessUnit: The business unit is missing'),
    country: country ?? refuse(400, 'country: The country is missing'),
    site: site ?? refuse(400, 'site: The site is missing'),
  };
}
