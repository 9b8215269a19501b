import type { Saga } from 'redux-saga';

import type { AppStore } from 'app/state/store';

import { checkStore } from './checkStore';

export const DAEMON = '@@saga-injector/daemon';
export const RESTART_ON_REMOUNT = '@@saga-injector/restart-on-remount';

type SagaMode = typeof DAEMON | typeof RESTART_ON_REMOUNT;

export interface SagaDescriptor {
  saga: Saga;
  mode?: SagaMode;
}

export function getInjectors(store: Partial<AppStore>) {
  checkStore(store);
  return { injectSaga: injectSagaFactory(store), ejectSaga: ejectSagaFactory(store) };
}

/** Gives the function that starts a workflow under a key; a daemon is started once only. */
export function injectSagaFactory(store: AppStore) {
  return (key: string, descriptor: SagaDescriptor, argument?: unknown): void => {
    const { saga, mode = RESTART_ON_REMOUNT } = descriptor;
    checkKey(key);
    if (typeof saga !== 'function' || ![DAEMON, RESTART_ON_REMOUNT].includes(mode)) {
      throw new Error('(app/utils...) injectSaga: Expected a valid saga descriptor');
    }
    if (key in store.injectedSagas && mode === DAEMON) return;
    store.injectedSagas[key] = { saga, mode, task: store.runSaga(saga, argument) };
  };
}

/** Gives the function that ends the workflow of a key, unless it is a daemon. */
export function ejectSagaFactory(store: AppStore) {
  return (key: string): void => {
    checkKey(key);
    const injected = store.injectedSagas[key];
    if (injected && injected.mode !== DAEMON) injected.task.cancel();
  };
}

function checkKey(key: string): void {
  if (typeof key !== 'string' || !key) {
    throw new Error('(app/utils...) injectSaga: Expected `key` to be a non empty string');
  }
}
