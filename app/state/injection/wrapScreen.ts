import type { ComponentType } from 'react';

const REACTS_OWN = new Set([
  ...['$$typeof', 'type', 'render', 'compare', 'defaultProps', 'propTypes', 'contextType'],
  ...['displayName', 'getDerivedStateFromProps', 'getDerivedStateFromError'],
  ...['name', 'length', 'prototype', 'arguments', 'caller'],
]);

/** Gives the wrapper the name and the static members of its screen, such as its navigation options. */
export function wrapScreen<Props, Screen extends ComponentType<Props>>(
  wrapper: ComponentType<Props>,
  screen: Screen,
) {
  for (const name of Object.getOwnPropertyNames(screen)) {
    if (REACTS_OWN.has(name)) continue;
    Object.defineProperty(wrapper, name, Object.getOwnPropertyDescriptor(screen, name)!);
  }
  return Object.assign(wrapper, {
    WrappedComponent: screen,
    displayName: screen.displayName || screen.name || 'Component',
  }) as ComponentType<Props> & { WrappedComponent: Screen } & Omit<Screen, keyof ComponentType>;
}
