import type { Id } from 'app/utils/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Country } from 'app/data/countries/types';
import type { Ref } from 'app/data/framework';
import type { Organization } from 'app/data/organizations/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';

export interface Group {
  // saved location filter
  id: Id;
  name: string;
  organization: Ref<Organization> | Id;
  businessUnits: Ref<BusinessUnit>[];
  countries: Ref<Country>[];
  sites: Ref<Site>[];
  siteAttributes: Ref<SiteAttribute>[];
}
