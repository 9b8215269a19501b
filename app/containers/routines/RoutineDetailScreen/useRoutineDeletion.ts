import { useIntl } from 'react-intl';

import type { Read } from 'app/data/framework';
import { deleteSingle } from 'app/data/routines/actions';
import type { Routine } from 'app/data/routines/types';
import { showAlert } from 'app/platform/alert';
import { runIfSynced } from 'app/services/guards';
import { useActions } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';
import { unsentPartOf } from './selectors';

/**
 * Asks before a routine goes for everybody. Not while changes of it wait to be sent, nor findings
 * raised in it: they would have nowhere to go.
 */
export function useRoutineDeletion(routine: Read<Routine>, close: () => void) {
  const { formatMessage } = useIntl();
  const remove = useActions(deleteSingle);
  const { id } = routine;

  return (onAsk: () => void) => {
    runIfSynced(unsentPartOf(getStore().getState(), routine), () => {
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
