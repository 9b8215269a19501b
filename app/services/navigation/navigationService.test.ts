import { navigatorAt } from '../../../tests/support/navigator';

import { NavigationService } from './navigationService';

it('passes each request to the navigator that was registered last', () => {
  const request = jest.fn(() => true);
  expect(() => NavigationService.pop()).not.toThrow();
  NavigationService.setTopLevelNavigator(navigatorAt(request));
  NavigationService.setTopLevelNavigator(null);

  NavigationService.pop();
  NavigationService.pop({ n: 2 });
  NavigationService.replace({ routeName: 'TeskView', params: { isSimilarTesk: true } });
  NavigationService.reset({ index: 0, actions: [{ routeName: 'Main' }] });
  NavigationService.resetAfterLogout();
  expect(request.mock.calls.flat()).toEqual([
    { type: 'pop', n: 1 },
    { type: 'pop', n: 2 },
    { type: 'replace', routeName: 'TeskView', params: { isSimilarTesk: true } },
    { type: 'reset', index: 0, actions: [{ type: 'navigate', routeName: 'Main' }] },
    { type: 'navigate', routeName: 'AuthLoading' },
  ]);
});
