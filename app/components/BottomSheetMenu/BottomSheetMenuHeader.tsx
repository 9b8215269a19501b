import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import type { mediaObject } from 'app/components/propShapes';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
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
  rightImage = null,
  rightIcon: RightIcon = null,
  smallRightIcon = false,
  onPress,
}: BottomSheetMenuHeaderProps) {
  return (
    <SheetTouchable style={styles.row} onPress={onPress}>
      <View style={styles.picture}>
        {rightImage ? (
          <Image
            image={typeof rightImage === 'string' ? rightImage : rightImage.id || rightImage}
            size={IMAGE_SIZES.SQUARE}
          />
        ) : (
          <Icon
            name="account-circle"
            size={40}
            color={Theming.color.ui[300]}
            style={styles.placeholder}
          />
        )}
      </View>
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

const pictureSize = Layout.scalableHeight(40);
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
  picture: { ...square(40), overflow: 'hidden', borderRadius: pictureSize / 2 },
  placeholder: { transform: [{ scale: 1.2 }] },
  texts: { flex: 1, marginHorizontal: Layout.scalableHeight(16) },
  secondaryText: { marginTop: Layout.scalableHeight(4) },
  icon: square(24),
  smallIcon: square(12),
});
