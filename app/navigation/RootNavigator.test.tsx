/*
 * Runs the whole navigator in a signed-in app and checks what is open, what is drawn and when.
 * `open` renders everything and returns helpers: `go`, `pressTab` and `pull` let a second pass,
 * whereas `request` lets none pass, so that a test can look at the very next drawing. The phone's
 * back button is played by a list of listeners that replaces the system's.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler } from 'react-native';
import { PanGestureHandler, State } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { LanguageProvider } from 'app/services/language/LanguageProvider';
import type {
  NavigateAction,
  NavigationAction,
  PlainRouteName,
  TopLevelNavigator,
} from 'app/services/navigation/types';
import { setCurrent } from 'app/state/session/actions';
import { saveSingle } from 'app/data/accounts/actions';
import { fetchSingle } from 'app/data/quickActions/actions';
import { setActiveQuickAction } from 'app/state/appState/actions';
import { currentAccountId } from 'app/state/appState/selectors';
import { seedId } from '../../backend/seed/ids';
import { startSignedIn } from '../../tests/support/app';

import { RootNavigator } from './RootNavigator';

/**
 * SafeAreaProvider draws its children only when it knows the insets; no native side reports any
 * here, so they are given.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

type Listener = Parameters<typeof BackHandler.addEventListener>[1];
/**
 * Kept in the order of registration, on which the order of asking in pressBackButton depends.
 */
const listeners: Listener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});

/** Whether the app has dealt with the press; else the system leaves it. */
function pressBackButton(): boolean {
  let isDealtWith = false;
  act(() => {
    // The latest listener is asked first and the first `true` ends the round, as on a device. What
    // was opened last can thus deal with the press before the navigator steps back.
    isDealtWith = listeners.toReversed().some((listener) => listener({} as never));
    // Lets what the press has set off, such as a sliding card, come to its end.
    jest.advanceTimersByTime(1000);
  });
  return isDealtWith;
}

async function open() {
  const app = await startSignedIn();
  const navigator = createRef<TopLevelNavigator>();
  render(
    <Provider store={app.store}>
      <LanguageProvider>
        <SafeAreaProvider initialMetrics={metrics}>
          <RootNavigator ref={navigator} />
          <BottomSheetHost />
        </SafeAreaProvider>
      </LanguageProvider>
    </Provider>,
  );
  const settle = () => act(() => app.world.pass(1000));
  await settle();
  return {
    ...app,
    shown: () => navigator.current!.focusedRoute(),
    /** Pulls the card on top aside, or lets it go before it has moved far. */
    async pull(state: 'ACTIVE' | 'END') {
      // Covered cards may have handlers as well; the last enabled one belongs to the topmost card
      // that can be swiped.
      const card = screen
        .UNSAFE_getAllByType(PanGestureHandler)
        .findLast(({ props }) => props.enabled)!;
      // No sideways movement and no speed: "ACTIVE" starts the gesture, and "END" then lets the
      // card slide back instead of closing it.
      const nativeEvent = {
        state: State[state],
        translationX: 0,
        translationY: 9,
        velocityX: 0,
        velocityY: 0,
      };
      act(() => card.props.onHandlerStateChange({ nativeEvent }));
      await settle();
    },
    request: (action: NavigationAction) => act(() => void navigator.current!.request(action)),
    async go(routeName: PlainRouteName) {
      act(() => void navigator.current!.request({ type: 'navigate', routeName } as NavigateAction));
      await settle();
    },
    async pressTab(name: string) {
      fireEvent.press(screen.getByRole('tab', { name }));
      await settle();
    },
  };
}

// Each press undoes one thing: the menu, then the step from Home to Explorer. With nothing left
// the third returns false. Opening the menu doesn't change the tab, which is why Explorer is still
// selected before the first press.
it("the phone's back button closes a menu, then walks back through the tabs, then leaves", async () => {
  const { shown, pressTab } = await open();
  await pressTab('Explorer');
  await pressTab('Menu');
  expect(screen.getByRole('tab', { name: 'Explorer' })).toBeSelected();
  // Throws if the menu isn't open, so this is a check too.
  screen.getByText('Log out');

  expect(pressBackButton()).toBe(true);
  expect(screen.queryByText('Log out')).toBeNull();
  expect(shown()).toBe('Explorer');
  expect(pressBackButton()).toBe(true);
  expect(shown()).toBe('Home');
  expect(pressBackButton()).toBe(false);
});

