import { View } from 'react-native';

import { EmptyState } from './EmptyState';

const noConnection =
  'Соединение с сетью недоступно: перепроверьте высокопроизводительный маршрутизатор.';

export const gallery = {
  Default: (
    <View style={{ height: 500 }}>
      <EmptyState
        title="You are offline"
        message="Connect your phone to the internet to see the notifications of your organisation."
      />
    </View>
  ),
  'Long words': (
    <View style={{ height: 400 }}>
      <EmptyState
        title="Benachrichtigungseinstellungsübersicht nicht verfügbar"
        message={noConnection}
      />
    </View>
  ),
};
