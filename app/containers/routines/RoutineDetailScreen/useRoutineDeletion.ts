import { idsOf, type Read } from 'app/data/framework';
import { deleteSingle } from 'app/data/routines/actions';
import type { Routine } from 'app/data/routines/types';
import { ENTITIES } from 'app/queue/constants';
import { isBeingSent } from 'app/queue/selectors';
import { askToDelete } from 'app/services/askFirst';
import { runIfDeletable } from 'app/services/guards';
import { useActions } from 'app/state/hooks';
import { getStore } from 'app/state/store';

/**
 * Asks before a routine goes for everybody. Not while changes of it are on their way, nor findings raised
 * in it: they would have nowhere to go.
 */
export function useRoutineDeletion(routine: Read<Routine>, close: () => void) {
  const remove = useActions(deleteSingle);
  const { id } = routine;

  return (onAsk: () => void) => {
    const state = getStore().getState();
    const parts = idsOf(routine.findings).filter((part) => isBeingSent(state, part));
    runIfDeletable([id, ...parts], (present) => {
      onAsk();
      askToDelete(ENTITIES.ROUTINE, () => {
        void remove(present);
        close();
      });
    });
  };
}
