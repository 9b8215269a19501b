import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { Spinner } from 'app/components/Spinner/Spinner';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';

import { messages } from './messages';
import { ProfileEmptyState } from './ProfileEmptyState';
import { contentHeight } from './sizes';

interface Props {
  isLoading: boolean;
  hasRows: boolean;
  isOwnProfile: boolean;
}

/** Ends the list of somebody's Tesks: more are coming, or why there are none. */
export function TesksFooter({ isLoading, hasRows, isOwnProfile }: Props) {
  const { formatMessage } = useIntl();
  const offline = useShallowEqualSelector(isOffline);
  if (isLoading && !offline) {
    return <Spinner />;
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

const styles = StyleSheet.create({
  end: { height: Layout.scalableHeight(8) },
  offline: { minHeight: contentHeight },
});
