/*
 * Fills the notifications list when it has no entries, with one of two reasons taken from the
 * network state in the store. Offline it says that notifications aren't available; otherwise it
 * says that there are none yet. As the state is selected from the store, the view switches by
 * itself when the connection changes.
 */
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { NoNotificationsIllustration } from 'app/illustrations/NoNotificationsIllustration';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

export function NoNotifications() {
  const { formatMessage } = useIntl();
  const offline = useShallowEqualSelector(isOffline);
  // Comes first because an empty list proves nothing without a connection; claiming that there are
  // no notifications could then be untrue.
  if (offline) {
    return (
      <EmptyState
        title={formatMessage(messages.offlineStateTitle)}
        message={formatMessage(messages.offlineStateMessage)}
      />
    );
  }
  return (
    <View style={styles.area}>
      <NoNotificationsIllustration width={pictureSize} height={pictureSize} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center">
        {formatMessage(messages.noNotifications)}
      </Typography>
      <Typography scale={SCALES.LABEL} color={Theming.color.ui[600]} textAlign="center">
        {formatMessage(messages.stayTuned)}
      </Typography>
    </View>
  );
}

/**
 * Used for both width and height, so the illustration gets a square area; it is read only at
 * render time, after the module has loaded.
 */
const pictureSize = Layout.scalableHeight(155);

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(12),
    paddingHorizontal: Layout.scalableHeight(48),
    backgroundColor: Theming.color.ui[200],
  },
});
