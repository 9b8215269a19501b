import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { isAdministrator } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idsOf } from 'app/data/framework';
import { fetchSingle, updateMembers } from 'app/data/teams/actions';
import { isLedBy } from 'app/data/teams/isLedBy';
import { teamById } from 'app/data/teams/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { useOnOpen } from 'app/utils/useOnOpen';

import { messages } from './messages';
import { TeamDetailsContent } from './TeamDetailsContent';

const actions = { fetchSingle, updateMembers };

/** A team and its people, whom its leader and administrators may change. */
export function TeamDetailsScreen({ navigation }: { navigation: Navigation<'TeamDetails'> }) {
  const { formatMessage } = useIntl();
  const [id] = useState(() => navigation.state.params.team.id);
  const { team, account } = useShallowEqualSelector({
    team: (state: RootState) => teamById(state, id),
    account: currentAccountSelector,
  });
  const act = useActions(actions);
  useOnOpen(() => act.fetchSingle(id));

  if (!team) {
    return (
      <NotFoundComponent
        title={formatMessage(messages.teamNotFoundTitle)}
        content={formatMessage(messages.teamNotFoundMessage)}
      />
    );
  }

  const { leaders, members } = team;
  const canEdit = isLedBy(team, account._id) || isAdministrator(account);

  const editMembers = () =>
    navigation.navigate('EditTeamMembers', {
      initialAccounts: members,
      blackListAccounts: leaders,
      onApply: (accounts, onOutcome) =>
        act.updateMembers({ id, members: idsOf(accounts) }, idsOf(members), onOutcome),
    });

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
