import { StyleSheet, View } from 'react-native';

import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { markNotificationsAsRead } from 'app/data/notifications/actions';
import type { Notification } from 'app/data/notifications/types';
import { PushNotification } from 'app/services/pushNotification';
import { useActions } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { NOTIFICATION_SELECT, Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

import { NotificationIcon } from './NotificationIcon';

interface Props extends Pick<Notification, 'type' | 'message' | 'metadata'> {
  id: string;
  /** How long ago, in words. */
  time: string;
  entities?: Notification['entities'];
  isRead?: boolean;
}

export function NotificationItem({
  id,
  type,
  message,
  time,
  metadata,
  entities = [],
  isRead = false,
}: Props) {
  const markAsRead = useActions(markNotificationsAsRead);

  function open() {
    if (!isRead) markAsRead([id]);
    void Reporter.track(NOTIFICATION_SELECT, { option: 'selectOne', isRead });
    PushNotification.handleNotification({ type, entities, metadata });
  }

  return (
    <Touchable withFeedback onPress={open} style={[styles.row, !isRead && styles.unread]}>
      <NotificationIcon type={type} />
      <View style={styles.texts}>
        <Typography scale={SCALES.LABEL}>{message}</Typography>
        <Typography scale={SCALES.LABEL} color={Theming.color.ui[600]}>
          {time}
        </Typography>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(12),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(12),
    backgroundColor: Theming.color.white,
  },
  unread: { backgroundColor: Theming.color.blue[100] },
  texts: { flex: 1, gap: Layout.scalableHeight(4) },
});
