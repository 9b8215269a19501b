/*
 * Shows one routine definition in three tabs. The id from the route decides where it comes from:
 * an id is looked up in the store and fetched again on opening, while null selects the definition
 * built locally for legacy records. What is found goes to the page component, which keeps the
 * chosen tab and hands the definition to the tab on show. If nothing is found, RemovedRoutine
 * takes the place of the page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Header } from 'app/components/Header/Header';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { fetchSingle } from 'app/data/routineDefinitions/actions';
import { normalizedRoutineDefinitionById } from 'app/data/routineDefinitions/selectors';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { getRoutineDefinitionForLegacyRecords } from 'app/utils/getRoutineDefinitionForLegacyRecords';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';
import { useOnOpen } from 'app/utils/useOnOpen';

import { RemovedRoutine } from './RemovedRoutine';
import { RoutineDefinitionDescriptionTab } from './RoutineDefinitionDescriptionTab';
import { RoutineDefinitionExecutionsTab } from './RoutineDefinitionExecutionsTab';
import { RoutineDefinitionFindingsTab } from './RoutineDefinitionFindingsTab';

type Props = { navigation: Navigation<'RoutineDefinitionDetail'> };

/** What a routine consists of, and what came of it so far. */
export function RoutineDefinitionScreen({ navigation }: Props) {
  const { id } = navigation.state.params;
  // The function is passed, not called, so it runs on the first render and its result is kept. The
  // selector below then returns the same object each time and causes no needless render.
  const [legacy] = useState(getRoutineDefinitionForLegacyRecords);
  const { definition, offline } = useShallowEqualSelector({
    definition: (state: RootState): ShownRoutineDefinition | undefined =>
      id === null ? legacy : normalizedRoutineDefinitionById(state, id),
    offline: isOffline,
  });
  const fetchDefinition = useActions(fetchSingle);
  // Offline nothing is asked, and the page shows what the store already holds. A null id is not
  // fetched either, because its definition is the local one.
  useOnOpen(() => {
    if (!offline && id !== null) void fetchDefinition(id);
  });

  // Depends on the store alone: if the definition arrives there later, the selector renders the
  // page after all.
  if (!definition) return <RemovedRoutine />;
  return <DefinitionPage definition={definition} onClose={() => navigation.pop()} />;
}

interface PageProps {
  definition: ShownRoutineDefinition;
  onClose: () => void;
}

/**
 * The keys must equal the route keys in DefinitionPage, as each tab is found by them.
 */
const TABS = {
  description: RoutineDefinitionDescriptionTab,
  findings: RoutineDefinitionFindingsTab,
  executions: RoutineDefinitionExecutionsTab,
};

/**
 * As a component of its own it runs its hooks only when there is a definition. Each mount starts
 * on the first tab.
 */
function DefinitionPage({ definition, onClose }: PageProps) {
  const { formatMessage } = useIntl();
  const [index, setIndex] = useState(0);
  useSystemBars();
  return (
    <SafeAreaContainer style={styles.screen}>
      <Header
        title={definition.name}
        backgroundColor={Theming.color.white}
        hideBottomLine
        onLeftPress={onClose}
      />
      <TabbedView
        navigationState={{
          index,
          routes: [
            { key: 'description', title: formatMessage(sharedMessages.description) },
            { key: 'findings', title: formatMessage(sharedMessages.routines.findings) },
            { key: 'executions', title: formatMessage(sharedMessages.routines.executions) },
          ],
        }}
        onIndexChange={setIndex}
        renderScene={({ route }) => {
          // The route key is a plain string to TypeScript, so the cast holds only while the routes
          // and TABS use the same keys.
          const Tab = TABS[route.key as keyof typeof TABS];
          return <Tab routineDefinition={definition} />;
        }}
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
