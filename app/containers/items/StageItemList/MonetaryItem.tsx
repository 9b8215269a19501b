import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon, type CommunityGlyph } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  iconName: CommunityGlyph;
  iconContainerBackground: string;
  /** Carries the glyph's colour. */
  iconStyle: StyleProp<TextStyle>;
  title: string;
  /** An amount or a duration, as it is to be read. */
  value: string;
  /** The amount in another currency. */
  conversion?: string | false | null;
}

const { ui } = Theming.color;

export function MonetaryItem({
  iconName,
  iconContainerBackground,
  iconStyle,
  title,
  value,
  conversion,
}: Props) {
  return (
    <View>
      <View style={styles.header}>
        <View style={[styles.badge, { backgroundColor: iconContainerBackground }]}>
          <Icon family="community" name={iconName} size={14} color={ui[800]} style={iconStyle} />
        </View>
        <Typography scale={SCALES.LABEL} color={ui[600]} style={styles.title}>
          {title}
        </Typography>
      </View>
      <Typography scale={SCALES.H6}>{value}</Typography>
      {!!conversion && (
        <Typography scale={SCALES.LABEL} color={ui[600]}>
          {conversion}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(8),
    marginBottom: Layout.scalableHeight(4),
  },
  badge: disc(20),
  title: { flexShrink: 1 },
});
