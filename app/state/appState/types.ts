import type { Listener } from 'app/state/network/types';
import type { SimilarImprovementIdea, SituationType } from 'app/state/store';
import type { Category, Id } from 'app/utils/types';

export interface ListCounts {
  totalResults: number;
  totalRecordsInData: number;
}

export interface PageCounters {
  tesks: number;
  challenges: number;
  accounts: number;
}

export interface OrganizationCategory {
  _id: Id;
  name?: Category;
}

export interface AppStateSlice {
  activeImprovementIdeaId: Id;
  activeQuickActionId: Id;
  activeRoutineId: Id;
  activeFindingId: Id;
  challengeId: Id;
  profileAccountId?: Id | null; // none: the signed-in account
  appVersionStatus: string; // "OK", or whatever makes the upgrade alert block the app
  challengeTesksResults: ListCounts;
  currentTeskCategories: Category[];
  organizationCategories: OrganizationCategory[];
  quickAction: {
    situationTypes: SituationType[];
    /** The site that offers these types. */
    site?: Id;
    /** Whether the types of that site are still on their way. */
    isAwaited?: boolean;
  };
  lastFetchedPages: Partial<PageCounters>;
  similarImprovementIdeas: SimilarImprovementIdea[];
  /** The names of lists for which the back end has said that they are empty. */
  emptyLists: string[];
}

export interface TeskValidation {
  teskType: 'improvementIdea' | 'quickAction';
  teskId: Id;
  validationId?: Id;
  validationType: 'implementation' | 'financial';
  isValidated: boolean;
}

export interface TeskHighlight {
  teskType: 'improvementIdea' | 'quickAction';
  teskId: Id;
  isHighlighted: boolean;
}

/** What a screen shows of the stream of improvement ideas and quick actions. */
export interface TeskStreamParams extends Listener {
  terms?: string;
  tesksLocalGroups?: Id | null; // the saved group in use
  tesksLocalFilters?: TeskLocalFilters;
  lastTeskIndex?: number; // offset of the first wanted record
  resetCache?: boolean; // start afresh: the page replaces what is stored
}

export interface TeskLocalFilters {
  myTeams?: boolean;
  type?: 'improvementIdea' | 'quickAction' | 'all';
  area?: Id;
  category?: Category;
  status?: string;
  owner?: Id;
  sites?: 'all' | Id | Id[];
  myRole?: 'my_tesks' | 'coaching_tesks' | 'collaborating_tesks';
}
