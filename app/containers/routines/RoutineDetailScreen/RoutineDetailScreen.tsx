import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import {
  BottomSheetMenu,
  type BottomSheetMenuOption,
} from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { Header } from 'app/components/Header/Header';
import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { unsentPartOf } from 'app/containers/routines/unsentPartOf';
import { idOf, type Read } from 'app/data/framework';
import { fetchSingle } from 'app/data/routines/actions';
import { currentRoutine } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { fetchSingle as fetchTeam } from 'app/data/teams/actions';
import { entityLocalId } from 'app/queue/selectors';
import { askToDiscard } from 'app/services/askFirst';
import type { Navigation } from 'app/services/navigation/types';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import { useRoutinePermissions } from 'app/services/permissions/permissionHooks';
import { activeRoutineId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';
import { useOnOpen } from 'app/utils/useOnOpen';

import { Checklist } from './Checklist/Checklist';
import { useAnswers } from './Checklist/useAnswers';
import { messages } from './messages';
import { RoutineAboutTab } from './RoutineAboutTab';
import { RoutineCompletedModal } from './RoutineCompletedModal';
import { RoutineFindingsTab } from './RoutineFindingsTab';
import { useRoutineDeletion } from './useRoutineDeletion';

interface Props {
  navigation: Navigation<'RoutineDetail'>;
}

const { blue, ui, white } = Theming.color;

/**
 * The routine that is open. It stays the same view when one started here gets its id from the back
 * end, and starts anew with another routine.
 */
export function RoutineDetailScreen({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const { id, key, routine } = useShallowEqualSelector({
    id: activeRoutineId,
    key: (state) => entityLocalId(state, activeRoutineId(state)),
    routine: currentRoutine,
  });
  const fetchRoutine = useActions(fetchSingle);
  useSystemBars();
  return (
    <LoadedRecord
      key={key}
      fetch={(onEnd) => fetchRoutine(id, onEnd)}
      removed={
        <NotFoundComponent
          title={formatMessage(messages.notFoundRoutineTitle)}
          content={formatMessage(messages.notFoundRoutineMessage)}
        />
      }
    >
      {routine && <OpenRoutine routine={routine} navigation={navigation} />}
    </LoadedRecord>
  );
}

function OpenRoutine({ routine, navigation }: Props & { routine: Read<Routine> }) {
  const { formatMessage } = useIntl();
  const { offline, unsentPart } = useShallowEqualSelector({
    offline: isOffline,
    unsentPart: (state: RootState) => unsentPartOf(state, routine),
  });
  const permissions = useRoutinePermissions(routine.id);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const askToDelete = useRoutineDeletion(routine, () => navigation.pop());

  const [hasChecklist] = useState(Boolean(routine.checklist));
  const tabs = [
    ...(hasChecklist
      ? [{ key: 'checklist', title: formatMessage(messages.checklistTabTitle) }]
      : []),
    { key: 'findings', title: formatMessage(messages.findingsTabTitle) },
    { key: 'about', title: formatMessage(messages.aboutTabTitle) },
  ];
  const [index, setIndex] = useState(0);

  const own = useAnswers(routine);
  const [seenStatus, setSeenStatus] = useState(routine.status);
  const [isJustCompleted, setJustCompleted] = useState(false);
  // Completed elsewhere, it waits for an editor that lies above.
  const isFocused = useIsFocused();
  if (routine.status !== seenStatus) {
    setSeenStatus(routine.status);
    // Whoever is still answering has nothing completed yet.
    setJustCompleted(routine.status === 'completed' && !own.isUnsaved);
  }

  const { refresh, refreshTeam } = useActions({ refresh: fetchSingle, refreshTeam: fetchTeam });
  useOnOpen(() => {
    const team = idOf(routine.selectedTeam);
    if (team && !offline) refreshTeam(team);
  });

  const options: BottomSheetMenuOption[] = [];
  if (own.isUnsaved) {
    options.push({
      key: 'discard',
      text: formatMessage(sharedMessages.discardChanges),
      leftIconName: 'undo',
      onPress() {
        setMenuOpen(false);
        askToDiscard(() => {
          own.discard();
          if (!offline) refresh(routine.id);
        });
      },
    });
  }
  if (permissions.delete) {
    options.push({
      key: 'delete',
      text: formatMessage(sharedMessages.delete),
      leftIconName: 'delete',
      iconFamily: 'MaterialIcons',
      onPress: () => askToDelete(() => setMenuOpen(false)),
    });
  }
  const hasMenu = options.length > 0;

  const shown = tabs[index]?.key;
  const pages = {
    checklist: <Checklist routine={routine} own={own} isShown={shown === 'checklist'} />,
    findings: <RoutineFindingsTab routine={routine} isShown={shown === 'findings'} />,
    about: <RoutineAboutTab routine={routine} />,
  };

  return (
    <SafeAreaContainer style={styles.screen}>
      <KeyboardAvoidingContainer keyboardVerticalOffset={offline ? OFFLINE_BAR : 0}>
        <Header
          hideBottomLine
          backgroundColor={white}
          title={routine.name}
          leftIconName="close"
          onLeftPress={() => navigation.pop()}
          rightRender={<SyncStatusBadge id={unsentPart} />}
          rightIconFamily="community"
          rightIconName={hasMenu ? 'dots-vertical' : ''}
          onRightPress={() => setMenuOpen(true)}
        />
        <TabbedView
          navigationState={{ index, routes: tabs }}
          onIndexChange={setIndex}
          activeTabColor={blue[300]}
          sceneContainerStyle={styles.page}
          renderScene={({ route: { key } }) => pages[key as keyof typeof pages]}
        />
      </KeyboardAvoidingContainer>
      <BottomSheetMenu
        visible={isMenuOpen && hasMenu}
        closeCallback={() => setMenuOpen(false)}
        options={options}
      />
      <RoutineCompletedModal
        visible={isJustCompleted && isFocused}
        onClose={() => setJustCompleted(false)}
      />
    </SafeAreaContainer>
  );
}

/** Of the indicator above the app. */
const OFFLINE_BAR = Layout.scalableHeight(70);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  page: { backgroundColor: ui[200] },
});
