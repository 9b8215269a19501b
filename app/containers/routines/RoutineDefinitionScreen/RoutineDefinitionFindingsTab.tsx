import { useIntl } from 'react-intl';

import { FindingCard } from 'app/components/FindingItem/FindingCard';
import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { PagedList } from 'app/components/PagedList/PagedList';
import { fetchList } from 'app/data/findings/actions';
import { FETCH_LIST } from 'app/data/findings/constants';
import { findingsByRoutineDefinitionId } from 'app/data/findings/selectors';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setActiveFinding } from 'app/state/appState/actions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';
import { useNewest } from './useNewest';

/** What was found while the routine was executed. */
export function RoutineDefinitionFindingsTab({
  routineDefinition: { id },
}: {
  routineDefinition: ShownRoutineDefinition;
}) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const findings = useShallowEqualSelector((state: RootState) =>
    findingsByRoutineDefinitionId(state, id),
  );
  const actions = useActions({ fetchList, setActiveFinding });
  const pages = useNewest(findings, FETCH_LIST, id, actions.fetchList);

  return (
    <PagedList
      keyExtractor={(finding) => finding.id}
      renderItem={({ item }) => (
        <FindingCard
          finding={item}
          onPress={(finding) => {
            actions.setActiveFinding(finding.id);
            navigation.navigate('FindingDetail');
          }}
        />
      )}
      pages={pages}
      emptyState={
        <IllustratedEmptyState
          title={formatMessage(sharedMessages.routines.noFindings)}
          message={formatMessage(messages.findingsEmptyStateMessage)}
        />
      }
    />
  );
}
