import { act, render } from '@testing-library/react-native';
import { useSyncExternalStore, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { WaitingOverlay } from 'app/containers/frame/WaitingOverlay';
import { CardContent } from 'app/navigation/CardContent';
import { createNavigation, type NavigationStore } from 'app/navigation/createNavigation';
import { focusPath, navigatorOf, type Navigator, type Route } from 'app/navigation/state';
import { tree } from 'app/navigation/tree';
import { Layer } from 'app/platform/layers';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import { NavigationService } from 'app/services/navigation/navigationService';
import type { NavigateAction, RouteName, RouteParams } from 'app/services/navigation/types';
import type { AppAction } from 'app/state/store';

import { startSignedIn } from './app';

type App = Awaited<ReturnType<typeof startSignedIn>>;

interface Options {
  /** Whose phone it is: one of `backend/seed/people.ts`, or nobody's for the screens of sign-in. */
  as?: string | null;
  /** What happens before, such as loading items. */
  first?: (app: App) => Promise<unknown>;
}

/**
 * Opens a route as its user finds it: signed in, over the app's own store and workflows, with the
 * sample data and a back end in the same process. What the screen opens is there too, on top of it.
 */
export async function openScreen<Name extends RouteName>(
  routeName: Name,
  params?: RouteParams[Name],
  options?: Options,
) {
  return open(null, options, { type: 'navigate', routeName, params } as NavigateAction);
}

/** The same for a component that is no route. */
export const openElement = (element: ReactNode, options?: Options) => open(element, options);

async function open(
  element: ReactNode,
  { as = 'anna@example.com', first }: Options = {},
  destination?: NavigateAction,
) {
  const app = await startSignedIn(as);
  await first?.(app);
  app.world.sent.length = 0;
  const navigation = createNavigation({
    kind: 'stack',
    routes: { Main: { mounts: () => () => element }, ...everyScreen },
  });
  NavigationService.setTopLevelNavigator(navigation);
  if (destination) navigation.request(destination);
  render(
    <Provider store={app.store}>
      <LanguageProvider>
        <>
          <Cards navigation={navigation} />
          <BottomSheetHost />
          <WaitingOverlay />
        </>
      </LanguageProvider>
    </Provider>,
  );
  const wait = (ms = 10) => act(() => app.world.pass(ms));
  await wait();
  return {
    ...app,
    wait,
    run: (action: AppAction, ms?: number) => act(() => app.run(action, ms)),
    /** The connectivity check finds out after a while. */
    async setOffline(isOffline: boolean) {
      app.world.isOffline = isOffline;
      await wait(30_000);
    },
    /** The phone's own way back: its key, or the browser's button. */
    goBack: () => act(() => void navigation.back()),
    /** The route on top with its parameters; `Main` once the screen has closed. */
    shown(): { routeName: string; params: object } {
      const { name, params } = focusPath(navigation.state()).at(-1)!;
      return { routeName: name, params };
    },
  };
}

/** All cards are there, as in the app, and only the one on top can be seen. */
function Cards({ navigation }: { navigation: NavigationStore }) {
  const faces = useSyncExternalStore(navigation.watch, navigation.faces);
  return faces.map(({ card }, i) => (
    <Layer key={card.key} isShown={i === faces.length - 1}>
      <CardContent store={navigation} cardKey={card.key} />
    </Layer>
  ));
}

/** The routes of the app and its tabs in one stack: a screen opens without those that lead to it. */
const everyScreen = screensIn(tree);

function screensIn(navigator: Navigator): Record<string, Route> {
  const found = Object.entries(navigator.routes).flatMap(([name, route]) => {
    const inner = navigatorOf(route);
    if (!inner || inner.kind === 'tabs') return [[name, route] as const];
    const screens = screensIn(inner);
    // A stack opens at its first screen.
    return Object.entries({ [name]: Object.values(screens)[0]!, ...screens });
  });
  return Object.fromEntries(found.filter(([name]) => name !== 'Main'));
}
