import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { FindingListItem } from 'app/components/FindingItem/FindingListItem';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { List } from 'app/components/List/List';
import { NoRows } from 'app/components/NoRows/NoRows';
import { useWholeList } from 'app/components/NoRows/useWholeList';
import { ProgressBar } from 'app/components/ProgressBar/ProgressBar';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { fetchList } from 'app/data/findings/actions';
import { FETCH_TO_ADDRESS } from 'app/data/findings/constants';
import { findingsToAddress } from 'app/data/findings/selectors';
import { routinesSelector } from 'app/data/routines/selectors';
import { AllDoneIllustration } from 'app/illustrations/AllDoneIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { setActiveFinding } from 'app/state/appState/actions';
import { currentAccountId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.FindingsToAddress', {
  title: 'Findings to address',
  emptyStateTitle: 'All done!',
  emptyStateMessage: "There're no more findings to address.\nEnjoy your day!",
});

/** What waits for the signed-in person, by the routine in which it was found. */
export function FindingsToAddressScreen({
  navigation,
}: {
  navigation: Navigation<'FindingsToAddress'>;
}) {
  const { formatMessage } = useIntl();
  const { findings, routines, me, offline } = useShallowEqualSelector({
    findings: findingsToAddress,
    routines: routinesSelector,
    me: currentAccountId,
    offline: isOffline,
  });
  const actions = useActions({ fetchList, setActiveFinding });

  const list = useWholeList({
    requestId: FETCH_TO_ADDRESS,
    hasRows: findings.length > 0,
    fetch: () =>
      actions.fetchList({
        filters: { assignees: [me], status: 'inProgress' },
        sort: { by: 'routine', order: 'desc', skip: 0, limit: 50 },
      }),
  });
  const sections = [...new Set(findings.map(({ routine }) => routine))];
  const rows = sections.flatMap((id) => [id, ...findings.filter(({ routine }) => routine === id)]);

  return (
    <HeaderPage title={formatMessage(messages.title)} leftIconName="close">
      <ProgressBar visible={list.isLoading} />
      <List
        data={rows}
        keyExtractor={(row) => (typeof row === 'string' ? row : row.id)}
        getItemType={(row) => typeof row}
        showsVerticalScrollIndicator={false}
        onRefresh={offline ? null : list.retry}
        ListEmptyComponent={
          <NoRows
            list={list}
            emptyState={
              <IllustratedEmptyState
                Image={AllDoneIllustration}
                title={formatMessage(messages.emptyStateTitle)}
                message={formatMessage(messages.emptyStateMessage)}
              />
            }
          />
        }
        renderItem={({ item: row }) =>
          typeof row === 'string' ? (
            <View style={styles.section}>
              <Typography scale={SCALES.SUBTITLE1} role="heading">
                {routines[row]?.name}
              </Typography>
            </View>
          ) : (
            <FindingListItem
              finding={row}
              onPress={({ id }) => {
                actions.setActiveFinding(id);
                navigation.navigate('FindingDetail');
              }}
            />
          )
        }
      />
    </HeaderPage>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: Layout.scalableHeight(12),
    paddingVertical: Layout.scalableHeight(8),
    backgroundColor: Theming.color.ui[200],
  },
});
