import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { showAlert } from 'app/platform/alert';
import { SYNC_STATUS } from 'app/queue/constants';
import { entitySyncStatus } from 'app/queue/selectors';
import { syncErrorMessages, tellSyncError } from 'app/services/guards';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { disc } from 'app/utils/disc';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

const messages = messageScope('tovima.containers.SyncStatusBadge', {
  pendingStateExplanationTitle: 'Offline Content',
  pendingStateExplanationMessage:
    "This content is saved in your device since internet access wasn't detected.\n\nAs soon as there is a stable connection it will be uploaded and available for you to share it with your team.",
});

const { blue, red, white, yellow } = Theming.color;

interface Props {
  id: Id;
  style?: StyleProp<ViewStyle>;
}

/** How the changes of an item stand that are on their way to the back end; nothing once it has all. */
export function SyncStatusBadge({ id, style }: Props) {
  const { formatMessage } = useIntl();
  const status = useShallowEqualSelector((state: RootState) => entitySyncStatus(state, id));

  if (status === SYNC_STATUS.SYNCING) {
    return (
      <View style={[styles.badge, style]}>
        <ActivityIndicator color={blue[300]} />
      </View>
    );
  }

  if (status === SYNC_STATUS.PENDING) {
    const title = formatMessage(messages.pendingStateExplanationTitle);
    return (
      <Touchable
        withFeedback
        accessibilityLabel={title}
        style={[styles.badge, styles.pending, style]}
        onPress={() => showAlert(title, formatMessage(messages.pendingStateExplanationMessage))}
      >
        <Icon family="community" name="sync" size={18} color={yellow[500]} />
      </Touchable>
    );
  }

  if (status === SYNC_STATUS.ERROR) {
    return (
      <Touchable
        withFeedback
        accessibilityLabel={formatMessage(syncErrorMessages.errorTitle)}
        style={[styles.badge, styles.error, style]}
        onPress={() => tellSyncError(id)}
      >
        <Icon family="community" name="sync-alert" size={18} color={white} />
      </Touchable>
    );
  }

  return null;
}

const styles = StyleSheet.create({
  badge: disc(32),
  pending: { backgroundColor: yellow[300] },
  error: { backgroundColor: red[400] },
});
