import { createTableReducer, DATA_ACTION_TYPES, without } from 'app/data/framework';
import type { Id } from 'app/utils/types';
import { entity } from './entity';

export const reducer = createTableReducer(entity, {
  [DATA_ACTION_TYPES.DELETE]: (table, payload?: { commentId?: Id }) =>
    payload?.commentId ? without(table, payload.commentId) : table,
});
