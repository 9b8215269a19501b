import { act, render } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';

import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { CardContent } from 'app/navigation/CardContent';
import { createNavigation, type NavigationStore } from 'app/navigation/createNavigation';
import { focusedCard, navigatorOf, type Navigator, type Route } from 'app/navigation/state';
import { tree } from 'app/navigation/tree';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import { NavigationService } from 'app/services/navigation/navigationService';
import type { NavigateAction, RouteName, RouteParams } from 'app/services/navigation/types';
import * as alert from 'app/platform/alert';
import { Layer } from 'app/platform/layers';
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
  { as = 'anna@example.com', first }: Options = {},
) {
  jest.spyOn(alert, 'showAlert').mockImplementation();
  const app = await startSignedIn(as);
  await first?.(app);
  app.world.sent.length = 0;
  const navigation = createNavigation(everyScreen);
  NavigationService.setTopLevelNavigator(navigation);
  navigation.request({ type: 'navigate', routeName, params } as NavigateAction);
  render(
    <Provider store={app.store}>
      <LanguageProvider>
        <>
          <Cards navigation={navigation} />
          <BottomSheetHost />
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
    /** The phone's own way back: its key, or the browser's button. */
    goBack: () => act(() => void navigation.back()),
    /** The route on top with its parameters; `Main` once the screen has closed. */
    shown(): { routeName: string; params: object } {
      const { name, params: given } = focusedCard(navigation.state());
      return { routeName: name, params: given };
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

/** The routes of the app in one stack, so that a screen opens without those that lead to it. */
const everyScreen: Navigator = {
  kind: 'stack',
  routes: { Main: { mounts: () => () => null }, ...screensIn(tree) },
};

function screensIn(navigator: Navigator): Record<string, Route> {
  const found = Object.entries(navigator.routes).flatMap(([name, route]) => {
    const inner = navigatorOf(route);
    if (!inner) return [[name, route] as const];
    const screens = screensIn(inner);
    // A stack opens at its first screen.
    return Object.entries({ [name]: Object.values(screens)[0]!, ...screens });
  });
  return Object.fromEntries(found.filter(([name]) => name !== 'Main'));
}
