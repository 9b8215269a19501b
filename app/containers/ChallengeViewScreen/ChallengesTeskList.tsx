import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Spinner } from 'app/components/Spinner/Spinner';
import { StreamItemCard } from 'app/containers/StreamItemCard/StreamItemCard';
import { fetchChallengeTesks } from 'app/data/challenges/actions';
import { FETCH_CHALLENGE_TESKS_REMOTE } from 'app/data/challenges/constants';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById } from 'app/state/network/selectors';
import type { RequestStatus } from 'app/state/network/types';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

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
  const readOn = usePages(tesks.length, request);
  const spinner = request.isPending ? <Spinner /> : null;

  return (
    <FlatList
      data={tesks}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, type } }) => <StreamItemCard id={id} teskType={type} />}
      // Within another list it has no container for its content.
      style={tesks.length > 0 && styles.cards}
      initialNumToRender={PAGE_SIZE}
      onEndReachedThreshold={0.9}
      onEndReached={readOn}
      ListEmptyComponent={
        <EmptyTab
          Picture={EmptyContentIllustration}
          title={formatMessage(messages.emptyStateTitle)}
          barsHeight={barsHeight}
          spinner={spinner}
        />
      }
      ListFooterComponent={tesks.length > 0 ? spinner : null}
    />
  );
}

/**
 * Asks for the first page, then for one after the other while the end of the list is near. So a failure
 * is told once, and it ends the reading of this visit. Gives what is to be told that the end is near.
 */
function usePages(rows: number, request: Partial<RequestStatus>) {
  const fetchTesks = useActions(fetchChallengeTesks);
  const page = useRef(0);
  const askForNext = useEffectEvent(() => {
    page.current += 1;
    fetchTesks({ page: page.current, limit: PAGE_SIZE });
  });
  // Before the first picture, which then shows that something comes.
  useLayoutEffect(() => askForNext(), []);

  // A page whose items were there already leaves the end where it was, and the list silent.
  const [rowsAtEnd, setRowsAtEnd] = useState<number>();
  const isAtEnd = rowsAtEnd === rows;
  const [earlier] = useState(request); // perhaps about another challenge
  const total = useRef(0);
  useEffect(() => {
    if (request === earlier || request.isPending || request.error) return;
    const { totalResults, totalRecordsInData = 0 } = request.data ?? {};
    // For each item that has left the challenge one has moved up, before what was asked for.
    const missed = total.current - totalRecordsInData;
    total.current = totalRecordsInData;
    if (missed > 0) page.current = Math.max(0, page.current - 1 - Math.ceil(missed / PAGE_SIZE));
    if (isAtEnd && (totalResults !== 0 || missed > 0)) askForNext();
  }, [isAtEnd, earlier, request]);
  return () => setRowsAtEnd(rows);
}

const barsHeight = Layout.scalableHeight(265 + 48);

const styles = StyleSheet.create({
  cards: { padding: Layout.scalableHeight(8) },
});
