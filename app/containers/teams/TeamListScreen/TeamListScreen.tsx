import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { PagedList } from 'app/components/PagedList/PagedList';
import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { fetchList } from 'app/data/teams/actions';
import { FETCH_LIST } from 'app/data/teams/constants';
import { isLedBy } from 'app/data/teams/isLedBy';
import { currentAccountTeams } from 'app/data/teams/selectors';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { currentAccountId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { messageScope } from 'app/utils/messages';

import { TeamListItem } from './TeamListItem';

const messages = messageScope('tovima.containers.TeamsListScreen', {
  title: 'My Teams',
  emptyStateTitle: 'Nothing to see here',
  emptyStateMessage: 'There are no Teams to show yet.',
});

const PAGE_SIZE = 20;

/** The teams that the signed-in person leads or belongs to. */
export function TeamListScreen({ navigation }: { navigation: Navigation<'TeamListScreen'> }) {
  const { formatMessage } = useIntl();
  const { teams, me } = useShallowEqualSelector({
    teams: currentAccountTeams,
    me: currentAccountId,
  });
  const fetchTeams = useActions(fetchList);
  const pages = useScopedPages({
    rows: teams,
    showsAll: true, // the home tab has the same ones
    requestId: FETCH_LIST,
    ask: ({ from, onSuccess }) =>
      fetchTeams({
        filters: { member: me },
        sort: { by: 'isLeader', order: 'desc', skip: from, limit: PAGE_SIZE },
        onSuccess,
      }),
  });

  return (
    <HeaderPage title={formatMessage(messages.title)} leftIconName="close">
      <PagedList
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <TeamListItem
            team={item}
            accountIsLeader={isLedBy(item, me)}
            onPress={(team) => navigation.navigate('TeamDetails', { team })}
          />
        )}
        pages={pages}
        contentContainerStyle={styles.rows}
        emptyState={
          <IllustratedEmptyState
            Image={EmptyContentIllustration}
            title={formatMessage(messages.emptyStateTitle)}
            message={formatMessage(messages.emptyStateMessage)}
          />
        }
      />
    </HeaderPage>
  );
}

const styles = StyleSheet.create({ rows: { flexGrow: 1 } });
