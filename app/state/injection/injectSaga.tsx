import { useEffect, useState, type ComponentType } from 'react';
import { useStore } from 'react-redux';

import type { AppStore } from 'app/state/store';
import { wrapScreen } from 'app/utils/wrapScreen';

import { DAEMON, getInjectors, RESTART_ON_REMOUNT, type SagaDescriptor } from './sagaInjector';
import { useNewCode } from './useNewCode';

/** Wraps a screen that brings a workflow of its own, which gets the screen's properties. */
export const injectSaga = Object.assign(
  ({ key, ...descriptor }: { key: string } & SagaDescriptor) =>
    <Props extends object>(Screen: ComponentType<Props>) =>
      wrapScreen(function SagaInjector(props: Props) {
        const store = useStore() as AppStore;
        // Started before the first render, so that it hears what the screen dispatches as it mounts.
        const [injectors] = useState(() => {
          const both = getInjectors(store);
          both.injectSaga(key, descriptor, props);
          return both;
        });
        useEffect(() => () => injectors.ejectSaga(key), [injectors]);
        useNewCode(store.injectedSagas[key]?.saga, descriptor.saga);
        return <Screen {...props} />;
      }, Screen),
  { modes: { RESTART_ON_REMOUNT, DAEMON } as const },
);
