import { showAlert, type AlertButton } from 'app/platform/alert';
import { giveUp, reenqueueJob } from 'app/queue/actions';
import {
  capturedName,
  entitySyncStatus,
  isBeingSent,
  isCreationWaiting,
  hasRefusedChanges,
  jobById,
  jobError,
  presentId,
} from 'app/queue/selectors';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import { askToDelete, askToDiscard } from './askFirst';
import { isWaitedFor } from './waiting';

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
  sendingChanges: 'Uploading your changes...',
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

/**
 * Runs what needs these items to be on the server as they are here. Changes that are being sent are waited
 * for; where some can't be sent now, nothing runs, and the user is told why. `action` gets the present id of
 * the first item, which may have come from the server meanwhile.
 */
export const runIfSynced = <Result>(
  entityIds: Id | Id[],
  action: (id: Id) => Result,
): Result | undefined => runOnceSent([entityIds].flat(), isSynced, action);

/** Like `runIfSynced`, for deleting items: changes that have failed don't stand in the way of that. */
export const runIfDeletable = (entityIds: Id | Id[], action: (id: Id) => void): void =>
  runOnceSent([entityIds].flat(), (id) => isSynced(id) || isStuckThere(id), action);

const statusOf = (id: Id) => entitySyncStatus(getStore().getState(), id);

const isSynced = (id: Id) => statusOf(id) === 'synced';

const isStuckThere = (id: Id) =>
  statusOf(id) === 'error' && !isCreationWaiting(getStore().getState(), id);

function runOnceSent<Result>(
  ids: Id[],
  isReady: (id: Id) => boolean,
  action: (id: Id) => Result,
): Result | undefined {
  const run = () => {
    const missing = ids.find((id) => !isReady(id));
    if (missing === undefined)
      return runIfOnline(() => action(presentId(getStore().getState(), ids[0]!)));
    tellUnsent(missing);
    return undefined;
  };
  if (!ids.some(isOnItsWay)) return run();
  void isWaitedFor(unsyncedMessages.sendingChanges, untilSent(ids, LONGEST_TURN)).then(
    (goesOn) => goesOn && run(),
  );
  return undefined;
}

/** Says why changes of an item aren't on the server yet; with its name where another item may be open. */
export function tellUnsent(entityId: Id, name?: string): void {
  const { notSyncedTitle, notSyncedMessage, notSyncedOnlineMessage } = unsyncedMessages;
  if (isOffline(getStore().getState())) refuse(notSyncedTitle, notSyncedMessage, name);
  else if (statusOf(entityId) === 'error') tellSyncError(entityId, name);
  else refuse(notSyncedTitle, notSyncedOnlineMessage, name);
}

/**
 * Says why the back end lacks changes of an item. They can be sent again. What was refused for good can
 * also be given up: then the back end's copy shows, and of a new item nothing is left.
 */
export function tellSyncError(entityId: Id, known = ''): void {
  const { dispatch, getState } = getStore();
  const { formatMessage } = IntlService.getIntl();
  const state = getState();
  // The message may show in a round and be about one of its findings: the name says what has failed.
  const name = capturedName(state, entityId) || known;
  const details = jobError(state, entityId);
  const isStuck = hasRefusedChanges(state, entityId);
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

/** The queue looks for work every 5 seconds. */
const LONGEST_WAIT = 15_000;

/** Sending one item normally takes less time. */
const LONGEST_TURN = 60_000;

/** Waits as long as changes of these items are on their way. Tells whether the back end has them all. */
export function untilSent(entityIds: Id[], longest = LONGEST_WAIT): Promise<boolean> {
  const { subscribe } = getStore();
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stopWatching();
      resolve(entityIds.every(isSynced));
    };
    const timer = setTimeout(end, longest);
    const look = () => {
      if (!entityIds.some(isOnItsWay)) end();
    };
    const stopWatching = subscribe(look);
    look();
  });
}

function refuse(title: MessageDescriptor, message: MessageDescriptor, name = ''): void {
  const { formatMessage } = IntlService.getIntl();
  const parts = [name, formatMessage(message)].filter(Boolean);
  showAlert(formatMessage(title), parts.join('\n\n'));
}
