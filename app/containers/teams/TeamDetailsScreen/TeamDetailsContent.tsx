import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import type { Account } from 'app/data/accounts/types';
import { idOf, recordOf, type Read, type Related } from 'app/data/framework';
import type { Team } from 'app/data/teams/types';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { useActions } from 'app/state/hooks';
import { disc } from 'app/utils/disc';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  team: Read<Team>;
  /** Absent for those who may not. */
  onEditMembers?: () => void;
}

const { ui } = Theming.color;

export function TeamDetailsContent({ team, onEditMembers }: Props) {
  const { formatMessage } = useIntl();
  const { name, leaders, members } = team;
  return (
    <>
      <Label>{formatMessage(messages.team)}</Label>
      <Typography scale={SCALES.SUBTITLE1}>{name}</Typography>
      <Label>{formatMessage(messages.teamLeader)}</Label>
      {leaders[0] && <Person account={leaders[0]} />}
      <Label>{formatMessage(messages.teamMembers)}</Label>
      <View style={styles.people}>
        {members.map((account) => (
          <Person key={idOf(account)} account={account} />
        ))}
      </View>
      {members.length === 0 && onEditMembers && (
        <Touchable withFeedback style={styles.add} onPress={onEditMembers}>
          <View style={styles.addIcon}>
            <Icon name="person-add" size={24} color={ui[500]} />
          </View>
          <Typography scale={SCALES.SUBTITLE1} style={styles.addText}>
            {formatMessage(messages.addTeam)}
          </Typography>
        </Touchable>
      )}
    </>
  );
}

const Label = ({ children }: { children: ReactNode }) => (
  <Typography scale={SCALES.LABEL} color={ui[700]} style={styles.label}>
    {children}
  </Typography>
);

/** Opens the profile; of somebody whose record isn't stored here there is nothing to open. */
function Person({ account }: { account: Related<Account> }) {
  const navigation = useNavigation();
  const showInProfile = useActions(setAccountIdForProfile);
  const person = recordOf(account);
  return (
    <UserListItem
      name={getUserFullName(person) || '–'}
      position={person?.position || person?.email}
      photo={person?.photo}
      padding={0}
      disableCoachLoadBalance
      onPress={() => {
        if (!person) return;
        showInProfile(person._id);
        navigation.navigate('ProfileScreen');
      }}
    />
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  label: { marginVertical: gap },
  people: { gap },
  add: { flexDirection: 'row', alignItems: 'center', gap },
  addIcon: {
    ...disc(40),
    backgroundColor: ui[200],
  },
  addText: { flex: 1 },
});
