import { configurePush } from 'app/platform/pushNotifications';
import { navigatorAt } from '../../tests/support/navigator';
import { appIsIn, stateOf } from '../../tests/support/signedIn';

import { NavigationService } from './navigation/navigationService';
import { PushNotification } from './pushNotification';

jest.mock('app/platform/pushNotifications', () => ({ configurePush: jest.fn() }));

const request = jest.fn(() => true);
let dispatched: ReturnType<typeof appIsIn>;

beforeEach(() => {
  request.mockClear();
  NavigationService.setTopLevelNavigator(navigatorAt(request));
  dispatched = appIsIn(stateOf({}));
});

const opened = () => request.mock.lastCall;
const to = (routeName: string) => [{ type: 'navigate', routeName }];

it.each([
  [{ entities: [{ type: 'quickAction', id: 'q' }] }, 'QuickActionView', 'q'],
  [{ entities: [{ type: 'finding', id: 'f-1' }], metadata: 'none' }, 'FindingDetail', 'f-1'],
  [{ entities: [], metadata: { tesk: { _id: 'x', id: 'y' } } }, 'TeskView', 'x'],
  [{ metadata: { quickAction: { _id: 'x', id: 'y' } } }, 'QuickActionView', 'y'],
  [{ entities: { length: 1 }, metadata: { challenge: { _id: 'c' } } }, 'ChallengeView', 'c'],
  [
    {
      type: 'commentCreated',
      entities: [
        { type: 'challenge', id: 'c' },
        { type: 'comment', id: '1' },
      ],
    },
    'ChallengeView',
    'c',
  ],
])('%j opens %s', (target, route, id) => {
  PushNotification.handleNotification(target);
  expect(opened()).toEqual(to(route));
  expect(dispatched).toMatchObject([{ payload: { id } }]);
});

it('opens problem solving without an item', () => {
  PushNotification.handleNotification({ entities: [{ type: 'problemSolving', id: 'p' }] });
  expect(opened()).toEqual(to('ProblemSolvingView'));
  expect(dispatched).toEqual([]);
});

it.each([
  {
    entities: [
      { type: 'comment', id: '1' },
      { type: 'quickAction', id: 'q' },
    ],
  },
  { entities: [{ type: 'constructor', id: '1' }] },
  { entities: [{ type: 'quickAction' }] },
  { entities: [{ type: 'quickAction', id: '../accounts/1' }] },
  { entities: [{ type: 'finding', id: 5 }] },
  { entities: [null], metadata: { finding: { id: 'f' } } },
  { entities: null, metadata: ['tesk'] },
  {},
])('%j opens nothing', (target) => {
  PushNotification.handleNotification(target);
  expect(opened()).toBeUndefined();
  expect(dispatched).toEqual([]);
});

it('shows a new comment above its item and the notifications', () => {
  const entities = [
    { type: 'quickAction', id: 'q' },
    { type: 'comment', id: 'c' },
  ];
  PushNotification.handleNotification({ type: 'commentCreated', entities });
  expect(opened()).toMatchObject([
    {
      type: 'reset',
      index: 2,
      actions: [
        {
          routeName: 'Main',
          action: { routeName: 'Dashboard', action: { routeName: 'Notifications' } },
        },
        { routeName: 'QuickActionView' },
        { routeName: 'QuickActionComments', params: { highlightedCommentId: 'c' } },
      ],
    },
  ]);
});

it.each(['ConfirmAccountLocation', 'RegisterAccountLocation'])('leads nobody past %s', (route) => {
  NavigationService.setTopLevelNavigator(navigatorAt(request, () => route));
  PushNotification.handleNotification({ entities: [{ type: 'quickAction', id: 'q' }] });
  expect(opened()).toBeUndefined();
});

it('opens nothing once the user has signed out', () => {
  appIsIn(stateOf({}, { session: { current: '' } }));
  PushNotification.handleNotification({ entities: [{ type: 'quickAction', id: 'q' }] });
  expect(opened()).toBeUndefined();
});

it('follows a tapped push after half a second, and none that arrives in front of the user', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockReturnValue();
  void PushNotification.configure(jest.fn());
  const { onNotification } = jest.mocked(configurePush).mock.lastCall![0];

  onNotification({ foreground: true, data: { entities: [{ type: 'quickAction', id: 'a' }] } });
  onNotification({ foreground: false, data: { entities: '[{"type":"finding","id":"f"}]' } });
  jest.advanceTimersByTime(499);
  expect(opened()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(opened()).toEqual(to('FindingDetail'));

  onNotification({ foreground: false, data: { entities: '[{', metadata: { tesk: { id: 't' } } } });
  onNotification({ foreground: false });
  jest.runAllTimers();
  expect(opened()).toEqual(to('TeskView'));
  jest.useRealTimers();
  jest.restoreAllMocks();
});
