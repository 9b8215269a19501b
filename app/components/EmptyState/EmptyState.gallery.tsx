import { View } from 'react-native';

import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';

import { EmptyState } from './EmptyState';

export const gallery = {
  Default: (
    <View style={{ height: 500 }}>
      <EmptyState
        Picture={EmptyListIllustration}
        title="No Tesks"
        message="There are no Tesks matching your Validation filters."
      />
    </View>
  ),
  'Long words': (
    <View style={{ height: 400 }}>
      <EmptyState
        Picture={EmptyListIllustration}
        title="Keine Benachrichtigungseinstellungsübersichten"
        message="Перепроверьте высокопроизводительный маршрутизатор."
      />
    </View>
  ),
};
