import type { Reducer } from 'redux';

import type { AppAction, PersistStatus, RootState } from 'app/state/store';

import { PERSIST, PURGE, REHYDRATE } from './constants';

const ARMED: PersistStatus = { version: -1, rehydrated: true };

/** The root reducer with what persistence does to the state as a whole. */
export function getPersistedReducer(
  reducer: Reducer<RootState, AppAction>,
): Reducer<RootState, AppAction> {
  return (state, action) => {
    if (state === undefined) return reducer(undefined, action);
    if (action.type === PURGE) return reducer(action.payload as RootState | undefined, action);
    if (action.type === PERSIST) return state._persist ? state : { ...state, _persist: ARMED };
    if (action.type === REHYDRATE) {
      const { _persist, ...saved } = action.payload as RootState;
      return { ...reducer(saved, action), _persist: ARMED };
    }

    const { _persist, ...slices } = state;
    const next = reducer(slices, action);
    if (next === slices) return state; // the same object, so that no selector runs again
    return _persist ? { ...next, _persist } : next;
  };
}
