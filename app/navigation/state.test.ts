import type { NavigateAction, NavigationAction } from 'app/services/navigation/types';

import { faces, reduce, start, stepsBack, type Nav } from './state';
import { tree } from './tree';

/** "App > Main > Dashboard[Home] | TeskView" : the open cards, the shown tab in brackets. */
function print(nav: Nav): string {
  const names = nav.visited
    ? [`[${nav.visited.at(-1)}]`]
    : nav.cards.map((card) => (card.nav ? `${card.name}(${print(card.nav)})` : card.name));
  return names.join(' ');
}

const go = (routeName: string, params?: object) =>
  ({ type: 'navigate', routeName, params }) as NavigateAction;
const back: NavigationAction = { type: 'back' };
const run = (...actions: NavigationAction[]) =>
  actions.reduce((nav, action) => reduce(tree, nav, action), start(tree));

const main = 'Main(Dashboard([Home]))';

test.each<[string, NavigationAction[], string]>([
  ['starts with the first route', [], 'AuthLoading'],
  ['the switch shows one route', [go('Auth'), go('App')], `App(${main})`],
  [
    'a tab screen opens a route of the app',
    [go('App'), go('ProfileScreen')],
    `App(${main} ProfileScreen(ProfileScreen))`,
  ],
  [
    'a route inside an unopened stack gets that stack below it',
    [go('App'), go('QuickActionView'), go('QuickActionSettingsTags')],
    `App(${main} QuickActionView(QuickActionView QuickActionSettings(QuickActionSettings QuickActionSettingsTags)))`,
  ],
  [
    'the first route of a stack opens the stack',
    [go('App'), go('CreateTesk')],
    `App(${main} CreatImprovementIdea(CreateTesk))`,
  ],
  [
    'returning to an open route closes what is above it',
    [go('App'), go('QuickActionView'), go('QuickActionSettingsTags'), go('QuickActionView')],
    `App(${main} QuickActionView(QuickActionView))`,
  ],
  [
    'a tab comes back from far above',
    [go('App'), go('TeskView'), go('TeskNotes'), go('Explorer')],
    'App(Main(Dashboard([Explorer])))',
  ],
  [
    'push always adds a card',
    [
      go('App'),
      go('CreateTesk'),
      go('SimilarImprovementIdeaView'),
      { type: 'push', routeName: 'SimilarImprovementIdeaView' },
    ],
    `App(${main} CreatImprovementIdea(CreateTesk SimilarImprovementIdeaView(TeskView) SimilarImprovementIdeaView(TeskView)))`,
  ],
  [
    'going back from the first card of a stack closes the stack',
    [go('App'), go('TeskView'), go('TeskNotes'), back, back],
    `App(${main})`,
  ],
  [
    'back walks through the tabs visited',
    [
      go('App'),
      { type: 'jump', routeName: 'Explorer' },
      { type: 'jump', routeName: 'Notifications' },
      back,
    ],
    'App(Main(Dashboard([Explorer])))',
  ],
  [
    'popToTop stays in its stack',
    [go('Auth'), go('Login'), go('Password'), { type: 'popToTop' }],
    'Auth(Welcome)',
  ],
  [
    'pop closes several cards',
    [go('Auth'), go('Login'), go('Password'), { type: 'pop', n: 2 }],
    'Auth(Welcome)',
  ],
  [
    'replace swaps the card',
    [go('Auth'), go('Login'), { type: 'replace', routeName: 'Register' }],
    'Auth(Welcome Register)',
  ],
  [
    'replace of a name held elsewhere navigates',
    [go('App'), { type: 'replace', routeName: 'Welcome' }],
    'Auth(Welcome)',
  ],
  [
    'reset replaces what lies above the tabs',
    [
      go('App'),
      go('TeskView'),
      go('TeskNotes'),
      {
        type: 'reset',
        index: 2,
        actions: [
          { ...go('Main'), action: { ...go('Dashboard'), action: go('Notifications') } },
          go('TeskView'),
          go('ImprovementIdeaComments', { highlightedCommentId: 'c' }),
        ],
      },
    ],
    'App(Main(Dashboard([Notifications])) TeskView(TeskView) ImprovementIdeaComments)',
  ],
  [
    'a new item leads back to the tab from which it was made',
    [
      go('App'),
      { type: 'jump', routeName: 'Explorer' },
      go('CreateQuickAction'),
      {
        type: 'reset',
        index: 1,
        actions: [{ ...go('Main'), action: go('Dashboard') }, go('QuickActionView')],
      },
    ],
    'App(Main(Dashboard([Explorer])) QuickActionView(QuickActionView))',
  ],
])('%s', (_, actions, expected) => {
  expect(print(run(...actions))).toBe(expected);
});

test('parameters reach the screen that is opened, and the fixed ones unless overridden', () => {
  const shown = (nav: Nav) => faces(tree, nav).at(-1)!.card.params;
  expect(shown(run(go('App'), go('CreateQuickAction', { challengeId: 'c' })))).toEqual({
    challengeId: 'c',
  });
  expect(shown(run(go('App'), go('ProfileImageCamera')))).toEqual({ cameraType: 'front' });
  const again = run(go('App'), go('TeskView', { a: 1 }), go('TeskNotes'), go('TeskView', { b: 2 }));
  expect(shown(again)).toEqual({ a: 1, b: 2 });
});

test('cards look and swipe as the card that mounts them', () => {
  const nav = run(go('App'), go('QuickActionView'), go('EditQuickActionTextProperty'), go('Help'));
  expect(faces(tree, nav).map(({ card, modal, swipe }) => [card.name, modal, swipe])).toEqual([
    ['Dashboard', true, false],
    ['QuickActionView', true, false],
    ['EditQuickActionTextProperty', false, false],
    ['Help', true, true],
  ]);
});

test('a request that nobody takes leaves the state as it is', () => {
  const nav = run(go('App'));
  expect(reduce(tree, nav, back)).toBe(nav);
});

test('counts how often the user can go back, as browsers must know', () => {
  let nav = run(
    go('App'),
    { type: 'jump', routeName: 'Explorer' },
    go('TeskView'),
    go('ImprovementIdeaSettingsTags'),
    go('Help'),
  );
  let steps = 0;
  for (let next = reduce(tree, nav, back); next !== nav; next = reduce(tree, nav, back)) {
    expect(stepsBack(nav)).toBe(5 - steps);
    nav = next;
    steps += 1;
  }
  expect([steps, stepsBack(nav)]).toEqual([5, 0]);
});
