// The whole store with its workflows and a back end of its own, for tests of what workflows do. The
// test file mocks `app/platform/alert` and files, and needs the fake timers of `world.ts`.
import { showAlert } from 'app/platform/alert';
import { NavigationService } from 'app/services/navigation/navigationService';
import { getPersistor } from 'app/state/persistence/persistor';
import { loginWithEmail } from 'app/state/session/actions';
import { configureStore } from 'app/store';

import { createWorld } from './world';

export type TestApp = Awaited<ReturnType<typeof startApp>>;

export async function startApp() {
  const world = createWorld();
  const { store } = configureStore();
  const routes: { routeName?: string; params?: unknown }[] = [];
  NavigationService.setTopLevelNavigator({
    request: (action) => routes.push(action as object) > 0,
    focusedRoute: () => routes.at(-1)?.routeName ?? '',
  });
  while (!getPersistor()!.isRestored()) await world.pass(10);
  return {
    world,
    store,
    /** Where the app led the user, one request after the other. */
    routes,
    async signIn(email: string) {
      store.dispatch(loginWithEmail(email, world.password));
      await world.pass(10);
    },
  };
}

/** The texts of the alerts that came up since the last look. */
export function alerts(): string[] {
  const { calls } = jest.mocked(showAlert).mock;
  return calls.splice(0).map(([title, message]) => `${title}: ${message}`);
}
