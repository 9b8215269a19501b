import type { AppStore } from 'app/state/store';

const functions = ['dispatch', 'subscribe', 'getState', 'replaceReducer', 'runSaga'] as const;
const registries = ['injectedReducers', 'injectedSagas'] as const;

/** Fails unless the store can take reducers and workflows of screens. */
export function checkStore(store: Partial<AppStore>): asserts store is AppStore {
  const isValid =
    functions.every((name) => typeof store?.[name] === 'function') &&
    registries.every((name) => typeof store[name] === 'object' && store[name] !== null);
  if (!isValid) throw new Error('(app/utils...) injectors: Expected a valid redux store');
}
