import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { callerSelector } from 'app/data/callerSelector';
import { apiRequest } from 'app/data/framework';
import { saveList, type markNotificationsAsRead } from 'app/data/notifications/actions';
import { FETCH_NOTIFICATIONS, READ_ALL_NOTIFICATIONS } from 'app/data/notifications/constants';
import type { Notification } from 'app/data/notifications/types';
import { sendRequest } from 'app/state/network/sendRequest';
import { read } from 'app/state/read';
import { Reporter } from 'app/utils/reporter';

export function* fetchNotificationsSaga(): SagaIterator<void> {
  try {
    const { organizationId, sessionToken } = yield* read(callerSelector);
    const path = `/organizations/${organizationId}/notifications`;
    const { payload } = apiRequest(FETCH_NOTIFICATIONS, 'GET', path, sessionToken);
    const { data } = yield* sendRequest<Notification[]>(payload);
    yield put(saveList(data));
  } catch {
    Reporter.warn('Error fetching notifications');
  }
}

export function* readAllNotificationsSaga(
  action: ReturnType<typeof markNotificationsAsRead>,
): SagaIterator<void> {
  try {
    const { organizationId, sessionToken } = yield* read(callerSelector);
    const path = `/organizations/${organizationId}/notifications/read`;
    const { payload } = apiRequest(READ_ALL_NOTIFICATIONS, 'POST', path, sessionToken, {
      data: { notificationIds: action.payload.ids ?? [] },
    });
    const { data } = yield* sendRequest<Notification[]>(payload);
    yield put(saveList(data));
  } catch (error) {
    Reporter.warn(`Error marking notifications as read. Details: ${error}`);
  }
}