it('two quick presses on a back arrow close one screen', async () => {
  const { shown, go } = await open();
  await go('Help');
  await go('OfflineInfo');
  const press = () => {
    const event = { nativeEvent: { pageX: 20, pageY: 30 } };
    fireEvent.press(screen.getAllByLabelText('Close').at(-1)!, event);
  };
  press();
  // 120 ms after the first press its card is still sliding away, and the second press must not
  // close Help as well. A second later the slide is over and a press counts again.
  act(() => jest.advanceTimersByTime(120));
  press();
  expect(shown()).toBe('Help');
  act(() => jest.advanceTimersByTime(1000));
  press();
  expect(shown()).toBe('Home');
});

it('what is covered rests, and is right before it shows: pulled aside, and when somebody goes back', async () => {
  const { go, pull, pressTab, request, state, store } = await open();
  // Changes the name in the greeting on Home, which shows whether that screen has been drawn
  // again.
  const call = (displayname: string) =>
    act(
      () =>
        void store.dispatch(
          saveSingle({ payload: { _id: currentAccountId(state()), displayname } }),
        ),
    );
  // Hidden elements are included, since a covered Home is still in the tree with the last name it
  // drew.
  const greeted = () =>
    ['Anna', 'Bea', 'Cleo', 'Dora'].filter(
      (name) => screen.queryAllByText(name, { includeHiddenElements: true }).length > 0,
    );

  // Covered by Help, Home keeps "Anna"; the pull uncovers it, so it has to catch up. Once the card
  // has slid back, Home rests again and misses "Cleo" until the step back.
  await go('Help');
  call('Bea');
  expect(greeted()).toEqual(['Anna']);
  await pull('ACTIVE');
  expect(greeted()).toEqual(['Bea']);
  await pull('END');
  call('Cleo');
  expect(greeted()).toEqual(['Bea']);
  // No time passes between the request and the check: the right name must be there at once.
  request({ type: 'back' });
  expect(greeted()).toEqual(['Cleo']);

  // The same for a screen that is hidden by another tab instead of a card.
  await pressTab('Explorer');
  call('Dora');
  expect(greeted()).toEqual(['Cleo']);
  request({ type: 'jump', routeName: 'Home' });
  expect(greeted()).toEqual(['Dora']);
});

it('nothing of the tabs is left once somebody has signed out', async () => {
  const { shown, go, store } = await open();
  act(() => void store.dispatch(setCurrent('')));
  // Asked for AuthLoading, the app moves on to Welcome by itself, and no tab may be found there.
  await go('AuthLoading');
  expect(shown()).toBe('Welcome');
  expect(screen.queryByRole('tab')).toBeNull();
});

it('a screen that opens with another one below it doesn’t wait for that; who goes back finds it', async () => {
  const { request, shown, world } = await open();
  const drawn = () => screen.queryAllByText('Offline mode', { includeHiddenElements: true }).length;
  const openBoth = () =>
    request({
      type: 'reset',
      index: 2,
      actions: [
        { type: 'navigate', routeName: 'Main' },
        { type: 'navigate', routeName: 'OfflineInfo' },
        { type: 'navigate', routeName: 'Help' },
      ],
    });
  // Help, at index 2, is on top and open at once, while OfflineInfo below it waits: the navigator
  // allows 500 ms for the transition, so its text is missing after 450 ms and there after 1,450.
  openBoth();
  expect([shown(), drawn()]).toEqual(['Help', 0]);
  await act(() => world.pass(450));
  expect(drawn()).toBe(0);
  await act(() => world.pass(1000));
  expect(drawn()).toBe(1);
  request({ type: 'popToTop' });
  openBoth();
  // Goes back before the waiting time is over; a card that comes to the top is drawn without the
  // rest of the wait.
  await act(() => world.pass(450));
  request({ type: 'back' });
  expect([shown(), drawn()]).toEqual(['OfflineInfo', 1]);
});

it('the settings of an item are its own again after another one was open above them', async () => {
  const { go, run, shown, state, store } = await open();
  const [oil, cable] = [seedId('quickAction', 2), seedId('quickAction', 4)];
  await act(() => run(fetchSingle(oil)));
  const activate = (id: string) => act(() => void store.dispatch(setActiveQuickAction(id)));
  activate(oil);
  await go('QuickActionView');
  await go('QuickActionSettings');
  // A notification leads to a challenge, and one of its cards to the comments on another item.
  await go('ChallengeView');
  // From here the cable is the active item, while the settings further down were opened for the
  // oil.
  activate(cable);
  await go('QuickActionComments');
  pressBackButton();
  pressBackButton();
  // Two steps back, from the comments and from the challenge, uncover the settings. By then the
  // oil must be the active item again, both in the state and on the screen.
  expect(shown()).toBe('QuickActionSettings');
  expect(state().appState.activeQuickActionId).toBe(oil);
  screen.getByText('Oil on the floor');
});
