import { createTableReducer, without } from 'app/data/framework';
import type { Id } from 'app/utils/types';
import { DELETE_LOCAL, RESOURCE_KEY } from './constants';

export const reducer = createTableReducer(RESOURCE_KEY, {
  [DELETE_LOCAL]: (table, { id }: { id: Id }) => without(table, id),
});
