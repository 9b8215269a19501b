import { useEffect } from 'react';
import { View } from 'react-native';

import { hasLocation } from 'app/data/accounts/hasLocation';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { hideSplashScreen } from 'app/platform/splashScreen';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { sessionToken } from 'app/state/session/selectors';
import type { RootState } from 'app/state/store';

/** The first route, at a start and after a logout: sends the user to where they belong. */
export function AuthLoadingScreen({ navigation }: { navigation: Navigation }) {
  const destination = useShallowEqualSelector(firstRoute);

  useEffect(() => {
    hideSplashScreen();
    navigation.navigate(destination);
  }, [navigation, destination]);

  return <View />;
}

function firstRoute(state: RootState) {
  if (!sessionToken(state)) return 'Auth';
  return hasLocation(currentAccountSelector(state)) ? 'App' : 'ConfirmAccountLocation';
}
