import { useEffect, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useAnnouncement } from 'app/platform/announcement';
import { isAndroid } from 'app/platform/device';
import { setStatusBarBackground, setStatusBarStyle } from 'app/platform/statusBar';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOnline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.ConnectivityIndicator', {
  offlineTitle: 'Offline',
});

/** Frames the whole app: without the back end a black strip at the top says so. */
export function ConnectivityIndicator({ children }: { children: ReactNode }) {
  const online = useShallowEqualSelector(isOnline);
  const { formatMessage } = useIntl();
  useAnnouncement(!online && formatMessage(messages.offlineTitle));

  useEffect(() => {
    if (isAndroid) setStatusBarBackground(online ? Theming.color.ui[900] : Theming.color.black);
    setStatusBarStyle('light-content');
  }, [online]);

  return (
    <View style={styles.app}>
      {!online && (
        <View style={styles.strip} accessibilityRole="alert">
          <Typography
            scale={SCALES.LABEL}
            color={Theming.color.white}
            maxFontSizeMultiplier={MAX_ENLARGEMENT}
          >
            {formatMessage(messages.offlineTitle)}
          </Typography>
        </View>
      )}
      <View style={[styles.app, online && styles.belowStatusBar]}>{children}</View>
    </View>
  );
}

/** Screens count on the height of the strip. */
const MAX_ENLARGEMENT = 1.2;

/** The strip lies under the status bar too. */
export const height = Layout.statusBarHeight + Layout.scalableHeight(20);

const styles = StyleSheet.create({
  app: { flex: 1 },
  strip: {
    width: '100%',
    height,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: Theming.color.black,
  },
  belowStatusBar: { paddingTop: isAndroid ? Layout.statusBarHeight : 0 },
});
