import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type CommunityGlyph, type MaterialGlyph } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { SheetTouchable } from './SheetTouchable';

interface Common {
  /** Different from those of the menu's other options. */
  key: string;
  text: string;
  iconColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

type Glyph =
  | { iconFamily?: 'MaterialCommunityIcons'; leftIconName: CommunityGlyph | '' }
  | { iconFamily: 'MaterialIcons'; leftIconName: MaterialGlyph | '' };

export type BottomSheetMenuOption = Common & Glyph;

export function MenuRow({
  text,
  leftIconName,
  iconFamily = 'MaterialCommunityIcons',
  iconColor = Theming.color.ui[500],
  textColor = Theming.color.ui[800],
  style,
  onPress,
}: Omit<Common, 'key'> & Pick<BottomSheetMenuOption, 'leftIconName' | 'iconFamily'>) {
  const glyph =
    iconFamily === 'MaterialIcons'
      ? { family: 'material' as const, name: leftIconName as MaterialGlyph }
      : { family: 'community' as const, name: leftIconName as CommunityGlyph };
  return (
    <SheetTouchable style={[styles.row, style]} onPress={onPress}>
      {leftIconName !== '' && (
        <View style={styles.icon}>
          <Icon {...glyph} size={24} color={iconColor} />
        </View>
      )}
      <Typography scale={SCALES.SUBTITLE1} color={textColor} style={styles.text}>
        {text}
      </Typography>
    </SheetTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(48),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(4),
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { marginVertical: Layout.scalableHeight(8), marginRight: Layout.scalableHeight(16) },
  text: { flex: 1 },
});
