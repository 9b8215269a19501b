// The whole store with its workflows and a back end of its own, for tests of what workflows do. It
// needs the fake timers of `world.ts`.
import { act } from '@testing-library/react-native';

import * as alert from 'app/platform/alert';
import { NavigationService } from 'app/services/navigation/navigationService';
import { fetchTesksForValidations } from 'app/state/appState/actions';
import { getPersistor } from 'app/state/persistence/persistor';
import { loginWithEmail } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';
import { configureStore } from 'app/store';

import { navigatorAt } from './navigator';
import { newPhone } from './process';
import { createWorld } from './world';

export type TestApp = Awaited<ReturnType<typeof startApp>>;

export async function startApp() {
  const world = createWorld();
  const { store } = configureStore();
  const routes: { routeName?: string; params?: unknown }[] = [];
  NavigationService.setTopLevelNavigator(
    navigatorAt(
      (action) => routes.push(action as object) > 0,
      () => routes.at(-1)?.routeName ?? '',
    ),
  );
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
  const { calls } = jest.mocked(alert.showAlert).mock;
  return calls.splice(0).map(([title, message]) => `${title}: ${message}`);
}

/** Presses this button of the last alert. */
export function answerAlert(text: string): void {
  const [, , buttons] = jest.mocked(alert.showAlert).mock.lastCall!;
  act(() => buttons!.find((button) => button.text === text)!.onPress?.());
}

/**
 * The app of a signed-in person on a new phone, with a clock that stands still between the steps of
 * a test and a quiet console.
 */
export async function startSignedIn(email: string | null = 'anna@example.com') {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  for (const level of ['debug', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockReset().mockImplementation();
  }
  if (!jest.isMockFunction(alert.showAlert)) jest.spyOn(alert, 'showAlert').mockImplementation();
  newPhone();
  const app = await startApp();
  if (email) await app.signIn(email);
  const { world, store, routes } = app;
  alerts();
  routes.length = 0;
  world.sent.length = 0;
  return {
    ...app,
    state: () => store.getState(),
    /** Does this, and lets the given time pass: enough for all answers that come at once. */
    async run(action: AppAction, ms = 10) {
      store.dispatch(action);
      await world.pass(ms);
    },
    /** The requests that went out since the last look, the connectivity checks apart. */
    sent: () => world.sent.splice(0),
    /** Loads every item of the organisation, as long lists do. */
    async loadItems() {
      await this.run(fetchTesksForValidations({ sort: { limit: 100 } }));
      world.sent.length = 0;
    },
  };
}

/** What the app has written to its log at this level since the last look. */
export function logged(level: 'warn' | 'error' = 'warn'): string[] {
  const { calls } = jest.mocked(console[level]).mock;
  return calls.splice(0).map(([text]) => String(text));
}
