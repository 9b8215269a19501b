import { useLayoutEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { StreamItemCard } from 'app/containers/StreamItemCard/StreamItemCard';
import { fetchChallengeTesks } from 'app/data/challenges/actions';
import { FETCH_CHALLENGE_TESKS_REMOTE } from 'app/data/challenges/constants';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { EmptyTab } from './EmptyTab';
import { challengeTesks } from './selectors';

const messages = messageScope('tovima.containers.ChallengesTeskList', {
  emptyStateTitle: 'This challenge has no Tesks',
});

const PAGE_SIZE = 2;

const requestSelector = (state: RootState) => getRequestById(state, FETCH_CHALLENGE_TESKS_REMOTE);

/**
 * The ideas and quick actions of the challenge. It scrolls with the list around it, and still draws
 * only what is near.
 */
export function ChallengesTeskList() {
  const { formatMessage } = useIntl();
  const { tesks, request } = useShallowEqualSelector({
    tesks: challengeTesks,
    request: requestSelector,
  });
  const fetchTesks = useActions(fetchChallengeTesks);
  const [page, setPage] = useState(1);
  // Before the first picture, which then shows that something comes.
  useLayoutEffect(() => {
    fetchTesks({ page, limit: PAGE_SIZE });
  }, [fetchTesks, page]);

  /** One page after the other, so that a failure is told once; it ends the reading of this visit. */
  function readOn() {
    const isLast = request.data?.totalResults === 0;
    if (!request.isPending && !request.error && !isLast) setPage(page + 1);
  }

  return (
    <FlatList
      data={tesks}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, type } }) => <StreamItemCard id={id} teskType={type} />}
      onEndReachedThreshold={0.9}
      onEndReached={readOn}
      ListEmptyComponent={
        <EmptyTab
          Picture={EmptyContentIllustration}
          title={formatMessage(messages.emptyStateTitle)}
          barsHeight={barsHeight}
        />
      }
      ListFooterComponent={
        request.isPending ? (
          <View style={styles.spinner}>
            <ActivityIndicator size="large" color={Theming.color.blue[300]} />
          </View>
        ) : null
      }
    />
  );
}

const barsHeight = Layout.scalableHeight(265 + 48);

const styles = StyleSheet.create({ spinner: { padding: Layout.scalableHeight(16) } });
