import { StyleSheet, View } from 'react-native';

import type { ImageEntry } from 'app/services/navigation/editorParams';
import { Layout } from 'app/utils/layout';

import { PhotoBox } from './PhotoBox';
import { RemoveMark } from './RemoveMark';

interface Props {
  canRemove: boolean;
  image: ImageEntry;
  index: number;
  onPress: () => void;
  onRemove: () => void;
}

export function MediaThumbnail({ canRemove, image, index, onPress, onRemove }: Props) {
  return (
    <View>
      <PhotoBox
        withFeedback
        withDelay
        testID="media-strip__photo"
        image={image}
        index={index}
        onPress={onPress}
      />
      {canRemove && (
        <RemoveMark
          index={index}
          size={22}
          iconSize={14}
          style={styles.corner}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const outside = -Layout.scalableHeight(8);

const styles = StyleSheet.create({ corner: { top: outside, right: outside } });
