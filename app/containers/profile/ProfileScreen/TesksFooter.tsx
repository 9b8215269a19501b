import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import type { KnownList } from 'app/components/NoRows/listState';
import { NoRows } from 'app/components/NoRows/NoRows';
import { Spinner } from 'app/components/Spinner/Spinner';
import { Layout } from 'app/utils/layout';

import { messages } from './messages';
import { ProfileEmptyState } from './ProfileEmptyState';
import { contentHeight } from './sizes';

interface Props {
  pages: KnownList;
  hasRows: boolean;
  isOwnProfile: boolean;
}

/** Ends the list of somebody's Tesks: more are coming, or why there are none. */
export function TesksFooter({ pages, hasRows, isOwnProfile }: Props) {
  const { formatMessage } = useIntl();
  if (hasRows) return pages.state === 'asked' ? <Spinner /> : <View style={styles.end} />;
  return (
    <View style={styles.area}>
      <NoRows
        showsLoading
        list={pages}
        emptyState={<ProfileEmptyState isOwnProfile={isOwnProfile} />}
        offlineTexts={{
          title: formatMessage(messages.offlineTitle),
          message: formatMessage(messages.offlineMessage),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  end: { height: Layout.scalableHeight(8) },
  area: { minHeight: contentHeight, paddingVertical: Layout.scalableHeight(16) },
});
