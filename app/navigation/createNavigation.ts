import type {
  BackAnswer,
  FocusEvent,
  FocusEventName,
  Navigation,
  NavigationAction,
  RouteName,
  TopLevelNavigator,
} from 'app/services/navigation/types';

import { afterInput } from './afterInput';
import {
  faces,
  focusPath,
  isOpen,
  reduce,
  start,
  type Card,
  type Face,
  type Nav,
  type Navigator,
} from './state';

export interface NavigationStore extends TopLevelNavigator {
  state(): Nav;
  /** The open screens as they are drawn, the same list until the next change. */
  faces(): Face[];
  /** Whether any of a card, or of a tab, can be seen. */
  isShown(key: string): boolean;
  /** Says that somebody has begun to pull the shown card aside, or has let it go. */
  peek(isPeeking: boolean): void;
  listen(key: string, event: FocusEventName, listener: (event: FocusEvent) => void): () => void;
  /** The phone's own way back: the screen that has the focus may answer it. */
  back(): boolean;
  /** Has the screen that has the focus ask what becomes of its input. */
  ask(): void;
  answerBack(key: string, answer: BackAnswer): () => void;
  /** Says that the screen of a card is there with its listeners; the result says that it is gone. */
  mount(key: string): () => void;
}

/**
 * Keeps the navigation state and tells screens about the focus they gain and lose. The events come
 * from comparing the focused screen before and after a request, not from drawing: a jump to a tab
 * and straight back is two pairs of events although nothing is redrawn.
 */
export function createNavigation(tree: Navigator): NavigationStore {
  let state = start(tree);
  let drawn = faces(tree, state);
  let shown = focusPath(state);
  const watchers = new Set<() => void>();
  const listeners = new Map<string, Set<(event: FocusEvent) => void>>();
  const mounted = new Set<string>();
  const answers = new Map<string, BackAnswer>();
  let awaited: { key: string; action?: NavigationAction } | null = { key: focused().key };
  const waiting: NavigationAction[] = [];
  let delivering = false;

  const tell = () => [...watchers].forEach((watcher) => watcher());

  function focused(): Card {
    return focusPath(state).at(-1)!;
  }

  function emit(key: string, name: FocusEventName, action?: NavigationAction) {
    for (const listener of [...(listeners.get(`${name} ${key}`) ?? [])]) listener({ action });
  }

  function focus(key: string, action?: NavigationAction) {
    if (mounted.has(key)) {
      awaited = null;
      emit(key, 'willFocus', action);
      emit(key, 'didFocus', action);
    } else {
      awaited = { key, action };
    }
  }

  const wayBack = () => ({ type: 'back', key: backKey(tree, state) }) as const;

  function perform(request: NavigationAction): boolean {
    const path = focusPath(state);
    const before = path.at(-1)!.key;
    const action = request.type === 'back' && !request.key ? wayBack() : request;
    const next = reduce(tree, state, action);
    if (next === state) return false;
    const drawnBefore = drawn;
    state = next;
    drawn = faces(tree, state);
    shown = focusPath(state);
    const after = focused().key;
    if (before !== after) emit(before, 'willBlur', action);
    tell();
    for (const { card } of drawnBefore) {
      if (!isOpen(state, card.key)) emit(card.key, 'didClose', action);
    }
    if (before !== after) {
      emit(before, 'didBlur', action);
      for (const { key, nav } of focusPath(state)) {
        const first = nav?.cards[0]?.key;
        const isBack = first && first !== after && path.every((card) => card.key !== key);
        if (isBack) emit(first, 'willReturn', action);
      }
      focus(after, action);
    }
    return true;
  }

  /** Requests made by a listener wait until the events that it hears are all delivered. */
  function inTurn<T>(work: () => T): T {
    delivering = true;
    try {
      return work();
    } finally {
      delivering = false;
      const next = waiting.shift();
      if (next) request(next);
    }
  }

  function request(action: NavigationAction): boolean {
    if (delivering) {
      waiting.push(action);
      return true;
    }
    return inTurn(() => perform(action));
  }

  const store: NavigationStore = {
    request,
    focusedRoute: () => focused().name,
    afterInput: (act) => afterInput(store, act),
    isInUse: () =>
      store.heldCard() !== undefined || (state.cards.at(-1)!.name === 'App' && drawn.length > 1),
    state: () => state,
    faces: () => drawn,
    isShown: (key) => shown.some((card) => card.key === key),
    peek(isPeeking) {
      const below = isPeeking ? focusPath(reduce(tree, state, wayBack())) : [];
      shown = [...focusPath(state), ...below];
      tell();
    },
    watch(listener) {
      watchers.add(listener);
      return () => watchers.delete(listener);
    },
    listen(key, event, listener) {
      const name = `${event} ${key}`;
      const known = listeners.get(name) ?? new Set();
      listeners.set(name, known.add(listener));
      return () => {
        known.delete(listener);
        if (known.size === 0) listeners.delete(name);
      };
    },
    back() {
      const answer = answers.get(focused().key);
      answer?.leave();
      return Boolean(answer) || request({ type: 'back' });
    },
    ask() {
      const answer = answers.get(focused().key);
      (answer?.ask ?? answer?.leave)?.();
    },
    answerBack(key, answer) {
      answers.set(key, answer);
      tell();
      return () => {
        if (answers.get(key) === answer) answers.delete(key);
        tell();
      };
    },
    heldCard: () =>
      drawn.findLast(({ card }) => answers.get(card.key)?.withoutSwipe === true)?.card.key,
    mount(key) {
      mounted.add(key);
      if (awaited?.key === key) {
        const { action } = awaited;
        inTurn(() => focus(key, action));
      }
      return () => mounted.delete(key);
    },
  };
  return store;
}

/** The key for a back request: that of the tab that is left, or else of the card that closes. */
function backKey(tree: Navigator, state: Nav): string {
  const path = focusPath(state);
  let nav: Nav | undefined = state;
  let key = path.at(-1)!.key;
  for (const card of path) {
    if (nav?.visited) key = card.key;
    else if (nav && nav.cards.length > 1) key = path.at(-1)!.key;
    nav = card.nav;
  }
  return key;
}

/** The `navigation` property of the screen on a card. */
export function navigationOf(store: NavigationStore, card: Card): Navigation {
  /** A card that slides away still hears a second press, which must not close the next one too. */
  function close(request: NavigationAction): void {
    if (isOpen(store.state(), card.key)) store.request(request);
  }
  // The types of the screens have checked that the parameters fit the route.
  const open =
    (type: 'navigate' | 'push' | 'replace') =>
    (routeName: string, ...[params]: [object?]) =>
      void store.request({ type, routeName, params } as NavigationAction);
  return {
    navigate: open('navigate'),
    push: open('push'),
    replace: open('replace'),
    pop: (n) => close({ type: 'pop', n }),
    popToTop: () => close({ type: 'popToTop' }),
    goBack: () => close({ type: 'back' }),
    getParam: (name: string, otherwise?: unknown) => {
      const value = (card.params as Record<string, unknown>)[name];
      return (value === undefined ? otherwise : value) as never;
    },
    state: { key: card.key, routeName: card.name as RouteName, params: card.params },
    isFocused: () => focusPath(store.state()).at(-1)?.key === card.key,
    isOpen: () => isOpen(store.state(), card.key),
    addListener: (event, listener) => ({ remove: store.listen(card.key, event, listener) }),
    answerBack: (answer) => store.answerBack(card.key, answer),
  };
}
