/*
 * Lists the routine definitions assigned to the signed-in account, with one more entry for legacy
 * routines if there are any. The rows are read from the store, not from the answer to a request:
 * opening, refreshing and reaching the end ask for pages through usePages, and the selectors bring
 * in what the store then holds. Pressing a card opens the detail screen with the id of its
 * definition.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';

import { CardList } from 'app/components/CardList/CardList';
import { IllustratedEmptyState } from 'app/components/IllustratedEmptyState/IllustratedEmptyState';
import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { fetchList } from 'app/data/routineDefinitions/actions';
import { FETCH_LIST } from 'app/data/routineDefinitions/constants';
import { routinesAssignedToCurrentUser } from 'app/data/routineDefinitions/selectors';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import { currentUserHasLegacyRoutines } from 'app/data/routines/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getRoutineDefinitionForLegacyRecords } from 'app/utils/getRoutineDefinitionForLegacyRecords';
import { messageScope } from 'app/utils/messages';
import { useOnOpen } from 'app/utils/useOnOpen';

import { RoutineDefinitionCard } from './RoutineDefinitionCard';
import { usePages } from './usePages';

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
  // Built on the first render and kept, so the legacy row stays the same object between renders.
  const [legacy] = useState(getRoutineDefinitionForLegacyRecords);
  // The legacy entry comes last: three assigned definitions give four rows with it. Without legacy
  // routines the assigned list is passed on as it is.
  const definitions: ShownRoutineDefinition[] = hasLegacyRoutines
    ? [...assigned, legacy]
    : assigned;

  const fetchDefinitions = useActions(fetchList);
  // The page holds just skip and limit, so spreading it last leaves the sort order alone. The
  // second page asks for skip 50 and limit 50.
  const { isLoading, fetchFirst, fetchNext } = usePages(FETCH_LIST, (page) =>
    fetchDefinitions({
      filters: { assignees: [account?._id], site: account?.site, isDeleted: false },
      relations: ['assignees', 'checklist', 'businessUnit', 'country', 'site', 'createdBy'],
      sort: { by: 'createdAt', order: 'desc', ...page },
    }),
  );
  // Also while another screen asks for definitions: it may ask for fewer.
  useOnOpen(fetchFirst);

  // A definition without an id gets the fixed key 'legacy', which works because the list holds at
  // most one such row. Its id goes to the detail screen unchanged, and null selects the legacy
  // definition there.
  return (
    <CardList
      data={definitions}
      keyExtractor={({ id }) => id ?? 'legacy'}
      renderItem={({ item }) => (
        <RoutineDefinitionCard
          routineDefinition={item}
          onPress={() => navigation.navigate('RoutineDefinitionDetail', { id: item.id })}
        />
      )}
      isLoading={isLoading}
      onRefresh={fetchFirst}
      onEndReached={fetchNext}
      emptyState={
        <IllustratedEmptyState
          title={formatMessage(messages.emptyStateTitle)}
          message={formatMessage(messages.emptyStateMessage)}
        />
      }
    />
  );
}
