/**
 * The route names, declared by the route tree:
 * `declare module 'app/services/navigation/types' { interface RouteRegistry extends Record<…, true> {} }`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteRegistry {}

export type RouteName = [keyof RouteRegistry] extends [never]
  ? string
  : Extract<keyof RouteRegistry, string>;

export type Params = Record<string, unknown>;

interface ToRoute {
  routeName: RouteName;
  params?: Params;
  /** Goes on inside the navigator that the route mounts. */
  action?: NavigateAction;
  key?: string;
}

export interface NavigateAction extends ToRoute {
  type: 'navigate';
}

export type NavigationAction =
  | NavigateAction
  | (ToRoute & { type: 'push' | 'replace' })
  /** A press on a tab. */
  | { type: 'jump'; routeName: RouteName; params?: Params; key?: string }
  /** `key` names the tab that is left. */
  | { type: 'back'; key?: string }
  | { type: 'pop'; n?: number }
  | { type: 'popToTop' }
  | { type: 'reset'; index: number; actions: NavigateAction[] };

export type FocusEventName = 'willFocus' | 'didFocus' | 'willBlur' | 'didBlur';

/** `action` is the request that moved the focus; the first focus of a new screen may have none. */
export interface FocusEvent {
  action?: NavigationAction;
}

/** The `navigation` property of every screen. */
export interface Navigation {
  navigate(routeName: RouteName, params?: Params): void;
  push(routeName: RouteName, params?: Params): void;
  replace(routeName: RouteName, params?: Params): void;
  pop(n?: number): void;
  popToTop(): void;
  goBack(): void;
  getParam<T = unknown>(name: string): T | undefined;
  getParam<T>(name: string, otherwise: T): T;
  state: { key: string; routeName: string; params: Params };
  isFocused(): boolean;
  addListener(name: FocusEventName, listener: (event: FocusEvent) => void): { remove(): void };
}

/** What takes the requests of code that has no screen of its own. */
export interface TopLevelNavigator {
  /** False when no navigator takes the request. */
  request(action: NavigationAction): boolean;
  /** The route of the screen that has the focus. */
  focusedRoute(): string;
}
