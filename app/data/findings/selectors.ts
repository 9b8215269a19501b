import {
  createByIdSelector,
  createSearchSelector,
  newestFirst,
  oldestFirst,
  type StateWithData,
  tableOf,
} from 'app/data/framework';
import { activeFindingId, currentAccountId } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { entity } from './entity';

const table = tableOf('findings');

export const normalizedFindingById = (state: StateWithData, id: Id) => table(state)[id] ?? null;

export const findingById = createByIdSelector(entity);

export const currentFinding = (state: RootState) =>
  findingById(state, activeFindingId(state)) ?? null;

const openFindingsOf = createSearchSelector(
  entity,
  (finding, accountId: Id | undefined) =>
    finding.status === 'inProgress' && finding.assignees?.includes(accountId!),
  newestFirst,
);

export const findingsToAddress = (state: RootState) =>
  openFindingsOf(state, currentAccountId(state));

export const findingsByRoutineId = createSearchSelector(
  entity,
  (finding, routineId: Id) => finding.routine === routineId,
  oldestFirst,
);

/** Without an id: the findings of legacy routines, which have no definition. */
export const findingsByRoutineDefinitionId = createSearchSelector(
  entity,
  (finding, routineDefinitionId: Id | null) =>
    (finding.routineDefinition ?? null) === routineDefinitionId,
  newestFirst,
);
