/*
 * Fills the screen, less the bars, with a picture above a title, both centred. The height is a
 * minimum, so a longer title can still make the area grow. The spinner's holder is positioned
 * absolutely and so takes no part in the centring.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  Picture: ComponentType<SvgProps>;
  title: string;
  /** Of the bars around the tab. */
  barsHeight: number;
  /** Stands at the top, where it moves nothing. */
  spinner?: ReactNode;
}

export const EmptyTab = ({ Picture, title, barsHeight, spinner }: Props) => (
  <View style={[styles.area, { minHeight: Layout.screenHeight - barsHeight }]}>
    <View style={styles.spinner}>{spinner}</View>
    <Picture width={pictureSize} height={pictureSize} />
    <Typography scale={SCALES.SUBTITLE1} color={Theming.color.ui[800]} textAlign="center">
      {title}
    </Typography>
  </View>
);

/**
 * Declared below the component that reads it, which works because the component runs only once the
 * module has been evaluated.
 */
const pictureSize = Layout.scalableHeight(155);

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(20),
    padding: Layout.scalableHeight(16),
  },
  spinner: { position: 'absolute', top: 0, alignSelf: 'center' },
});
