import { hideSplashScreen } from 'app/platform/splashScreen';
import { setCurrent } from 'app/state/session/actions';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/splashScreen');

it.each([
  ['Home', 'anna@example.com', 'has a place'],
  ['ConfirmAccountLocation', 'iris@example.com', 'has none'],
  ['Auth', null, 'is not signed in'],
])('opens %s for %s, who %s', async (route, as, _) => {
  const { shown } = await openScreen('AuthLoading', undefined, { as });
  expect(hideSplashScreen).toHaveBeenCalled();
  expect(shown().routeName).toBe(route);
});

it('asks for the place of somebody whose account is not stored', async () => {
  const { shown } = await openScreen('AuthLoading', undefined, {
    as: null,
    first: async ({ store }) => store.dispatch(setCurrent('a token')),
  });
  expect(shown().routeName).toBe('ConfirmAccountLocation');
});
