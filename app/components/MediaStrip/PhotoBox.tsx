import { ActivityIndicator, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';
import type { ImageSize } from 'app/media/sdk/resources';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface PhotoBoxProps extends TouchableProps {
  image: ImageEntry;
  /** Its place in the list, from 0. */
  index: number;
  size?: ImageSize;
}

/** One photo in a strip. */
export function PhotoBox({ image, index, size, style, ...touchable }: PhotoBoxProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      accessibilityLabel={formatMessage(messages.photo, { number: index + 1 })}
      {...touchable}
      style={[styles.box, style]}
    >
      <Image image={image} size={size} style={styles.photo} />
    </Touchable>
  );
}

interface AddPhotoBoxProps extends TouchableProps {
  iconColor: string;
  borderColor: string;
  /** While a chosen photo is on its way. */
  isBusy: boolean;
}

/** The place of the next photo in a strip. */
export function AddPhotoBox({ iconColor, borderColor, isBusy, ...touchable }: AddPhotoBoxProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      withFeedback
      accessibilityLabel={formatMessage(messages.add)}
      aria-busy={isBusy}
      {...touchable}
      style={[styles.box, styles.next, { borderColor }]}
    >
      {isBusy ? (
        <ActivityIndicator color={iconColor} />
      ) : (
        <Icon name="add-a-photo" size={24} color={iconColor} />
      )}
    </Touchable>
  );
}

const size = Layout.scalableHeight(64);

const styles = StyleSheet.create({
  box: { width: size, height: size, borderRadius: Layout.scalableHeight(4), overflow: 'hidden' },
  // It can be seen on any page while the photo is on its way.
  photo: { backgroundColor: Theming.color.ui[400] },
  next: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
  },
});
