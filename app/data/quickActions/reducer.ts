import { createTableReducer, type Given, without } from 'app/data/framework';
import { change, liked, mergeItem, unliked } from 'app/data/framework/localChanges';
import type { Id } from 'app/utils/types';

import {
  DELETE_LOCAL,
  LIKE_LOCAL_QUICK_ACTION,
  UNLIKE_LOCAL_QUICK_ACTION,
  UPDATE_LOCAL,
} from './constants';
import { entity } from './entity';
import { fields } from './fields';
import type { QuickAction } from './types';

export const reducer = createTableReducer(entity, {
  [DELETE_LOCAL]: (table, { id }: { id: Id }) => without(table, id),
  [LIKE_LOCAL_QUICK_ACTION]: (table, { id }: { id: Id }) => change(table, id, liked),
  [UNLIKE_LOCAL_QUICK_ACTION]: (table, { id }: { id: Id }) => change(table, id, unliked),
  [UPDATE_LOCAL]: (table, { id, name, ...changes }: Given<QuickAction> & { id: Id }) =>
    change(table, id, (item) => mergeItem(fields, item, { ...changes, name: name ?? undefined })),
});
