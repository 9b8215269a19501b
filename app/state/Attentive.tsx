import { useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';

interface Attention {
  /** Whether the children can be seen. */
  isShown: () => boolean;
  /** Tells whenever that may have changed, before it can be seen; the result ends it. */
  watch: (listener: () => void) => () => void;
}

/**
 * Draws the children with the state from when they could last be seen. So a covered screen reacts to no change,
 * and is right again before it shows. Code that acts, such as the answer to a press or a request, reads the
 * present state: `getStore().getState()`.
 */
export function Attentive({ children, ...attention }: Attention & { children: ReactNode }) {
  const store = useStore();
  const [seen] = useState(() => seenOf(store, attention));
  return <Provider store={seen}>{children}</Provider>;
}

function seenOf(store: Store, { isShown, watch }: Attention): Store {
  let seen = store.getState();
  const getState = () => {
    if (isShown()) seen = store.getState();
    return seen;
  };
  return {
    ...store,
    getState,
    subscribe(listener) {
      let told = getState();
      const tell = () => {
        if (getState() === told) return;
        told = seen;
        listener();
      };
      const stops = [store.subscribe(tell), watch(tell)];
      return () => stops.forEach((stop) => stop());
    },
  };
}
