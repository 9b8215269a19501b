import { showAlert, type AlertButton } from 'app/platform/alert';
import { giveUp, reenqueueJob } from 'app/queue/actions';
import {
  capturedName,
  entitySyncStatus,
  isBeingSent,
  isCreationWaiting,
  isRefused,
  jobById,
  jobError,
} from 'app/queue/selectors';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import { askToDelete, askToDiscard } from './askFirst';

const offlineMessages = messageScope('tovima.utils.runIfOnline', {
  notAvailableTitle: { id: 'unavailableTitle', text: 'Not available' },
  notAvailableMessage: {
    id: 'unavailableMessage',
    text: 'This action is disabled in Offline mode.\nPlease connect your phone to internet and try again.',
  },
});

const unsyncedMessages = messageScope('tovima.utils.runIfSynced', {
  notSyncedTitle: 'Not available',
  notSyncedMessage:
    'Your data has to be uploaded before executing this action.\n\nPlease connect your phone to internet and try again.',
  notSyncedOnlineMessage: 'Your data has to be uploaded before executing this action.',
});

export const syncErrorMessages = messageScope('tovima.containers.SyncStatusBadge', {
  errorTitle: 'Something went wrong',
  errorMessage: 'An error occurred during synchronization.\n\nDetails: {details}',
  goesOnMessage: 'The app keeps trying by itself.',
  retryButton: 'Retry',
  cancelButton: 'Cancel',
});

/** Runs what needs the back end; offline the user is told why it doesn't run. */
export function runIfOnline<Result>(action: () => Result): Result | undefined {
  if (!isOffline(getStore().getState())) return action();
  refuse(offlineMessages.notAvailableTitle, offlineMessages.notAvailableMessage);
  return undefined;
}

/** Runs what needs the item to exist on the server. An unsynced item is refused before the connection is looked at. */
export function runIfSynced<Result>(entityId: Id, action: () => Result): Result | undefined {
  const state = getStore().getState();
  const status = entitySyncStatus(state, entityId);
  const { notSyncedTitle, notSyncedMessage, notSyncedOnlineMessage } = unsyncedMessages;
  if (status === 'synced') return runIfOnline(action);
  if (isOffline(state)) refuse(notSyncedTitle, notSyncedMessage);
  else if (status === 'error') tellSyncError(entityId);
  else refuse(notSyncedTitle, notSyncedOnlineMessage);
  return undefined;
}

/**
 * Runs what deletes the item, for which changes that are on their way have to arrive first. Those that the
 * back end doesn't take go with it.
 */
export function runIfDeletable(entityId: Id, action: () => void): void {
  const state = getStore().getState();
  const isStuck = entitySyncStatus(state, entityId) === 'error';
  if (isStuck && !isCreationWaiting(state, entityId)) runIfOnline(action);
  else runIfSynced(entityId, action);
}

/**
 * Says why the back end lacks changes of an item. They can be sent again. What was refused for good can
 * also be given up: then the back end's copy shows, and of a new item nothing is left.
 */
export function tellSyncError(entityId: Id): void {
  const { dispatch, getState } = getStore();
  const { formatMessage } = IntlService.getIntl();
  const state = getState();
  // A round tells of its findings too: nobody must take them for the round itself.
  const name = capturedName(state, entityId);
  const details = jobError(state, entityId);
  const isStuck = isRefused(state, entityId);
  const message = [
    name,
    formatMessage(syncErrorMessages.errorMessage, { details }),
    !isStuck && formatMessage(syncErrorMessages.goesOnMessage),
  ];
  showAlert(formatMessage(syncErrorMessages.errorTitle), message.filter(Boolean).join('\n\n'), [
    ...(isStuck ? [wayOut(entityId)] : []),
    { text: formatMessage(syncErrorMessages.cancelButton), style: 'cancel' },
    {
      text: formatMessage(syncErrorMessages.retryButton),
      onPress: () => void dispatch(reenqueueJob(entityId)),
    },
  ]);
}

/** Throws away what the back end has refused, once the person has confirmed it. */
function wayOut(entityId: Id): AlertButton {
  const { dispatch, getState } = getStore();
  const { formatMessage } = IntlService.getIntl();
  const drop = () => void dispatch(giveUp(entityId));
  const { entity } = jobById(getState(), entityId)!;
  const isNew = isCreationWaiting(getState(), entityId);
  return {
    text: formatMessage(isNew ? sharedMessages.delete : sharedMessages.discardChanges),
    style: 'destructive',
    onPress: () => (isNew ? askToDelete(entity, drop) : runIfOnline(() => askToDiscard(drop))),
  };
}

/** Whether changes of the item wait, and nothing speaks against their being sent at once. */
export function isOnItsWay(entityId: Id): boolean {
  const state = getStore().getState();
  return isBeingSent(state, entityId) && !isOffline(state);
}

const LONGEST_WAIT = 15_000; // the queue looks every 5 seconds

/** Waits as long as changes of these items are on their way. Tells whether the back end has them all. */
export function untilSent(entityIds: Id[]): Promise<boolean> {
  const { getState, subscribe } = getStore();
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stopWatching();
      resolve(entityIds.every((id) => entitySyncStatus(getState(), id) === 'synced'));
    };
    const timer = setTimeout(end, LONGEST_WAIT);
    const look = () => {
      if (!entityIds.some(isOnItsWay)) end();
    };
    const stopWatching = subscribe(look);
    look();
  });
}

function refuse(title: MessageDescriptor, message: MessageDescriptor): void {
  const intl = IntlService.getIntl();
  showAlert(intl.formatMessage(title), intl.formatMessage(message));
}
