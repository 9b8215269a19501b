import { afterEditing } from 'app/platform/cropEditor/editPhoto';

import type { Destination, NavigationAction, RouteName, TopLevelNavigator } from './types';

let navigator: TopLevelNavigator | undefined;

function setTopLevelNavigator(next: TopLevelNavigator | null | undefined): void {
  navigator = next ?? navigator;
}

/** Without a navigator there is nothing on the screen that could change. */
function dispatch(action: NavigationAction): void {
  navigator?.request(action);
}

/** Navigation for workflows, push notifications and other code without a screen of its own. */
export const NavigationService = {
  setTopLevelNavigator,
  dispatch,
  navigate: (destination: Destination) => dispatch({ type: 'navigate', ...destination }),
  pop: ({ n = 1 }: { n?: number } = {}) => dispatch({ type: 'pop', n }),
  replace: (route: Destination) => dispatch({ type: 'replace', ...route }),
  reset: ({ index, actions }: { index: number; actions: Destination[] }) =>
    dispatch({
      type: 'reset',
      index,
      actions: actions.map((action) => ({ type: 'navigate' as const, ...action })),
    }),
  /** Whether the screen of one of these routes is the one on top. */
  isShown: (...routeNames: RouteName[]) =>
    routeNames.some((routeName) => routeName === navigator?.focusedRoute()),
  /** Called as soon as somebody goes anywhere, be it to the same screen with another item. */
  onceLeft(act: () => void): () => void {
    const place = navigator?.state();
    return navigator?.watch(() => navigator?.state() !== place && act()) ?? (() => {});
  },
  isInUse: () => Boolean(navigator?.isInUse()),
  watch: (listener: () => void) => navigator?.watch(listener),
  afterInput: (act: () => void) =>
    afterEditing(() => (navigator ? navigator.afterInput(act) : act())),
  resetAfterLogout: () => dispatch({ type: 'navigate', routeName: 'AuthLoading' }),
};
