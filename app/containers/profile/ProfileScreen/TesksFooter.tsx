import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import type { KnownList } from 'app/components/NoRows/listState';
import { NoRows } from 'app/components/NoRows/NoRows';
import { CutOff } from 'app/components/PagedList/CutOff';
import { Spinner } from 'app/components/Spinner/Spinner';
import { Layout } from 'app/utils/layout';

import { messages } from './messages';
import { ProfileEmptyState } from './ProfileEmptyState';
import { contentHeight } from './sizes';

interface Props {
  pages: KnownList & ComponentProps<typeof CutOff>['pages'];
  isOwnProfile: boolean;
}

/** Ends the list of somebody's Tesks: more are coming, or why there are none. */
export function TesksFooter({ pages, isOwnProfile }: Props) {
  const { formatMessage } = useIntl();
  if (pages.rows.length > 0) {
    return pages.state === 'asked' ? (
      <Spinner />
    ) : (
      <View style={styles.end}>
        <CutOff pages={pages} />
      </View>
    );
  }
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
  end: { minHeight: Layout.scalableHeight(8) },
  area: { minHeight: contentHeight, paddingVertical: Layout.scalableHeight(16) },
});
