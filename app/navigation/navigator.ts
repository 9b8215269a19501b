import type { ComponentType } from 'react';

import type { Navigation, RouteName, RouteParams } from 'app/services/navigation/types';

import type { Navigator, Route } from './state';

/**
 * Writes a navigator down, and lets the compiler check that each screen takes the parameters of its
 * route.
 */
export function navigator<R extends Entries<R>>(
  kind: Navigator['kind'],
  routes: R,
  options?: Options,
): Named<(keyof R & string) | NamesIn<R[keyof R]>> {
  const entries = Object.entries(routes as Record<string, Route | Route['mounts']>);
  const full = entries.map(([name, entry]) => [
    name,
    'mounts' in entry ? entry : { mounts: entry },
  ]);
  return { kind, ...options, routes: Object.fromEntries(full) as Record<string, Route> };
}

export function stack<R extends Entries<R>>(routes: R, options?: Options) {
  return navigator('stack', routes, options);
}

type Options = Omit<Navigator, 'kind' | 'routes'>;

type Entries<R> = {
  [Name in keyof R]: Name extends RouteName ? Entry<Name> : 'needs a line in routeParams.ts';
};

type Entry<Name extends RouteName> = Mountable<Name> | RouteOf<Name>;

interface RouteOf<Name extends RouteName> extends Omit<Route, 'mounts'> {
  mounts: Mountable<Name>;
  params?: Partial<RouteParams[Name]>;
}

type Mountable<Name extends RouteName> =
  (() => ComponentType<{ navigation: Navigation<Name> }>) | Navigator;

declare const names: unique symbol;

/** Knows all names in the navigator. */
type Named<Name extends string> = Navigator & { [names]?: (name: Name) => Name };

export type NamesIn<E> = E extends { mounts: infer M }
  ? NamesIn<M>
  : E extends { [names]?: (name: never) => infer Name extends string; kind: string }
    ? Name
    : never;
