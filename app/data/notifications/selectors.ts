import { createSelector } from 'reselect';

import { newestFirst, tableOf } from 'app/data/framework';

export const notificationsListSelector = createSelector([tableOf('notifications')], (table) =>
  Object.values(table).sort(newestFirst),
);
