import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { isAdministrator } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idsOf, type Read } from 'app/data/framework';
import { fetchSingle, updateMembers } from 'app/data/teams/actions';
import { isLedBy } from 'app/data/teams/isLedBy';
import { teamById } from 'app/data/teams/selectors';
import type { Team } from 'app/data/teams/types';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { useOnOpen } from 'app/utils/useOnOpen';

import { messages } from './messages';
import { TeamDetailsContent } from './TeamDetailsContent';

interface Props {
  navigation: Navigation<'TeamDetails'>;
}

/** A team and its people, whom its leader and administrators may change. */
export function TeamDetailsScreen({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const [id] = useState(() => navigation.state.params.team.id);
  const team = useShallowEqualSelector((state: RootState) => teamById(state, id));
  const fetchTeam = useActions(fetchSingle);
  useOnOpen(() => {
    if (team) fetchTeam(id);
  });
  return (
    <LoadedRecord
      fetch={(onEnd) => fetchTeam(id, onEnd)}
      removed={
        <NotFoundComponent
          title={formatMessage(messages.teamNotFoundTitle)}
          content={formatMessage(messages.teamNotFoundMessage)}
        />
      }
    >
      {team && <OpenTeam team={team} navigation={navigation} />}
    </LoadedRecord>
  );
}

function OpenTeam({ team, navigation }: Props & { team: Read<Team> }) {
  const { formatMessage } = useIntl();
  const account = useShallowEqualSelector(currentAccountSelector);
  const update = useActions(updateMembers);
  const { id, leaders, members } = team;
  const canEdit = isLedBy(team, account._id) || isAdministrator(account);

  function editMembers() {
    const versions = [idsOf(members)];
    navigation.navigate('EditTeamMembers', {
      initialAccounts: members,
      blackListAccounts: leaders,
      onApply(accounts, onOutcome) {
        const chosen = idsOf(accounts);
        update({ id, members: chosen }, [...versions], onOutcome);
        versions.push(chosen);
      },
    });
  }

  return (
    <HeaderPage
      mainActionText={
        canEdit
          ? formatMessage(members.length > 0 ? messages.editMembers : messages.addMembers)
          : ''
      }
      onRightPress={editMembers}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <TeamDetailsContent team={team} onEditMembers={canEdit ? editMembers : undefined} />
      </ScrollView>
    </HeaderPage>
  );
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingBottom: Layout.scalableHeight(24),
  },
});
