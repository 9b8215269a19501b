import { StyleSheet, View } from 'react-native';

import type { mediaObject } from 'app/components/propShapes';
import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

export interface TeskFeedCardHeaderProps {
  /** Of the item, to show how its changes stand; empty to leave that out. */
  id?: Id;
  ownerName: string;
  /** A media record, its id, or the path of a local file. */
  ownerPhoto?: mediaObject | string | null;
  /** In words. */
  creationDate: string;
  onOwnerPress: () => void;
}

/** Whose item it is, and since when. */
export function TeskFeedCardHeader({
  id = '',
  ownerName,
  ownerPhoto,
  creationDate,
  onOwnerPress,
}: TeskFeedCardHeaderProps) {
  return (
    <View style={styles.header}>
      {/* The name beside it does the same: one of the two is enough for screen readers and keys. */}
      <Touchable
        withFeedback
        accessible={false}
        tabIndex={-1}
        style={styles.photo}
        onPress={onOwnerPress}
      >
        <UserPicture photo={ownerPhoto} size={40} />
      </Touchable>
      <View style={styles.texts}>
        <Touchable withFeedback style={styles.name} onPress={onOwnerPress}>
          <Typography scale={SCALES.BODY2} numberOfLines={1} style={styles.bold}>
            {ownerName}
          </Typography>
        </Touchable>
        <Typography scale={SCALES.LABEL} color={Theming.color.ui[600]} numberOfLines={1}>
          {creationDate}
        </Typography>
      </View>
      {id !== '' && <SyncStatusBadge id={id} />}
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    padding: 2 * gap,
    backgroundColor: Theming.color.white,
  },
  photo: { borderRadius: Layout.scalableHeight(20) },
  texts: { flex: 1, minWidth: 0 },
  // Beside a short name the card is meant.
  name: { alignSelf: 'flex-start', maxWidth: '100%' },
  bold: { ...typeface('Inter-Bold') },
});
