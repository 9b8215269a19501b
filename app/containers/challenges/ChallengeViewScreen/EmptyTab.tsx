import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { Layout } from 'app/utils/layout';

interface Props extends Pick<ComponentProps<typeof PictureNotice>, 'Picture' | 'title'> {
  /** Of the bars around the tab. */
  barsHeight: number;
  /** Stands at the top, where it moves nothing. */
  spinner?: ReactNode;
}

export const EmptyTab = ({ barsHeight, spinner, ...notice }: Props) => (
  <View style={{ minHeight: Layout.screenHeight - barsHeight }}>
    <View style={styles.spinner}>{spinner}</View>
    <PictureNotice {...notice} pictureSize={155} />
  </View>
);

const styles = StyleSheet.create({
  spinner: { position: 'absolute', top: 0, alignSelf: 'center' },
});
