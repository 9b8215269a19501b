import { useEffect, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { OfflineBanner } from 'app/components/OfflineBanner/OfflineBanner';
import { RefreshButton } from 'app/components/RefreshButton/RefreshButton';
import { isManager, validates } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf } from 'app/data/framework';
import { currentUserHasAssignedRoutines } from 'app/data/routineDefinitions/selectors';
import { currentUserHasLegacyRoutines } from 'app/data/routines/selectors';
import { FEATURES, useFeature } from 'app/services/featureFlags';
import { hasOpenRounds } from 'app/services/openRounds';
import type { RouteParams } from 'app/services/navigation/types';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';

import { ActiveChallengesSection } from './ActiveChallengesSection';
import { CompleteProfileBanner } from './CompleteProfileBanner';
import { FindingsToAddressSection } from './FindingsToAddressSection';
import { HomeGreeting } from './HomeGreeting';
import { InvitationCard } from './InvitationCard';
import { ItemCarouselSection } from './ItemCarouselSection';
import { LoadingCard, LoadingSection } from './LoadingSection';
import { messages } from './messages';
import {
  challengesSelector,
  isLoadingData,
  isLoadingRoutines,
  myTeamsInProgressTesks,
  offlineTesks,
  onlineTesks,
} from './selectors';
import { trackHome } from './trackHome';
import { useHomeFetch } from './useHomeFetch';

const SHOWN = {
  account: currentAccountSelector,
  challenges: challengesSelector,
  offline: offlineTesks,
  inProgress: onlineTesks,
  ofMyTeams: myTeamsInProgressTesks,
  isLoading: isLoadingData,
  isLoadingRoutines,
  isDeviceOffline: isOffline,
  hasAssignedRoutines: currentUserHasAssignedRoutines,
  hasLegacyRoutines: currentUserHasLegacyRoutines,
  hasRoutinesInProgress: hasOpenRounds,
};

/** The home feed: what waits for the signed-in person, and what they might do. */
export function MainScreen() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { account, challenges, offline, inProgress, ofMyTeams, isLoading, ...rest } =
    useShallowEqualSelector(SHOWN);
  const [usesRoutines] = useFeature(FEATURES.ROUTINES);
  const refresh = useHomeFetch(usesRoutines);
  const isFirstLoad = useIsFirstLoad(
    isLoading || rest.isLoadingRoutines,
    [challenges, offline, inProgress, ofMyTeams].every((list) => list.length === 0),
  );

  const hasRoutines =
    rest.hasRoutinesInProgress || rest.hasAssignedRoutines || rest.hasLegacyRoutines;
  const manages = isManager(account);
  const organization = recordOf(account.organization);
  const invitations = [
    inProgress.length === 0 && organization?.featuresEnabled__quickAction && 'quickAction',
    inProgress.length === 0 && organization?.featuresEnabled__improvementIdea && 'improvementIdea',
    challenges.length === 0 && manages && 'challenge',
  ] as const;

  const seeAll = (section: string, params: RouteParams['Explorer']) => ({
    buttonText: formatMessage(messages.seeAll),
    onButtonPress() {
      trackHome(section, 'Explore');
      navigation.navigate('Explorer', params);
    },
  });

  const challengesSection =
    challenges.length > 0 ? (
      <ActiveChallengesSection
        title={formatMessage(messages.activeChallenges)}
        challenges={challenges}
        {...seeAll('Active Challenges', { tab: 'challenges' })}
      />
    ) : (
      isFirstLoad && <LoadingSection of="challenges" />
    );

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.feed}
      // The bar below the header says that something loads.
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
    >
      <View style={styles.top}>
        <HomeGreeting currentUserName={account.displayname?.trim() ?? ''} />
        <RefreshButton disabled={isLoading || rest.isDeviceOffline} onRefresh={refresh} />
      </View>
      <OfflineBanner
        visible={rest.isDeviceOffline}
        text={formatMessage(messages.offlineAlert)}
        actions={[
          {
            text: formatMessage(messages.offlineLearnMore),
            onPress() {
              trackHome('Banner Offline', 'View Offline Info');
              navigation.navigate('OfflineInfo');
            },
          },
        ]}
      />
      {usesRoutines &&
        (hasRoutines ? <InvitationCard to="routines" /> : isFirstLoad && <LoadingCard />)}
      {usesRoutines && <FindingsToAddressSection isFirstLoad={isFirstLoad} onRetry={refresh} />}

      {!isFirstLoad &&
        invitations.map(
          (to) =>
            to && (isLoading ? <LoadingCard key={to} /> : <InvitationCard key={to} to={to} />),
        )}
      {!account.photo && <CompleteProfileBanner />}
      {validates(account, 'financial') && <InvitationCard to="validate" />}

      {manages && challengesSection}
      {offline.length > 0 && (
        <ItemCarouselSection title={formatMessage(messages.offlineTesks)} tesks={offline} />
      )}
      {inProgress.length > 0 ? (
        <ItemCarouselSection
          title={formatMessage(messages.ideasInProgress)}
          tesks={inProgress}
          {...seeAll('Ideas In Progress', {
            tab: 'tesks',
            tesksLocalFilters: { status: 'inProgress', type: 'all', myRole: 'my_tesks' },
            tesksLocalGroups: null,
          })}
        />
      ) : (
        isFirstLoad && <LoadingSection of="tesks" />
      )}
      {ofMyTeams.length > 0 && (
        <ItemCarouselSection
          title={formatMessage(messages.myTeamsInProgressTesks)}
          tesks={ofMyTeams}
          {...seeAll("My team's Ideas In Progress", {
            tab: 'tesks',
            tesksLocalFilters: { myTeams: true, status: 'inProgress', type: 'all' },
            tesksLocalGroups: null,
          })}
        />
      )}
      {!manages && challengesSection}
    </ScrollView>
  );
}

/** Nobody knows yet what belongs on a feed that starts empty: its sections hold their places. */
function useIsFirstLoad(isLoading: boolean, isEmpty: boolean): boolean {
  const [isNew, setIsNew] = useState(isEmpty);
  useEffect(() => {
    if (isLoading) return () => setIsNew(false); // once it ends
  }, [isLoading]);
  return isNew && isLoading;
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  feed: { gap, padding: gap },
  top: { flexDirection: 'row', gap, paddingRight: gap },
});
