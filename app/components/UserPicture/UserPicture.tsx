import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import type { mediaObject } from 'app/components/propShapes';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** A media record, its id, or the path of a local file. */
  photo?: mediaObject | string | null;
  /** Its width on a phone; scaled here for tablets. */
  size: number;
  /** Of the glyph that stands in for a photo. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A person in a circle. */
export function UserPicture({ photo, size, color = Theming.color.ui[300], style }: Props) {
  const width = Layout.scalableHeight(size);
  const glyph = <Icon name="account-circle" size={size} color={color} style={styles.glyph} />;
  return (
    <View style={[styles.circle, { width, height: width, borderRadius: width / 2 }, style]}>
      {photo ? <Image image={photo} size={IMAGE_SIZES.SQUARE} fallbackRender={glyph} /> : glyph}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden' },
  // It leaves a margin around its disc: enlarged, the disc fills the circle.
  glyph: { transform: [{ scale: 1.2 }] },
});
