import { createContext, use } from 'react';

import type { Navigation } from './types';

/** Holds the `navigation` of the screen around a component. */
export const NavigationContext = createContext<Navigation | null>(null);

export function useNavigation(): Navigation {
  const navigation = use(NavigationContext);
  if (!navigation) throw new Error('There is no screen around this component.');
  return navigation;
}
