import { StyleSheet, View } from 'react-native';

import { Touchable, type TouchableProps } from 'app/components/Touchable/Touchable';
import { Layout } from 'app/utils/layout';
import type { Id } from 'app/utils/types';

import { SyncStatusBadge } from './SyncStatusBadge';

interface Props extends Pick<TouchableProps, 'children' | 'onPress'> {
  /** Whose changes the badge tells of. */
  badgeOf?: Id | null;
}

/**
 * Opens one of a list. The badge can be pressed too, so it stands beside this button: browsers and screen
 * readers know none within another.
 */
export const BadgedButton = ({ badgeOf, ...button }: Props) => (
  <View style={styles.row}>
    <Touchable {...button} withDelay withFeedback style={styles.button} />
    {!!badgeOf && <SyncStatusBadge id={badgeOf} style={styles.badge} />}
  </View>
);

const gap = Layout.scalableHeight(8);
const padding = 1.5 * gap;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1, minWidth: 0, padding, gap },
  badge: { marginRight: padding },
});
