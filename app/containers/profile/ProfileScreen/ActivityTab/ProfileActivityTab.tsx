import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { UserListItem } from 'app/components/UserListItem/UserListItem';
import type { AccountProfile } from 'app/data/accountProfiles/types';
import { recordsOf, type Read } from 'app/data/framework';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { useActions } from 'app/state/hooks';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

import { ProfileSectionCard } from '../ProfileSectionCard';
import { EmptyLatestTesks } from './EmptyLatestTesks';
import { LatestTesks } from './LatestTesks';
import { PerformanceCard } from './PerformanceCard';

const messages = messageScope('tovima.containers.Profile.Activity', {
  lastCompletedTesks: 'Last completed Tesks',
  recentCollabors: 'Recent collaborators',
});

interface Props {
  profile: Read<AccountProfile>;
  isOwnProfile: boolean;
}

/** What somebody has achieved, and with whom. */
export function ProfileActivityTab({ profile, isOwnProfile }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const showInProfile = useActions(setAccountIdForProfile);
  const { activity, stats } = profile;
  const completed = recordsOf(activity.lastCompletedTesks);
  const collaborators = recordsOf(activity.currentCollaborators);
  const completedTitle = formatMessage(messages.lastCompletedTesks);
  return (
    <View style={styles.tab}>
      <PerformanceCard
        highlighted={stats.highlightedTesks}
        completed={stats.completedTesks}
        inProgress={stats.inProgressTesks}
      />
      {completed.length > 0 ? (
        <LatestTesks title={completedTitle} tesks={completed} />
      ) : (
        <ProfileSectionCard title={completedTitle} containerStyle={styles.card}>
          <EmptyLatestTesks isOwnProfile={isOwnProfile} />
        </ProfileSectionCard>
      )}
      {collaborators.length > 0 && (
        <ProfileSectionCard
          title={formatMessage(messages.recentCollabors)}
          containerStyle={styles.card}
        >
          {collaborators.map((account) => (
            <UserListItem
              key={account._id}
              id={account._id}
              name={getUserFullName(account)}
              email={account.email}
              position={account.position}
              photo={account.photo}
              inactive={account.status === 'pending' || account.status === 'created'}
              padding={8}
              onPress={(id) => {
                showInProfile(id);
                navigation.navigate('ProfileScreen');
              }}
            />
          ))}
        </ProfileSectionCard>
      )}
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  tab: { gap: Layout.scalableHeight(12), paddingTop: gap, paddingBottom: 2 * gap },
  card: { marginHorizontal: gap },
});
