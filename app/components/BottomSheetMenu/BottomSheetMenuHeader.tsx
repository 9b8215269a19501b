import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { mediaObject } from 'app/components/propShapes';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { SheetTouchable } from './SheetTouchable';

export interface BottomSheetMenuHeaderProps {
  text: string;
  secondaryText: string;
  /** Stands at the start of the row. */
  rightImage?: mediaObject | string | null;
  rightIcon?: ComponentType | null;
  smallRightIcon?: boolean;
  onPress: () => void;
}

export function BottomSheetMenuHeader({
  text,
  secondaryText,
  rightImage,
  rightIcon: RightIcon = null,
  smallRightIcon = false,
  onPress,
}: BottomSheetMenuHeaderProps) {
  return (
    <SheetTouchable style={styles.row} onPress={onPress}>
      <UserPicture photo={rightImage} size={40} />
      <View style={styles.texts}>
        <Typography scale={SCALES.SUBTITLE1} numberOfLines={1}>
          {text}
        </Typography>
        <Typography
          scale={SCALES.BODY2}
          color={Theming.color.ui[600]}
          numberOfLines={1}
          style={styles.secondaryText}
        >
          {secondaryText}
        </Typography>
      </View>
      {RightIcon && (
        <View style={smallRightIcon ? styles.smallIcon : styles.icon}>
          <RightIcon />
        </View>
      )}
    </SheetTouchable>
  );
}

const square = (size: number) => ({
  width: Layout.scalableHeight(size),
  height: Layout.scalableHeight(size),
});

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(56),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(6),
    flexDirection: 'row',
    alignItems: 'center',
  },
  texts: { flex: 1, marginHorizontal: Layout.scalableHeight(16) },
  secondaryText: { marginTop: Layout.scalableHeight(4) },
  icon: square(24),
  smallIcon: square(12),
});
