/*
 * Renders the loading screen on a fixed state and checks which route it opens. Each row of the
 * table gives the expected route, words for the test's name and the state; the store never
 * changes, so that state alone has to settle the route.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { hideSplashScreen } from 'app/platform/splashScreen';
import type { Navigation } from 'app/services/navigation/types';
import type { RootState } from 'app/state/store';
import { stateOf } from '../../../tests/support/signedIn';

import { AuthLoadingScreen } from './AuthLoadingScreen';

jest.mock('app/platform/splashScreen');

const place = { businessUnit: {}, country: {}, site: {} };
/**
 * The third argument replaces all stored data: `{}` leaves a session whose account cannot be
 * found.
 */
const withSession = (current: string, state: RootState, data = state.data) => ({
  ...state,
  data,
  session: { ...state.session, current },
});

it.each([
  ['App', 'whose account has its place', stateOf(place)],
  ['ConfirmAccountLocation', 'without a country', stateOf({ ...place, country: null })],
  [
    'ConfirmAccountLocation',
    'whose account is not stored',
    withSession('token', stateOf(place), {} as never),
  ],
  ['Auth', 'who signed out', withSession('', stateOf(place))],
])('opens %s for somebody %s', (route, _, state) => {
  // The expectation sits inside the mock to check the order: the splash screen must be hidden
  // before navigation starts.
  const navigate = jest.fn(() => expect(hideSplashScreen).toHaveBeenCalled());
  const store = { getState: () => state, subscribe: () => () => {}, dispatch: jest.fn() };
  render(
    <Provider store={store as never}>
      <AuthLoadingScreen navigation={{ navigate } as unknown as Navigation} />
    </Provider>,
  );
  // Comparing the whole list of calls also catches a second navigation.
  expect(navigate.mock.calls).toEqual([[route]]);
});
