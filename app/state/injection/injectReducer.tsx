import { useState, type ComponentType } from 'react';
import { useStore } from 'react-redux';
import type { Reducer } from 'redux';

import type { AppStore } from 'app/state/store';
import { wrapScreen } from 'app/utils/wrapScreen';

import { getReducerInjector } from './reducerInjector';
import { useNewCode } from './useNewCode';

/** Wraps a screen that brings a reducer for state of its own, found under `containers` and the key. */
export const injectReducer =
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each reducer has its own actions
  ({ key, reducer }: { key: string; reducer: Reducer<any, any> }) =>
    <Props extends object>(Screen: ComponentType<Props>) =>
      wrapScreen(function ReducerInjector(props: Props) {
        const store = useStore() as AppStore;
        useState(() => getReducerInjector(store)(key, reducer)); // once, before the first render
        useNewCode(store.injectedReducers[key], reducer);
        return <Screen {...props} />;
      }, Screen);
