import { createTableReducer, DATA_ACTION_TYPES, without } from 'app/data/framework';
import type { Id } from 'app/utils/types';
import { RESOURCE_KEY } from './constants';

export const reducer = createTableReducer(RESOURCE_KEY, {
  [DATA_ACTION_TYPES.DELETE]: (table, payload?: { commentId?: Id }) =>
    payload?.commentId ? without(table, payload.commentId) : table,
});
