import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import type {
  BackAnswer,
  FocusEvent,
  FocusEventName,
  Navigation,
  RouteName,
  RouteParams,
} from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';
import type { AppAction } from 'app/state/store';
import { buildStore, createRootReducer } from 'app/store';

import { inEnglish } from './inEnglish';

// Its library complains about the test environment as soon as it is loaded.
jest.mock('app/platform/pushNotifications', () => ({}));

// Animations would go on beside the test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A component that gets all it shows from its owner, over an empty store without workflows: `sent`
 * collects what it asks for. Screens are tested with `openScreen`.
 */
export function openAlone<Name extends RouteName>(
  Screen: ComponentType<{ navigation: Navigation<Name> }>,
  { params }: { params?: RouteParams[Name] } = {},
) {
  const store = buildStore({}, []);
  Object.assign(store, {
    persistor: { persist: () => {} },
    createRootReducer,
    injectedReducers: {},
    injectedSagas: {},
    runSaga: () => {},
  });
  const sent: AppAction[] = [];
  const collecting = {
    ...store,
    dispatch: (action: AppAction) => {
      sent.push(action);
      return store.dispatch(action);
    },
  };
  const navigation = {
    navigate: jest.fn(),
    goBack: jest.fn(),
    pop: jest.fn(),
    isFocused: () => true,
    addListener: jest.fn((_name: FocusEventName, _listener: (event: FocusEvent) => void) => ({
      remove: () => {},
    })),
    answerBack: jest.fn((_answer: BackAnswer) => () => {}),
    getParam: (name: string, otherwise: unknown) =>
      (params as Record<string, unknown> | undefined)?.[name] ?? otherwise,
  };
  const given = navigation as unknown as Navigation<Name>;
  const view = render(
    <Provider store={collecting as never}>
      {inEnglish(
        <NavigationContext value={given}>
          <Screen navigation={given} />
        </NavigationContext>,
      )}
    </Provider>,
  );
  return {
    ...view,
    store,
    sent,
    navigation,
    dispatch: (action: AppAction) => act(() => void store.dispatch(action)),
  };
}
