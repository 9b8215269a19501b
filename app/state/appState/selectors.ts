import { createSelector } from 'reselect';

import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import type { Category } from 'app/utils/types';

import type { PageCounters, OrganizationCategory } from './types';

// Reads of one field need no memo: the same state gives the same object.

const NONE: never[] = [];

const slice = (state: RootState) => state.appState;

export const appVersionStatusSelector = (state: RootState) => slice(state)?.appVersionStatus;

/** The signed-in account's id; nothing when nobody is signed in. */
export const currentAccountId = (state: RootState) =>
  state.data?.sessions?.[state.session?.current]?.account;

export const activeImprovementIdeaId = (state: RootState) => slice(state)?.activeImprovementIdeaId;

export const activeQuickActionId = (state: RootState) => slice(state)?.activeQuickActionId;

export const activeRoutineId = (state: RootState) => slice(state)?.activeRoutineId;

export const activeFindingId = (state: RootState) => slice(state)?.activeFindingId;

export const similarImprovementIdeas = (state: RootState) =>
  slice(state)?.similarImprovementIdeas ?? NONE;

export const emptyLists = (state: RootState) => slice(state)?.emptyLists ?? NONE;

export const challengeIdSelector = (state: RootState) => slice(state)?.challengeId;

export const profileAccountIdSelector = (state: RootState) =>
  slice(state)?.profileAccountId ?? currentAccountId(state);

export const challengeTesksResultsSelector = (state: RootState) =>
  slice(state)?.challengeTesksResults;

export const currentTeskCategoriesSelector = (state: RootState) =>
  slice(state)?.currentTeskCategories;

export const currentQuickActionSituationTypesSelector = (state: RootState) =>
  slice(state)?.quickAction?.situationTypes;

/** Whether the types of the item's site are still on their way; offline they aren't. */
export const areSituationTypesAwaited = (state: RootState) =>
  Boolean(slice(state)?.quickAction?.isAwaited) && !isOffline(state);

export const situationTypesSite = (state: RootState) => slice(state)?.quickAction?.site;

export const organizationCategoriesSelector = createSelector(
  (state: RootState) => slice(state)?.organizationCategories,
  (categories: OrganizationCategory[] | undefined): (Category | '')[] =>
    categories?.map(({ name }) => name ?? '') ?? NONE,
);

const lastFetchedPage = (list: keyof PageCounters) => (state: RootState) =>
  slice(state)?.lastFetchedPages?.[list] ?? 0;

export const tesksLastFetchedPage = lastFetchedPage('tesks');

export const challengesLastFetchedPage = lastFetchedPage('challenges');

export const accountsLastFetchedPage = lastFetchedPage('accounts');
