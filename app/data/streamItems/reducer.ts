import { createTableReducer, without } from 'app/data/framework';
import type { Id } from 'app/utils/types';
import { DELETE_LOCAL } from './constants';
import { storedEntry as entity } from './entity';

export const reducer = createTableReducer(entity, {
  [DELETE_LOCAL]: (table, { id }: { id: Id }) => without(table, id),
});
