import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { RemovedRoutine } from 'app/containers/routines/RemovedRoutine';
import { fetchSingle as fetchDefinition } from 'app/data/routineDefinitions/actions';
import { normalizedRoutineDefinitionById } from 'app/data/routineDefinitions/selectors';
import { fetchSingle as fetchRoutine } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import { presentId } from 'app/queue/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';

import { RoutineForm } from './RoutineForm';

type Props = { navigation: Navigation<'RoutineExecutionStart' | 'RoutineEdit'> };

/** Starts an execution of a routine or, given one, changes its team and tags. */
export function RoutineEditScreen({ navigation }: Props) {
  const { routineId, routineDefinitionId } = navigation.state.params;
  const { routine, definition } = useShallowEqualSelector({
    // The back end may give it another id while it is edited.
    routine: (state: RootState) =>
      routineId ? routineById(state, presentId(state, routineId)) : undefined,
    definition: (state: RootState) =>
      routineDefinitionId ? normalizedRoutineDefinitionById(state, routineDefinitionId) : undefined,
  });
  const actions = useActions({ fetchRoutine, fetchDefinition });
  // What is gone can be neither changed nor started.
  return (
    <LoadedRecord
      fetch={(onEnd) => {
        if (routineId) return actions.fetchRoutine(routineId, onEnd);
        if (routineDefinitionId) return actions.fetchDefinition(routineDefinitionId).then(onEnd);
        return onEnd('notFound');
      }}
      removed={<RemovedRoutine />}
    >
      {(routineId ? routine : definition) && (
        <RoutineForm routine={routine} definition={definition} />
      )}
    </LoadedRecord>
  );
}
