import { createTableReducer, withRecords } from 'app/data/framework';

import * as types from './constants';
import { entity } from './entity';
import type { Notification } from './types';

export const reducer = createTableReducer(entity, {
  [types.SAVE_LIST]: (table, notifications: Notification[]) =>
    withRecords(
      table,
      Object.fromEntries(notifications.map((notification) => [notification._id, notification])),
    ),
});
