import { startTransition, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { SearchBar } from 'app/components/SearchBar/SearchBar';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { withTabMenus } from 'app/containers/frame/TabMenus/withTabMenus';
import { dismissKeyboard } from 'app/platform/keyboard';
import { TESKS_INITIAL_LOCAL_FILTERS } from 'app/sagas/teskStream';
import type { RouteParams } from 'app/services/navigation/routeParams';
import type { Navigation } from 'app/services/navigation/types';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import type { TeskLocalFilters } from 'app/state/appState/types';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';
import { useTurnToDraw } from 'app/utils/useLater';
import { runIfValidFocus } from 'app/utils/validFocus';

import { ChallengesTab } from './ChallengesTab/ChallengesTab';
import { TesksTab } from './TesksTab/TesksTab';
import { UsersTab } from './UsersTab/UsersTab';

const messages = messageScope('tovima.containers.ExplorerScreen', {
  tesksTabTitle: 'Tesks',
  challengesTabTitle: 'Challenges',
  usersTabTitle: 'Users',
});

const TABS = ['tesks', 'challenges', 'users'] as const;

/** All that the organisation shares, behind one search. */
export const ExplorerScreen = withTabMenus(function ExplorerScreen({
  navigation,
}: {
  navigation: Navigation<'Explorer'>;
}) {
  const { formatMessage } = useIntl();
  useSystemBars();
  const [{ tab: firstTab = 'tesks', ...first }] = useState(navigation.state.params ?? {});
  const [index, setIndex] = useState(TABS.indexOf(firstTab));
  const [searchTerm, setSearchTerm] = useState('');
  const [tesksLocalFilters, setTesksLocalFilters] = useState<TeskLocalFilters>(
    first.tesksLocalFilters ?? { ...TESKS_INITIAL_LOCAL_FILTERS },
  );
  const [tesksLocalGroups, setTesksLocalGroups] = useState<Id | null>(
    first.tesksLocalGroups ?? null,
  );

  // All tabs are built when the app opens: the lists of this one wait until the home tab is there.
  const isBuilt = useTurnToDraw(useIsFocused());

  useEffect(() => {
    // What another screen asks to be shown counts once. Later visits find what the user has left.
    const show = ({ tab, ...narrowing }: RouteParams['Explorer']) => {
      if (tab) setIndex(TABS.indexOf(tab));
      if (narrowing.tesksLocalFilters) setTesksLocalFilters(narrowing.tesksLocalFilters);
      if (narrowing.tesksLocalGroups !== undefined) setTesksLocalGroups(narrowing.tesksLocalGroups);
    };
    const listener = navigation.addListener('willFocus', (event) =>
      runIfValidFocus(event, ({ action }) => {
        if (action?.type === 'navigate' && action.routeName === 'Explorer')
          show(action.params ?? {});
      }),
    );
    return () => listener.remove();
  }, [navigation]);

  const scenes = {
    tesks: (
      <TesksTab
        searchTerm={searchTerm}
        tesksLocalFilters={tesksLocalFilters}
        tesksLocalGroups={tesksLocalGroups}
        setTesksLocalFilters={setTesksLocalFilters}
        setTesksLocalGroups={setTesksLocalGroups}
      />
    ),
    challenges: <ChallengesTab searchTerm={searchTerm} />,
    users: <UsersTab searchTerm={searchTerm} />,
  };

  return (
    <KeyboardAvoidingContainer>
      <SafeAreaContainer style={styles.screen}>
        <SearchBar
          searchTerm={searchTerm}
          // Searching thousands of people takes a moment, in which somebody may type on.
          onChangeSearchTerm={(term) => startTransition(() => setSearchTerm(term))}
          showFilters={TABS[index] === 'tesks'}
          onGoToFilters={() =>
            navigation.navigate('FilterTesks', {
              filterTesksInitialTab: tesksLocalGroups ? 1 : 0,
              tesksLocalFilters,
              tesksLocalGroups,
              setTesksLocalFilters,
              setTesksLocalGroups,
            })
          }
        />
        <TabbedView
          navigationState={{
            index,
            routes: TABS.map((key) => ({ key, title: formatMessage(messages[`${key}TabTitle`]) })),
          }}
          styles={{ indicator: { backgroundColor: Theming.color.ui[500] } }}
          activeTabColor={Theming.color.blue[300]}
          onIndexChange={(selected) => {
            dismissKeyboard();
            setIndex(selected);
          }}
          renderScene={({ route }) => isBuilt && scenes[route.key as (typeof TABS)[number]]}
        />
      </SafeAreaContainer>
    </KeyboardAvoidingContainer>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.ui[200] },
});
