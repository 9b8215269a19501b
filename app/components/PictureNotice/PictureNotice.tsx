import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  Picture: ComponentType<SvgProps>;
  /** Of a phone; without it the picture is as large everywhere as it was drawn. */
  pictureSize?: number;
  title: string;
  message?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<TextStyle>;
  /** What one can do about it. */
  children?: ReactNode;
}

/** Says why there is nothing else to see: a picture, a title and a text, in the middle of what is free. */
export function PictureNotice({
  Picture,
  pictureSize,
  title,
  message,
  style,
  titleStyle,
  messageStyle,
  children,
}: Props) {
  const size = pictureSize && Layout.scalableHeight(pictureSize);
  return (
    <View style={[styles.notice, style]}>
      <Picture {...(size && { width: size, height: size })} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center" style={[styles.title, titleStyle]}>
        {title}
      </Typography>
      {message !== undefined && (
        <Typography
          scale={SCALES.LABEL}
          color={Theming.color.ui[600]}
          textAlign="center"
          style={[styles.message, messageStyle]}
        >
          {message}
        </Typography>
      )}
      {children && <View style={styles.action}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    marginVertical: Layout.scalableHeight(20),
    paddingHorizontal: Layout.scalableHeight(16),
  },
  message: { maxWidth: '50%' },
  action: { marginTop: Layout.scalableHeight(20) },
});
