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

/** Starts the app over, in the browser by loading the page again. */
export function restartApp(): Promise<void> {
  return reloadAppAsync();
}

// While the app starts, the system may not have named a state yet.
function known(state: string): LifecycleState {
  return state === 'inactive' || state === 'background' ? state : 'active';
}
