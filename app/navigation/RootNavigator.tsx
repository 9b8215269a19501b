// The list of open screens is made once. When a developer changes what it is made of: @refresh reset
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  useIsFocused,
  type NavigationState,
} from '@react-navigation/native';
import {
  createStackNavigator,
  TransitionPresets,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import {
  createContext,
  use,
  useEffect,
  useImperativeHandle,
  useState,
  useSyncExternalStore,
  type ReactNode,
  type Ref,
} from 'react';

import { announceStepsBack, onBackButton } from 'app/platform/backButton';
import { isIOS } from 'app/platform/device';
import { cardsNeedLayers, Layer } from 'app/platform/layers';
import type { TopLevelNavigator } from 'app/services/navigation/types';
import { Theming } from 'app/utils/theming';
import { useTurnToDraw } from 'app/utils/useLater';

import { CardContent } from './CardContent';
import { createNavigation, type NavigationStore } from './createNavigation';
import { stepsBack, type Face } from './state';
import { tree } from './tree';

const Stack = createStackNavigator<{ card: undefined }>();
const TRANSITION_MS = 500;
const COVER_MS = 200;
const StoreContext = createContext<NavigationStore | null>(null);

/**
 * Draws the open screens, however deeply they are nested, as one flat stack of cards. The library
 * gets nothing but the list of their keys and finds out by itself what to slide in or out.
 */
export function RootNavigator({ ref }: { ref?: Ref<TopLevelNavigator> }) {
  const [store] = useState(() => createNavigation(tree));
  const [container] = useState(() => createNavigationContainerRef<{ card: undefined }>());
  const [initialState] = useState(() => cardList(store.faces()));
  const [looks] = useState(() => new Map<string, StackNavigationOptions>());
  const held = useSyncExternalStore(store.watch, store.heldCard);
  useImperativeHandle(ref, () => store, [store]);

  useEffect(() => {
    const draw = () => {
      const wanted = cardList(store.faces());
      if (container.isReady() && keys(container.getRootState()) !== keys(wanted)) {
        container.dispatch(CommonActions.reset(wanted));
      }
      announceStepsBack(stepsBack(store.state()));
    };
    const stop = store.watch(draw);
    // A first screen may have moved on before this effect ran.
    draw();
    return stop;
  }, [store, container]);

  // Registered outside the container, so that it is asked before the library's own handler.
  useEffect(() => onBackButton(store.back), [store]);

  /** A swipe changes the library's list first; our state follows. */
  function followSwipe(shown: NavigationState | undefined) {
    const wanted = cardList(store.faces().slice(0, -1));
    if (keys(shown) === keys(wanted)) store.request({ type: 'back' });
  }

  /** A card keeps its look while it slides away, when our state no longer knows it. */
  function look(key: string): StackNavigationOptions | undefined {
    const cards = store.faces();
    const at = cards.findIndex((face) => face.card.key === key);
    const face = cards[at];
    if (face) looks.set(key, options(face, at === 0));
    const known = looks.get(key);
    return known && key === held ? { ...known, gestureEnabled: false } : known;
  }

  return (
    <StoreContext value={store}>
      <NavigationContainer
        ref={container}
        initialState={initialState}
        onStateChange={followSwipe}
        documentTitle={{ enabled: false }}
      >
        <Stack.Navigator
          screenOptions={({ route }) => look(route.key) ?? {}}
          screenListeners={{
            gestureStart: () => store.peek(true),
            // A card that was let go slides back first.
            transitionEnd: () => store.peek(false),
          }}
        >
          <Stack.Screen name="card" component={CardScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoreContext>
  );
}

function CardScreen({ route }: { route: { key: string } }) {
  const isOnTop = useIsFocused();
  // Cards that open below another one, such as an item below its comments, don't hold it up.
  const isDrawn = useTurnToDraw(isOnTop, TRANSITION_MS);
  const content = isDrawn && <CardContent store={use(StoreContext)!} cardKey={route.key} />;
  return cardsNeedLayers ? <CoveredLater isOnTop={isOnTop}>{content}</CoveredLater> : content;
}

/** A new card covers those below: hiding these, which takes time, can wait until the new card is there. */
function CoveredLater({ isOnTop, children }: { isOnTop: boolean; children: ReactNode }) {
  const [isCovered, setCovered] = useState(false);
  if (isOnTop && isCovered) setCovered(false);
  useEffect(() => {
    if (isOnTop) return;
    const timer = setTimeout(() => setCovered(true), COVER_MS);
    return () => clearTimeout(timer);
  }, [isOnTop]);
  return (
    <Layer isShown={!isCovered} isOnTop={isOnTop}>
      {children}
    </Layer>
  );
}

function cardList(faces: Face[]) {
  const routes = faces.map(({ card }) => ({ key: card.key, name: 'card' as const }));
  return { index: routes.length - 1, routes };
}

function keys(state: { routes: { key?: string }[] } | undefined): string | undefined {
  return state?.routes.map((route) => route.key).join(' ');
}

/** Every card gets an explicit look: one without would take over that of a modal card below it. */
function options({ modal, swipe, color }: Face, isBottom: boolean): StackNavigationOptions {
  return {
    headerShown: false,
    cardStyle: { flex: 1, backgroundColor: color ?? Theming.color.white },
    presentation: modal ? 'modal' : 'card',
    // The system's own kind leaves a gap at the top, where the screens keep clear of the clock.
    ...(modal && isIOS && TransitionPresets.ModalSlideFromBottomIOS),
    // Android's own way back is another one: there a pull at a list would close the screen.
    gestureEnabled: isIOS && swipe && !isBottom,
    ...(isBottom && { animation: 'none' }),
    detachPreviousScreen: !cardsNeedLayers,
  };
}
