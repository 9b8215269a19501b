import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { List } from 'app/components/List/List';
import { NoRows } from 'app/components/NoRows/NoRows';
import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { SearchBar } from 'app/components/SearchBar/SearchBar';
import { TeamPickerItem } from 'app/components/TeamPickerItem/TeamPickerItem';
import { fetchList } from 'app/data/teams/actions';
import { FETCH_LIST } from 'app/data/teams/constants';
import { isLedBy } from 'app/data/teams/isLedBy';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { currentAccountId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { assignableTeamsBySite } from './selectors';

const messages = messageScope('tovima.RoutineExecutionStart', {
  teamSelectTitle: 'Select a team',
  teamsEmptyStateTitle: 'No Teams',
  teamsEmptyStateMessage:
    'There is no Team you can select yet. Go to the Web App to manage your Teams.',
  teamsEmptySearchTitle: 'No matches found',
  teamsEmptySearchMessage: 'Try searching with other keywords.',
});

const PAGE_SIZE = 50;

/** Who executes a routine: one team, or none. */
export function RoutineTeamScreen({ navigation }: { navigation: Navigation<'RoutineTeamSelect'> }) {
  const { formatMessage } = useIntl();
  const { siteId, selectedTeamId = null, onSelect } = navigation.state.params;
  const [term, setTerm] = useState('');
  const [selected, select] = useState(selectedTeamId);
  const { teams, me, offline } = useShallowEqualSelector({
    teams: (state: RootState) => assignableTeamsBySite(state, siteId, term),
    me: currentAccountId,
    offline: isOffline,
  });
  const fetchTeams = useActions(fetchList);

  const pages = useScopedPages({
    rows: teams,
    requestId: FETCH_LIST,
    scope: `site ${siteId}`,
    isPaged: false,
    ask: ({ from, onSuccess }) =>
      fetchTeams({
        // Those of every site go by the text "null".
        filters: { sites: siteId ? [siteId, 'null'] : ['null'] },
        sort: { skip: from, limit: PAGE_SIZE },
        onSuccess,
      }),
  });

  return (
    <EditorPage
      title={formatMessage(messages.teamSelectTitle)}
      mainActionText={formatMessage(sharedMessages.apply)}
      canSave
      asksFirst={false}
      onSave={() => {
        onSelect(selected);
        navigation.pop();
      }}
    >
      <SearchBar searchTerm={term} onChangeSearchTerm={setTerm} style={styles.search} />
      <List
        data={pages.rows}
        extraData={selected}
        automaticallyAdjustKeyboardInsets
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <TeamPickerItem
            team={item}
            accountIsLeader={isLedBy(item, me)}
            selected={item.id === selected}
            onPress={({ id }) => select(id === selected ? null : id)}
          />
        )}
        onRefresh={offline ? null : pages.refresh}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={teams.length > 0 && styles.rows}
        ListEmptyComponent={
          <NoRows
            showsLoading
            list={pages}
            emptyState={<NoTeams isSearching={term.trim() !== ''} />}
          />
        }
      />
    </EditorPage>
  );
}

function NoTeams({ isSearching }: { isSearching: boolean }) {
  const { formatMessage } = useIntl();
  return isSearching ? (
    <IllustratedEmptyState
      title={formatMessage(messages.teamsEmptySearchTitle)}
      message={formatMessage(messages.teamsEmptySearchMessage)}
    />
  ) : (
    <IllustratedEmptyState
      Image={EmptyContentIllustration}
      title={formatMessage(messages.teamsEmptyStateTitle)}
      message={formatMessage(messages.teamsEmptyStateMessage)}
    />
  );
}

const styles = StyleSheet.create({
  search: {
    backgroundColor: Theming.color.ui[200],
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[300],
  },
  rows: { paddingBottom: Layout.scalableHeight(112) },
});
