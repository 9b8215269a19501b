import type { TopLevelNavigator } from 'app/services/navigation/types';

/** Stands in for the app's screens: one of this route is open, and holds nothing unsaved. */
export function navigatorAt(
  request: TopLevelNavigator['request'],
  focusedRoute = () => '',
): TopLevelNavigator {
  const watchers = new Set<() => void>();
  let steps = 0;
  return {
    request(action) {
      steps += 1;
      const isTaken = request(action);
      watchers.forEach((watcher) => watcher());
      return isTaken;
    },
    state: () => steps,
    watch(watcher) {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    focusedRoute,
    heldCard: () => undefined,
    afterInput: (act) => act(),
    isInUse: () => false,
  };
}
