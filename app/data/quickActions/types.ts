import type { Id, Time, Ms, Amount, Category } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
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
export interface QuickAction {
  isTranslated?: boolean; // on the device only: its texts are a translation
  id: Id;
  name: string;
  notes: string;
  lang?: string;
  author: Ref<Account>;
  team: { owner: Ref<Account>; coach: Ref<Account> | null; collaborators: Ref<Account>[] }; // "" as coach in a body = null
  location: {
    organization: Ref<Organization> | Id;
    businessUnit?: Ref<BusinessUnit>;
    country?: Ref<Country>;
    site?: Ref<Site>;
    tags: Ref<SiteAttribute>[];
  };
  challenge: Ref<Challenge> | Id | null;
  categories: Category[];
  priority?: 'low' | 'medium' | 'high' | null;
  dueDate?: Time | null;
  currentPhase: 'before' | 'after' | 'review';
  status: 'inProgress' | 'completed';
  beforePhase: { situation: string; situationTypes: SituationType[]; media: Ref<MediaObject>[] };
  afterPhase: { solution: string; media: Ref<MediaObject>[]; suggestedTags: Ref<SiteAttribute>[] };
  reviewPhase: {
    costReduction?: Captured | null;
    investment?: Captured | null;
    revenue?: Captured | null;
    estimationExplanation: string;
    timeTracking?: { timeReductionByMonth?: Ms | null; timeInvested?: Ms | null };
  };
  completedBy?: Ref<Account> | null;
  completedAt?: Time | null; // completedBy: the solver whom the user chose
  currencyMetadata?: { currentCurrency?: string; globalCurrency?: string; exchangeRate?: number };
  likedByMe: boolean;
  totalLikes?: number;
  totalComments?: number;
  totalShares?: number;
  points?: number;
  hasImplementationValidation?: boolean;
  hasFinancialValidation?: boolean;
  isHighlighted?: boolean;
  validations?: { implementation?: Validation; financial?: Validation };
  highlight?: { highlightedAt: Time | null; highlightedBy: Ref<Account> | null };
  createdAt: Time;
  updatedAt: Time;
}

export interface Captured {
  capturedValue: Amount | null;
  calculatedValue: number | null;
}

export interface Validation {
  id?: Id;
  type: 'implementation' | 'financial';
  isValidated: boolean;
  validatedAt: Time | null;
  auditor: Ref<Account> | null;
}

export interface SituationType {
  type: string;
  situation: string;
} // "safety_hazard", "minor"
