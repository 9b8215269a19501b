import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import type { mediaObject } from 'app/components/propShapes';
import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { PictureHeader } from './PictureHeader';
import { roundStyle } from './RoundButton';
import { TeamMembersRow, type TeamProps } from './TeamMembersRow';

interface Props extends TeamProps {
  /** Without it there is no sync badge. */
  id?: Id | null;
  image?: mediaObject | string | null;
  icon?: Extract<MaterialGlyph, 'close' | 'arrow-back'>;
  onBackPress: () => void;
  /** Formatted. */
  points?: string;
  /** Hides the points, which the back end is still to count. */
  isSyncPending?: boolean;
  isOffline?: boolean;
  showMenu?: (() => void) | null;
  teskType?: string;
  name?: string;
  style?: StyleProp<ViewStyle>;
}

const { ui, white, yellow } = Theming.color;

/** The top of an item's view: its picture under what it is, who works on it and how it stands. */
export function ItemHeader({
  id = null,
  image = null,
  icon = 'close',
  onBackPress,
  points = '0',
  isSyncPending = false,
  isOffline = false,
  showMenu = null,
  teskType = '',
  name = '',
  style,
  ...team
}: Props) {
  useSystemBars(ui[900], 'light', { backgroundColor: ui[200], contentTheme: 'dark' });
  return (
    <PictureHeader
      picture={image && <Image image={image} size={IMAGE_SIZES.WIDE} />}
      topShade="66"
      backIcon={icon}
      onBackPress={onBackPress}
      showMenu={showMenu}
      testID="item-header"
      style={style}
      middle={
        !isSyncPending && (
          <LinearGradient colors={pillShade} start={left} end={right} style={styles.pill}>
            <Typography scale={SCALES.LABEL} color={white} style={styles.points}>
              {points}
            </Typography>
          </LinearGradient>
        )
      }
      status={
        <>
          {!!id && <SyncStatusBadge id={id} />}
          {isOffline && (
            <View style={[roundStyle, styles.offline]} testID="item-header__offline">
              <Icon family="community" name="wifi-off" size={18} color={yellow[500]} />
            </View>
          )}
        </>
      }
    >
      <View style={styles.texts}>
        <Typography scale={SCALES.LABEL} color={white}>
          {teskType}
        </Typography>
        <Typography
          scale={SCALES.SUBTITLE1}
          color={white}
          numberOfLines={3}
          accessibilityRole="header"
          style={styles.name}
        >
          {name}
        </Typography>
      </View>
      <TeamMembersRow {...team} />
    </PictureHeader>
  );
}

const pillShade = ['transparent', `${ui[900]}99`, 'transparent'] as const;
const left = { x: 0, y: 0.5 };
const right = { x: 1, y: 0.5 };

const margin = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  offline: { backgroundColor: yellow[300] },
  pill: {
    paddingHorizontal: Layout.scalableHeight(24),
    paddingVertical: Layout.scalableHeight(4),
    borderRadius: margin,
  },
  points: { ...typeface('Inter-SemiBold') },
  texts: { paddingHorizontal: margin, gap: Layout.scalableHeight(4) },
  name: { ...typeface('Inter-SemiBold') },
});
