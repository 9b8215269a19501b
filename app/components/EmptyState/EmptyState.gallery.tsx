import { View } from 'react-native';

import { EmptyState } from './EmptyState';

export const gallery = {
  Default: (
    <View style={{ height: 500 }}>
      <EmptyState
        title="You are offline"
        message="Connect your phone to the internet to see the notifications of your organisation."
      />
    </View>
  ),
};
