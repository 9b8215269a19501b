import type { FocusEventName, Navigation, NavigationAction } from 'app/services/navigation/types';

import { createNavigation, navigationOf } from './createNavigation';
import { focusPath } from './state';
import { tree } from './tree';

const events: FocusEventName[] = ['willBlur', 'didBlur', 'willFocus', 'didFocus'];

function openTabs() {
  const store = createNavigation(tree);
  store.request({ type: 'navigate', routeName: 'App' });
  const home = focusPath(store.state()).at(-1)!;
  const heard: string[] = [];
  for (const event of events) {
    store.listen(home.key, event, ({ action }) => {
      const { routeName, key } = { routeName: '', key: '', ...action };
      heard.push([event, action?.type, routeName, key].filter(Boolean).join(' '));
    });
  }
  return { store, home, heard };
}

test('a new screen hears of its first focus once it is there', () => {
  const { store, home, heard } = openTabs();
  expect(heard).toEqual([]);
  store.mount(home.key);
  expect(heard).toEqual(['willFocus navigate App', 'didFocus navigate App']);
});

test('pressing a tab that goes back at once blurs and refocuses the tab shown', () => {
  const { store, home, heard } = openTabs();
  store.mount(home.key);
  heard.length = 0;
  store.request({ type: 'jump', routeName: 'Menu' });
  store.request({ type: 'back' });
  expect(heard).toEqual([
    'willBlur jump Menu',
    'didBlur jump Menu',
    'willFocus back Menu',
    'didFocus back Menu',
  ]);
  expect(focusPath(store.state()).at(-1)).toBe(home);
});

test('a request made while events are delivered waits for its turn', () => {
  const { store, home, heard } = openTabs();
  store.mount(home.key);
  heard.length = 0;
  store.listen(home.key, 'willBlur', () => store.request({ type: 'back' }));
  navigationOf(store, home).navigate('Help');
  expect(heard).toEqual([
    'willBlur navigate Help',
    'didBlur navigate Help',
    expect.stringMatching(/^willFocus back Help/),
    expect.stringMatching(/^didFocus back Help/),
  ]);
});

test('a parameter that is null is no missing one', () => {
  const { store } = openTabs();
  store.request({ type: 'navigate', routeName: 'RoutineDefinitionDetail', params: { id: null } });
  const card = focusPath(store.state()).at(-1)!;
  const navigation = navigationOf(store, card) as Navigation<'RoutineDefinitionDetail'>;
  expect(navigation.getParam('id', 'otherwise')).toBeNull();
});

test('a screen that has the focus may answer the way back of the phone itself', () => {
  const { store, home } = openTabs();
  const leave = jest.fn();
  store.request({ type: 'navigate', routeName: 'Help' });
  const help = focusPath(store.state()).at(-1)!;
  const end = navigationOf(store, help).answerBack({ leave, withoutSwipe: true });
  expect([store.back(), store.focusedRoute(), store.heldCard()]).toEqual([true, 'Help', help.key]);
  expect(leave).toHaveBeenCalledTimes(1);
  end();
  expect([store.back(), focusPath(store.state()).at(-1), store.heldCard()]).toEqual([
    true,
    home,
    undefined,
  ]);
});

test('nobody loses unsaved input: its screens ask one after the other, then it goes on', () => {
  jest.useFakeTimers();
  const { store } = openTabs();
  const asked: string[] = [];
  for (const routeName of ['EditProfileScreen', 'EditProfileTags', 'Help'] as const) {
    store.request({ type: 'navigate', routeName } as NavigationAction);
    const card = focusPath(store.state()).at(-1)!;
    const leave = () => asked.push(routeName);
    const holdsInput = routeName !== 'Help';
    navigationOf(store, card).answerBack({ leave, withoutSwipe: holdsInput });
  }
  const act = jest.fn();
  store.afterInput(act);
  expect([asked, store.focusedRoute()]).toEqual([['EditProfileTags'], 'EditProfileTags']);
  while (asked.length < 3 && store.heldCard()) {
    expect(act).not.toHaveBeenCalled();
    store.request({ type: 'back' });
    jest.runAllTimers();
  }
  expect(asked).toEqual(['EditProfileTags', 'EditProfileScreen']);
  expect(act).toHaveBeenCalledTimes(1);

  const writes = (routeName: 'EditSkillsScreen' | 'EditProfileScreen') => {
    store.request({ type: 'navigate', routeName });
    const card = focusPath(store.state()).at(-1)!;
    return navigationOf(store, card).answerBack({ leave: () => {}, withoutSwipe: true });
  };
  writes('EditSkillsScreen');
  store.afterInput(act);
  jest.setSystemTime(Date.now() + 60_000); // they have gone on writing
  store.request({ type: 'back' });
  jest.runAllTimers();
  expect(act).toHaveBeenCalledTimes(1);
});

test('a screen hears that it is closed, also below others', () => {
  const { store } = openTabs();
  const heard: string[] = [];
  for (const routeName of ['Help', 'OfflineInfo', 'ChallengeView'] as const) {
    store.request({ type: 'navigate', routeName });
    const { key } = focusPath(store.state()).at(-1)!;
    store.listen(key, 'didClose', ({ action }) => heard.push(`${routeName} ${action?.type}`));
  }
  expect(store.isInUse()).toBe(true);
  store.request({ type: 'back' });
  expect(heard).toEqual(['ChallengeView back']);
  store.request({ type: 'navigate', routeName: 'Main' });
  expect(heard.slice(1)).toEqual(['Help navigate', 'OfflineInfo navigate']);
  expect(store.isInUse()).toBe(false);
});
