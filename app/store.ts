import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type StoreEnhancer,
} from 'redux';
import createSagaMiddleware, { type SagaMiddleware } from 'redux-saga';
import { withExtraArgument } from 'redux-thunk';

import { dataReducer } from 'app/data';
import { outboxReducer } from 'app/data/comments/outbox';
import { Modules, Utils } from 'app/hubs';
import { deleteDiscardedPhotos, deleteLostCopies } from 'app/media/discardedPhotos';
import { makeRoom } from 'app/media/operations';
import { reducer as mediaReducer } from 'app/media/reducer';
import { sweepPhotos } from 'app/media/sweepPhotos';
import { onFullDevice } from 'app/platform/room';
import { lookAgain } from 'app/queue/lookAgain';
import { reducer as queueReducer } from 'app/queue/reducer';
import { checkHangedJobs, mainWorker } from 'app/queue/worker';
import { endLeftSessions } from 'app/sagas/leftSessions';
import { refreshAzureTokens } from 'app/sagas/refreshAzureTokens';
import { rootSaga } from 'app/sagas/rootSaga';
import { watchNetworkRequests } from 'app/sagas/watchNetworkRequests';
import { appStateReducer } from 'app/state/appState/reducer';
import { isolated, unending } from 'app/state/isolate';
import { draftsReducer } from 'app/state/drafts/reducer';
import { languageReducer } from 'app/state/language/reducer';
import { networkReducer } from 'app/state/network/reducer';
import { getPersistedReducer } from 'app/state/persistence/persistedReducer';
import { createPersistor } from 'app/state/persistence/persistor';
import { sessionReducer } from 'app/state/session/reducer';
import {
  setStore,
  type AppAction,
  type AppStore,
  type Hubs,
  type RootState,
} from 'app/state/store';
import { Reporter } from 'app/utils/reporter';

const slices = {
  appState: appStateReducer,
  data: dataReducer,
  drafts: draftsReducer,
  language: languageReducer,
  media: mediaReducer,
  network: networkReducer,
  outbox: outboxReducer,
  queue: queueReducer,
  session: sessionReducer,
};

/** The workflows that live as long as the app, in the order in which they start. */
const longRunning = [
  rootSaga,
  watchNetworkRequests,
  refreshAzureTokens,
  endLeftSessions,
  mainWorker,
  checkHangedJobs,
  lookAgain,
  sweepPhotos,
];

/** They name half of the app, which is loaded when the first thunk asks for it. */
const hubs: Hubs = {
  get Utils() {
    return Utils;
  },
  get Modules() {
    return Modules;
  },
};

let runner: SagaMiddleware;

/** The root reducer; the reducers that screens injected appear under `containers`. */
export function createRootReducer(
  injected: Record<string, Reducer> = {},
): Reducer<RootState, AppAction> {
  const hasInjected = Object.keys(injected).length > 0;
  const reducer = combineReducers({
    ...slices,
    ...(hasInjected && { containers: combineReducers(injected) }),
  });
  // Each reducer names the actions that it knows and returns its state on any other.
  return getPersistedReducer(reducer as unknown as Reducer<RootState, AppAction>);
}

/** Makes the one store of the process, starts to restore what was saved, and starts the workflows. */
export function configureStore(initialState: Partial<RootState> = {}) {
  const middlewares = [getMiddleware(), withExtraArgument(hubs)];
  const store = buildStore(initialState, middlewares as Middleware[]);
  const persistor = createPersistor(store, makeRoom);
  onFullDevice(makeRoom);
  Object.assign(store, {
    persistor,
    runSaga: runner.run,
    createRootReducer,
    injectedReducers: {},
    injectedSagas: {},
  } satisfies Partial<AppStore>);
  runSagas();
  return { store, persistor };
}

export function buildStore(initialState: Partial<RootState>, middlewares: Middleware[]): AppStore {
  const enhancer = applyMiddleware(...middlewares) as StoreEnhancer;
  const store = createStore(createRootReducer(), initialState as RootState, enhancer) as AppStore;
  setStore(store);
  return store;
}

export function getMiddleware(): SagaMiddleware {
  runner = createSagaMiddleware({ onError: (error) => Reporter.error(error) });
  return runner;
}

export function runSagas(): void {
  for (const workflow of longRunning) runner.run(unending(workflow));
  runner.run(isolated(deleteDiscardedPhotos));
  runner.run(isolated(deleteLostCopies));
}
