import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import { Spinner } from 'app/components/Spinner/Spinner';
import { Touchable } from 'app/components/Touchable/Touchable';
import type { MediaObject } from 'app/data/photos/types';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { isLoading } from './selectors';

interface Props {
  photo?: MediaObject | string | null;
  readOnly: boolean;
  onShowImageOptions: () => void;
}

const { blue, ui, white } = Theming.color;

export function ProfileAvatar({ photo, readOnly, onShowImageOptions }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const isBusy = useShallowEqualSelector(isLoading);
  const nobody = <Icon family="community" name="account" size={72} color={ui[500]} />;

  if (isBusy) {
    return (
      <View style={styles.disc}>
        <Spinner />
      </View>
    );
  }
  if (!photo) {
    return readOnly ? (
      <View style={styles.disc}>{nobody}</View>
    ) : (
      <Touchable
        withFeedback
        accessibilityLabel={formatMessage(messages.changePicture)}
        style={styles.disc}
        onPress={onShowImageOptions}
      >
        <Icon name="add-a-photo" size={40} color={ui[500]} />
      </Touchable>
    );
  }
  return (
    <View>
      <Touchable
        withFeedback
        accessibilityLabel={formatMessage(messages.showPicture)}
        style={styles.disc}
        onPress={() => navigation.navigate('ImageGallery', { images: [photo] })}
      >
        {/* Seen until the photo is there, which offline may not come. */}
        {nobody}
        <Image image={photo} size={IMAGE_SIZES.CARD} style={styles.photo} fallbackRender={<></>} />
      </Touchable>
      {!readOnly && (
        <Touchable
          withFeedback
          accessibilityLabel={formatMessage(messages.changePicture)}
          hitSlop={Layout.scalableHeight(8)}
          style={styles.change}
          onPress={onShowImageOptions}
        >
          <Icon name="add-a-photo" size={16} color={white} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    ...disc(96),
    backgroundColor: ui[200],
    overflow: 'hidden',
  },
  photo: { position: 'absolute', backgroundColor: 'transparent' },
  change: {
    ...disc(32),
    position: 'absolute',
    right: 0,
    bottom: 0,
    backgroundColor: blue[300],
  },
});
