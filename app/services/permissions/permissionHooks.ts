import { isRoutineAdministrator } from 'app/data/accounts/roles';
import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { normalizedFindingById } from 'app/data/findings/selectors';
import { normalizedRoutineDefinitionById } from 'app/data/routineDefinitions/selectors';
import { normalizedRoutineById } from 'app/data/routines/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

type MaybeId = Id | null | undefined;

/** What the signed-in person may do with a routine definition. */
export const useRoutineDefinitionPermissions = (id: MaybeId) =>
  useShallowEqualSelector((state) => ({
    start: isAdministrator(state) || isDefinitionAssignee(state, id),
  }));

/** What the signed-in person may do with one execution of a definition. */
export const useRoutinePermissions = (id: MaybeId) =>
  useShallowEqualSelector((state) => {
    const { isInCharge, isAtWork } = rolesIn(state, id);
    return { edit: isAtWork, complete: isAtWork, delete: isInCharge, createFindings: isAtWork };
  });

/** What the signed-in person may do with a finding; most of it comes with the routine. */
export const useFindingPermissions = (id: MaybeId) =>
  useShallowEqualSelector((state) => {
    const finding = id ? normalizedFindingById(state, id) : null;
    const { isInCharge, isAtWork } = rolesIn(state, finding?.routine);
    const isAssignee = includesMe(state, finding?.assignees);
    return { edit: isAtWork, address: isAtWork || isAssignee, delete: isInCharge };
  });

/** In a routine that isn't stored, only administrators have a role. */
function rolesIn(state: RootState, id: MaybeId) {
  const routine = id ? normalizedRoutineById(state, id) : null;
  const isCreator = includesMe(state, routine && [routine.createdBy]);
  const isInCharge = isAdministrator(state) || isCreator;
  return {
    isInCharge,
    isAtWork: isInCharge || isDefinitionAssignee(state, routine?.routineDefinition),
  };
}

const isAdministrator = (state: RootState) =>
  isRoutineAdministrator(normalizedCurrentAccount(state) ?? {});

const isDefinitionAssignee = (state: RootState, id: MaybeId) =>
  includesMe(state, id ? normalizedRoutineDefinitionById(state, id)?.assignees : null);

function includesMe(state: RootState, people: Id[] | null | undefined): boolean {
  const me = normalizedCurrentAccount(state)?._id;
  return me !== undefined && (people?.includes(me) ?? false);
}
