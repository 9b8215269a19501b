import type { Reducer } from 'redux';

import type { AppStore } from 'app/state/store';

import { checkStore } from './checkStore';

export function getReducerInjector(store: Partial<AppStore>) {
  checkStore(store);
  return injectReducerFactory(store);
}

/** Gives the function that adds a reducer under `containers`; it stays there as long as the app runs. */
export function injectReducerFactory(store: AppStore) {
  return (key: string, reducer: Reducer): void => {
    if (typeof key !== 'string' || !key || typeof reducer !== 'function') {
      throw new Error('(src/utils...) injectReducer: Expected `reducer` to be a reducer function');
    }
    if (store.injectedReducers[key] === reducer) return;
    store.injectedReducers[key] = reducer;
    store.replaceReducer(store.createRootReducer(store.injectedReducers));
    store.persistor.persist();
  };
}
