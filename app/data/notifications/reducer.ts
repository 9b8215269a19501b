import { createTableReducer, withRecords } from 'app/data/framework';

import * as types from './constants';
import type { Notification } from './types';

export const reducer = createTableReducer(types.RESOURCE_KEY, {
  [types.SAVE_LIST]: (table, notifications: Notification[]) =>
    withRecords(
      table,
      Object.fromEntries(notifications.map((notification) => [notification._id, notification])),
    ),
});
