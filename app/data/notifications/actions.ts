import type { Id } from 'app/utils/types';

import * as types from './constants';
import type { Notification } from './types';

export const fetchList = () => ({ type: types.FETCH_NOTIFICATIONS });

export const markNotificationsAsRead = (ids: Id[]) => ({
  type: types.READ_ALL_NOTIFICATIONS,
  payload: { ids },
});

export const saveList = (notifications: Notification[]) => ({
  type: types.SAVE_LIST,
  payload: notifications,
});
