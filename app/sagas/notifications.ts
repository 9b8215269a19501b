/*
 * Fetches the notifications or reports some of them as read, and in both cases stores the list
 * that the back end replies with. A fetched list passes through `currentPart` first, the reply to
 * a report is stored as it comes. A failure ends here with a warning and leaves the stored list
 * alone.
 */
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { listOf } from 'app/data/answers';
import { ask } from 'app/data/ask';
import { saveList, type markNotificationsAsRead } from 'app/data/notifications/actions';
import { FETCH_NOTIFICATIONS, READ_ALL_NOTIFICATIONS } from 'app/data/notifications/constants';
import { entity as notification } from 'app/data/notifications/entity';
import { currentPart } from 'app/queue/saveCurrent';
import { read } from 'app/state/read';
import { Reporter } from 'app/utils/reporter';

export function* fetchNotificationsSaga(): SagaIterator<void> {
  try {
    const path = '{o}/notifications';
    const list = yield* ask(FETCH_NOTIFICATIONS, 'GET', path, { answer: listOf(notification) });
    // `currentPart` is given a table by id, so the list becomes one and is turned back afterwards.
    // Of two entries with the same id the later one stays.
    const table = Object.fromEntries(list.map((one) => [one._id, one]));
    const current = yield* read(currentPart, list, { payload: { notifications: table } });
    yield put(saveList(Object.values(current.notifications!)));
  } catch {
    Reporter.warn('Error fetching notifications');
  }
}

export function* readAllNotificationsSaga(
  action: ReturnType<typeof markNotificationsAsRead>,
): SagaIterator<void> {
  try {
    const path = '{o}/notifications/read';
    const data = { notificationIds: action.payload.ids };
    const answer = listOf(notification);
    // Nothing is marked ahead of the reply, so after a failure the notifications still count as
    // unread.
    yield put(saveList(yield* ask(READ_ALL_NOTIFICATIONS, 'POST', path, { data, answer })));
  } catch (error) {
    Reporter.warn(`Error marking notifications as read. Details: ${error}`);
  }
}
