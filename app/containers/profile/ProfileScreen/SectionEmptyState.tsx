import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  Picture: ComponentType<SvgProps>;
  pictureSize: number;
  height: number;
  title: string;
  message: string;
}

/** Fills a card that has nothing to show. */
export function SectionEmptyState({ Picture, pictureSize, height, title, message }: Props) {
  const size = Layout.scalableHeight(pictureSize);
  return (
    <View style={[styles.block, { minHeight: Layout.scalableHeight(height) }]}>
      <Picture width={size} height={size} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center">
        {title}
      </Typography>
      <Typography scale={SCALES.BODY3} color={Theming.color.ui[600]} textAlign="center">
        {message}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'space-evenly' },
});
