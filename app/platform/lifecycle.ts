import { reloadAppAsync } from 'expo';
import { AppState, Platform } from 'react-native';

export type LifecycleState = 'active' | 'inactive' | 'background';

export function lifecycleState(): LifecycleState {
  return stateOf(AppState.currentState);
}

export function onLifecycleChange(listener: (state: LifecycleState) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(stateOf(state)));
  return () => subscription.remove();
}

let isAsking = false;
let lastQuestion: Promise<unknown> = Promise.resolve();

/**
 * For whatever makes the system ask the user something, such as for a permission. Systems ask one
 * thing at a time, and only over an app that is in front; all else they answer by themselves.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = lastQuestion.then(async () => {
    await untilInFront();
    isAsking = true;
    return ask().finally(() => (isAsking = false));
  });
  lastQuestion = answer.catch(() => undefined);
  return answer;
}

/** Tells when the user leaves the app and returns; a question of the system over it is neither. */
export function onPresenceChange(listener: (state: LifecycleState) => void): () => void {
  const belowQuestion = Platform.OS === 'ios' ? 'inactive' : 'background';
  let last = lifecycleState();
  return onLifecycleChange((state) => {
    if (state === last || (isAsking && state === belowQuestion)) return;
    last = state;
    listener(state);
  });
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
function stateOf(state: string): LifecycleState {
  return state === 'inactive' || state === 'background' ? state : 'active';
}
