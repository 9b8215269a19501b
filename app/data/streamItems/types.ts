import type { Id, Time, Category } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Country } from 'app/data/countries/types';
import type { Ref } from 'app/data/framework';
import type { Organization } from 'app/data/organizations/types';
import type { MediaObject } from 'app/data/photos/types';
import type { QuickAction } from 'app/data/quickActions/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';
import type { ImprovementIdea } from 'app/data/tesks/types';

/**
 * An entry of the feed; those of another type are not stored. One of an item made on this device lacks
 * the optional fields until the back end's copy arrives.
 */
export interface StreamItem<Item = ImprovementIdea | QuickAction> {
  id: Id;
  type: 'improvementIdea' | 'quickAction';
  name: string;
  image: Ref<MediaObject> | null; // first photo
  owner: Ref<Account>;
  coach?: Ref<Account> | null;
  collaborators?: Ref<Account>[];
  organization?: Ref<Organization> | Id;
  businessUnit?: Ref<BusinessUnit>;
  country?: Ref<Country>;
  site?: Ref<Site>;
  siteAttributes?: Ref<SiteAttribute>[];
  attributes?: []; // not read
  status: string; // teskCondition of an idea, status of a quick action
  categories?: Category[];
  points?: number;
  totalLikes?: number;
  totalComments?: number;
  totalShares?: number;
  challengeId?: Id | null;
  createdAt: Time;
  updatedAt?: Time;
  implemented?: boolean;
  completedAt?: Time | null; // the validation list shows nothing without these two
  hasImplementationValidation?: boolean;
  hasFinancialValidation?: boolean;
  isHighlighted?: boolean;
  validations?: object; // as quick actions have them; not read
  highlight?: object;
  metadata?: Ref<Item>; // the item itself; only in server answers
}

/** How a relation to a feed entry is stored: its table does not tell which kind of entry it is. */
export interface StreamItemReference {
  id: Id;
  schema: StreamItem['type'];
}
