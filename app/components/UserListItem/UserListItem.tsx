import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Image } from 'app/components/Image/Image';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { MediaObject } from 'app/data/photos/types';
import { IMAGE_SIZES } from 'app/media/sdk/resources';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  id?: string;
  name?: string;
  /** Stands in for a missing name. */
  email?: string;
  /** A media record, its id, or the path of a local file. */
  photo?: MediaObject | string | null;
  position?: string;
  isCoach?: boolean;
  loadBalance?: { currentLoad?: number; maxLoad?: number; enabled?: boolean } | null;
  coachLoadBalanceText?: string;
  disableCoachLoadBalance?: boolean;
  selected?: boolean;
  inactive?: boolean;
  padding?: number;
  onPress?: ((id: string) => void) | null;
}

const { blue, red, ui } = Theming.color;

/** One account of a list. */
export const UserListItem = memo(function UserListItem({
  id = '',
  name = '',
  email = '',
  photo,
  position = '',
  isCoach = false,
  loadBalance,
  coachLoadBalanceText = '',
  disableCoachLoadBalance = false,
  selected = false,
  inactive = false,
  padding = 16,
  onPress,
}: Props) {
  const { currentLoad, maxLoad, enabled } = loadBalance ?? {};
  const isFull = currentLoad != null && maxLoad != null && currentLoad >= maxLoad;
  return (
    <Touchable
      withFeedback
      aria-selected={selected}
      {...(selected && { 'aria-pressed': true })}
      onPress={() => onPress?.(id)}
      style={[styles.row, { padding: Layout.scalableHeight(padding) }, inactive && styles.inactive]}
    >
      <View style={styles.picture}>
        {photo ? (
          <Image image={photo} size={IMAGE_SIZES.SQUARE} fallbackRender={<Placeholder />} />
        ) : (
          <Placeholder />
        )}
      </View>
      <View style={styles.texts}>
        {!disableCoachLoadBalance && enabled && isCoach && (
          <Typography
            numberOfLines={1}
            scale={SCALES.OVERLINE}
            color={isFull ? red[300] : ui[500]}
            style={styles.load}
          >
            {coachLoadBalanceText}
          </Typography>
        )}
        <Typography numberOfLines={1} scale={SCALES.SUBTITLE1}>
          {name || email}
        </Typography>
        {position !== '' && (
          <Typography
            numberOfLines={1}
            scale={SCALES.BODY2}
            color={ui[600]}
            style={styles.position}
          >
            {position}
          </Typography>
        )}
      </View>
      {selected && <Icon name="check-circle" size={24} color={blue[300]} style={styles.check} />}
    </Touchable>
  );
});

/** The glyph leaves a margin around its disc: enlarged, the disc fills the circle. */
const Placeholder = () => (
  <Icon name="account-circle" size={40} color={ui[300]} style={styles.placeholder} />
);

const pictureSize = Layout.scalableHeight(40);
const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  inactive: { opacity: 0.6 },
  picture: {
    width: pictureSize,
    height: pictureSize,
    marginRight: gap,
    borderRadius: pictureSize / 2,
    overflow: 'hidden',
  },
  placeholder: { transform: [{ scale: 1.2 }] },
  texts: { flex: 1 },
  load: { textTransform: 'uppercase' },
  position: { marginTop: Layout.scalableHeight(4) },
  check: { marginLeft: gap },
});
