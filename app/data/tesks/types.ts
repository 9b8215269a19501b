import type { Id, Time, Ms, Amount, Category } from 'app/utils/types';
import type { Account, Person } from 'app/data/accounts/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Challenge } from 'app/data/challenges/types';
import type { Country } from 'app/data/countries/types';
import type { Ref } from 'app/data/framework';
import type { Organization } from 'app/data/organizations/types';
import type { MediaObject } from 'app/data/photos/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';

/**
 * Texts, lists and the parts that hold them are always there. The optional fields may be missing, also in the back
 * end's copy; an item made on this device lacks most of them until that copy arrives.
 */
export interface ImprovementIdea {
  isTranslated?: boolean; // on the device only: its texts are a translation
  _id: Id;
  id?: Id;
  name: string;
  notes?: string;
  localImage?: string; // path of a picture not yet uploaded
  lang?: string; // lang: two letters
  owner: Ref<Account>;
  coach?: Ref<Account> | null;
  hasCoach?: boolean;
  collaborators: Ref<Account>[]; // always a list, at most 5
  implementedBy: Ref<Account>[];
  likes?: Ref<Account>[];
  challenge: Ref<Challenge> | Id | null;
  organization?: Ref<Organization> | Id;
  businessUnit?: Ref<BusinessUnit>;
  country?: Ref<Country>;
  site?: Ref<Site>;
  siteAttributes: Ref<SiteAttribute>[];
  categories: Category[];
  priority?: 'low' | 'medium' | 'high' | null;
  dueDate?: Time | null;
  teskCondition:
    | 'inProgress'
    | 'failed'
    | 'learned'
    | 'notImplemented'
    | 'implemented'
    | 'pendingValidation'
    | 'completed';
  teskState: string; // "captured" for a new idea; only reported to analytics
  private: boolean;
  attachments: [];
  likedByMe?: boolean;
  totalLikes?: number;
  commentsTotal?: number;
  totalShares?: number;
  points?: number;
  financialMetadata?: { currency: string; exchangeRateFromGlobal: number }; // units per unit of the organisation's currency
  createdAt: Time;
  updatedAt: Time;
  finishedAt?: Time | null;
  implementedAt?: Time | null;
  highlight__isHighlighted: boolean | null;
  highlight__hasAnswer: boolean;
  highlight__highlightedAt?: Time | null;
  highlight__highlightedBy?: Person | null;
  validations__implementation__isValidated: boolean | null;
  validations__implementation__hasAnswer: boolean;
  validations__implementation__validatedAt?: Time | null;
  validations__implementation__validatedBy?: Person | null;
  validations__financial__isValidated: boolean | null; // null: not answered
  validations__financial__validatedAt?: Time | null;
  validations__financial__validatedBy?: Person | null;
  cycle: {
    relateProblem?: string;
    relateIdea?: string;
    relateResult?: string; // Plan
    relatePhotos: Ref<MediaObject>[];
    relatePhoto?: MediaObject | null; // relatePhoto: the first, for cards and headers
    experimentDone?: string; // Do; "" until answered, never null
    experimentPhotos: Ref<MediaObject>[] | null;
    verify?: boolean; // Check; absent until answered, never null
    expandLearn?: string | null; // Check: what was learned
    expandSustain?: string | null;
    expandPhotos: Ref<MediaObject>[] | null; // Adjust: solution
    reviewNotImplementedExplanation?: string | null;
    reviewImplemented: 2 | -1 | null; // completed, not implemented, no answer
    suggestedToSites: Id[];
    suggestedToAttributes: Id[];
    reviewComments?: string | null; // Review: how estimated
    financialInformationCaptured?: null | {
      // wins over the plain amounts below
      reviewCostReductionPerMonth?: { value: Amount };
      reviewNewRevenuePerMonth?: { value: Amount };
      reviewTotalInvestmentMade?: { value: Amount };
    };
    reviewCostReductionPerMonth?: Amount | null;
    reviewNewRevenuePerMonth?: Amount | null;
    reviewTotalInvestmentMade?: Amount | null;
    reviewTimeReductionByMonth?: Ms | null;
    reviewTimeInvested?: Ms | null;
    relateVideos: [];
    experimentVideos: [];
    expandVideos: [];
    expandPhoto?: null;
    expandImplement?: string; // no screen edits these
  };
}
