import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';

export type LifecycleState = 'active' | 'inactive' | 'background';

export function lifecycleState(): LifecycleState {
  return known(AppState.currentState);
}

export function onLifecycleChange(listener: (state: LifecycleState) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(known(state)));
  return () => subscription.remove();
}

/** Completes at once, or as soon as somebody looks at the app. */
export function untilInFront(): Promise<void> {
  return new Promise((resolve) => {
    if (lifecycleState() === 'active') return resolve();
    const stop = onLifecycleChange((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}

/** Starts the app over, in the browser by loading the page again. */
export function restartApp(): Promise<void> {
  return reloadAppAsync();
}

// While the app starts, the system may not have named a state yet.
function known(state: string): LifecycleState {
  return state === 'inactive' || state === 'background' ? state : 'active';
}
