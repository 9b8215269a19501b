import { View } from 'react-native';

import type { Navigation } from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';

import { NotFoundComponent } from './NotFoundComponent';

const navigation = {
  pop: () => {},
  isFocused: () => false,
  addListener: () => ({ remove: () => {} }),
} as unknown as Navigation;

export const gallery = {
  Default: (
    <View style={{ height: 600 }}>
      <NavigationContext value={navigation}>
        <NotFoundComponent />
      </NavigationContext>
    </View>
  ),
};
