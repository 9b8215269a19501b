import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import { Touchable } from 'app/components/Touchable/Touchable';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  image: ImageEntry;
  canRemove: boolean;
  onPress: () => void;
  onRemove: () => void;
}

export function MediaThumbnail({ image, canRemove, onPress, onRemove }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View>
      <Touchable
        withFeedback
        withDelay
        testID="media-strip__photo"
        accessibilityLabel={formatMessage(messages.photo)}
        style={styles.box}
        onPress={onPress}
      >
        <Image image={image} />
      </Touchable>
      {canRemove && (
        <Touchable
          withFeedback
          accessibilityLabel={formatMessage(sharedMessages.delete)}
          hitSlop={Layout.touchableHitSlop}
          style={styles.remove}
          onPress={onRemove}
        >
          <Icon name="close" size={14} color={Theming.color.white} />
        </Touchable>
      )}
    </View>
  );
}

const size = Layout.scalableHeight(64);
const removeSize = Layout.scalableHeight(22);
const outside = -Layout.scalableHeight(8);

const styles = StyleSheet.create({
  box: { width: size, height: size, borderRadius: Layout.scalableHeight(4), overflow: 'hidden' },
  remove: {
    position: 'absolute',
    top: outside,
    right: outside,
    width: removeSize,
    height: removeSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: removeSize / 2,
    backgroundColor: 'black',
  },
});
