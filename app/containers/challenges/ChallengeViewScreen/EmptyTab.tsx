import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { NoRows } from 'app/components/NoRows/NoRows';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { Layout } from 'app/utils/layout';

interface Props
  extends
    Pick<ComponentProps<typeof PictureNotice>, 'Picture' | 'title'>,
    Pick<ComponentProps<typeof NoRows>, 'list' | 'offlineTexts'> {
  /** Of the bars around the tab. */
  barsHeight: number;
}

/** Fills a tab without rows, however far it was scrolled. */
export const EmptyTab = ({ barsHeight, list, offlineTexts, ...notice }: Props) => (
  <View style={[styles.tab, { minHeight: Layout.screenHeight - barsHeight }]}>
    <NoRows
      showsLoading
      list={list}
      offlineTexts={offlineTexts}
      emptyState={<PictureNotice {...notice} pictureSize={155} />}
    />
  </View>
);

const styles = StyleSheet.create({ tab: { alignItems: 'center' } });
