import {
  createByIdSelector,
  createSearchSelector,
  newestFirst,
  type StateWithData,
  type Stored,
  tableOf,
} from 'app/data/framework';
import { activeRoutineId, currentAccountId } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import { entity } from './entity';
import type { Routine } from './types';

export const routinesSelector = tableOf('routines');

export const normalizedRoutineById = (state: StateWithData, id: Id) =>
  routinesSelector(state)[id] ?? null;

export const routineById = createByIdSelector(entity);

export const currentRoutine = (state: RootState) =>
  routineById(state, activeRoutineId(state)) ?? null;

const everyRoutine = createSearchSelector(entity, () => true, newestFirst);

export const routineList = (state: StateWithData) => everyRoutine(state, undefined);

/** Whether somebody has started it and not completed it. */
export const isInProgressOf = (routine: Stored<Routine>, accountId: Id | undefined): boolean =>
  // One started offline has no status until the back end has it.
  routine.createdBy === accountId && routine.status !== 'completed';

const openRoutinesOf = createSearchSelector(entity, isInProgressOf, newestFirst);

export const routinesInProgress = (state: RootState) =>
  openRoutinesOf(state, currentAccountId(state));

export const currentUserHasRoutinesInProgress = (state: RootState) =>
  routinesInProgress(state).length > 0;

/** Legacy routines have no definition. */
export const currentUserHasLegacyRoutines = (state: RootState) =>
  Object.values(routinesSelector(state)).some(
    (routine) => routine.createdBy === currentAccountId(state) && !routine.routineDefinition,
  );

/** Without an id: the legacy routines. */
export const routinesByRoutineDefinitionId = createSearchSelector(
  entity,
  (routine, routineDefinitionId: Id | null) =>
    (routine.routineDefinition ?? null) === routineDefinitionId,
  newestFirst,
);
