import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import type { DataState, ResourceKey } from './framework';
import { REDUCER_KEY as OBJECTIVES, reducer as objectives } from './objectives';
import * as Data from './resources';

/** The resources, each with its actions, constants and selectors. */
export { Data };

const reducers = Object.values(Data).map(({ REDUCER_KEY, reducer }) => [REDUCER_KEY, reducer]);

/** Objectives are read only through the records that name them, so the hub leaves them out. */
export const dataReducer = combineReducers({
  ...Object.fromEntries(reducers),
  [OBJECTIVES]: objectives,
} as Record<ResourceKey, Reducer>) as unknown as Reducer<DataState, UnknownAction>;
