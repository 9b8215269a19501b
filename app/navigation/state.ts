import type { ComponentType } from 'react';

import type { Navigation, NavigationAction } from 'app/services/navigation/types';

/**
 * What "navigate" means, as one pure function over plain data: the tree says which routes exist,
 * a `Nav` says which of them are open. Drawing happens elsewhere.
 */

/** Gives the component when the screen is first drawn, so that opening the app loads no other. */
export type Screen = () => ComponentType<{ navigation: Navigation }>;

export interface Route {
  mounts: Screen | Navigator;
  /** Parameters that the screen gets unless the caller passes the same ones. */
  params?: object;
  swipe?: boolean;
  /** A tab that opens a menu over the tab shown instead of staying itself. */
  returns?: boolean;
}

export interface Navigator {
  kind: 'switch' | 'stack' | 'tabs';
  modal?: boolean;
  swipe?: boolean;
  /** Shows where its screens leave the card uncovered. */
  color?: string;
  routes: Record<string, Route>;
}

export interface Card {
  key: string;
  name: string;
  params: object;
  /** The navigator that the card mounts, if it mounts one. */
  nav?: Nav;
}

export interface Nav {
  cards: Card[];
  /** Tabs only: the tabs shown so far, the present one last. */
  visited?: string[];
}

/** One card as it is drawn, however deeply it is nested. */
export interface Face {
  card: Card;
  route: Route;
  modal: boolean;
  swipe: boolean;
  color?: string;
}

/** What is asked of a new card: its route, and what the navigator that it mounts does first. */
interface Opening {
  routeName: string;
  params?: object;
  action?: Opening;
}

let opened = 0;

export function start(tree: Navigator, params: object = {}): Nav {
  const names = Object.keys(tree.routes);
  const first = names[0]!;
  if (tree.kind === 'tabs') {
    const cards = names.map((name) => ({ ...open(tree, { routeName: name }), key: name }));
    return { cards, visited: [first] };
  }
  return { cards: [open(tree, { routeName: first, params })] };
}

export function focusedCard(nav: Nav): Card {
  const shown = nav.visited?.at(-1);
  return (shown ? nav.cards.find((card) => card.name === shown) : nav.cards.at(-1))!;
}

/** The cards from the root to the screen that has the focus. */
export function focusPath(nav: Nav): Card[] {
  const card = focusedCard(nav);
  return card.nav ? [card, ...focusPath(card.nav)] : [card];
}

/** Whether a card is still there, however deeply. */
export function isOpen(nav: Nav, key: string): boolean {
  return nav.cards.some((card) => card.key === key || (card.nav && isOpen(card.nav, key)));
}

/** How often the user can go back before that leaves the app. */
export function stepsBack({ cards, visited }: Nav): number {
  const inside = cards.map(({ nav }) => (nav ? stepsBack(nav) : 0));
  return inside.reduce((sum, steps) => sum + steps, (visited ?? cards).length - 1);
}

/** The same object comes back when no navigator takes the request. */
export function reduce(tree: Navigator, nav: Nav, action: NavigationAction): Nav {
  const taken = offer(tree, nav, action);
  if (taken) return taken;
  if (action.type === 'push' || action.type === 'replace') {
    return reduce(tree, nav, { ...action, type: 'navigate' });
  }
  return nav;
}

/** The open screens as one flat stack. Of a switch only the shown card counts; a tab navigator is one entry. */
export function faces(tree: Navigator, nav: Nav, mount?: Omit<Face, 'card'>): Face[] {
  const cards = tree.kind === 'switch' ? nav.cards.slice(-1) : nav.cards;
  return cards.flatMap((card, i) => {
    const route = tree.routes[card.name]!;
    const inner = navigatorOf(route);
    const look =
      i === 0 && mount
        ? { ...mount, route }
        : {
            route,
            modal: Boolean(tree.modal),
            swipe: route.swipe ?? inner?.swipe ?? tree.swipe ?? true,
            color: inner?.color,
          };
    return inner && card.nav && inner.kind !== 'tabs'
      ? faces(inner, card.nav, tree.kind === 'switch' ? undefined : look)
      : [{ card, ...look }];
  });
}

export function navigatorOf(route: Route | undefined): Navigator | undefined {
  return typeof route?.mounts === 'object' ? route.mounts : undefined;
}

/** Offers a request to the focused navigators, the innermost first. */
function offer(tree: Navigator, nav: Nav, action: NavigationAction): Nav | null {
  const card = focusedCard(nav);
  const inner = navigatorOf(tree.routes[card.name]);
  const taken = inner && card.nav && offer(inner, card.nav, action);
  return taken ? withCard(nav, { ...card, nav: taken }) : take(tree, nav, action);
}

