import type { Store } from 'redux';

import type { AppAction, Persistor, RootState } from 'app/state/store';

import { PERSIST, PURGE, RECORD, REHYDRATE, UNSAVED } from './constants';
import { persistStorage } from './persistStorage';
import { notePurge } from './purges';
import { reconcilePersistedState } from './reconcile';

let current: Persistor | undefined;

/** Nothing before `createPersistor` ran. */
export const getPersistor = () => current;

/** Starts to bring the saved state back; once it is there, every change is saved. */
export function createPersistor(store: Store<RootState, AppAction>): Persistor {
  let isRestored = false;
  void persistStorage.getItem(RECORD).then((stored) => {
    isRestored = true;
    store.dispatch({
      type: REHYDRATE,
      payload: reconcilePersistedState(stored, store.getState()),
    });
  });

  let known: RootState | undefined; // the last state seen while saving was armed
  store.subscribe(() => {
    const before = known;
    const state = store.getState();
    known = state._persist && state;
    if (!before || !known || !isChanged(before, known)) return;
    // A failed write needs no care: the next change writes the whole state again.
    persistStorage.setItem(RECORD, savedPart(known)).catch(() => undefined);
  });

  current = {
    persist() {
      if (isRestored) store.dispatch({ type: PERSIST }); // before that, a save would lose the old record
    },
    purge() {
      notePurge();
      store.dispatch({ type: PURGE });
      return persistStorage.removeItem(RECORD);
    },
    async saved() {
      const state = store.getState();
      if (!state._persist) throw new Error('Saving is off');
      await persistStorage.setItemNow(RECORD, savedPart(state));
    },
    isRestored: () => isRestored,
  };
  return current;
}

const savedPart = (state: RootState): Partial<RootState> =>
  Object.fromEntries(Object.entries(state).filter(([slice]) => !UNSAVED.includes(slice)));

function isChanged(before: Partial<RootState>, state: Partial<RootState>): boolean {
  const names = Object.keys(state) as (keyof RootState)[];
  return names.some((slice) => !UNSAVED.includes(slice) && before[slice] !== state[slice]);
}
