import { useIntl } from 'react-intl';

import { idsOf, type Read } from 'app/data/framework';
import { deleteSingle } from 'app/data/routines/actions';
import type { Routine } from 'app/data/routines/types';
import { showAlert } from 'app/platform/alert';
import { isBeingSent } from 'app/queue/selectors';
import { runIfDeletable } from 'app/services/guards';
import { useActions } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';

/**
 * Asks before a routine goes for everybody. Not while changes of it are on their way, nor findings raised
 * in it: they would have nowhere to go.
 */
export function useRoutineDeletion(routine: Read<Routine>, close: () => void) {
  const { formatMessage } = useIntl();
  const remove = useActions(deleteSingle);
  const { id } = routine;

  return (onAsk: () => void) => {
    const state = getStore().getState();
    const parts = [id, ...idsOf(routine.findings)];
    runIfDeletable(parts.find((part) => isBeingSent(state, part)) ?? id, () => {
      onAsk();
      showAlert(
        formatMessage(messages.deleteRoutineConfirmationTitle),
        formatMessage(messages.deleteRoutineConfirmationMessage),
        [
          {
            text: formatMessage(sharedMessages.delete),
            style: 'destructive',
            onPress() {
              void remove(id);
              close();
            },
          },
          { text: formatMessage(sharedMessages.cancel), style: 'cancel' },
        ],
      );
    });
  };
}
