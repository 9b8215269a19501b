/*
 * Chooses what stands below the rows of a profile's list from the network state, the loading state
 * and whether rows exist. The checks run in a fixed order: a spinner, then plain space under
 * existing rows, then the reason for an empty list.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { ProfileEmptyState } from './ProfileEmptyState';
import { isLoadingTesks } from './selectors';
import { contentHeight } from './sizes';

interface Props {
  /**
   * True keeps both explanations away, even offline, as the rows already shown remain useful.
   */
  hasRows: boolean;
  isOwnProfile: boolean;
}

/** Ends the list of somebody's Tesks: more are coming, or why there are none. */
export function TesksFooter({ hasRows, isOwnProfile }: Props) {
  const { formatMessage } = useIntl();
  const { offline, isLoading } = useShallowEqualSelector({
    offline: isOffline,
    isLoading: isLoadingTesks,
  });
  // A load that is still marked as running while offline shows no spinner; the footer falls
  // through to the checks below.
  if (isLoading && !offline) {
    return (
      <ActivityIndicator size="large" color={Theming.color.blue[300]} style={styles.spinner} />
    );
  }
  if (hasRows) return <View style={styles.end} />;
  if (!offline) return <ProfileEmptyState isOwnProfile={isOwnProfile} />;
  return (
    <View style={styles.offline}>
      <EmptyState
        title={formatMessage(messages.offlineTitle)}
        message={formatMessage(messages.offlineMessage)}
      />
    </View>
  );
}

/**
 * The offline message takes at least the height of the content area, while the end of a filled
 * list is only a small gap.
 */
const styles = StyleSheet.create({
  spinner: { marginVertical: Layout.scalableHeight(24) },
  end: { height: Layout.scalableHeight(8) },
  offline: { minHeight: contentHeight },
});
