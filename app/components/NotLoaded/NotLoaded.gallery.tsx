import { View } from 'react-native';

import { NotLoaded } from './NotLoaded';

export const gallery = {
  Default: (
    <View style={{ height: 360 }}>
      <NotLoaded onRetry={() => {}} />
    </View>
  ),
};
