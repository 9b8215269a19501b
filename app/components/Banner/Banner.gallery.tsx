import { View } from 'react-native';

import { OfflineBanner } from 'app/components/OfflineBanner/OfflineBanner';

import { Banner } from './Banner';

const noop = () => {};

export const gallery = {
  'Title and two actions': (
    <View style={{ padding: 16 }}>
      <Banner
        visible
        iconName="pause"
        title="Inactive"
        message="This routine definition is inactive, so nobody is asked to execute it any more."
        actions={[
          { text: 'LEARN MORE', onPress: noop },
          { text: 'ACTIVATE', onPress: noop },
        ]}
      />
    </View>
  ),
  'Opens what it tells of': (
    <View style={{ padding: 16 }}>
      <Banner
        visible
        iconName="progress-check"
        message="Somebody is at work on this finding. Tap here to see how it is going."
        onPress={noop}
      />
    </View>
  ),
  Offline: (
    <View style={{ padding: 16 }}>
      <OfflineBanner
        visible
        text="You are offline. Your changes will be sent when you are connected again."
        actions={[{ text: 'LEARN MORE', onPress: noop }]}
      />
    </View>
  ),
};
