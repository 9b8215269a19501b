import { FlatList, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { CutOff } from 'app/components/PagedList/CutOff';
import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { Spinner } from 'app/components/Spinner/Spinner';
import { StreamItemCard } from 'app/containers/feed/StreamItemCard/StreamItemCard';
import { fetchChallengeTesks } from 'app/data/challenges/actions';
import { FETCH_CHALLENGE_TESKS_REMOTE } from 'app/data/challenges/constants';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import { challengeIdSelector } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

import { EmptyTab } from './EmptyTab';
import { challengeTesks } from './selectors';

const messages = messageScope('tovima.containers.ChallengesTeskList', {
  emptyStateTitle: 'This challenge has no Tesks',
});

const PAGE_SIZE = 2;

/**
 * The ideas and quick actions of the challenge. It scrolls with the list around it, and still draws
 * only what is near.
 */
export function ChallengesTeskList() {
  const { formatMessage } = useIntl();
  const { challengeId, tesks } = useShallowEqualSelector({
    challengeId: challengeIdSelector,
    tesks: challengeTesks,
  });
  const fetchTesks = useActions(fetchChallengeTesks);
  const pages = useScopedPages({
    rows: tesks,
    requestId: FETCH_CHALLENGE_TESKS_REMOTE,
    scope: challengeId,
    pageSize: PAGE_SIZE,
    showsAll: true, // so small pages would come one by one each time
    ask: ({ from, onSuccess }) => fetchTesks({ ...pageWith(from), onSuccess }),
  });

  return (
    <FlatList
      data={pages.rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, type } }) => <StreamItemCard id={id} teskType={type} />}
      // Within another list it has no container for its content.
      style={pages.rows.length > 0 && styles.cards}
      initialNumToRender={PAGE_SIZE}
      onEndReachedThreshold={0.9}
      onEndReached={pages.fetchMore}
      onScroll={pages.onScroll}
      onViewableItemsChanged={pages.onViewableItemsChanged}
      ListEmptyComponent={
        <EmptyTab
          Picture={EmptyContentIllustration}
          title={formatMessage(messages.emptyStateTitle)}
          barsHeight={barsHeight}
          list={pages}
        />
      }
      ListFooterComponent={
        pages.rows.length > 0 && pages.isLoading ? <Spinner /> : <CutOff pages={pages} />
      }
    />
  );
}

/**
 * What brings the items from this one on. The back end counts pages, not items: where none begins with it,
 * since others have gone from the challenge, all come up to there.
 */
const pageWith = (from: number) =>
  from % PAGE_SIZE === 0
    ? { page: from / PAGE_SIZE + 1, limit: PAGE_SIZE }
    : { page: 1, limit: from + PAGE_SIZE };

const barsHeight = Layout.scalableHeight(265 + 48);

const styles = StyleSheet.create({
  cards: { padding: Layout.scalableHeight(8) },
});
