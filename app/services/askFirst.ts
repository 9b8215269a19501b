import { showAlert } from 'app/platform/alert';
import { ENTITIES } from 'app/queue/constants';
import type { QueueEntity } from 'app/queue/types';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const quickAction = messageScope('tovima.containers.QuickActionViewScreen', {
  deleteConfirmationTitle: 'Delete Quick Action?',
  deleteConfirmationMessage: 'Are you sure you want to delete this Quick Action?',
  cancel: 'Cancel',
});

const idea = messageScope('tovima.containers.TezkViewScreen', {
  title: 'Delete Tesk?',
  message: 'Are you sure you want to delete this Tesk? This action cannot be undone.',
  confirm: { id: 'deleteButton', text: 'Delete' },
  cancel: { id: 'cancelButton', text: 'Cancel' },
});

const routine = messageScope('tovima.containers.Profile.ControlScreen', {
  deleteRoutineConfirmationTitle: 'Delete Routine?',
  deleteRoutineConfirmationMessage:
    "This Routine and its Findings will be deleted permanently. This action can't be undone.",
});

const finding = messageScope('tovima.containers.FindingScreen', {
  deleteFindingConfirmationTitle: 'Delete finding?',
  deleteFindingConfirmationMessage:
    "This item will be deleted immediately. You can't undo this action.",
});

const discarding = messageScope('tovima.hocs.withDiscardChangesConfirmation', {
  discardMessage: "Your latest changes will be lost. This action can't be undone.",
});

interface Question {
  title: MessageDescriptor;
  message: MessageDescriptor;
  confirm?: MessageDescriptor;
  cancel?: MessageDescriptor;
}

/** What people are asked before an item of each kind is deleted. */
const deletionQuestions: Record<QueueEntity, Question> = {
  [ENTITIES.QUICK_ACTION]: {
    title: quickAction.deleteConfirmationTitle,
    message: quickAction.deleteConfirmationMessage,
    cancel: quickAction.cancel,
  },
  [ENTITIES.IMPROVEMENT_IDEA]: idea,
  [ENTITIES.ROUTINE]: {
    title: routine.deleteRoutineConfirmationTitle,
    message: routine.deleteRoutineConfirmationMessage,
  },
  [ENTITIES.FINDING]: {
    title: finding.deleteFindingConfirmationTitle,
    message: finding.deleteFindingConfirmationMessage,
  },
};

/** Deletes an item only if the person means it. */
export const askToDelete = (
  entity: QueueEntity,
  onDelete: () => void,
  onCancel?: () => void,
): void => ask(deletionQuestions[entity], onDelete, onCancel);

/** Throws changes away that aren't saved yet, only if the person means it. */
export const askToDiscard = (onDiscard: () => void): void =>
  ask(
    {
      title: sharedMessages.discardChanges,
      message: discarding.discardMessage,
      confirm: sharedMessages.discardChanges,
    },
    onDiscard,
  );

function ask(
  { title, message, confirm = sharedMessages.delete, cancel = sharedMessages.cancel }: Question,
  onConfirm: () => void,
  onCancel?: () => void,
): void {
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(title), formatMessage(message), [
    { text: formatMessage(confirm), style: 'destructive', onPress: onConfirm },
    { text: formatMessage(cancel), style: 'cancel', onPress: onCancel },
  ]);
}
