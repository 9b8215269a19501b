import type { TopLevelNavigator } from 'app/services/navigation/types';

/** Stands in for the app's screens: one of this route is open, and holds nothing unsaved. */
export const navigatorAt = (
  request: TopLevelNavigator['request'],
  focusedRoute = () => '',
): TopLevelNavigator => ({
  request,
  focusedRoute,
  heldCard: () => undefined,
  afterInput: (act) => act(),
  isInUse: () => false,
  watch: () => () => {},
});
