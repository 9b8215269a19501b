import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import type { mediaObject } from 'app/components/propShapes';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  id?: string;
  name?: string;
  /** Stands in for a missing name. */
  email?: string;
  photo?: mediaObject | string | null;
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
export function UserListItem({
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
      <UserPicture photo={photo} size={40} style={styles.picture} />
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
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  inactive: { opacity: 0.6 },
  picture: { marginRight: gap },
  texts: { flex: 1 },
  load: { textTransform: 'uppercase' },
  position: { marginTop: Layout.scalableHeight(4) },
  check: { marginLeft: gap },
});