function take(tree: Navigator, nav: Nav, action: NavigationAction): Nav | null {
  switch (action.type) {
    case 'navigate':
      return navigate(tree, nav, action);
    case 'jump':
      return tree.kind === 'tabs' && tree.routes[action.routeName]
        ? showTab(nav, action.routeName)
        : null;
    case 'back':
      return tree.kind === 'tabs' ? previousTab(nav) : pop(tree, nav, 1);
    case 'pop':
      return tree.kind === 'stack' ? pop(tree, nav, action.n ?? 1) : null;
    case 'popToTop':
      return tree.kind === 'stack' ? { cards: nav.cards.slice(0, 1) } : null;
    case 'push':
      return tree.kind === 'stack' && tree.routes[action.routeName]
        ? { cards: [...nav.cards, open(tree, action)] }
        : null;
    case 'replace':
      return tree.kind === 'stack' && tree.routes[action.routeName]
        ? { cards: [...nav.cards.slice(0, -1), open(tree, action)] }
        : null;
    case 'reset':
      return tree.kind === 'stack' && action.actions.every((one) => tree.routes[one.routeName])
        ? { cards: replaced(tree, nav, action.actions.slice(0, action.index + 1)) }
        : null;
  }
}

/** The card at the bottom of the stack stays open, so that the tabs are as somebody has left them. */
function replaced(tree: Navigator, { cards: [bottom] }: Nav, openings: Opening[]): Card[] {
  return openings.map((one, i) =>
    i === 0 && bottom?.name === one.routeName ? enter(tree, bottom, one) : open(tree, one),
  );
}

function navigate(tree: Navigator, nav: Nav, action: Opening): Nav | null {
  const name = action.routeName;
  if (tree.routes[name]) {
    const card = nav.cards.findLast((one) => one.name === name);
    if (card) return returnTo(tree, nav, enter(tree, card, action));
    const fresh = open(tree, action);
    return { cards: tree.kind === 'switch' ? [fresh] : [...nav.cards, fresh] };
  }
  // A screen that is open further below comes back as it is by now.
  for (const card of nav.cards.toReversed()) {
    const inner = navigatorOf(tree.routes[card.name]);
    if (inner && card.nav && holds(inner, name)) {
      const found = navigate(inner, card.nav, action);
      if (found) return returnTo(tree, nav, { ...card, nav: found });
    }
  }
  for (const [mount, route] of Object.entries(tree.routes)) {
    const inner = navigatorOf(route);
    if (inner && holds(inner, name)) {
      const card = open(tree, { routeName: mount });
      const fresh = { ...card, nav: navigate(inner, card.nav!, action)! };
      return { cards: tree.kind === 'switch' ? [fresh] : [...nav.cards, fresh] };
    }
  }
  return null;
}

/** An open card takes new parameters and hands on what concerns the navigator that it mounts. */
function enter(tree: Navigator, card: Card, action: Opening): Card {
  const entered = action.params ? { ...card, params: { ...card.params, ...action.params } } : card;
  const inner = navigatorOf(tree.routes[card.name]);
  if (!inner || !card.nav) return entered;
  const request = action.action ?? (inner.routes[action.routeName] ? action : null);
  const nav = request && navigate(inner, card.nav, request);
  return nav ? { ...entered, nav } : entered;
}

function returnTo(tree: Navigator, nav: Nav, card: Card): Nav {
  if (tree.kind === 'tabs') return showTab(withCard(nav, card), card.name);
  const at = nav.cards.findIndex((one) => one.key === card.key);
  return { cards: [...nav.cards.slice(0, at), card] };
}

function open(tree: Navigator, { routeName: name, params, action }: Opening): Card {
  const route = tree.routes[name]!;
  const card = { key: `${name}-${++opened}`, name, params: { ...route.params, ...params } };
  const inner = navigatorOf(route);
  if (!inner) return card;
  const nav = start(inner, params);
  return { ...card, nav: (action && navigate(inner, nav, action)) ?? nav };
}

function pop(tree: Navigator, nav: Nav, n: number): Nav | null {
  if (tree.kind !== 'stack' || nav.cards.length < 2) return null;
  return { cards: nav.cards.slice(0, Math.max(1, nav.cards.length - n)) };
}

function showTab(nav: Nav, name: string): Nav {
  const visited = nav.visited ?? [];
  if (visited.at(-1) === name) return nav;
  return { ...nav, visited: [...visited.filter((one) => one !== name), name] };
}

function previousTab(nav: Nav): Nav | null {
  const visited = nav.visited ?? [];
  return visited.length > 1 ? { ...nav, visited: visited.slice(0, -1) } : null;
}

function withCard(nav: Nav, card: Card): Nav {
  return { ...nav, cards: nav.cards.map((one) => (one.key === card.key ? card : one)) };
}

function holds(tree: Navigator, name: string): boolean {
  return Object.entries(tree.routes).some(
    ([own, route]) => own === name || holdsInside(navigatorOf(route), name),
  );
}

function holdsInside(inner: Navigator | undefined, name: string): boolean {
  return inner !== undefined && holds(inner, name);
}
