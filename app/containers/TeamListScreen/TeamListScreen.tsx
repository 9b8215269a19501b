/*
 * Lists the teams of the signed-in person, page by page. Rows come from the store, while `fetch`
 * only asks for a page; its progress and the total are read back from the state of that request.
 * Opening the screen and pulling the list down ask for page 1, and reaching the end asks for the
 * page after the last one requested. A row counts as led by the person when they are the first in
 * its list of leaders.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { List } from 'app/components/List/List';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { idOf } from 'app/data/framework';
import { fetchList } from 'app/data/teams/actions';
import { FETCH_LIST } from 'app/data/teams/constants';
import { currentAccountTeams } from 'app/data/teams/selectors';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { currentAccountId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRequestById, isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { messageScope } from 'app/utils/messages';
import { useOnOpen } from 'app/utils/useOnOpen';

import { TeamListItem } from './TeamListItem';

const messages = messageScope('tovima.containers.TeamsListScreen', {
  title: 'My Teams',
  emptyStateTitle: 'Nothing to see here',
  emptyStateMessage: 'There are no Teams to show yet.',
});

const PAGE_SIZE = 20;

/**
 * The comparison makes a plain boolean of it, also while there is no request and `isPending` is
 * undefined.
 */
const isLoading = (state: RootState) => getRequestById(state, FETCH_LIST).isPending === true;

/** Unknown before the first answer and after a failure. */
const totalRecords = (state: RootState) =>
  getRequestById(state, FETCH_LIST).data?.totalRecordsInData;

/** The teams that the signed-in person leads or belongs to. */
export function TeamListScreen({ navigation }: { navigation: Navigation<'TeamListScreen'> }) {
  const { formatMessage } = useIntl();
  const { teams, me, loading, total, offline } = useShallowEqualSelector({
    teams: currentAccountTeams,
    me: currentAccountId,
    loading: isLoading,
    total: totalRecords,
    offline: isOffline,
  });
  // The page last asked for, not the last one that arrived.
  const [lastPage, setLastPage] = useState(1);
  const fetchTeams = useActions(fetchList);

  function fetch(page: number) {
    // The end of the list can be reached again while a page is on its way; without this check each
    // time would move `lastPage` on and skip teams.
    if (offline || loading) return;
    setLastPage(page);
    // Pages count from 1: page 3 skips (3 - 1) * 20 = 40 teams and brings up to 20 more.
    fetchTeams({
      filters: { member: me },
      sort: { by: 'isLeader', order: 'desc', skip: (page - 1) * PAGE_SIZE, limit: PAGE_SIZE },
    });
  }
  useOnOpen(() => fetch(1));

  return (
    <HeaderPage title={formatMessage(messages.title)} leftIconName="close">
      <ProgressBar visible={loading} />
      <List
        data={teams}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <TeamListItem
            team={item}
            accountIsLeader={idOf(item.leaders?.[0]) === me}
            onPress={(team) => navigation.navigate('TeamDetails', { team })}
          />
        )}
        onRefresh={offline ? null : () => fetch(1)}
        onEndReached={() => {
          // With a total of 45, reaching the end at 40 teams fetches page 3, and at 45 nothing. An
          // unknown total doesn't stop the fetching.
          if (total === undefined || teams.length < total) fetch(lastPage + 1);
        }}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={teams.length === 0 && styles.empty}
        ListEmptyComponent={
          loading ? null : (
            <IllustratedEmptyState
              Image={EmptyContentIllustration}
              title={formatMessage(messages.emptyStateTitle)}
              message={formatMessage(messages.emptyStateMessage)}
            />
          )
        }
      />
    </HeaderPage>
  );
}

/**
 * Lets the content grow to the height of the list when there are no teams, which gives the empty
 * state the whole space.
 */
const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
});
