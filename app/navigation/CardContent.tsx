/*
 * Turns the key of an open card into what is drawn for it. CardContent looks the card up in the
 * navigation store, and Mounted walks down from its route, through nested navigators to the
 * focused card or to all the tabs at once, until a route mounts a screen, which ScreenHost creates
 * and registers with the store. WhileShown tells the content of cards and tabs whether the store
 * counts them as shown.
 */
import {
  Suspense,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from 'app/components/Spinner/Spinner';
import { Layer, Layers } from 'app/platform/layers';
import { NavigationContext } from 'app/services/navigation/useNavigation';
import { Attentive } from 'app/state/Attentive';

import { navigationOf, type NavigationStore } from './createNavigation';
import { focusedCard, navigatorOf, type Card, type Route } from './state';
import { TabBar } from './TabBar';

/** What a card of the stack shows: a screen, or the tabs. */
export function CardContent({ store, cardKey }: { store: NavigationStore; cardKey: string }) {
  // React compares the results by identity, so faces() must give the same object for a card while
  // nothing has changed; a new one on each call would draw without end.
  const face = useSyncExternalStore(store.watch, () =>
    store.faces().find(({ card }) => card.key === cardKey),
  );
  // A closing card is still drawn after it has left our state: it keeps what it had.
  const [kept, keep] = useState(face);
  // Setting state while rendering makes React start this render over at once; the comparison keeps
  // that from repeating.
  if (face && face !== kept) keep(face);
  const shown = face ?? kept;
  if (!shown) return null;
  return (
    <WhileShown store={store} cardKey={cardKey}>
      {/* Around the whole card: what mounts a screen acts after the screen's own effects. */}
      <Suspense fallback={<Spinner />}>
        <Mounted store={store} card={shown.card} route={shown.route} />
      </Suspense>
    </WhileShown>
  );
}

interface WhileShownProps {
  store: NavigationStore;
  cardKey: string;
  children: ReactNode;
}

const WhileShown = ({ store, cardKey, children }: WhileShownProps) => (
  <Attentive isShown={() => store.isShown(cardKey)} watch={store.watch}>
    {children}
  </Attentive>
);

interface MountedProps {
  store: NavigationStore;
  card: Card;
  route: Route;
}

function Mounted({ store, card, route }: MountedProps) {
  const navigator = navigatorOf(route);
  if (typeof route.mounts === 'function') {
    return <ScreenHost store={store} card={card} screen={route.mounts} />;
  }
  if (!navigator || !card.nav) return null;
  const shown = focusedCard(card.nav);
  if (navigator.kind !== 'tabs') {
    const inner = navigator.routes[shown.name]!;
    // The key gives each inner card its own instance; without it the next screen could take over
    // the state of the last, including the component that ScreenHost holds.
    return <Mounted key={shown.key} store={store} card={shown} route={inner} />;
  }
  // All tabs stay mounted, so each keeps its state while hidden. `tab === shown` needs focusedCard
  // to return the very object from `cards`.
  return (
    <View style={styles.fill}>
      <Layers>
        {card.nav.cards.map((tab) => (
          <Layer key={tab.key} isShown={tab === shown}>
            <WhileShown store={store} cardKey={tab.key}>
              <Mounted store={store} card={tab} route={navigator.routes[tab.name]!} />
            </WhileShown>
          </Layer>
        ))}
      </Layers>
      <TabBar store={store} routes={navigator.routes} shown={shown.name} />
    </View>
  );
}

interface ScreenHostProps {
  store: NavigationStore;
  card: Card;
  screen: Extract<Route['mounts'], (...args: never) => unknown>;
}

function ScreenHost({ store, card, screen }: ScreenHostProps) {
  // Asked for once and kept: a different component from a later call would make React mount the
  // screen anew.
  const [Screen] = useState(() => screen());
  const navigation = useMemo(() => navigationOf(store, card), [store, card]);
  // Runs after the screen's own effects, so that its listeners hear of the first focus.
  useEffect(() => store.mount(card.key), [store, card.key]);
  return (
    <NavigationContext value={navigation}>
      <Screen navigation={navigation} />
    </NavigationContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
