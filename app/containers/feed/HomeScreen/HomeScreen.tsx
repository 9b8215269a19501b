import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { withTabMenus } from 'app/containers/frame/TabMenus/withTabMenus';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { currentAccountOrganizationLogo } from 'app/data/organizations/selectors';
import { currentSession } from 'app/data/sessions/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { Theming } from 'app/utils/theming';

import { HomeHeader } from './HomeHeader';
import { MainScreen } from './MainScreen';
import { isLoadingData } from './selectors';
import { TermsOfServiceAlert } from './TermsOfServiceAlert';

const { ui } = Theming.color;

export const HomeScreen = withTabMenus(function HomeScreen({
  navigation,
}: {
  navigation: Navigation;
}) {
  const { account, logo, isLoading } = useShallowEqualSelector({
    account: currentAccountSelector,
    logo: currentAccountOrganizationLogo,
    isLoading: isLoadingData,
  });
  useSystemBars(ui[900], 'light');

  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => {
      if (!currentSession(getStore().getState())) navigation.replace('Welcome');
    });
    return () => listener.remove();
  }, [navigation]);

  if (!account._id) return null;
  return (
    <SafeAreaContainer isTab style={styles.screen}>
      <HomeHeader
        profileImage={account.photo}
        organizationLogo={logo}
        onProfilePress={() => navigation.navigate('ProfileScreen')}
      />
      <ProgressBar visible={isLoading} />
      <View style={styles.feed}>
        <MainScreen />
      </View>
      <TermsOfServiceAlert />
    </SafeAreaContainer>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ui[900] },
  feed: { flex: 1, backgroundColor: ui[200] },
});
