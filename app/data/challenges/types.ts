import type { Id, Time, Category } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Read, Ref } from 'app/data/framework';
import type { Country } from 'app/data/countries/types';
import type { Objective } from 'app/data/objectives/types';
import type { Organization } from 'app/data/organizations/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';

export interface Challenge {
  _id: Id;
  id: Id; // without id a new challenge cannot be opened
  name: string;
  description: string;
  categories: Category[];
  KPIs: string;
  rewardsText: string;
  rewards: null;
  results: null; // not read
  startAt: Time;
  endAt: Time;
  photo: null | {
    localPath: string;
    localMiniPath: string;
    localSmallPath: string;
    localMediumPath: string;
  }; // full addresses
  tesksCount: number; // 0 hides the item list
  objectives: Ref<Objective>[];
  siteAttributes: Ref<SiteAttribute>[];
  account: Ref<Account>; // author
  organization: Ref<Organization> | Id;
  businessUnit: Pick<BusinessUnit, '_id' | 'name'>;
  businessUnits?: Ref<BusinessUnit>[]; // an empty list hides it in the explorer, a missing one doesn't
  countries: Ref<Country>[];
  sites: Ref<Site>[]; // the picker lists it only at these sites
  country: Ref<Country>;
  site: Ref<Site>; // the first of each; not read
  createdAt: Time;
  updatedAt: Time;
}

export interface ChallengePayload {
  // body of create and update
  name: string;
  description: string;
  KPIs: string;
  rewardsText: string;
  categories: Category[];
  businessUnit: Id;
  countries: Id[];
  sites: Id[];
  objectives: Id[] | null;
  siteAttributes: Id[] | null;
  owner: Id;
  organization: Read<Organization>; // without its tree
  startAt: Time;
  endAt: Time;
}
