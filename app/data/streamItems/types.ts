import type { Id, Time, Category } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Country } from 'app/data/countries/types';
import type { Whole } from 'app/data/framework/types';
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
  image: MediaObject | null; // first photo
  owner: Account;
  coach?: Account | null;
  collaborators?: Account[];
  organization?: Organization | Id;
  businessUnit?: BusinessUnit;
  country?: Country;
  site?: Site;
  siteAttributes?: SiteAttribute[];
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
  validations?: Whole<QuickAction['validations']>;
  highlight?: Whole<QuickAction['highlight']>; // nested form for ideas too
  metadata?: Item; // the item itself; only in server answers
}
