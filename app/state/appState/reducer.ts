import type { SituationType } from 'app/state/store';
import type { Category } from 'app/utils/types';

import type * as actions from './actions';
import * as types from './constants';
import type { AppStateSlice, OrganizationCategory } from './types';

export const initialState: AppStateSlice = {
  activeImprovementIdeaId: '',
  activeQuickActionId: '',
  activeRoutineId: '',
  activeFindingId: '',
  challengeId: '',
  profileAccountId: null, // not `undefined`, which a saved one would outlast
  appVersionStatus: '',
  challengeTesksResults: { totalResults: 0, totalRecordsInData: 0 },
  currentTeskCategories: [],
  organizationCategories: [],
  quickAction: { situationTypes: [] },
  lastFetchedPages: {},
  similarImprovementIdeas: [],
  emptyLists: [],
};

type AppStateAction =
  | ReturnType<(typeof actions)[keyof typeof actions]>
  | { type: typeof types.CHECK_APP_VERSION_SUCCESS; payload: { status: string } }
  | { type: typeof types.FETCH_CURRENT_TESK_CATEGORIES_REMOTE_SUCCESS; payload: Category[] }
  | {
      type: typeof types.FETCH_ORGANIZATION_CATEGORIES_REMOTE_SUCCESS;
      payload: OrganizationCategory[];
    }
  | { type: typeof types.FETCH_SITUATION_TYPES_REMOTE_SUCCESS; payload: SituationType[] }
  | { type: typeof types.FETCH_SITUATION_TYPES_REMOTE_FAILURE };

export function appStateReducer(
  state: AppStateSlice = initialState,
  action: AppStateAction,
): AppStateSlice {
  switch (action.type) {
    case types.CHECK_APP_VERSION_SUCCESS:
      return { ...state, appVersionStatus: action.payload.status };
    case types.SET_ACTIVE_QUICK_ACTION:
      return { ...state, activeQuickActionId: action.payload.id };
    case types.SET_ACTIVE_IMPROVEMENT_IDEA:
      return { ...state, activeImprovementIdeaId: action.payload.id };
    case types.SET_ACTIVE_ROUTINE:
      return { ...state, activeRoutineId: action.payload.id };
    case types.SET_ACTIVE_FINDING:
      return { ...state, activeFindingId: action.payload.id };
    case types.SET_CHALLENGE_ID:
      return { ...state, challengeId: action.payload.id };
    case types.SET_ACCOUNT_ID_FOR_PROFILE:
      return { ...state, profileAccountId: action.payload.id };
    case types.FETCH_CURRENT_TESK_CATEGORIES_REMOTE_SUCCESS:
      return { ...state, currentTeskCategories: action.payload };
    case types.FETCH_ORGANIZATION_CATEGORIES_REMOTE_SUCCESS:
      return { ...state, organizationCategories: action.payload };
    case types.FETCH_SITUATION_TYPES_REMOTE_SUCCESS:
      return withSituationTypes(state, { situationTypes: action.payload, isAwaited: false });
    case types.RESET_SITUATION_TYPES: {
      const { site } = action.payload;
      return withSituationTypes(state, { situationTypes: [], site, isAwaited: Boolean(site) });
    }
    case types.FETCH_SITUATION_TYPES_REMOTE_FAILURE:
      // The request failed: the next time the types are awaited again.
      return state.quickAction.isAwaited
        ? withSituationTypes(state, { site: undefined, isAwaited: false })
        : state;
    case types.SET_GET_CHALLENGE_TESKS_QUERY_PARAMS:
      return { ...state, challengeTesksResults: action.payload };
    case types.SET_LAST_FETCHED_PAGES: {
      const { payload } = action;
      const last = state.lastFetchedPages;
      return {
        ...state,
        lastFetchedPages: {
          tesks: payload.tesks ?? last.tesks ?? 0,
          challenges: payload.challenges ?? last.challenges ?? 0,
          accounts: payload.accounts ?? last.accounts ?? 0,
        },
      };
    }
    case types.SET_SIMILAR_IMPROVEMENT_IDEAS:
      return { ...state, similarImprovementIdeas: action.payload.improvementIdeas };
    case types.NOTE_EMPTY_LIST:
      return { ...state, emptyLists: [...state.emptyLists, action.payload.name] };
    default:
      return state;
  }
}

const withSituationTypes = (
  state: AppStateSlice,
  changes: Partial<AppStateSlice['quickAction']>,
) => ({ ...state, quickAction: { ...state.quickAction, ...changes } });
