/*
 * Puts the two routine lists into tabs under a common header whose close button pops the screen.
 * The index of the chosen tab is the only state kept here. The lists get no props: each reads the
 * store, fetches its pages and navigates by itself.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Header } from 'app/components/Header/Header';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { RoutineDefinitionListScreen } from './RoutineDefinitionListScreen';
import { RoutineListScreen } from './RoutineListScreen';

const messages = messageScope('tovima.containers.RoutinesScreen', {
  title: 'Routines',
  routinesAssignedTabTitle: 'Assigned to you',
  routinesInProgressTabTitle: 'In Progress',
});

export function RoutinesScreen({ navigation }: { navigation: Navigation<'Routines'> }) {
  const { formatMessage } = useIntl();
  // A position in the routes below: 0 is 'assignedToYou', where the screen starts, and 1 is
  // 'inProgress'.
  const [index, setIndex] = useState(0);
  useSystemBars();
  // renderScene tests for one key alone, and whatever else comes shows the list in progress. A
  // third route would therefore need a case of its own.
  return (
    <SafeAreaContainer style={styles.screen}>
      <Header
        title={formatMessage(messages.title)}
        backgroundColor={Theming.color.white}
        hideBottomLine
        leftIconName="close"
        onLeftPress={() => navigation.pop()}
      />
      <TabbedView
        navigationState={{
          index,
          routes: [
            { key: 'assignedToYou', title: formatMessage(messages.routinesAssignedTabTitle) },
            { key: 'inProgress', title: formatMessage(messages.routinesInProgressTabTitle) },
          ],
        }}
        onIndexChange={setIndex}
        renderScene={({ route }) =>
          route.key === 'assignedToYou' ? <RoutineDefinitionListScreen /> : <RoutineListScreen />
        }
        scrollEnabled
        activeTabColor={Theming.color.blue[300]}
        sceneContainerStyle={styles.page}
      />
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.white },
  page: { backgroundColor: Theming.color.ui[200] },
});
