import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { FindingCard } from 'app/components/FindingItem/FindingCard';
import { List, type ListRef } from 'app/components/List/List';
import { wholeListState } from 'app/components/NoRows/listState';
import { NoRows } from 'app/components/NoRows/NoRows';
import { findingsByRoutineId } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { isLocal, type Read } from 'app/data/framework';
import { fetchSingle } from 'app/data/routines/actions';
import { FETCH_SINGLE } from 'app/data/routines/constants';
import type { Routine } from 'app/data/routines/types';
import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setActiveFinding } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { useOnOpen } from 'app/utils/useOnOpen';

import { FindingComposer } from './FindingComposer';
import { messages } from './messages';
import { RoutineProgressCard } from './RoutineProgressCard';
import { isLoading } from './selectors';

interface Props {
  routine: Read<Routine>;
  isShown: boolean;
}

/** What was found in a routine, the newest last, and the means to raise more. */
export function RoutineFindingsTab({ routine, isShown }: Props) {
  const { id } = routine;
  const { navigate } = useNavigation();
  const actions = useActions({ fetchSingle, setActiveFinding });
  const { offline, loading, state } = useShallowEqualSelector({
    offline: isOffline,
    loading: isLoading,
    state: (root) => wholeListState(root, FETCH_SINGLE),
  });
  const findings = useShallowEqualSelector((state) => findingsByRoutineId(state, id));

  // One that the back end hasn't created yet can't be fetched; changes that wait don't matter here.
  const canRefresh = !offline && !isLocal(id);
  const refresh = () => {
    if (canRefresh && !loading) actions.fetchSingle(id);
  };
  useOnOpen(refresh);

  const list = useRef<ListRef<Read<Finding>>>(null);
  const count = findings.length;
  useEffect(() => {
    if (count === 0) return;
    const timer = setTimeout(() => void list.current?.scrollToEnd({ animated: true }), 0);
    return () => clearTimeout(timer);
  }, [count]);

  return (
    <View style={styles.tab}>
      <List
        ref={list}
        data={findings}
        keyExtractor={(finding) => finding.id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        ListHeaderComponent={
          routine.findings.length > 0 ? (
            <View style={styles.header}>
              <RoutineProgressCard routine={routine} />
            </View>
          ) : null
        }
        ListEmptyComponent={
          <NoRows
            showsLoading
            // The routine itself says whether there are any.
            list={{ state: routine.findings.length > 0 ? state : 'answered', retry: refresh }}
            emptyState={<RoutineFindingsEmptyState />}
          />
        }
        onRefresh={canRefresh ? refresh : null}
        renderItem={({ item }) => (
          <FindingCard
            finding={item}
            onPress={(finding) => {
              actions.setActiveFinding(finding.id);
              navigate('FindingDetail');
            }}
          />
        )}
      />
      <FindingComposer tab="findings" isShown={isShown} />
    </View>
  );
}

function RoutineFindingsEmptyState() {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      Picture={EmptyContentIllustration}
      title={formatMessage(messages.emptyStateTitle)}
      message={formatMessage(messages.emptyStateMessage)}
      messageWidth="80%"
    />
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  cards: { flexGrow: 1, padding: gap },
  header: { marginBottom: gap },
});
