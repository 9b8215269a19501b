import type { RouteName, RouteParams } from './routeParams';

export type { RouteName, RouteParams };

/** Parameters may be left out where a route can do without. */
type Given<Name extends RouteName> =
  Partial<RouteParams[Name]> extends RouteParams[Name]
    ? { params?: RouteParams[Name] }
    : { params: RouteParams[Name] };

/** The routes that give their screen such parameters, for a screen that stands under many. */
export type RoutesWith<Params> = {
  [Name in RouteName]: RouteParams[Name] extends Params ? Name : never;
}[RouteName];

/** The routes that open without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: object extends Given<Name> ? Name : never;
}[RouteName];

/** A route with what it is given. */
export type Destination = {
  [Name in RouteName]: {
    routeName: Name;
    /** Goes on inside the navigator that the route mounts. */
    action?: NavigateAction;
    key?: string;
  } & Given<Name>;
}[RouteName];

export type NavigateAction = { type: 'navigate' } & Destination;

export type NavigationAction =
  | NavigateAction
  | ({ type: 'push' | 'replace' } & Destination)
  /** A press on a tab. */
  | { type: 'jump'; routeName: RouteName; params?: undefined; key?: string }
  /** `key` names the tab that is left. */
  | { type: 'back'; key?: string }
  | { type: 'pop'; n?: number }
  | { type: 'popToTop' }
  | { type: 'reset'; index: number; actions: NavigateAction[] };

/**
 * `willReturn`: screens that were opened from this one get the focus back, and cover it still.
 * `didClose`: the screen is closed, be it as the one shown or below others.
 */
export type FocusEventName =
  'willFocus' | 'didFocus' | 'willBlur' | 'didBlur' | 'willReturn' | 'didClose';

/** `action` is the request that moved the focus; the first focus of a new screen may have none. */
export interface FocusEvent {
  action?: NavigationAction;
}

type Open = <Name extends RouteName>(
  routeName: Name,
  ...params: object extends Given<Name> ? [RouteParams[Name]?] : [RouteParams[Name]]
) => void;

/** The `navigation` property of the screen of a route; plain `Navigation` of any screen. */
export interface Navigation<Name extends RouteName = RouteName> {
  navigate: Open;
  push: Open;
  replace: Open;
  pop(n?: number): void;
  popToTop(): void;
  goBack(): void;
  getParam<Key extends keyof RouteParams[Name]>(name: Key): RouteParams[Name][Key];
  /** The second value stands in for a parameter that wasn't given. */
  getParam<Key extends keyof RouteParams[Name]>(
    name: Key,
    otherwise: Exclude<RouteParams[Name][Key], undefined>,
  ): Exclude<RouteParams[Name][Key], undefined>;
  state: { key: string; routeName: Name; params: RouteParams[Name] };
  isFocused(): boolean;
  /** False once the screen is closed, also while it still slides away. */
  isOpen(): boolean;
  addListener(name: FocusEventName, listener: (event: FocusEvent) => void): { remove(): void };
  /** See `useWayBack`. The result ends it. */
  answerBack(answer: BackAnswer): () => void;
}

export interface BackAnswer {
  leave(): void;
  /** A swipe can't be answered once it is made, so there is none. */
  withoutSwipe: boolean;
  /** Asks what becomes of the input when something else takes the person away; as a rule `leave` does. */
  ask?(): void;
}

/** What takes the requests of code that has no screen of its own. */
export interface TopLevelNavigator {
  /** False when no navigator takes the request. */
  request(action: NavigationAction): boolean;
  /** The route of the screen that has the focus. */
  focusedRoute(): string;
  /** The same as long as nobody goes anywhere, be it to the same screen with another item. */
  state(): unknown;
  /** The card that can't be swiped away now: the topmost with unsaved input. */
  heldCard(): string | undefined;
  /** Does this at once, or as soon as no screen holds unsaved input. It asks about that. */
  afterInput(act: () => void): void;
  /** Whether somebody would lose their place or a text if all screens were built anew. */
  isInUse(): boolean;
  /** Called after every change; the result ends it. */
  watch(listener: () => void): () => void;
}
