import type { ComponentType, FunctionComponent } from 'react';

const REACTS_OWN = new Set([
  ...['$$typeof', 'type', 'render', 'compare', 'defaultProps', 'propTypes', 'contextType'],
  ...['displayName', 'getDerivedStateFromProps', 'getDerivedStateFromError'],
  ...['name', 'length', 'prototype', 'arguments', 'caller'],
]);

/** Gives the wrapper the name and the static members of its screen, such as its navigation options. */
export function wrapScreen<Props, Own>(
  wrapper: FunctionComponent<Props>,
  screen: ComponentType<Own>,
) {
  for (const name of Object.getOwnPropertyNames(screen)) {
    if (REACTS_OWN.has(name)) continue;
    Object.defineProperty(wrapper, name, Object.getOwnPropertyDescriptor(screen, name)!);
  }
  const displayName = screen.displayName || screen.name || 'Component';
  return Object.assign(wrapper, { WrappedComponent: screen, displayName });
}
