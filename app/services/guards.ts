import { showAlert } from 'app/platform/alert';
import { entitySyncStatus } from 'app/queue/selectors';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';
import { IntlService } from 'app/utils/intlService';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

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
});

/** Runs what needs the back end; offline the user is told why it doesn't run. */
export function runIfOnline<Result>(action: () => Result): Result | undefined {
  if (!isOffline(getStore().getState())) return action();
  refuse(offlineMessages.notAvailableTitle, offlineMessages.notAvailableMessage);
  return undefined;
}

/** Runs what needs the item to exist on the server. An unsynced item is refused before the connection is looked at. */
export function runIfSynced<Result>(entityId: Id, action: () => Result): Result | undefined {
  if (entitySyncStatus(getStore().getState(), entityId) === 'synced') return runIfOnline(action);
  refuse(unsyncedMessages.notSyncedTitle, unsyncedMessages.notSyncedMessage);
  return undefined;
}

/** Whether changes of the item wait, and nothing speaks against their being sent at once. */
export function isOnItsWay(entityId: Id): boolean {
  const state = getStore().getState();
  return ['pending', 'syncing'].includes(entitySyncStatus(state, entityId)) && !isOffline(state);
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
