import type { ComponentType } from 'react';

const REACTS_OWN = new Set([
  '$$typeof',
  'compare',
  'contextType',
  'defaultProps',
  'displayName',
  'getDerivedStateFromError',
  'getDerivedStateFromProps',
  'propTypes',
  'render',
  'type',
]);

/** What else a screen carries, such as its navigation options, a wrapper around it carries too. */
export function copyStatics<Wrapper extends ComponentType<never>, Props>(
  wrapper: Wrapper,
  screen: ComponentType<Props>,
): Wrapper {
  const statics = Object.entries(screen).filter(([name]) => !REACTS_OWN.has(name));
  return Object.assign(wrapper, Object.fromEntries(statics), {
    displayName: `${wrapper.name}(${screen.displayName || screen.name})`,
  });
}
