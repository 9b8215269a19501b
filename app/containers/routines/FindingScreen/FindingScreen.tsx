import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { Header } from 'app/components/Header/Header';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { RefreshButton } from 'app/components/RefreshButton/RefreshButton';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { LoadedFinding } from 'app/containers/routines/OpenFinding/LoadedFinding';
import {
  findingKey,
  isLoading,
  routineOfFinding,
} from 'app/containers/routines/OpenFinding/selectors';
import { currentFinding } from 'app/data/findings/selectors';
import { syncIdOf } from 'app/queue/findRoutineChange';
import { isBeingSent, isSyncPending } from 'app/queue/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { useFindingPermissions } from 'app/services/permissions/permissionHooks';
import { deleteFinding } from 'app/services/updateRoutine';
import { activeFindingId } from 'app/state/appState/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { FindingMenu } from './FindingMenu';
import { FindingOverview } from './FindingOverview';
import { useFindingFetches } from './useFindingFetches';

const { ui, white } = Theming.color;

interface Props {
  navigation: Navigation<'FindingDetail'>;
}

/** The finding that is open: how it stands, and the ways to deal with it. */
export function FindingScreen(props: Props) {
  const key = useShallowEqualSelector(findingKey);
  return <OpenFinding key={key} {...props} />;
}

function OpenFinding({ navigation }: Props) {
  const { id, syncId, stored, isPending, isLocked, hasRoutine, loading } = useShallowEqualSelector({
    id: activeFindingId,
    stored: currentFinding,
    syncId(state) {
      const finding = currentFinding(state);
      return finding ? syncIdOf(state, finding) : activeFindingId(state);
    },
    isPending: (state) => isSyncPending(state, activeFindingId(state)),
    isLocked: (state) => isBeingSent(state, activeFindingId(state)),
    hasRoutine: (state) => routineOfFinding(state) !== undefined,
    loading: isLoading,
  });
  const permissions = useFindingPermissions(id);
  const refresh = useFindingFetches();
  const [isMenuOpen, setMenuOpen] = useState(false);
  // Once deleted, it can be seen until the screen has slid away.
  const [deleted, setDeleted] = useState<typeof stored>(null);
  const finding = stored ?? deleted;
  useSystemBars();

  // Every change of a finding goes to the back end with its routine.
  const canEdit = permissions.edit && hasRoutine;
  const canDelete = permissions.delete && hasRoutine;
  const hasMenu = !isLocked && (canEdit || canDelete);

  return (
    <LoadedFinding>
      {finding && (
        <SafeAreaContainer style={styles.screen}>
          <Header
            backgroundColor={white}
            leftIconName="close"
            onLeftPress={() => navigation.pop()}
            rightRender={<SyncStatusBadge id={syncId} />}
            rightIconFamily="community"
            rightIconName={hasMenu ? 'dots-vertical' : ''}
            onRightPress={() => setMenuOpen(true)}
          />
          <View style={styles.page}>
            <ProgressBar visible={loading} />
            <ScrollView
              contentContainerStyle={styles.content}
              // The bar below the header says that something loads.
              refreshControl={
                <RefreshControl refreshing={false} enabled={Boolean(refresh)} onRefresh={refresh} />
              }
            >
              {refresh && <RefreshButton disabled={loading} onRefresh={refresh} />}
              <FindingOverview
                finding={finding}
                isPending={isPending}
                canEdit={canEdit}
                canAddress={permissions.address}
              />
            </ScrollView>
          </View>
          <FindingMenu
            isOpen={isMenuOpen && hasMenu}
            close={() => setMenuOpen(false)}
            onEdit={canEdit && (() => navigation.navigate('EditFinding', { id }))}
            onDelete={
              canDelete &&
              (() => {
                setDeleted(finding);
                deleteFinding(finding);
                navigation.pop();
              })
            }
          />
        </SafeAreaContainer>
      )}
    </LoadedFinding>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  page: { flex: 1, backgroundColor: ui[200] },
  content: { flexGrow: 1, gap, padding: gap },
});
