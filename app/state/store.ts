// The one store of the process, for code outside components. Types may come from above; values never do.
/* eslint-disable import/no-restricted-paths */
import type { Reducer, Store } from 'redux';
import type { Saga, Task } from 'redux-saga';

import type { OutgoingComment } from 'app/data/comments/outbox';
import type { DataState } from 'app/data/framework/types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { Modules, Utils } from 'app/hubs';
import type { QueueState } from 'app/queue/types';
import type { Id } from 'app/utils/types';

import type { AppStateSlice } from './appState/types';
import type { DraftsState } from './drafts/types';
import type { LanguageState } from './language/types';
import type { NetworkState } from './network/types';
import type { SessionState } from './session/types';

export type { SituationType } from 'app/data/quickActions/types';

/** A hit of the search for ideas like the one being written. */
export type SimilarImprovementIdea = ImprovementIdea & { totalPoints: number };

export interface RootState {
  appState: AppStateSlice;
  data: DataState;
  drafts: DraftsState;
  language: LanguageState;
  media: MediaState;
  network: NetworkState;
  outbox: OutgoingComment[];
  queue: QueueState;
  session: SessionState;
  containers?: Partial<ContainersState>; // present once a screen has injected a reducer
  _persist?: PersistStatus; // absent after a purge: nothing is saved then
}

/** A screen that injects a reducer adds its state here: `declare module 'app/state/store'`. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by augmentation
export interface ContainersState {}

/** What creators return. Actions are made by creators, so that their fields are checked. */
export interface AppAction {
  type: string;
  payload?: unknown;
  error?: boolean;
  meta?: unknown;
}

/** The two hubs, handed to every thunk action. */
export interface Hubs {
  Utils: typeof Utils;
  Modules: typeof Modules;
}

/** Always name it as the return type of a thunk's creator: the hubs hold the creators themselves. */
export type Thunk<Result = void> = (
  dispatch: AppDispatch,
  getState: () => RootState,
  hubs: Hubs,
) => Result;

export interface AppDispatch {
  <Result>(thunk: Thunk<Result>): Result;
  <Action extends AppAction>(action: Action): Action;
}

export interface AppStore extends Store<RootState, AppAction> {
  dispatch: AppDispatch;
  persistor: Persistor;
  runSaga: <Run extends Saga>(saga: Run, ...args: Parameters<Run>) => Task;
  createRootReducer: (injected: Record<string, Reducer>) => Reducer<RootState, AppAction>;
  injectedReducers: Record<string, Reducer>;
  injectedSagas: Record<string, InjectedSaga>;
}

interface InjectedSaga {
  saga: Saga;
  mode: string;
  task: Task;
}

/** Slices and tables of the state. */
type KeptState = Partial<Omit<RootState, 'data'>> & { data?: Partial<DataState> };

export interface PersistStatus {
  version: number;
  rehydrated: boolean;
}

/** Brings the saved state back at start, saves what changes, and wipes both. */
export interface Persistor {
  /** Arms saving again after a purge. */
  persist(): void;
  /** Returns the whole state to its initial value and removes what was saved. */
  purge(): Promise<void>;
  /** Returns all but this part of the state to its initial value, here and on the device. */
  keepOnly(part: KeptState): Promise<void>;
  /** Does the same as `purge`, but keeps what was saved until the account named asks for it. */
  putAside(account: Id): Promise<void>;
  /** Brings back what `putAside` has kept, in place of an initial state; tells whether there was anything. */
  bringBack(account: Id): Promise<boolean>;
  /** Completes once all that the store holds at the call is on the device; fails when it can't be saved. */
  saved(): Promise<void>;
  /** Whether the saved state is back; the store's subscribers hear of it. */
  isRestored(): boolean;
  /** Whether the saved state can't be brought back, as a newer version of the app has saved it. */
  isOutdated(): boolean;
}

let current: AppStore;

/** Nothing before the store is made, which is before any screen, workflow or service runs. */
export const getStore = () => current;

export const setStore = (store: AppStore) => {
  current = store;
};

export interface MediaState {
  isUploadingImage: boolean;
  cache: Record<string, string>;
}
