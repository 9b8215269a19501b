import { useState } from 'react';
import { useIntl } from 'react-intl';

import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { PagedList } from 'app/components/PagedList/PagedList';
import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { fetchAssigned } from 'app/data/routineDefinitions/actions';
import { FETCH_LIST } from 'app/data/routineDefinitions/constants';
import { routinesAssignedToCurrentUser } from 'app/data/routineDefinitions/selectors';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import { currentUserHasLegacyRoutines } from 'app/data/routines/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRoutineDefinitionForLegacyRecords } from 'app/utils/getRoutineDefinitionForLegacyRecords';
import { messageScope } from 'app/utils/messages';

import { RoutineDefinitionCard } from './RoutineDefinitionCard';

const PAGE_SIZE = 50;

const messages = messageScope('tovima.containers.RoutineDefinitionListScreen', {
  emptyStateTitle: 'No Routines',
  emptyStateMessage: 'No Routines have been assigned to you yet.',
});

/** The routines that the signed-in person is to execute, and those that were made without a definition. */
export function RoutineDefinitionListScreen() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { account, assigned, hasLegacyRoutines } = useShallowEqualSelector({
    account: normalizedCurrentAccount,
    assigned: routinesAssignedToCurrentUser,
    hasLegacyRoutines: currentUserHasLegacyRoutines,
  });
  const [legacy] = useState(getRoutineDefinitionForLegacyRecords);
  const definitions: ShownRoutineDefinition[] = hasLegacyRoutines
    ? [...assigned, legacy]
    : assigned;

  const fetchDefinitions = useActions(fetchAssigned);
  const pages = useScopedPages({
    rows: definitions,
    showsAll: true, // the home tab has the same ones
    requestId: FETCH_LIST,
    scope: `${account?.site}`,
    pageSize: PAGE_SIZE,
    stopsAtTotal: false,
    ask: ({ from, onSuccess }) =>
      fetchDefinitions(account?._id, account?.site, {
        sort: { by: 'createdAt', order: 'desc', skip: from, limit: PAGE_SIZE },
        onSuccess,
      }),
  });

  return (
    <PagedList
      keyExtractor={({ id }) => id ?? 'legacy'}
      renderItem={({ item }) => (
        <RoutineDefinitionCard
          routineDefinition={item}
          onPress={() => navigation.navigate('RoutineDefinitionDetail', { id: item.id })}
        />
      )}
      pages={pages}
      emptyState={
        <IllustratedEmptyState
          title={formatMessage(messages.emptyStateTitle)}
          message={formatMessage(messages.emptyStateMessage)}
        />
      }
    />
  );
}
